import type { GeoPoint } from '@/platform/position';

import {
  asIs,
  figure,
  flag,
  listOf,
  newRecord,
  number,
  numeric,
  oneOf,
  record,
  text,
  type Reader,
} from './fields';
import type {
  AuctionEvent,
  AuctionEventDetails,
  AuctionEventHit,
  BankAccount,
  BillingDetails,
  Buckets,
  BusinessHours,
  BuyResume,
  CarAttributes,
  CarBidStatus,
  CarCertification,
  CarListing,
  CarPrice,
  CarSearchHit,
  CertificationCategory,
  CertificationFinding,
  CertificationQuestion,
  CertificationSection,
  CertificationTemplate,
  ConditionAnswer,
  Email,
  Equipment,
  Figure,
  LoanRequest,
  LocationData,
  MediaItem,
  OdometerRange,
  Role,
  SavedMark,
  SearchPoint,
  SelectedService,
  SellerProfile,
  ServiceCategory,
  ServiceListing,
  ServicePrice,
  ServiceSearchHit,
  SlotInvoice,
  SubscriptionPlan,
  UserAccount,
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

/** Known by its place alone. */
const email = text as Reader<Email>;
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

const point = record<SearchPoint>({ lat: number, lon: number }, 'lat', 'lon');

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

const details = {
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
  attributes: record<CarAttributes>(details),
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
    // Whatever isn't a yes is a no, once there is an answer.
    eligible: (value) => (value === undefined || value === null ? undefined : value === true),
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

export const plan = record<SubscriptionPlan>(
  {
    type: text,
    subType: oneOf('car', 'dealer', 'service'),
    name: text,
    amount: number,
    months: number,
    visible: flag,
    description: text,
    color: text,
    items: asIs,
  },
  'type',
);

const findings = listOf(record<CertificationFinding>({ title: text, image: text }));
const inspected = record<CertificationQuestion>({
  question: text,
  keyword: text,
  options: listOf(newRecord({ name: text, selected: flag }, 'name')),
  // The certifier's answers go back as they are.
  image: asIs,
  optionRating: asIs,
  optionRatingValue: asIs,
  choice: asIs,
  subQuestion: asIs,
});
/** Some questions ask for a photo or a mark only. */
const certificationQuestion: Reader<CertificationQuestion> = (value) => {
  const question = inspected(value);
  return question && { ...question, options: question.options ?? [] };
};
const certificationSection = record<CertificationSection>(
  { title: text, list: listOf(certificationQuestion) },
  'list',
);
const certificationCategory = record<CertificationCategory>(
  { id: text, category: text, isRatingExist: flag, rating: number, list: listOf(certificationSection) },
  'category',
  'list',
);

export const certification = record<CarCertification>({
  imperfections: findings,
  repairs: findings,
  certifications: listOf(certificationCategory),
});

export const certificationTemplate = record<CertificationTemplate>(
  {
    list: listOf(record<{ _source: CertificationCategory }>({ _source: certificationCategory }, '_source')),
    aggregations: record<CertificationTemplate['aggregations']>(
      { categories: record<Buckets>({ buckets: listOf(record({ key: text }, 'key')) }, 'buckets') },
      'categories',
    ),
  },
  'list',
  'aggregations',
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

export const savedCheckout = record<BuyResume>(
  {
    id: text,
    carId: text,
    createdAt: number,
    serviceId: text,
    show: flag,
    agreementDocs: asIs,
    carItem: asIs,
    carAmount: number,
    position: number,
    billingDetails: record<BillingDetails>({
      firstName: text,
      lastName: text,
      address: text,
      city: text,
      state: text,
      phoneNumber: text,
    }),
    selectedServices: listOf(
      record<SelectedService>({ id: text, price: number, name: text, serviceTime: number }, 'id', 'price'),
    ),
    offerId: text,
    car: record<NonNullable<BuyResume['car']>>({ vin: text, attributes: record<CarAttributes>(details) }),
  },
  'id',
);

/** The signed-in user: what the menu and the forms show. */
export const userAccount = record<UserAccount>(
  {
    userId: text,
    email,
    emailTwo: text,
    loginId: text,
    firstName: text,
    lastName: text,
    dealerName: text,
    number: text,
    image: text,
    address: text,
    city: text,
    state: text,
    zipCode: text,
    role,
    dealerUser: text,
    userVerified: flag,
    aadhaarVerification: flag,
    plaidVerification: flag,
    identityError: text,
    subscribed: flag,
    subscriptionType: text,
    subscriptionSubType: text,
    subscriptionEndDate: text,
    wallet_balance: number,
    creditLimit: label,
    creditScore: number,
    loanDocs: flag,
    panCard: text,
    aadharCard: text,
    loanUser: text,
    promotionCode: text,
    upiId: text,
  },
  'userId',
  'email',
);

export const bankAccounts = listOf(
  record<BankAccount>({ id: text, name: text, subtype: text, mask: text }, 'id'),
);
