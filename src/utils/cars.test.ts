import { fullName, initials, personName } from './names';
import { carPrice, emi, servicePrice } from './prices';
import { carPosterLink, carShareLink, serviceShareLink } from './shareLinks';

test.each([
  ['a search hit', { price: 500_000 }, 500_000],
  ['a record', { price: { buy_now_price: '500000' } }, 500_000],
  ['its highest bid', { bidsEnabled: true, highestBid: { amount: 7 }, bidsStartingPrice: '5', price: 9 }, 7],
  ['its starting bid', { bidsEnabled: true, bidsStartingPrice: '5', price: 9 }, 5],
])('the price of a car is that of %s', (_, car, price) => {
  expect(carPrice(car)).toBe(price);
});

test('the highest bid can be passed over, and a missing price is falsy', () => {
  const car = { bidsEnabled: true, highestBid: { amount: 7 }, bidsStartingPrice: '5' };
  expect(carPrice(car, { skipHighestBid: true })).toBe(5);
  expect([carPrice({}), carPrice({ bidsEnabled: true })].some(Boolean)).toBe(false);
});

test('instalment of a loan', () => {
  expect(emi(500_000, 12, 72)).toBeCloseTo(9775.1, 1);
});

test.each([
  [{ priceType: 'Single', price: 150_000 }, '₹1.50 Lakh'],
  [{ priceType: 'Multi', priceList: [{ price: 1500 }, { price: '900' }] }, 'From ₹900'],
  [{ priceType: 'Multi', priceList: [] }, undefined],
  [{ priceType: 'Single' }, undefined],
  [{ priceType: 'Single', price: 500, priceTime: 'hour' }, undefined],
])('the service %j costs %s', (service, price) => {
  expect(servicePrice(service)).toBe(price);
});

const car = {
  id: 'c0000000-0000-4000-8000-000000000001',
  year: 2020,
  make: 'Maruti Suzuki',
  model: 'Wagon R/CNG',
  locationData: { city: 'Hyderabad', state: 'TS', zipCode: '500072' },
};

test('web addresses of a car', () => {
  expect(carShareLink(car)).toMatch(
    /\/products\/buy\/2020-maruti%20suzuki-wagon%20rcng-hyderabad-ts-500072-c0000000-0000-4000-8000-000000000001$/,
  );
  expect(carPosterLink(car)).toMatch(
    /\/2020-Maruti%20Suzuki-Wagon%20R\/CNG-Hyderabad-TS-500072-c0000000-.*1\?voiceEnabled=true$/,
  );
  expect(carShareLink({ id: car.id })).toMatch(/\/products\/buy\/c0000000-/);
  const odd = { ...car, make: 'A&B', model: 'C#3 + D?', locationData: { city: '50% Nagar' } };
  const { pathname, search, hash } = new URL(carShareLink(odd));
  expect(decodeURIComponent(pathname)).toContain('/2020-a&b-c#3 + d?-50% nagar-c0000000-');
  expect(search + hash).toBe('');
});

test('web addresses of a service', () => {
  const service = { id: car.id, name: 'Car Wash/Detailing', city: 'Pune' };
  expect(serviceShareLink(service)).toMatch(/\/services\/Car%20Wash\/Detailing-Pune-c0000000-.*1$/);
  expect(serviceShareLink(service, { forWhatsapp: true })).toMatch(
    /\/services\/car%20washdetailing-pune-c0000000-.*1$/,
  );
});

test.each([
  [{ firstName: 'Asha', lastName: 'Rao' }, 'Asha Rao', 'AR', 'Asha Rao'],
  [{ firstName: 'Asha' }, 'Asha', 'A', 'User'],
  [{ lastName: 'Rao' }, 'Guest', 'G', 'User'],
])('%j is called %s, %s or %s', (person, name, letters, full) => {
  expect([personName(person), initials(person), fullName(person)]).toEqual([name, letters, full]);
});
