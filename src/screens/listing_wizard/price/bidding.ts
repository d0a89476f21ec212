import dayjs from 'dayjs';

import type { CarListing } from '@/api/records';
import { serverTime } from '@/utils/clock';
import { isPast, momentOf, type PickedTime } from '@/utils/pickedTime';

interface ExpiryErrors {
  date: string;
  time: string;
}

/** When the bidding ends, as the record holds it: the day and the time of day, each as a text of its own. */
export const savedExpiry = ({
  bidsDate,
  bidsTime,
}: {
  bidsDate?: string;
  bidsTime?: string;
}): PickedTime => ({
  date: bidsDate ? dayjs(bidsDate).toDate() : undefined,
  time: bidsTime ? dayjs(`${dayjs().format('YYYY-MM-DD')}T${bidsTime}`).toDate() : undefined,
});

export function expiryErrors(expiry: PickedTime, now = new Date(serverTime())): ExpiryErrors {
  const { date, time } = expiry;
  const isOver = date && dayjs(date).isBefore(now, 'day');
  return {
    date: !date ? 'Enter a date.' : isOver ? 'Select a valid date.' : '',
    time: !time ? 'Enter a time.' : !isOver && isPast(expiry, now) ? 'Select a valid time.' : '',
  };
}

/** Both as the seller's clock shows them, and the moment itself for everybody else. */
export const expiryFields = (expiry: PickedTime) => {
  const moment = momentOf(expiry);
  return {
    bidsDate: dayjs(moment).format('YYYY-MM-DD'),
    bidsTime: dayjs(moment).format('HH:mm'),
    bidsTimeStamp: moment?.toISOString(),
  };
};

type Sale = Omit<Partial<CarListing>, 'bidsTimeStamp'>;

/** What a seller says of an auction: its bids, and the event that it belongs to or an end of its own. */
interface Bids {
  from: string;
  to: string;
  eventId: string;
  expiry: PickedTime;
}

/** Whether the vehicle takes bids like this already. Sending it again would start the bidding anew. */
export const takesBids = (listing: Sale, { from, to, eventId, expiry }: Bids, now = new Date(serverTime())) =>
  listing.bidsEnabled === true &&
  Number(listing.bidsStartingPrice) === Number(from) &&
  Number(listing.bidsEndingPrice) === Number(to) &&
  (eventId !== '' ||
    (Number(momentOf(expiry)) === Number(momentOf(savedExpiry(listing))) && !isPast(expiry, now)));

/**
 * Whether a price is set shows in the history. The server notes the start of each bidding there, but its answer may leave
 * that out.
 */
export const withStart =
  ({ auctionHistory: before = [] }: CarListing, price: string) =>
  ({ auctionHistory: now = [] }: CarListing) =>
    now.length > before.length ? {} : { auctionHistory: [{ price, date: serverTime() }, ...now] };

/** The same for a fixed price, which counts once it has been saved here. */
export const hasPrice = ({ bidsEnabled, price, pricing_history = [] }: Sale, amount: string) =>
  !bidsEnabled && pricing_history.length > 0 && Number(price?.buy_now_price) === Number(amount);
