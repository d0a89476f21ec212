import { required } from '@/api/errors';
import type { CarBidStatus, CarListing } from '@/api/records';
import { bidStatus } from '@/api/records/bidding';
import { api } from '@/api/request';

/** Who has never bid may do so five times. */
const FIRST_BIDS = 5;

export async function fetchBidStatus(carId: string, user: string): Promise<CarBidStatus> {
  const status = required(bidStatus(await api.get('car/bid', { carId, user })));
  return { bidsLeft: FIRST_BIDS, ...status };
}

/** The car with what its bidding says now in place of what its record said. */
export const withBidding = (car: CarListing, status?: CarBidStatus): CarListing =>
  status
    ? {
        ...car,
        bidsStartingPrice: status.startingPrice,
        highestBid: status.highestBid ? { amount: status.highestBid } : undefined,
        bidsStartingTimeStamp: status.startingTimer,
        bidsTimeStamp: status.timer,
      }
    : car;

export type BidPhase = 'ahead' | 'open' | 'over';

/** A time that isn't known neither lies ahead nor has passed. */
export function bidPhase(
  { bidsStartingTimeStamp = NaN, bidsTimeStamp = NaN }: Partial<CarListing>,
  now: number,
): BidPhase {
  if (bidsStartingTimeStamp > now) return 'ahead';
  return bidsTimeStamp < now ? 'over' : 'open';
}

/** What is wrong with a bid; "" for a good one. */
export function bidError(amount: string, { highestBid, startingPrice = 0 }: CarBidStatus) {
  if (amount === '') return 'Required Field.';
  if (Number(amount) === 0) return 'Invalid Field';
  return Number(amount) > (highestBid || startingPrice) ? '' : 'Amount should be more than current bid';
}
