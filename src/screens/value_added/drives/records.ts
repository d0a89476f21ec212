import { figure, moment, record, text, type Found } from '@/api/fields';
import { carListing } from '@/api/records/car';
import { contact, position } from '@/api/records/common';

export const testDrive = record({
  /** An e-mail. */
  sellerId: text,
  scheduled: moment,
  /** The price of one at the buyer's home. */
  amount: figure,
  /** Filled for a drive from the buyer's home, "" for one at the car's place. */
  area: text,
  houseNo: text,
  /** The buyer's home. */
  location: position,
  buyer: contact,
  seller: contact,
  car: carListing,
});
export type TestDriveBooking = Found<typeof testDrive>;

/** A test drive as the lists have it. One whose car is gone is left out. */
export const testDriveRow = record(
  {
    _id: text,
    /** Stands in for an absent `_id`. */
    id: text,
    _source: record({ buyerId: text, scheduled: moment }),
    car: carListing,
  },
  '_source',
  'car',
);
export type TestDriveRow = Found<typeof testDriveRow>;

export const idOf = ({ _id, id = '' }: TestDriveRow) => _id || id;
