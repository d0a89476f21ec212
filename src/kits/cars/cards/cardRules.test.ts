import type { CarListing, CarSearchHit, WishlistEntry } from '@/api/records';

import { emiText, hasFreeTestDrive, kilometres, priceText, savedTitle } from './cardRules';
import { toSearchHit } from './toSearchHit';

const here = { latitude: 17.5, longitude: 78.5 };
/** One degree of latitude has 111.19 km. */
const carAt = (km: number) => ({ location: { lat: here.latitude + km / 111.19, lon: here.longitude } });

test.each([
  ['7.4 km away', carAt(7.4), here, true],
  ['7.6 km away', carAt(7.6), here, false],
  ['with the device somewhere unknown', carAt(0), undefined, false],
  ['that stands nowhere', {}, here, false],
])('free test drive of a car %s', (_, car, position, expected) => {
  expect(hasFreeTestDrive(car, position)).toBe(expected);
});

test.each<[CarSearchHit['_source'], string, string]>([
  [{ price: 500_000 }, '₹5.00 Lakh', 'EMI: ₹9,775/month'],
  [{ price: 1_000_000 }, '₹10.00 Lakh', 'EMI: ₹19,550/month'],
  [{ price: 6_000_000 }, '₹60.00 Lakh', 'EMI: ₹1.17 Lakh/month'],
  [{ price: 9, bidsEnabled: true, bidsStartingPrice: '45000' }, '₹45,000', 'EMI: ₹880/month'],
  [
    { bidsEnabled: true, bidsStartingPrice: '45000', highestBid: { amount: 50_000 } },
    '₹50,000',
    'EMI: ₹978/month',
  ],
  [{ price: 0 }, 'N/A', 'EMI: N/A'],
  [{}, 'N/A', 'EMI: N/A'],
  [{ bidsEnabled: true }, 'N/A', 'EMI: N/A'],
])('%j costs %s, %s', (car, price, emi) => {
  expect([priceText(car), emiText(car)]).toEqual([price, emi]);
});

test('kilometres', () => {
  expect(kilometres({ odometerRange: { min: 0 } }, ' km')).toBe('0 km');
  expect(kilometres({}, 'Km')).toBe('N/A');
});

const saved = (item: WishlistEntry['item'], itemType: WishlistEntry['itemType'] = 'car') =>
  savedTitle({ id: 'a', date: 1, itemId: 'b', itemType, item });

test.each([
  [
    'twenty characters whole',
    saved({ attributes: { year: 2020, make: 'Hyundai', model: 'i20 Neo' } }),
    '2020 Hyundai i20 Neo',
  ],
  [
    'a longer one cut',
    saved({ attributes: { year: 2020, make: 'Maruti Suzuki', model: 'Wagon' } }),
    '2020 Maruti Suzuk...',
  ],
  ['a removed car', saved(undefined), 'Car Has Been Removed'],
  ['a service', saved({ name: 'Sparkle Doorstep Wash' }, 'service'), 'Sparkle Doorstep Wash'],
])('title of a saved item: %s', (_, title, expected) => {
  expect(title).toBe(expected);
});

test("a record of a car takes the card's shape", () => {
  const car: CarListing = {
    carId: 'c1',
    attributes: { year: 2020, make: 'Tata', model: 'Nexon', odometerRange: { min: 5 } },
    price: { buy_now_price: '700000' },
    thumbnail: 'front.png',
    location: { latitude: 17, longitude: 78 },
    badges: ['boost'],
  };
  expect(toSearchHit({}, 'c2')).toMatchObject({ _id: 'c2', _source: { car_id: 'c2' } });
  expect(toSearchHit(car)).toEqual({
    _id: 'c1',
    _source: {
      carId: 'c1',
      car_id: 'c1',
      year: 2020,
      make: 'Tata',
      model: 'Nexon',
      odometerRange: { min: 5 },
      price: 700_000,
      image: 'front.png',
      location: { lat: 17, lon: 78 },
      badges: ['boost'],
    },
  });
});
