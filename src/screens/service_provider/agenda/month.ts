import dayjs, { type Dayjs } from 'dayjs';
import isoWeek from 'dayjs/plugin/isoWeek';

dayjs.extend(isoWeek);

/** How far the calendar goes back. */
const MONTHS_BACK = 6;

/** The months that can be turned to, the running one last. */
export const monthsUntil = (today: Dayjs) =>
  Array.from({ length: MONTHS_BACK + 1 }, (_, index) =>
    today.startOf('month').subtract(MONTHS_BACK - index, 'month'),
  );

export const canBeChosen = (day: Dayjs, today: Dayjs) =>
  !day.isAfter(today, 'day') && !day.isBefore(today.startOf('month').subtract(MONTHS_BACK, 'month'));

/** The seven days around this one: a week begins on Saturday. */
export function weekAround(day: Dayjs) {
  const saturday = day.startOf('day').subtract((day.day() + 1) % 7, 'day');
  return Array.from({ length: 7 }, (_, index) => saturday.add(index, 'day'));
}

/** All weeks that have a day in this month. */
export function weeksOf(month: Dayjs) {
  const first = weekAround(month.startOf('month'))[0]!;
  const count = Math.ceil((month.endOf('month').diff(first, 'day') + 1) / 7);
  return Array.from({ length: count }, (_, index) => weekAround(first.add(index, 'week')));
}

/** By the week's working days. */
export const weekNumber = (week: Dayjs[]) => week.at(-1)!.isoWeek();
