import { isPickupOver, pickupDate } from './pickupDate';

const date = pickupDate(new Date(2026, 2, 4));

test.each([
  ['11:00', new Date(2026, 2, 4, 10, 59), false],
  ['11:00', new Date(2026, 2, 4, 11, 1), true],
  ['11:00', new Date(2026, 2, 5), true],
  ['11:00', new Date(2026, 1, 28, 23), false],
])('a pickup at %s seen at %s is over: %s', (time, now, isOver) =>
  expect(isPickupOver({ date, time }, now)).toBe(isOver),
);
