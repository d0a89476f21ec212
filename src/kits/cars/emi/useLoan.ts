import { useState } from 'react';

import { isLoan, type Loan } from './loan';

const START: Loan = { amount: 400000, rate: 12, months: 72 };

/**
 * What the user chose, until the given values change. Values that are no numbers aren't taken: the sliders then stand
 * at the start, and nothing is `known` before the user moves one.
 */
export function useLoan(given: Loan = START) {
  const latest = [given.amount, given.rate, given.months].join();
  const [taken, setTaken] = useState(latest);
  const [loan, setLoan] = useState(isLoan(given) ? given : undefined);
  if (latest !== taken) {
    setTaken(latest);
    if (isLoan(given)) setLoan(given);
  }
  const shown = loan ?? START;
  const change = (part: Partial<Loan>) => setLoan({ ...shown, ...part });
  return { loan: shown, known: loan !== undefined, change };
}
