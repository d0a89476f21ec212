import type { GeoPoint } from '@/platform/position';

import { figure, flag, label, listOf, moment, number, oneOf, record, text, type Reader } from './fields';
import type {
  Buckets,
  CarAttributes,
  CarListing,
  CarPrice,
  CarSearchHit,
  ConditionAnswer,
  Equipment,
  Figure,
  LocationData,
  MediaItem,
  OdometerRange,
  Role,
  SavedMark,
  SearchPoint,
  SellerProfile,
  VehicleType,
  WishlistEntry,
} from './records';

/** Each reads one record for the lists and prices of the app, which then need no doubts about its fields. */

export const placeFields = { address: text, city: text, state: text, zipCode: text, country: text };
export const place = record<LocationData>(placeFields);
/** Older records hold the badge itself, not its type. */
const badge: Reader<string> = (value) =>
  text(value) ?? record<{ name?: string }>({ name: text })(value)?.name;
/** Of the options that were chosen: one, or a list where there may be several. */
const positions: Reader<number | number[]> = (value) =>
  Array.isArray(value) ? listOf(number)(value) : number(value);
const mark = record<SavedMark>({ id: text, date: label, itemId: text, email: text }, 'id');
export const marks = listOf(mark);
/** The names that a list of search hits is grouped by. */
export const buckets = record<Buckets>({ buckets: listOf(record({ key: text }, 'key')) }, 'buckets');
export const pictures = listOf(record<MediaItem>({ url: text, validated: flag }, 'url'));

/** Roles that this version doesn't know are as good as a user's. */
const role = text as Reader<Role>;

export const profileFields = {
  firstName: text,
  lastName: text,
  number: text,
  dealerName: text,
  image: text,
  role,
  verified: flag,
};
export const profile = record<SellerProfile>(profileFields);

/** What listings and search hits have in common. */
const car = {
  vin: text,
  vehicle_type: text as Reader<VehicleType>,
  fuel_type: text,
  certifier: text,
  views: number,
  status: text,
  visible: flag,
  bidsEndingPrice: figure,
  auctionEvent: text,
  runNumber: number,
  badges: listOf(badge),
  locationData: place,
  seller: record<NonNullable<CarListing['seller']>>({ type: oneOf('user', 'dealer'), verified: flag }),
  seller_id: text,
  bidsEnabled: flag,
  bidsStartingPrice: figure,
  bidsStartingTimeStamp: moment,
  bidsTimeStamp: moment,
  highestBid: record<NonNullable<CarListing['highestBid']>>({ amount: figure }, 'amount'),
};

const attributes = {
  year: label,
  make: text,
  model: text,
  trim: text,
  odometerRange: record<OdometerRange>({ min: figure, max: figure }),
};

export const point = record<SearchPoint>({ lat: number, lon: number }, 'lat', 'lon');

export const carHit = record<CarSearchHit>(
  {
    _id: text,
    _source: record<CarSearchHit['_source']>({
      ...car,
      ...attributes,
      car_id: text,
      carId: text,
      image: text,
      price: figure,
      location: point,
      body_style: text,
      transmission: text,
      exterior_color: text,
      engine: text,
      doors: number,
      odometer: number,
      sold: flag,
      created_at: moment,
      wishlist: marks,
      cart: marks,
    }),
  },
  '_id',
  '_source',
);

export const carDetails = {
  ...attributes,
  type: text,
  engine: text,
  fuel_type: text,
  transmission: text,
  owners: label,
  ownership_type: text,
  condition: text,
  exterior_color: text,
  insurance: text,
  insurance_expiry_date: moment,
  odometer: number,
  interior_color: text,
  fitness: text,
  pickupDate: text,
  arrivalDate: text,
  onlineDate: text,
  sold: flag,
  soldReason: number,
};

const price = { buy_now_price: figure, reserve_price: figure, open_price: figure };

type Loan = NonNullable<CarListing['loan']>;
const loan = record<Loan>({ id: text, eligible: flag });

/** What the signed-in user has on a listing. Where there is none, the server may send an empty record. */
export const ownEntries = {
  wishlist: mark,
  cart: mark,
  offer: record<NonNullable<CarListing['offer']>>(
    { id: text, status: number, amount: number, timestamp: moment },
    'id',
  ),
  loan: ((value) => (Object.keys(loan(value) ?? {}).length > 0 ? loan(value) : undefined)) as Reader<Loan>,
};

type Prices = NonNullable<CarListing['marketPrice']>;
const average = record<NonNullable<Prices['minData']>>({ average: number });

export const listing = {
  ...car,
  carId: text,
  attributes: record<CarAttributes>(carDetails),
  price: record<CarPrice>(price),
  location: record<GeoPoint>({ latitude: number, longitude: number }, 'latitude', 'longitude'),
  thumbnail: text,
  photos: pictures,
  videos: pictures,
  equipments: listOf(
    record<Equipment>(
      { group: text, name: text, availability: text, type: text, value: text, selected: flag },
      'group',
      'name',
    ),
  ),
  conditions: listOf(
    record<ConditionAnswer>(
      {
        id: text,
        selectedOption: positions,
        notes: text,
        hasSubQuestion: flag,
        choice: flag,
        category: text,
      },
      'id',
    ),
  ),
  additionalInfo: text,
  pricing_history: listOf(record<CarPrice & { date: number }>({ ...price, date: moment }, 'date')),
  marketPrice: record<Prices>({ minData: average, maxData: average }),
  bidsDate: text,
  bidsTime: text,
  auctionHistory: listOf(record<{ price: Figure; date: number }>({ price: figure, date: moment }, 'date')),
  reportId: text,
  reportType: text,
  createdAt: label,
  ...ownEntries,
  sellerDetails: profile,
};

export const carListing = record<CarListing>(listing, 'carId');

export const savedEntry = record<WishlistEntry>(
  {
    id: text,
    date: label,
    itemId: text,
    itemType: oneOf('car', 'service'),
    user_email: text,
    carId: text,
    image: text,
    item: record<NonNullable<WishlistEntry['item']>>({ ...listing, name: text }),
  },
  'id',
  'itemId',
  'itemType',
);
