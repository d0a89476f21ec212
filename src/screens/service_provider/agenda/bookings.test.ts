import { firstFrom, formatBookingDate, readBookings } from './bookings';

const entry = (date: unknown, fields: object = {}) => ({
  isDateConfirmed: true,
  buyerSchedule: { date, time: '14:30' },
  type: 'car',
  ...fields,
});

test('agreed bookings stay in their order, and one that can’t be read spoils none', () => {
  const items = [
    entry('24/12/2026'),
    entry('someday'),
    entry('9/1/2024', { type: 'service' }),
    null,
    entry('24/12/2026', { isDateConfirmed: false }),
    { isDateConfirmed: true },
    entry(42),
    entry('24/12/2026'),
  ];
  expect(readBookings(items).map(({ day }) => day)).toEqual(['2026-12-24', '2024-01-09', '2026-12-24']);
});

test('an answer without a list is a failure, not an empty agenda', () => {
  expect(() => readBookings(undefined)).toThrow();
});

test.each([
  ['05/06/2023', '05 Monday, June 2023'],
  ['9/1/2024', '09 Tuesday, January 2024'],
])('%s is written as %s', (date, text) => expect(formatBookingDate(date)).toBe(text));

test.each([
  ['2026-12-24', 2],
  ['2026-12-25', 0],
  ['2026-12-31', -1],
])('the list follows %s to the booking at place %i', (day, place) => {
  const entries = ['2026-12-30', '2026-12-01', '2026-12-24', '2026-12-24'].map((date) => ({ day: date }));
  expect(firstFrom(day, entries)).toBe(place);
});
