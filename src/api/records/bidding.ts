import type { CarListing, CarSearchHit } from './car';
import type { CarTitle, Figure, LocationData } from './common';

/** How the bidding on a car stands for the asking user. */
export interface CarBidStatus {
  startingTimer?: number;
  /** When bidding closes. */
  timer?: number;
  startingPrice?: number;
  /** 0 while there is none. */
  highestBid?: number;
  /** The asking user has bid. */
  bidExists?: boolean;
  /** The asking user leads. */
  highestBidder?: boolean;
  /** The seller's decision; "Yes" reaches the winner only. */
  buyEnabled?: '' | 'Yes' | 'No';
  /** "" until the winner has booked a slot. */
  invoiceId?: string;
  isPaidUser?: boolean;
  bidsLeft?: number;
}

export interface Bid {
  /** The bidder's e-mail; "" where it is none of the asking user's business. */
  user: string;
  amount: number;
  date: number;
}

/** The bidding on one car, in lists and in detail. */
export interface BidSummary {
  carId: string;
  /** The owner's e-mail. */
  user?: string;
  /** When bidding closes. */
  timePeriod?: number;
  highestBid?: Pick<Bid, 'user' | 'amount'>;
  /** All bids, highest first: for the seller and in detail. */
  users?: Bid[];
  /** The buyer's rows have these instead, and only their number counts. */
  bids?: unknown[];
  sellerAgreed?: '' | 'Yes' | 'No';
  invoiceId?: string;
  car?: Omit<CarTitle, 'trim'> & {
    thumbnail?: string;
    runNumber?: number;
    status?: string;
    sold?: boolean;
  };
}

/** The slot that the winner of an auction has booked. */
export interface SlotInvoice {
  invoice: { id?: string; slot?: { day: 'today' | 'tomorrow'; time: string }; amount?: number };
  car?: CarListing;
  carId?: string;
}

export interface AuctionEvent {
  name?: string;
  banner?: string;
  startDate: number;
  endDate: number;
  locationData?: LocationData;
  /** Digits; "0" is free. */
  entryAmount?: Figure;
  cars?: string[];
  /** E-mails of those who joined. */
  users?: string[];
  views?: number;
  dealerOnly?: boolean;
}

export interface AuctionEventHit {
  _id: string;
  _source: AuctionEvent;
}

/** One event by itself comes with its cars. */
export interface AuctionEventDetails extends Omit<AuctionEvent, 'cars'> {
  cars?: CarSearchHit[];
}
