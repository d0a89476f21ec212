import type { SellerCar } from '@/api/records';
import { sellerCar } from '@/api/records/car';
import { withChanges, type Changes } from '@/api/updateListing';

/** Another price, end or event starts the bidding anew. */
const round = [
  'bidsEnabled',
  'bidsStartingPrice',
  'bidsEndingPrice',
  'bidsTimeStamp',
  'auctionEvent',
] as const;

/**
 * A car with a later word on it. What that names but leaves empty is gone. The bids, of which it mostly says nothing, stay
 * until a new round begins.
 */
export function withNews(before: SellerCar, changes: Changes['car']): SellerCar {
  const told = { ...sellerCar(changes) };
  const emptied = Object.keys(changes).filter((name) => !(name in told));
  const now = withChanges(before, {
    ...Object.fromEntries(emptied.map((name) => [name, undefined])),
    ...told,
  });
  const isSameRound = round.every((name) => String(now[name] ?? '') === String(before[name] ?? ''));
  if (isSameRound || 'highestBid' in changes) return now;
  const { bidsStartingTimeStamp } = told;
  return { ...now, highestBid: undefined, bidsCounts: 0, bidsStartingTimeStamp };
}
