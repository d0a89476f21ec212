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

/** Whether the vehicle is sold like this already. Sending it again would start the bidding anew. */
export const takesBids = (listing: Sale, from: string, to: string, expiry: PickedTime) =>
  listing.bidsEnabled === true &&
  Number(listing.bidsStartingPrice) === Number(from) &&
  Number(listing.bidsEndingPrice) === Number(to) &&
  (Boolean(listing.auctionEvent) || Number(momentOf(expiry)) === Number(momentOf(savedExpiry(listing))));

/** The same for a fixed price, which counts once it has been saved here. */
export const hasPrice = ({ bidsEnabled, price, pricing_history = [] }: Sale, amount: string) =>
  !bidsEnabled && pricing_history.length > 0 && Number(price?.buy_now_price) === Number(amount);
