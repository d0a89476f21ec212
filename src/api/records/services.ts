import {
  asIs,
  figure,
  flag,
  listOf,
  moment,
  number,
  oneOf,
  orElse,
  record,
  text,
  type Found,
} from '../fields';
import { marks, pictures, place, placeFields, point } from './common';

const servicePrice = record({ name: text, description: text, price: number }, 'price');
export interface ServicePrice extends Found<typeof servicePrice> {}

const businessHours = record(
  {
    day: text,
    /** Empty on a day when the business is closed. */
    value: text,
  },
  'day',
);

/** What a service's page, its cards and its markers show. */
const service = {
  id: text,
  name: text,
  description: text,
  email: text,
  phoneNumber: text,
  /** The owner's e-mail; that of the guest account while nobody has claimed the listing. */
  ownerId: text,
  status: text,
  visible: flag,
  views: number,
  created_at: moment,
  serviceType: text,
  serviceTypes: listOf(text),
  priceType: oneOf('Single', 'Multi'),
  price: figure,
  priceList: listOf(servicePrice),
  /** Only whether it is there counts. */
  priceTime: asIs,
  businessLogo: text,
  businessHours: listOf(businessHours),
  ...placeFields,
  location: point,
  locationData: place,
  additionalInfo: text,
  image: text,
  photos: pictures,
  videos: pictures,
  offer: record({ id: text }, 'id'),
};

export const serviceListing = record(service, 'id');
export interface ServiceListing extends Found<typeof serviceListing> {}

export const serviceHit = record(
  { _id: text, _source: record({ ...service, wishlist: marks, cart: marks }) },
  '_id',
  '_source',
);
export interface ServiceSearchHit extends Found<typeof serviceHit> {}

export const serviceCategory = record(
  { id: orElse(text, ''), serviceName: text, image: text },
  'serviceName',
);
export interface ServiceCategory extends Found<typeof serviceCategory> {}
