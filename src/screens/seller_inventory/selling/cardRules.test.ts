import type { SellerCar } from '@/api/records';
import { withNews } from '@/kits/listing/withNews';

import { fitsEvents, isEditable } from './cardRules';

const now = Date.parse('2026-03-04T12:00:00Z');
const bidding = { carId: 'c1', thumbnail: 'a.jpg', bidsEnabled: true };
const inEvent = {
  ...bidding,
  auctionEvent: 'e1',
  bidsStartingTimeStamp: now,
  bidsTimeStamp: now + 6 * 3_600_000,
};

test.each<[string, Partial<SellerCar>, 'dealer' | 'sales_field', boolean]>([
  ['a draft', {}, 'dealer', true],
  ['a live car', { visible: true }, 'dealer', false],
  ['a live car, by staff', { visible: true, attributes: { sold: true } }, 'sales_field', true],
  ['a sold car', { attributes: { sold: true } }, 'dealer', false],
  ['a car that somebody has paid for', { status: 'CAR_SALE_PENDING' }, 'dealer', false],
  ['the same, by staff', { status: 'CAR_SALE_PENDING' }, 'sales_field', true],
  ['a car that is online by its status only', { status: 'CAR_ONLINE' }, 'dealer', false],
  ['a car without a picture, whatever was bid', { ...bidding, thumbnail: '', bidsCounts: 2 }, 'dealer', true],
  ['a car that somebody has bid on', { ...bidding, bidsCounts: 1 }, 'dealer', false],
  ['a car without bids', { ...bidding, bidsCounts: 0 }, 'dealer', true],
  ['a car whose event begins this moment', inEvent, 'dealer', false],
  ['a car whose event is over', { ...inEvent, bidsTimeStamp: now - 1 }, 'dealer', true],
])('editable or not: %s', (_, car, role, editable) => {
  expect(isEditable({ carId: 'c1', ...car }, role, now)).toBe(editable);
});

test('a car that has gone on to another event can be edited until that begins', () => {
  const changes = { carId: 'c1', auctionEvent: 'e2', bidsTimeStamp: now + 9 * 3_600_000 };
  const car = withNews({ ...inEvent, bidsCounts: 3 }, changes);
  expect(isEditable(car, 'dealer', now)).toBe(true);
});

test.each<[string, Partial<SellerCar>, boolean]>([
  ['certified', { badges: ['certified'] }, true],
  ['certified and sold', { badges: ['certified'], attributes: { sold: true } }, false],
  ['certified and being bought', { badges: ['certified'], status: 'CAR_SALE_PENDING' }, false],
  ['in an event already', { ...inEvent, badges: ['certified'] }, false],
  ['in an event that is over', { ...inEvent, badges: ['certified'], bidsTimeStamp: now - 1 }, true],
  ['not certified', { badges: ['boost'] }, false],
])('fit for events or not: %s', (_, car, fits) =>
  expect(fitsEvents({ carId: 'c1', ...car }, now)).toBe(fits),
);
