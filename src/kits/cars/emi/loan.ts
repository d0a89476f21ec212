import { groupThousands } from '@/utils/format';
import { emi } from '@/utils/prices';

export interface Loan {
  amount: number;
  /** Percent a year. It moves in tenths but counts as a whole percent. */
  rate: number;
  months: number;
}

export const isLoan = (loan: Loan) => Object.values(loan).every(Number.isFinite);

export function loanCosts({ amount, rate, months }: Loan) {
  const instalment = emi(amount, Math.round(rate), months);
  return { instalment, interest: instalment * months - amount };
}

/** Groups of three all the way: 1,234,567. */
export const formatCurrencyFull = (amount: number) =>
  amount ? groupThousands(Math.round(amount).toFixed()) : '';
