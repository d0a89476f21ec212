import { expiryErrors, expiryFields, savedExpiry } from './bidding';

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
