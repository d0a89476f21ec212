import type { CarBidStatus, CarListing } from '@/api/records';
import type { BidPhase } from '@/kits/auction/bidding/bidding';
import { isForSale, isSold } from '@/utils/isSold';

type Row =
  | 'signIn'
  | 'contact'
  /** How the bidding stands isn't known yet. */
  | 'waiting'
  | 'soldOut'
  /** Off the market, or not on it yet: only what the user has begun is left. */
  | 'unavailable'
  | 'undecided'
  | 'won'
  | 'declined'
  | 'leading'
  | 'bid';

interface Standing {
  signedIn: boolean;
  car: Pick<CarListing, 'bidsEnabled' | 'attributes' | 'status' | 'visible'>;
  status?: CarBidStatus;
  phase: BidPhase;
}

/** What the bar at the foot of a car's page offers; the first reason that holds decides. */
export function barRow({ signedIn, car, status, phase }: Standing): Row {
  if (!signedIn) return 'signIn';
  if (isSold(car)) return 'soldOut';
  if (!car.bidsEnabled) return isForSale(car) ? 'contact' : 'unavailable';
  if (!status) return 'waiting';
  if (phase === 'over' && status.bidExists) {
    if (!status.buyEnabled) return 'undecided';
    return status.buyEnabled === 'Yes' ? 'won' : 'declined';
  }
  if (!isForSale(car)) return 'unavailable';
  return status.highestBidder ? 'leading' : 'bid';
}

interface BidButton {
  text: string;
  /** What a press does; without it the button only tells how things stand. */
  press?: 'join' | 'buyBids' | 'bid';
  kind?: 'success' | 'danger';
}

/** The one button of a car that takes bids; again the first reason that holds decides. */
export function bidButton(
  { auctionEvent }: Pick<CarListing, 'auctionEvent'>,
  { bidExists, isPaidUser, bidsLeft }: CarBidStatus,
  phase: BidPhase,
): BidButton {
  if (auctionEvent && phase === 'ahead') return { text: 'Starting Soon', kind: 'success' };
  if (phase === 'over') return { text: 'Bid Expired', kind: 'danger' };
  if (bidExists) return { text: 'Placed Bid' };
  if (auctionEvent && !isPaidUser) return { text: 'Join Event To Place Bid', press: 'join' };
  if (!auctionEvent && bidsLeft === 0) return { text: 'Get More Bids', press: 'buyBids' };
  return { text: 'Place a Bid', press: 'bid' };
}

/** A fixed price can be paid at once, as long as the car can be had. */
export const canBuyNow = (car: CarListing) =>
  !car.bidsEnabled && Number(car.price?.buy_now_price) > 0 && isForSale(car);
