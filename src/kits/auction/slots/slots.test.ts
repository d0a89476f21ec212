import { chooseSlot, getSlots, isOffered, type Slot } from './slots';

const at = (hour: number, minute = 0) => new Date(2026, 2, 4, hour, minute);

test.each([
  ['early', at(6), '10:00 AM', 9],
  ['at noon', at(12, 30), '02:00 PM', 5],
  ['late', at(17), undefined, 0],
])('%s, today offers %s and later', (_, now, first, count) => {
  const { today, tomorrow } = getSlots(now);
  expect([today[0], today.length, tomorrow.length]).toEqual([first, count, 9]);
});

test('a slot that has passed since it was chosen is gone', () => {
  const slot: Slot = { day: 'today', time: '02:00 PM' };
  expect([isOffered(slot, at(12)), isOffered(slot, at(13))]).toEqual([true, false]);
});

test('a second press lets go', () => {
  const today: Slot = { day: 'today', time: '02:00 PM' };
  const tomorrow: Slot = { ...today, day: 'tomorrow' };
  expect(chooseSlot(today, today)).toBeUndefined();
  expect(chooseSlot(today, tomorrow)).toBe(tomorrow);
  expect(chooseSlot(today, tomorrow, true)).toBeUndefined();
});
