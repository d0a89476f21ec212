import {
  figure,
  flag,
  label,
  listOf,
  moment,
  record,
  oneOf,
  text,
  type Found,
  type Reader,
} from '@/api/fields';
import { carListing } from '@/api/records/car';
import { contact } from '@/api/records/common';

const entry = record({
  note: text,
  date: moment,
  /** Who wrote it: "seller" for the seller's side. */
  type: text,
  /** The address of a recording. */
  file: text,
  /** What was written over WhatsApp. */
  message: text,
});
export type LeadNote = Found<typeof entry>;

/** The server has the oldest first. */
const entries = (value: unknown) => listOf(entry)(value) ?? [];

const status = oneOf('green', 'yellow', 'red');

/** Somebody's interest in a car. */
const wholeLead = record(
  {
    date: moment,
    status,
    carId: text,
    car: carListing,
    buyer: contact,
    seller: contact,
    notes: entries,
    callList: entries,
    whatsappList: entries,
  },
  'carId',
  'notes',
  'callList',
  'whatsappList',
);
export type Lead = Found<typeof wholeLead>;

/** The car may come without its id, which stands beside it. */
export const lead: Reader<Lead> = (value) => {
  const read = wholeLead(value);
  const { car } = value as { car?: object };
  return read && car ? { ...read, car: carListing({ carId: read.carId, ...car }) } : read;
};

/** A lead as the lists have it. */
export const leadHit = record(
  {
    _source: record({ id: text, date: moment, status }, 'id'),
    car: record({
      image: text,
      year: label,
      make: text,
      model: text,
      trim: text,
      price: figure,
      bidsEnabled: flag,
      bidsStartingPrice: figure,
    }),
  },
  '_source',
);
export type LeadHit = Found<typeof leadHit>;

/** The staff's log on one vehicle. */
export const vehicleLead = record({ id: text, notes: entries }, 'id', 'notes');
export type VehicleLead = Found<typeof vehicleLead>;
