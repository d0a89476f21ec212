import type { GeoPoint } from '@/platform/position';

import { asIs, figure, flag, listOf, number, numeric, oneOf, record, text, type Reader } from './fields';
import type {
  AuctionEvent,
  AuctionEventDetails,
  AuctionEventHit,
  BusinessHours,
  CarAttributes,
  CarBidStatus,
  CarListing,
  CarPrice,
  CarSearchHit,
  ConditionAnswer,
  Equipment,
  Figure,
  InsuranceRequest,
  LoanRequest,
  LocationData,
  MediaItem,
  OdometerRange,
  Registration,
  RegistrationReply,
  Role,
  SavedMark,
  SearchPoint,
  SellerProfile,
  ServiceCategory,
  ServiceListing,
  ServicePrice,
  ServiceSearchHit,
  SlotInvoice,
  VehicleType,
  WishlistEntry,
} from './records';

/** Each reads one record for the lists and prices of the app, which then need no doubts about its fields. */

export const placeFields = { address: text, city: text, state: text, zipCode: text, country: text };
const place = record<LocationData>(placeFields);
export const label: Reader<string | number> = (value) => text(value) ?? number(value);
/** Older records hold the badge itself, not its type. */
const badge: Reader<string> = (value) =>
  text(value) ?? record<{ name?: string }>({ name: text })(value)?.name;
const marks = listOf(record<SavedMark>({ id: text, date: number, itemId: text, email: text }, 'id'));
const pictures = listOf(record<MediaItem>({ url: text, validated: flag }, 'url'));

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
  bidsStartingTimeStamp: text,
  bidsTimeStamp: text,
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
      created_at: number,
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
  insurance_expiry_date: text,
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

const listing = {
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
      { id: text, selectedOption: asIs, notes: text, hasSubQuestion: flag, choice: flag, category: text },
      'id',
    ),
  ),
  additionalInfo: text,
  pricing_history: listOf(record<CarPrice & { date: number }>({ ...price, date: number }, 'date')),
  marketPrice: asIs,
  bidsDate: text,
  bidsTime: text,
  auctionHistory: listOf(record<{ price: Figure; date: number }>({ price: figure, date: number }, 'date')),
  reportId: text,
  reportType: text,
  createdAt: number,
  wishlist: asIs,
  cart: asIs,
  offer: asIs,
  loan: asIs,
  sellerDetails: profile,
};

export const carListing = record<CarListing>(listing, 'carId');

// Whatever isn't a yes is a no, once there is an answer.
const decision: Reader<boolean> = (value) => (value === undefined ? undefined : value === true);

export const loanRequest = record<LoanRequest>(
  {
    id: text,
    carId: text,
    thumbnail: text,
    attributes: listing.attributes,
    visible: flag,
    price: listing.price,
    bidsEnabled: flag,
    bidsStartingPrice: figure,
    highestBid: listing.highestBid,
    amount: numeric,
    date: label,
    eligible: decision,
    firstName: text,
    lastName: text,
    number: text,
    userEmail: text,
    userVerified: flag,
    address: text,
    city: text,
    aadharCard: text,
    panCard: text,
  },
  'id',
  'carId',
);

export const insuranceRequest = record<InsuranceRequest>({
  thumbnail: text,
  attributes: record<NonNullable<InsuranceRequest['attributes']>>({ year: label, make: text, model: text }),
  numberPlate: text,
  date: label,
  approved: decision,
  rc: text,
});

export const registrationReply = record<RegistrationReply>({
  kycResult: record<Registration>({
    maker: text,
    registrationNumber: text,
    registrationDate: text,
    registrationLocation: text,
    fuelType: text,
    pollutionNorms: text,
    engineNumber: text,
    chassisNumber: text,
    insuranceDetails: text,
    insuranceUpto: text,
    fitUpto: text,
    taxUpto: text,
    pollutionControlValidity: text,
    status: text,
  }),
  base64Encoded: text,
  checksum: text,
});

/** What a service's page, its cards and its markers show. */
const service = {
  name: text,
  image: text,
  ...placeFields,
  locationData: place,
  location: record<SearchPoint>({ lat: numeric, lon: numeric }, 'lat', 'lon'),
  serviceType: text,
  serviceTypes: listOf(text),
  priceType: oneOf('Single', 'Multi'),
  price: figure,
  priceTime: text,
  priceList: listOf(record<ServicePrice>({ name: text, description: text, price: numeric }, 'price')),

  id: text,
  description: text,
  email: text,
  phoneNumber: text,
  ownerId: text,
  status: text,
  visible: flag,
  views: number,
  created_at: number,
  businessLogo: text,
  businessHours: listOf(record<BusinessHours>({ day: text, value: text }, 'day')),
  additionalInfo: text,
  photos: pictures,
  videos: pictures,
  offer: record<{ id: string }>({ id: text }, 'id'),
};

export const serviceListing = record<ServiceListing>(service, 'id');

export const serviceHit = record<ServiceSearchHit>(
  {
    _id: text,
    _source: record<ServiceSearchHit['_source']>({ ...service, wishlist: marks, cart: marks }),
  },
  '_id',
  '_source',
);

export const serviceCategory = record<ServiceCategory>(
  { id: text, serviceName: text, image: text },
  'serviceName',
);

export const savedEntry = record<WishlistEntry>(
  {
    id: text,
    date: number,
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

const event = {
  name: text,
  banner: text,
  startDate: number,
  endDate: number,
  locationData: place,
  entryAmount: figure,
  users: listOf(text),
  views: number,
  dealerOnly: flag,
};

export const eventHit = record<AuctionEventHit>(
  { _id: text, _source: record<AuctionEvent>({ ...event, cars: listOf(text) }) },
  '_id',
  '_source',
);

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

export const bidStatus = record<CarBidStatus>({
  startingTimer: text,
  timer: text,
  startingPrice: number,
  highestBid: number,
  bidExists: flag,
  highestBidder: flag,
  buyEnabled: oneOf('', 'Yes', 'No'),
  invoiceId: text,
  isPaidUser: flag,
  bidsLeft: number,
});
