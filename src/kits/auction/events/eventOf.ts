import type { CarRecord } from '@/kits/listing/readCar';
import { serverTime } from '@/utils/clock';

/** The id of the event that a car is in, or "". One that is over counts as none: its car can get new bids. */
export const eventOf = (
  { auctionEvent = '', bidsTimeStamp, auctionDetails }: Partial<CarRecord>,
  now = serverTime(),
) => ((auctionDetails?.endDate ?? bidsTimeStamp ?? Infinity) <= now ? '' : auctionEvent);
