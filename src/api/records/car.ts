import { figure, flag, label, listOf, moment, number, oneOf, record, text } from '../fields';
import type { Found, Reader } from '../fields';
import { profile } from './account';
import { carTitleFields, mark, marks, pictures, place, point, position } from './common';

export type VehicleType = 'car' | 'bike' | 'scooter';

/** Older records hold the badge itself, not its type. */
const badge: Reader<string> = (value) => text(value) ?? record({ name: text })(value)?.name;

/** What listings and search hits have in common. */
const car = {
  vin: text,
  vehicle_type: text as Reader<VehicleType>,
  fuel_type: text,
  locationData: place,
  seller: record({ type: oneOf('user', 'dealer'), verified: flag }),
  seller_id: text,
  badges: listOf(badge),
  /** The certifier's e-mail, or "". */
  certifier: text,
  views: number,
  status: text,
  visible: flag,
  bidsEnabled: flag,
  bidsStartingPrice: figure,
  bidsEndingPrice: figure,
  bidsStartingTimeStamp: moment,
  /** When bidding closes. */
  bidsTimeStamp: moment,
  highestBid: record({ amount: figure }, 'amount'),
  /** The event's id, or "". */
  auctionEvent: text,
  runNumber: number,
};

const odometerRange = record({ min: figure, max: figure });

export const carHit = record(
  {
    _id: text,
    _source: record({
      ...car,
      ...carTitleFields,
      car_id: text,
      carId: text,
      image: text,
      price: figure,
      body_style: text,
      transmission: text,
      exterior_color: text,
      engine: text,
      doors: number,
      odometer: number,
      odometerRange,
      location: point,
      sold: flag,
      created_at: moment,
      wishlist: marks,
      cart: marks,
    }),
  },
  '_id',
  '_source',
);
export interface CarSearchHit extends Found<typeof carHit> {}

export const carAttributes = record({
  ...carTitleFields,
  /** The body type. */
  type: text,
  engine: text,
  fuel_type: text,
  transmission: text,
  owners: label,
  ownership_type: text,
  condition: text,
  odometer: number,
  odometerRange,
  exterior_color: text,
  interior_color: text,
  insurance: text,
  insurance_expiry_date: moment,
  fitness: text,
  pickupDate: text,
  arrivalDate: text,
  onlineDate: text,
  sold: flag,
  /** 0 sold elsewhere, 1 sold here. */
  soldReason: number,
});
export interface CarAttributes extends Found<typeof carAttributes> {}
export type CarTitle = Pick<CarAttributes, 'year' | 'make' | 'model' | 'trim'>;

const prices = { buy_now_price: figure, reserve_price: figure, open_price: figure };
export const carPrice = record(prices);

const equipment = record(
  { group: text, name: text, availability: text, type: text, value: text, selected: flag },
  'group',
  'name',
);
export interface Equipment extends Found<typeof equipment> {}

/** Of the options that were chosen: one, or a list where there may be several. */
const positions: Reader<number | number[]> = (value) =>
  Array.isArray(value) ? listOf(number)(value) : number(value);

const conditionAnswer = record(
  {
    /** The question's `_id`. */
    id: text,
    /** Positions among the question's options; -1 is none. */
    selectedOption: positions,
    notes: text,
    hasSubQuestion: flag,
    choice: flag,
    category: text,
  },
  'id',
);
export interface ConditionAnswer extends Found<typeof conditionAnswer> {}

const loan = record({ id: text, eligible: flag });

/** What the signed-in user has on a listing. Where there is none, the server may send an empty record. */
export const ownEntries = {
  wishlist: mark,
  cart: mark,
  offer: record({ id: text, status: number, amount: number, timestamp: moment }, 'id'),
  loan: ((value) => (Object.keys(loan(value) ?? {}).length > 0 ? loan(value) : undefined)) as typeof loan,
};

const average = record({ average: number });

export const listing = {
  ...car,
  carId: text,
  attributes: carAttributes,
  price: carPrice,
  /** Oldest first. */
  pricing_history: listOf(record({ ...prices, date: moment }, 'date')),
  marketPrice: record({ minData: average, maxData: average }),
  location: position,
  photos: pictures,
  videos: pictures,
  thumbnail: text,
  equipments: listOf(equipment),
  conditions: listOf(conditionAnswer),
  additionalInfo: text,
  /** "YYYY-MM-DD" and "HH:MM", as the seller chose them. */
  bidsDate: text,
  bidsTime: text,
  /** Newest first. */
  auctionHistory: listOf(record({ price: figure, date: moment }, 'date')),
  reportId: text,
  reportType: text,
  /** Kept as it came: the server is asked with it. */
  createdAt: label,
  ...ownEntries,
  sellerDetails: profile,
};

export const carListing = record(listing, 'carId');
export interface CarListing extends Found<typeof carListing> {}

/** A car in its seller's own lists. */
export const sellerCar = record(
  {
    ...listing,
    bidsCounts: number,
    /** The seller's phone. */
    number: text,
  },
  'carId',
);
export interface SellerCar extends Found<typeof sellerCar> {}
