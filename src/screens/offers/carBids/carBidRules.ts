import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

import type { Bid, BidSummary } from '@/api/records';
import { isLeading, ownerChip } from '@/kits/auction/bids/bidRules';
import { Colors } from '@/theme';
import { serverTime } from '@/utils/clock';

dayjs.extend(relativeTime);

/** By the calendar: what was 23 hours ago was yesterday. */
export function formatDate(date: Bid['date'], now = serverTime()) {
  const days = dayjs(now).startOf('day').diff(dayjs(date).startOf('day'), 'day');
  if (days === 0) return 'Today';
  if (days === 1) return 'Yesterday';
  return days < 7 ? dayjs(date).format('dddd') : new Date(date).toLocaleDateString();
}

export const timeSince = (date: Bid['date']) => dayjs(date).from(serverTime());

/** How the bidding stands, above the list of bids. */
export function statusChip(bidding: BidSummary, email: string, isOwner: boolean) {
  if (isOwner) return ownerChip(bidding);
  const leading = isLeading(bidding, email);
  if (bidding.sellerAgreed === 'No') return { text: 'Rejected', color: Colors.red };
  if (bidding.sellerAgreed === 'Yes') {
    return leading ? { text: 'Won', color: Colors.green } : { text: 'Lost', color: Colors.red };
  }
  return leading ? { text: 'Winning Bid', color: Colors.purple } : { text: 'Losing Bid', color: Colors.red };
}

interface Outcome {
  text: string;
  detail?: string;
  color: string;
  /** What a press does; nothing for a mere outcome. */
  leadsTo?: 'slot details' | 'slots';
}

/** The button that tells how it ended, and the winner and the owner how to go on. */
export function outcomeButton(
  { sellerAgreed, invoiceId, highestBid, user }: BidSummary,
  email: string,
  hasInvoice: boolean,
): Outcome {
  const isOwner = user === email;
  if (sellerAgreed === 'No' && isOwner) return { text: 'Rejected Bid', color: Colors.lightRed };
  if (sellerAgreed === 'No' || (!isOwner && highestBid?.user !== email)) {
    return { text: 'Lost Bid', color: Colors.purple };
  }
  const leadsTo = invoiceId ? 'slot details' : isOwner ? undefined : 'slots';
  const look = { color: Colors.green, leadsTo } as const;
  if (hasInvoice) return { text: 'Booking Details', detail: 'Click Here To View', ...look };
  if (isOwner) return { text: 'Waiting On Buyer', ...look };
  return { text: invoiceId ? 'Booking Details' : 'Book Slot', ...look };
}
