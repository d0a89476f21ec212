import { figure, flag, label, listOf, moment, number, oneOf, orElse, record, text } from '../fields';
import type { Found } from '../fields';
import { carTitleFields, contact, point, position, schedule, titleFields } from './common';

export type OfferSide = 'Buyer' | 'Seller';

const kind = oneOf('message', 'schedule', 'propose', 'system', 'sold');

/** What a message says, whether it comes from the server's list or over the socket. */
const content = {
  /** Kinds that this version doesn't know are shown as texts. */
  type: orElse(kind, 'message'),
  text,
  url: text,
  /** The sender's side; a "sold" entry has none. */
  userType: oneOf('Buyer', 'Seller'),
  scheduleDate: text,
  scheduleTime: text,
  isDateConfirmed: flag,
  methodType: oneOf('propose', 'accept', 'reject'),
  subType: oneOf('accept', 'reject'),
  /** Until when an accepted price holds. It goes on to the other side as it came. */
  timestamp: label,
};

/** A message as the server keeps it. */
const entry = record({
  ...content,
  /** The sender's e-mail. */
  user: text,
  date: moment,
});
export interface OfferListEntry extends Found<typeof entry> {}

/** A message as the chat shows and sends it. */
const message = record(
  {
    ...content,
    /** Its `id` is the sender's e-mail. */
    author: record({ id: text }, 'id'),
    createdAt: orElse(moment, 0),
    /** The same number as `createdAt`: two messages may share it. */
    id: orElse(number, 0),
  },
  'author',
);
export interface ChatMessage extends Found<typeof message> {}

/** What the chat's socket carries to the other side. */
export const chatFrame = record({ message }, 'message');
export interface ChatFrame extends Found<typeof chatFrame> {}

export interface OutgoingChatFrame extends ChatFrame {
  action: 'sendMessage';
  /** The sender's own side, in spite of its name. */
  to: OfferSide;
  offerId: string;
  userType: OfferSide;
}

const thread = {
  id: text,
  /** E-mails. */
  buyerId: text,
  sellerId: text,
  buyerData: contact,
  sellerData: contact,
  /** 1 accepted, 2 rejected, 3 open, 4 completed. */
  status: figure,
  /** The seller's standing proposal. */
  amount: (value: unknown) => number(value) || undefined,
  /** When the offer lapses. */
  timePeriod: moment,
  timestamp: moment,
  buyerSchedule: schedule,
  sellerSchedule: schedule,
  isDateConfirmed: flag,
  /** Newest first. */
  list: orElse(listOf(entry), []),
};

export const carThread = record({ ...thread, carId: text }, 'buyerId', 'carId');
export interface OfferThread extends Found<typeof carThread> {}

const somewhere = (value: unknown) => position(value) ?? point(value);

export const serviceThread = record(
  { ...thread, serviceId: text, serviceLocation: somewhere, userLocation: somewhere },
  'buyerId',
  'serviceId',
);
export interface ServiceOfferThread extends Found<typeof serviceThread> {}

/** A thread in the list of those that the user takes part in. */
export const buyerOffer = record(
  {
    id: text,
    buyerId: text,
    amount: figure,
    /** When the offer lapses. */
    date: moment,
    carDetails: record({ ...titleFields, image: text, sold: flag, price: figure }),
  },
  'id',
);
export interface BuyerOffer extends Found<typeof buyerOffer> {}

export const serviceBuyerOffer = record(
  { id: text, date: moment, name: text, image: text, serviceType: text, price: figure },
  'id',
);
export interface ServiceBuyerOffer extends Found<typeof serviceBuyerOffer> {}

/** A thread in the list of one car's or service's offers; the names are the buyer's. */
export const sellerOffer = record({ ...thread, firstName: text, lastName: text }, 'id');
export interface SellerOffer extends Found<typeof sellerOffer> {}

/** An appointment from either kind of thread. */
export const booking = record(
  {
    isDateConfirmed: flag,
    buyerSchedule: schedule,
    type: oneOf('car', 'service'),
    carId: text,
    ...carTitleFields,
    thumbnail: text,
    serviceId: text,
    name: text,
    image: text,
  },
  'buyerSchedule',
);
export interface ScheduledBooking extends Found<typeof booking> {}
