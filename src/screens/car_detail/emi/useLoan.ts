import { useState } from 'react';

import { isLoan, type Loan } from './loan';

const START: Loan = { amount: 400000, rate: 12, months: 72 };

/** What the user chose, until the given values change. Values that are no numbers aren't taken. */
export function useLoan(given: Loan = START) {
  const latest = [given.amount, given.rate, given.months].join();
  const [taken, setTaken] = useState(latest);
  const [loan, setLoan] = useState(isLoan(given) ? given : START);
  if (latest !== taken) {
    setTaken(latest);
    if (isLoan(given)) setLoan(given);
  }
  const change = (part: Partial<Loan>) => setLoan({ ...loan, ...part });
  return [loan, change] as const;
}
