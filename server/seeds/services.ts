/*
 * Builds the service categories, the service listings and one lead. Listings come from two tables,
 * the hand-written rows and the neighbours made from workshops, and services turns both into full
 * records in one pass. A record is layered: common defaults first, then a spot near the start of
 * the map, then the special part of the row, and later layers win. Times count back from the now
 * that is passed in, while the tables themselves are made once, when the module loads.
 */
import { mediaKey } from '../http/json';
import type { ServiceCategory, ServiceLead, ServiceListing } from '../records';
import { DAY } from '../time';
import { categoryId, email, GUEST_OWNER, serviceId } from './ids';
import { baner, kothrud, nearHome, type Spot } from './places';
import { workshops, workshopSpot } from './workshops';

/**
 * The position fixes the category id, from 1 for Wash to 12 for Transport. Add new names at the
 * end, since one put in between shifts the ids after it.
 */
const names = [
  'Wash',
  'Body Parts',
  'Repair',
  'Battery',
  'Ac Service',
  'Towing',
  'Inspection',
  'Bike Repair',
  'Windshield',
  'Suspension',
  'Tyres',
  'Transport',
];

const categoryPicture = (name: string) => mediaKey(`services/category/${name}/profile.png`);

/**
 * Keyed by category name. A category not listed here, such as Towing, gives undefined, and
 * pictureOf then falls back to its default drawing, garage.
 */
const workshopPictures: Record<string, string> = {
  Wash: 'detailing',
  Inspection: 'inspection',
  Transport: 'transport',
  Tyres: 'tyre',
};
const pictureOf = (drawing = 'garage') => mediaKey(`assets/buy/services/${drawing}.png`);
const photoOf = (drawing: string) => ({ url: pictureOf(drawing), validated: true });

export const categories = (): ServiceCategory[] =>
  names.map((serviceName, index) => ({
    id: categoryId(index + 1),
    serviceName,
    image: categoryPicture(serviceName),
  }));

type Row = [
  no: number,
  name: string,
  types: string[],
  price: number,
  description: string,
  special?: Partial<ServiceListing>,
];

/**
 * Puts GUEST_OWNER where the provider's email would stand, both as owner and as contact. Service 7
 * spreads it and then blanks the phone number, an order that matters.
 */
const unclaimed = { ownerId: GUEST_OWNER, email: GUEST_OWNER, phoneNumber: '9100000006' };
/**
 * Writes the place twice, as flat address fields and again under locationData, and renames the
 * coordinates to lat and lon.
 */
const located = (spot: Spot): Partial<ServiceListing> => ({
  ...spot.place,
  locationData: spot.place,
  location: { lat: spot.latitude, lon: spot.longitude },
});

// prettier-ignore
const rows: Row[] = [
  [1,  'Sparkle Doorstep Wash',   ['Wash'],                  449,  'Foam wash, vacuum and polish at your doorstep. We bring water and power.'],
  [2,  'Kompally Car Clinic',     ['Repair', 'Ac Service'],  0,    'Multi-brand workshop with pick-up and drop.', { priceType: 'Multi', priceList: [
    { name: 'General service', description: 'Oil, filters and 40-point check', price: 3499 },
    { name: 'Brake overhaul', description: 'Pads, cleaning and fluid', price: 2299 },
    { name: 'Wheel alignment', description: 'With balancing of four wheels', price: 899 },
  ] }],
  [3,  'Highway Rescue Towing',   ['Towing'],                1500, 'Flat-bed towing day and night, anywhere within the Outer Ring Road.', { priceTime: 'per trip' }],
  [4,  'Sparkle Ceramic Studio',  ['Wash'],                  6999, 'Ceramic coating with a three-year warranty.', { status: 'SERVICE_DETAILS_ADDED', visible: false, location: null, locationData: {} }],
  [5,  'Sparkle Interior Care',   ['Wash', 'Ac Service'],    1299, 'Deep cleaning of seats, roof lining and vents.', { status: 'SERVICE_REVIEW_SUBMIT', visible: false, photos: ['detailing', 'garage', 'inspection', 'oil'].map(photoOf) }],
  [6,  'Sri Balaji Batteries',    ['Battery'],               4200, 'Car and bike batteries fitted within the hour.', unclaimed],
  [7,  'Alwal Tyre House',        ['Tyres'],                 350,  'Puncture repair, balancing and new tyres of all makers.', { ...unclaimed, phoneNumber: '' }],
  [8,  'Metro Body Parts',        ['Body Parts'],            2500, 'Bumpers, mirrors and lamps, original and equivalent.'],
  [9,  'CoolRide Ac Care',        ['Ac Service'],            1199, 'Gas refill, leak test and cabin filter.'],
  [10, 'TrueCheck Inspection',    ['Inspection'],            1499, 'A 150-point check before you buy, with photos and a written report.'],
  [11, 'Two Wheel Doctor',        ['Bike Repair'],           599,  'Bikes and scooters serviced while you wait.'],
  [12, 'ClearView Windshields',   ['Windshield'],            3800, 'Chips filled, windshields replaced, insurance handled.'],
  [13, 'Baner Suspension Works',  ['Suspension'],            2800, 'Shock absorbers, bushes and steering.', located(baner)],
  [14, 'SafeMove Car Transport',  ['Transport'],             7500, 'Your car in a closed carrier to any city in India.', located(kothrud)],
];

/**
 * Numbers go on where rows ends: with 14 rows the first workshop is service 15 and the last of the
 * 23 is service 37. A row added above therefore shifts the ids of all workshops.
 */
const neighbours: Row[] = workshops.map(([type, name, price, description], index) => [
  rows.length + 1 + index,
  name,
  [type],
  price,
  description,
  {
    ownerId: email('workshop'),
    email: email('workshop'),
    phoneNumber: '8000000001',
    ...located(workshopSpot(index)),
  },
]);

/**
 * Sunday has an empty value in place of hours. The array is made once and shared by the listings,
 * so changing it through one would change it for the others.
 */
const hours = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'].map((day) => ({
  day,
  value: day === 'Sunday' ? '' : '9:00 AM - 7:30 PM',
}));

export const services = (now: number): ServiceListing[] =>
  [...rows, ...neighbours].map(([no, name, serviceTypes, price, description, special]) => {
    // The first type alone decides the picture and logo; the others stay in serviceTypes.
    const serviceType = serviceTypes[0] ?? '';
    const picture = pictureOf(workshopPictures[serviceType]);
    // A higher number means older and more viewed: service 1 is 6 days old with 36 views, service
    // 10 is 60 days old with 135. The same number picks the spot by remainder, so service 10 gets
    // the first one. special has to stay last, or service 4 would keep a location instead of its
    // null.
    return {
      id: serviceId(no),
      name,
      description,
      email: email('provider'),
      phoneNumber: '9000000008',
      ownerId: email('provider'),
      status: 'SERVICE_ONLINE',
      visible: true,
      views: 25 + no * 11,
      created_at: now - no * 6 * DAY,
      serviceType,
      serviceTypes,
      priceType: 'Single',
      price,
      priceList: [],
      businessLogo: categoryPicture(serviceType),
      businessHours: hours,
      address: '',
      city: '',
      state: '',
      zipCode: '',
      location: null,
      locationData: {},
      additionalInfo: '',
      image: picture,
      photos: [{ url: picture, validated: true }],
      videos: [],
      ...located(nearHome[no % nearHome.length] ?? baner),
      ...special,
    };
  });

export const serviceLeads = (now: number): ServiceLead[] => [
  {
    serviceId: serviceId(1),
    date: now - 2 * DAY,
    firstName: 'Divya',
    lastName: 'Menon',
    number: '9100000021',
  },
];
