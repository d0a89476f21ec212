import { listOf, type Reader } from '../fields';
import { userAccount } from './account';
import { bidStatus, slotInvoice } from './bidding';
import { carHit, sellerCar } from './car';
import { point } from './common';
import { loanRequest } from './finance';
import { orderSummary } from './purchase';
import { savedEntry } from './saved';
import { serviceOrderChange } from './serviceOrders';
import { serviceHit, serviceListing } from './services';

/** The odd fields of a hit, and what is left of them. */
const odd: [object, object][] = [
  [{ price: null, badges: null, seller: null }, {}],
  [{ price: '435000' }, { price: '435000' }],
  [{ price: '4,35,000', year: '2020' }, { year: '2020' }],
  [{ make: true, locationData: { city: { a: 1 }, state: 'Goa' } }, { locationData: { state: 'Goa' } }],
  [{ odometerRange: { min: null, max: 9 }, highestBid: {} }, { odometerRange: { max: 9 } }],
  [{ badges: ['boost', [], null, { name: 'Popular' }] }, { badges: ['boost', 'Popular'] }],
  [{ wishlist: {}, location: { lat: 17 }, engine: 'Petrol' }, { engine: 'Petrol' }],
];

test.each(odd)('a hit with %j keeps %j', (_source, left) => {
  expect(carHit({ _id: 'a', _source })).toStrictEqual({ _id: 'a', _source: left });
});

const noon = '2026-03-04T12:00:00.000Z';
const ms = Date.parse(noon);

test.each<[string, Reader<unknown>, object, object]>([
  ['a user', userAccount, { userId: 17, creditLimit: 0 }, { userId: '17', creditLimit: 0 }],
  ['a declined one', userAccount, { userId: '17', creditLimit: '0' }, { userId: '17', creditLimit: '0' }],
  ['a user’s role', userAccount, { userId: '17', role: null }, { userId: '17', role: 'user' }],
  ['an empty role', userAccount, { userId: '17', role: '' }, { userId: '17', role: 'user' }],
  ['a place', point, { lat: '17.4', lon: 78 }, { lat: 17.4, lon: 78 }],
  ['bids', bidStatus, { highestBid: '5000', timer: ms }, { highestBid: 5000, timer: ms }],
  ['bids until', bidStatus, { bidsLeft: 'some', timer: noon }, { timer: ms }],
  ['an order', orderSummary, { orderId: 9, date: `${ms}` }, { orderId: '9', date: `${ms}` }],
  ['a code', serviceOrderChange, { otp: '0471', amount: '900' }, { otp: '0471', amount: 900 }],
  ['a seller’s car', sellerCar, { bidsCounts: '0' }, { bidsCounts: 0 }],
  ['a loan', loanRequest, { date: `${ms}`, eligible: null }, { date: ms, eligible: false }],
])('%s in other types is read as what it means', (_, read, fields, meant) => {
  const ids = { email: 'a@example.com', role: 'dealer', id: 'i', carId: 'c', orderId: 'o', date: 1 };
  expect(read({ ...ids, ...fields })).toEqual({ ...ids, ...meant });
});

test('what is no record at all is left out of a list', () => {
  const whole = { _id: 'a', _source: {} };
  expect(listOf(carHit)([null, 'text', { _id: 'b' }, { _source: {} }, whole])).toStrictEqual([whole]);
  expect(listOf(carHit)({ 0: whole })).toBeUndefined();
});

test('a saved car whose record is spoilt can still be taken off the list', () => {
  const entry = { id: 'e', date: 1, itemId: 'a', itemType: 'car' };
  expect(savedEntry({ ...entry, item: 'gone' })).toStrictEqual(entry);
});

test.each<[object, object]>([
  [{ location: { lat: '17.44', lon: '78.38' } }, { location: { lat: 17.44, lon: 78.38 } }],
  [{ location: null, priceType: 'Hourly', serviceTypes: 'Wash' }, {}],
  [{ location: { lat: '', lon: 78 }, priceList: [{ price: '899' }, {}] }, { priceList: [{ price: 899 }] }],
])('a service with %j keeps %j, in lists and on its page', (fields, left) => {
  expect(serviceHit({ _id: 'a', _source: fields })).toStrictEqual({ _id: 'a', _source: left });
  expect(serviceListing({ id: 'a', ...fields })).toStrictEqual({ id: 'a', ...left });
});

test('an invoice with half a slot has none', () => {
  const invoice = { id: 'i', amount: 5000 };
  expect(slotInvoice({ invoice: { ...invoice, slot: { day: null, time: '11:00' } } })).toStrictEqual({
    invoice,
  });
});
