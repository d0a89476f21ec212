import dayjs from 'dayjs';

import { canBeChosen, monthsUntil, weekNumber, weeksOf } from './month';

test.each([
  // The month begins on a Saturday, ends on one, or fills four weeks exactly.
  ['2026-08', '2026-08-01', '2026-09-04', 5, 32],
  ['2026-10', '2026-09-26', '2026-11-06', 6, 40],
  ['2025-02', '2025-02-01', '2025-02-28', 4, 6],
])('%s is drawn from %s to %s, in %i weeks from the %ith on', (month, first, last, count, number) => {
  const weeks = weeksOf(dayjs(month));
  const days = weeks.flat().map((day) => day.format('YYYY-MM-DD'));
  expect([days[0], days.at(-1), weeks.length, weekNumber(weeks[0]!)]).toEqual([first, last, count, number]);
});

test('days can be chosen from six months back until today', () => {
  const today = dayjs('2026-12-24T18:00');
  const chosen = ['2026-05-31', '2026-06-01', '2026-12-24', '2026-12-25'].map((day) =>
    canBeChosen(dayjs(day), today),
  );
  expect(chosen).toEqual([false, true, true, false]);
  expect(monthsUntil(today)[0]!.format('YYYY-MM-DD')).toBe('2026-06-01');
});
