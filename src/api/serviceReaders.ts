import { asIs, figure, flag, listOf, moment, number, oneOf, record, text } from './fields';
import { marks, pictures, place, placeFields } from './readers';
import type {
  BusinessHours,
  SearchPoint,
  ServiceCategory,
  ServiceListing,
  ServicePrice,
  ServiceSearchHit,
} from './records';

/** What a service's page, its cards and its markers show. */
const service = {
  name: text,
  image: text,
  ...placeFields,
  locationData: place,
  location: record<SearchPoint>({ lat: number, lon: number }, 'lat', 'lon'),
  serviceType: text,
  serviceTypes: listOf(text),
  priceType: oneOf('Single', 'Multi'),
  price: figure,
  priceTime: asIs,
  priceList: listOf(record<ServicePrice>({ name: text, description: text, price: number }, 'price')),

  id: text,
  description: text,
  email: text,
  phoneNumber: text,
  ownerId: text,
  status: text,
  visible: flag,
  views: number,
  created_at: moment,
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
