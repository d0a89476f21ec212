import type { CarListing } from '@/api/records';
import { nextTab } from '@/kits/listing/frame/wizardTabs';

import { carTabs } from './carTabs';

const details = {
  carId: 'a',
  vin: 'TS09AB1234',
  attributes: {
    ...{ make: 'Hyundai', model: 'Velora', type: 'Sedan', year: 2020, trim: 'SX' },
    ...{ odometerRange: { min: 42000, max: 42500 }, exterior_color: 'Red', fuel_type: 'Petrol' },
  },
} satisfies CarListing;
const photo = { url: 'a.jpg', validated: false };
const asked = { ...details, photos: [photo, photo], conditions: [{ id: 'paint' }] };
const priced = { ...asked, price: { buy_now_price: '500000' }, pricing_history: [{ date: 1 }] };

test.each<[string, CarListing, number[]]>([
  ['a new one', { carId: 'a' }, [0]],
  ['all details', details, [0, 1]],
  [
    'a distance of 0',
    { ...details, attributes: { ...details.attributes, odometerRange: { min: 0, max: 500 } } },
    [0],
  ],
  ['a car without a body type', { ...details, attributes: { ...details.attributes, type: '' } }, [0]],
  [
    'a scooter, which has none',
    { ...details, vehicle_type: 'scooter', attributes: { ...details.attributes, type: undefined } },
    [0, 1],
  ],
  ['one photo', { ...details, photos: [photo] }, [0, 1]],
  ['photos and conditions', asked, [0, 1, 2, 3]],
  ['a price that was never saved here', { ...priced, pricing_history: [] }, [0, 1, 2, 3]],
  ['a price', priced, [0, 1, 2, 3, 4]],
  ['bidding', { ...asked, auctionHistory: [{ price: '1', date: 1 }] }, [0, 1, 2, 3, 4]],
  ['a listing under review', { ...priced, status: 'CAR_REVIEW_SUBMIT' }, [0, 1, 2, 3, 4, 5]],
])('%s: the tabs that a press opens', (_, car, open) => {
  expect(carTabs.flatMap(({ opens }, index) => (opens(car) ? [index] : []))).toEqual(open);
});

test('tabs lead to the next one, and to the preview while the listing is under review', () => {
  expect(nextTab(carTabs, details)).toBe(0);
  expect(nextTab(carTabs, details, 3)).toBe(4);
  expect(nextTab(carTabs, details, 5)).toBe(5);
  expect(nextTab(carTabs, { ...details, status: 'CAR_REVIEW_SUBMIT' }, 0)).toBe(5);
});
