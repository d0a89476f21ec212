import type { CarListing, UserAccount } from '@/api/records';
import { creditOf } from '@/utils/credit';

type Borrower = Pick<UserAccount, 'creditLimit'> | null;

/** How far the user has come with a loan on this car. */
export const loanStanding = ({ loan }: Pick<CarListing, 'loan'>, user?: Borrower) =>
  loan ? 'applied' : creditOf(user);

/** What the car costs as far as that is known: of bids, the highest one counts. */
const knownPrice = ({ bidsEnabled, highestBid, price }: CarListing) =>
  Number(bidsEnabled ? highestBid?.amount : price?.buy_now_price) || Infinity;

/** What is wrong with the amount of a loan; "" for a good one. */
export function loanError(amount: string, car: CarListing, user?: Borrower) {
  const limit = creditOf(user) === 'unknown' ? Infinity : Number(user?.creditLimit);
  if (Number(amount) > limit) return 'Amount should not be more than your credit limit';
  return Number(amount) > knownPrice(car) ? 'Amount should not be more than car price' : '';
}
