import type { BidSummary } from '@/api/records';
import { Colors } from '@/theme';
import { serverTime } from '@/utils/clock';

export type BidSide = 'Buying' | 'Selling';
export interface BidRow extends BidSummary {
  type: BidSide;
}

interface Chip {
  text: string;
  color: string;
}

export const isExpired = ({ timePeriod = Infinity }: BidSummary, now = serverTime()) => timePeriod < now;

export const isLeading = ({ highestBid }: BidSummary, email: string) => highestBid?.user === email;

/** How the bidding stands for the owner, in the lists and on the car's own page. */
export function ownerChip(bidding: BidSummary, now?: number): Chip {
  if (!isExpired(bidding, now)) return { text: 'Receiving Bids', color: Colors.green };
  if (bidding.sellerAgreed === 'Yes') return { text: 'Accepted', color: Colors.green };
  return { text: 'Expired', color: Colors.lightRed };
}

export function bidderChip(bidding: BidSummary, email: string): Chip {
  if (!isLeading(bidding, email)) return { text: 'Losing Bid', color: Colors.purple };
  if (bidding.sellerAgreed === 'Yes') return { text: 'Won', color: Colors.green };
  if (bidding.sellerAgreed === 'No') return { text: 'Rejected', color: Colors.red };
  return { text: 'Winning Bid', color: Colors.purple };
}

/** Nobody has decided yet on the highest of the bids that came in time. */
export const awaitsDecision = ({ highestBid, sellerAgreed }: BidSummary, status?: string) =>
  status === 'CAR_BID_EXPIRED' && Boolean(highestBid) && !sellerAgreed;

export const canRelist = ({ highestBid, sellerAgreed, car }: BidSummary) =>
  sellerAgreed === 'No' || (car?.status === 'CAR_BID_EXPIRED' && !highestBid);

interface CarButton {
  text: string;
  /** Leads to the car's page. */
  opens: boolean;
}

/** What a bidder can do about the car. */
export function bidderButton(bidding: BidSummary, email: string): CarButton {
  const leading = isLeading(bidding, email);
  switch (bidding.car?.status) {
    case 'CAR_BID_ACCEPTED':
      return leading ? { text: 'View Car', opens: true } : { text: 'Bid Expired', opens: false };
    case 'CAR_BID_EXPIRED':
      return leading ? { text: 'Reviewing', opens: true } : { text: 'Bid Expired', opens: false };
    case 'CAR_BID_REJECTED':
      return { text: leading ? 'Bid Rejected' : 'Bid Expired', opens: false };
    default:
      return { text: 'Place New Bid', opens: !bidding.car?.sold };
  }
}
