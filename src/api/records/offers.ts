import type { GeoPoint } from '@/platform/position';

import type { CarAttributes, CarListing } from './car';
import type { CarTitle, Contact, Figure, Schedule, SearchPoint } from './common';

export type OfferSide = 'Buyer' | 'Seller';

/** What a message says, whether it comes from the server's list or over the socket. */
interface MessageContent {
  type: 'message' | 'schedule' | 'propose' | 'system' | 'sold';
  text?: string;
  url?: string;
  /** The sender's side; a "sold" entry has none. */
  userType?: OfferSide;
  scheduleDate?: string;
  scheduleTime?: string;
  isDateConfirmed?: boolean;
  methodType?: 'propose' | 'accept' | 'reject';
  subType?: 'accept' | 'reject';
  /** Until when an accepted price holds. It goes on to the other side as it came. */
  timestamp?: Figure;
}

/** A message as the server keeps it. */
export interface OfferListEntry extends MessageContent {
  /** The sender's e-mail. */
  user?: string;
  date: number;
}

/** A message as the chat shows and sends it. */
export interface ChatMessage extends MessageContent {
  /** The same number as `createdAt`: two messages may share it. */
  id: number;
  /** Its `id` is the sender's e-mail. */
  author: { id: string };
  createdAt: number;
}

/** What the chat's socket carries to the other side. */
export interface ChatFrame {
  message: ChatMessage;
}

export interface OutgoingChatFrame extends ChatFrame {
  action: 'sendMessage';
  /** The sender's own side, in spite of its name. */
  to: OfferSide;
  offerId: string;
  userType: OfferSide;
}

interface Thread {
  id: string;
  /** E-mails. */
  buyerId: string;
  sellerId?: string;
  buyerData?: Contact;
  sellerData?: Contact;
  /** 1 accepted, 2 rejected, 3 open, 4 completed. */
  status?: number | string;
  /** The seller's standing proposal; 0 is none. */
  amount?: number;
  /** When the offer lapses. */
  timePeriod?: number;
  timestamp?: number;
  buyerSchedule?: Schedule | null;
  sellerSchedule?: Schedule | null;
  isDateConfirmed?: boolean;
  /** Newest first. */
  list: OfferListEntry[];
}

export interface OfferThread extends Thread {
  carId: string;
}

export interface ServiceOfferThread extends Thread {
  serviceId: string;
  serviceLocation?: GeoPoint | SearchPoint;
  userLocation?: GeoPoint | SearchPoint;
}

export type ScheduleReply = Pick<Thread, 'buyerSchedule' | 'sellerSchedule' | 'isDateConfirmed'>;

/** A thread in the list of those that the user takes part in. */
export interface BuyerOffer {
  id: string;
  buyerId?: string;
  amount?: Figure;
  /** When the offer lapses. */
  date?: number;
  carDetails?: Omit<CarTitle, 'trim'> & { image?: string; sold?: boolean; price?: Figure };
}

export interface ServiceBuyerOffer {
  id: string;
  date?: number;
  name?: string;
  image?: string;
  serviceType?: string;
  price?: Figure;
}

/** A thread in the list of one car's offers; the names are the buyer's. */
export interface SellerOffer
  extends
    Pick<Contact, 'firstName' | 'lastName'>,
    Pick<Thread, 'id' | 'sellerId' | 'status' | 'isDateConfirmed' | 'buyerSchedule'> {
  /** When the offer lapses. */
  timestamp?: number;
  amount?: number;
  list?: OfferListEntry[];
}

/** A thread on a service in its provider's list. */
export type ServiceSellerOffer = Pick<
  SellerOffer,
  'id' | 'firstName' | 'lastName' | 'isDateConfirmed' | 'buyerSchedule'
>;

/** A thread in the list of all offers that a seller has received. */
export interface ReceivedOffer extends Pick<
  CarListing,
  'thumbnail' | 'bidsEnabled' | 'bidsStartingPrice' | 'price'
> {
  id: string;
  /** When it was opened. */
  date?: number;
  status?: number;
  sellerId?: string;
  attributes?: CarAttributes;
}

/** An appointment from either kind of thread. */
export interface ScheduledBooking extends CarTitle {
  isDateConfirmed?: boolean;
  buyerSchedule: Schedule;
  type?: 'car' | 'service';
  carId?: string;
  thumbnail?: string;
  serviceId?: string;
  name?: string;
  image?: string;
}
