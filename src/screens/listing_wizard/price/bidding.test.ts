import { expiryErrors, expiryFields, hasPrice, savedExpiry, takesBids } from './bidding';

const now = new Date(2026, 4, 20, 12);
const at = (hours: number) => new Date(2026, 4, 20, hours);

test.each([
  ['nothing chosen', {}, { date: 'Enter a date.', time: 'Enter a time.' }],
  [
    'an hour that has passed today',
    { date: at(0), time: at(11) },
    { date: '', time: 'Select a valid time.' },
  ],
  ['yesterday', { date: new Date(2026, 4, 19), time: at(18) }, { date: 'Select a valid date.', time: '' }],
  ['the same hour tomorrow', { date: new Date(2026, 4, 21), time: at(11) }, { date: '', time: '' }],
])('%s', (_, expiry, errors) => expect(expiryErrors(expiry, now)).toEqual(errors));

test('the end of the bidding is the same moment for every clock, and comes back as it was chosen', () => {
  const fields = expiryFields({ date: at(0), time: at(18) });
  expect(fields).toEqual({
    bidsDate: '2026-05-20',
    bidsTime: '18:00',
    bidsTimeStamp: at(18).toISOString(),
  });
  expect(expiryFields(savedExpiry(fields))).toEqual(fields);
});

const end = { date: at(0), time: at(18) };
const open = {
  bidsEnabled: true,
  bidsStartingPrice: 300000,
  bidsEndingPrice: '400000',
  ...expiryFields(end),
};

const later = { ...end, time: at(19) };

test.each([
  ['the bids that are running', open, { expiry: end }, true],
  ['a later end', open, { expiry: later }, false],
  ['an end that has passed', { ...open, bidsTime: '11:00' }, { expiry: { ...end, time: at(11) } }, false],
  ['other bids', { ...open, bidsStartingPrice: 310000 }, { expiry: end }, false],
  ['bids that were only proposed', { ...open, bidsEnabled: false }, { expiry: end }, false],
  ['those of an event, which has its own end', { ...open, bidsTime: undefined }, { eventId: 'e' }, true],
])('%s', (_, listing, chosen, taken) => {
  const bids = { from: '300000', to: '400000', eventId: '', expiry: {}, ...chosen };
  expect(takesBids(listing, bids, now)).toBe(taken);
});

const priced = { price: { buy_now_price: 450000 }, pricing_history: [{ buy_now_price: '450000', date: 1 }] };

test.each([
  ['the price that stands', priced, true],
  ['another one', { ...priced, price: { buy_now_price: '460000' } }, false],
  ['the same one for a car that takes bids', { ...priced, bidsEnabled: true }, false],
  ['one that was never saved here', { ...priced, pricing_history: [] }, false],
])('%s', (_, listing, set) => expect(hasPrice(listing, '450000')).toBe(set));
