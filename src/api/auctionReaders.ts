/*
 * Describes how auction events, slot invoices and a buyer's bidding status are read. The list and
 * detail forms of an event share one set of fields and differ only in how they read `cars`.
 */
import { asIs, figure, flag, listOf, moment, number, oneOf, record, text } from './fields';
import { carHit, place } from './readers';
import type {
  AuctionEvent,
  AuctionEventDetails,
  AuctionEventHit,
  CarBidStatus,
  SlotInvoice,
} from './records';

const event = {
  name: text,
  banner: text,
  startDate: moment,
  endDate: moment,
  locationData: place,
  entryAmount: figure,
  users: listOf(text),
  views: number,
  dealerOnly: flag,
};

// Of an event's cars in a list, only the number counts.
export const auctionEvent = record<AuctionEvent>({ ...event, cars: listOf(asIs<string>) });

export const eventHit = record<AuctionEventHit>({ _id: text, _source: auctionEvent }, '_id', '_source');

/**
 * Details need the cars themselves, so each entry goes through `carHit` here.
 */
export const eventDetails = record<AuctionEventDetails>({ ...event, cars: listOf(carHit) });

type Invoice = SlotInvoice['invoice'];
export const slotInvoice = record<SlotInvoice>(
  {
    invoice: record<Invoice>({
      id: text,
      slot: record<NonNullable<Invoice['slot']>>(
        { day: oneOf('today', 'tomorrow'), time: text },
        'day',
        'time',
      ),
      amount: number,
    }),
    carId: text,
    car: asIs,
  },
  'invoice',
);

/**
 * The same fields that `bidStatus` in server/views/bids.ts returns. There `buyEnabled` is '' while
 * the seller hasn't answered or the user has no bid.
 */
export const bidStatus = record<CarBidStatus>({
  startingTimer: moment,
  timer: moment,
  startingPrice: number,
  highestBid: number,
  bidExists: flag,
  highestBidder: flag,
  buyEnabled: oneOf('', 'Yes', 'No'),
  invoiceId: text,
  isPaidUser: flag,
  bidsLeft: number,
});
