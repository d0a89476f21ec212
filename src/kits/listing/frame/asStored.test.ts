import { carListing } from '@/api/records/car';
import { mediaUrl } from '@/api/uploads';

import { asStored } from './asStored';

const stored = {
  carId: 'a',
  attributes: {
    year: 2020,
    owners: { count: 2 },
    trim: null,
    fuel_type: 'Petrol',
    odometerRange: { min: '9000' },
  },
  equipments: [
    { group: 'A', name: 'ABS', value: 4, selected: false },
    'Sunroof',
    { group: 'B', name: 'USB' },
  ],
  pricing_history: [{ date: '2026-03-04T12:00:00.000Z', buy_now_price: 500000 }],
  photos: [{ url: 'front.jpg', by: 'web' }, 'old.jpg', { url: 'back.jpg' }],
};
const car = carListing(stored)!;

test.each<[string, object, object]>([
  [
    'attributes of a form of texts, the fuel changed',
    { attributes: { ...car.attributes, year: '2020', owners: '', trim: '', fuel_type: 'CNG' } },
    { attributes: { ...stored.attributes, fuel_type: 'CNG' } },
  ],
  [
    'equipment, one chosen',
    { equipments: car.equipments?.map((entry) => ({ ...entry, selected: entry.name === 'USB' })) },
    { equipments: [...stored.equipments.slice(0, 2), { group: 'B', name: 'USB', selected: true }] },
  ],
  [
    'one more price',
    { pricing_history: [...car.pricing_history!, { date: 5, buy_now_price: '4' }] },
    { pricing_history: [...stored.pricing_history, { date: 5, buy_now_price: '4' }] },
  ],
  [
    'photos by their address, one gone and one new',
    { photos: [{ url: mediaUrl('front.jpg') }, { url: 'new.jpg' }] },
    { photos: [stored.photos[0], 'old.jpg', { url: 'new.jpg' }] },
  ],
  ['what the record lacks', { videos: [{ url: 'v' }], eventId: '' }, { videos: [{ url: 'v' }], eventId: '' }],
])('%s: all else goes back as it came', (_, sent, body) => {
  expect(asStored(stored, sent)).toEqual(body);
});
