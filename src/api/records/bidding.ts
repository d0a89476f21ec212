import { asIs, figure, flag, listOf, moment, number, oneOf, record, text, type Found } from '../fields';
import { carHit, listing } from './car';
import { place, titleFields } from './common';

/** How the bidding on a car stands for the asking user. */
export const bidStatus = record({
  startingTimer: moment,
  /** When bidding closes. */
  timer: moment,
  startingPrice: number,
  /** 0 while there is none. */
  highestBid: number,
  /** The asking user has bid. */
  bidExists: flag,
  /** The asking user leads. */
  highestBidder: flag,
  /** The seller's decision; "Yes" reaches the winner only. */
  buyEnabled: oneOf('', 'Yes', 'No'),
  /** "" until the winner has booked a slot. */
  invoiceId: text,
  isPaidUser: flag,
  bidsLeft: number,
});
export interface CarBidStatus extends Found<typeof bidStatus> {}

const bid = record(
  {
    /** The bidder's e-mail; "" where it is none of the asking user's business. */
    user: text,
    amount: number,
    date: moment,
  },
  'user',
  'amount',
  'date',
);
export interface Bid extends Found<typeof bid> {}

/** The bidding on one car, in lists and in detail. */
export const bidSummary = record(
  {
    carId: text,
    /** The owner's e-mail. */
    user: text,
    /** When bidding closes. */
    timePeriod: moment,
    highestBid: record({ user: text, amount: number }, 'user', 'amount'),
    /** All bids, highest first: for the seller and in detail. */
    users: listOf(bid),
    /** The buyer's rows have these instead, and only their number counts. */
    bids: listOf(asIs),
    sellerAgreed: oneOf('', 'Yes', 'No'),
    invoiceId: text,
    car: record({ ...titleFields, thumbnail: text, runNumber: number, status: text, sold: flag }),
  },
  'carId',
);
export interface BidSummary extends Found<typeof bidSummary> {}

/** The slot that the winner of an auction has booked. */
export const slotInvoice = record(
  {
    invoice: record({
      id: text,
      slot: record({ day: oneOf('today', 'tomorrow'), time: text }, 'day', 'time'),
      amount: number,
    }),
    carId: text,
    /** It may come without its id, which stands beside it. */
    car: record(listing),
  },
  'invoice',
);
export interface SlotInvoice extends Found<typeof slotInvoice> {}

const event = {
  name: text,
  banner: text,
  startDate: moment,
  endDate: moment,
  locationData: place,
  /** Digits; "0" is free. */
  entryAmount: figure,
  /** E-mails of those who joined. */
  users: listOf(text),
  views: number,
  dealerOnly: flag,
};

// Of an event's cars in a list, only the number counts.
export const auctionEvent = record({ ...event, cars: listOf(asIs) });
export interface AuctionEvent extends Found<typeof auctionEvent> {}

export const eventHit = record({ _id: text, _source: auctionEvent }, '_id', '_source');
export interface AuctionEventHit extends Found<typeof eventHit> {}

/** One event by itself comes with its cars. */
export const eventDetails = record({ ...event, cars: listOf(carHit) });
export interface AuctionEventDetails extends Found<typeof eventDetails> {}
