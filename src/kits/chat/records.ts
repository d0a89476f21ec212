import { figure, flag, label, listOf, moment, number, oneOf, record, text, type Reader } from '@/api/fields';
import type {
  Contact,
  OfferListEntry,
  OfferThread,
  Schedule,
  SearchPoint,
  SellerOffer,
  ServiceOfferThread,
} from '@/api/records';
import type { GeoPoint } from '@/platform/position';

const side = oneOf('Buyer', 'Seller');
const kind = oneOf('message', 'schedule', 'propose', 'system', 'sold');
const answer = oneOf('accept', 'reject');

const content = {
  // Kinds that this version doesn't know are shown as texts.
  type: (value: unknown) => kind(value) ?? 'message',
  text,
  url: text,
  userType: side,
  scheduleDate: text,
  scheduleTime: text,
  isDateConfirmed: flag,
  methodType: oneOf('propose', 'accept', 'reject'),
  subType: answer,
  timestamp: label,
};

const contact = record<Contact>({ firstName: text, lastName: text, number: text });
const schedule = record<Schedule>({ date: text, time: text }, 'date', 'time');

const threadFields = {
  id: text,
  buyerId: text,
  sellerId: text,
  buyerData: contact,
  sellerData: contact,
  status: figure,
  amount: (value: unknown) => number(value) || undefined,
  buyerSchedule: schedule,
  sellerSchedule: schedule,
  isDateConfirmed: flag,
  timePeriod: moment,
  timestamp: moment,
  list: (value: unknown) =>
    listOf(record<OfferListEntry>({ ...content, user: text, date: moment }))(value) ?? [],
};

const point: Reader<GeoPoint | SearchPoint> = (value) =>
  record<GeoPoint>({ latitude: number, longitude: number }, 'latitude', 'longitude')(value) ??
  record<SearchPoint>({ lat: number, lon: number }, 'lat', 'lon')(value);

export const serviceThread = record<ServiceOfferThread>(
  { ...threadFields, serviceId: text, serviceLocation: point, userLocation: point },
  'buyerId',
  'serviceId',
);

export const carThread = record<OfferThread>({ ...threadFields, carId: text }, 'buyerId', 'carId');

export const sellerOffer = record<SellerOffer>({ ...threadFields, firstName: text, lastName: text }, 'id');
