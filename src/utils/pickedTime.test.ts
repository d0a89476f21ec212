import { isPast } from './pickedTime';

const at = (day: number, hours = 0, minutes = 0) => new Date(2026, 2, day, hours, minutes, 30);
const now = at(4, 12, 30);

test.each([
  ['an hour ago, today', { date: at(4), time: at(4, 11, 30) }, true],
  ['this very minute', { date: at(4), time: at(4, 12, 30) }, true],
  ['the next minute', { date: at(4), time: at(4, 12, 31) }, false],
  ['an early time, picked today, for tomorrow', { date: at(5), time: at(4, 8) }, false],
  ['a late time for a day that has passed', { date: at(3), time: at(4, 23) }, true],
  ['no time yet', { date: at(4) }, false],
])('%s', (_, picked, past) => expect(isPast(picked, now)).toBe(past));
