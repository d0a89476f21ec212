import { DEFAULT_CERTIFIER_EMAIL } from '@/config';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { carId } from '../../server/seeds/ids';
import { updateListing, type ListingPart } from './updateListing';

const { network, answer } = useLocalServer();
const price = { buy_now_price: '610000', reserve_price: 0, open_price: 0 };
const inAWeek = new Date(Date.now() + 7 * 86_400_000).toISOString();

test.each<[ListingPart<'car'>, object]>([
  ['details', { attributes: { engine: '1200 cc', odometer: 41_000 }, equipments: ['Sunroof'] }],
  ['price', { price, pricing_history: [{ ...price, date: 1_700_000_000_000 }], bidsEnabled: false }],
  ['price', { bidsEnabled: true, bidsStartingPrice: '500000', eventId: '', bidsTimeStamp: inAWeek }],
  ['visibility', { status: 'CAR_REVIEW_SUBMIT', visible: false }],
  ['photos', { photos: [{ url: 'front.jpg', validated: false }] }],
  ['submission', { locationData: { city: 'Hyderabad' }, additionalInfo: 'One owner', user: {} }],
  ['certification', {}],
  ['sold', { soldText: 'To a neighbour', soldReason: 0 }],
])('a lost answer to %s: the listing tells whether it was saved', async (part, fields) => {
  await signIn('seller@example.com');
  await answer('PATCH car', 504, {});
  await expect(updateListing('car', carId(1), part, fields)).rejects.toThrow('refused');

  await answer('PATCH car', 504, {}, 1, true);
  await expect(updateListing('car', carId(1), part, fields)).resolves.toHaveProperty('carId', carId(1));
  const looks = network.requests.filter((request) => request.startsWith('GET car?'));
  expect(looks.every((request) => /&fields=\w/.test(request))).toBe(true);
});

const bids = { bidsEnabled: true, bidsStartingPrice: '5', bidsEndingPrice: '9' };

test.each<[ListingPart<'car'>, object, object]>([
  ['price', { ...bids, eventId: 'e' }, { ...bids, auctionEvent: 'e' }],
  ['videos', { videos: [{ url: 'walk.mp4' }] }, { videos: [{ url: 'walk.mp4' }] }],
  [
    'visibility',
    { status: 'CAR_ONLINE', visible: true },
    { status: 'CAR_ONLINE', visible: true, attributes: { sold: false } },
  ],
  [
    'submission',
    { additionalInfo: '', user: { city: 'Pune' } },
    { additionalInfo: '', status: 'CAR_REVIEW_SUBMIT' },
  ],
  [
    'sold',
    { soldText: 'Gone', soldReason: 1 },
    { status: 'CAR_SOLD', visible: false, attributes: { sold: true, soldReason: 1 } },
  ],
  ['certification', {}, { certifier: DEFAULT_CERTIFIER_EMAIL }],
  ['certification', { certifier: 'c@example.com' }, { certifier: 'c@example.com' }],
])('after %s with %j the record has changed, whatever the answer tells', async (part, fields, changes) => {
  for (const reply of [
    '',
    { Item: null },
    { Item: { carId: 'a', status: 'CAR_UPLOADED', visible: false, videos: [] } },
  ]) {
    await answer('PATCH car', 200, reply);
    expect(await updateListing('car', 'a', part, fields)).toMatchObject({ carId: 'a', ...changes });
  }
});
