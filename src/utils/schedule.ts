import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

import { serverTime } from './clock';

dayjs.extend(customParseFormat);

type Moment = Date | number;

/** "5/9/2024". */
export const getFullDate = (day: Moment) => dayjs(day).format('D/M/YYYY');
/** "05-09-2024", on the rows of lists. */
export const getFullDateWithDashInverted2 = (day: Moment) => dayjs(day).format('DD-MM-YYYY');
/** "5 Sep 2024": when a lead or an offer came in. */
export const getCalendarDate = (day: Moment) => dayjs(day).format('D MMM YYYY');
/** "17:30". */
export const getTimein24Format = (time: Moment) => dayjs(time).format('HH:mm');
/** "5:30 PM". */
export const formatAMPM = (time: Moment) => dayjs(time).format('h:mm A');

/** A proposed or agreed appointment. The server compares its texts, so an answer repeats them as they came. */
interface Schedule {
  date: string;
  time: string;
}

/** Orders of services want "05/09/2024": `DD/MM/YYYY`. */
export const writeSchedule = (day: Moment, time: Moment, dayFormat = 'D/M/YYYY'): Schedule => ({
  date: dayjs(day).format(dayFormat),
  time: getTimein24Format(time),
});

/** The moment that a schedule names, on either clock. Without a day it's today, without a time midnight. */
export function readSchedule({ date, time = '0:00' }: Partial<Schedule>): Date | undefined {
  const clock = time.replace(/\s*([ap]m)$/i, ' $1').toUpperCase();
  const format = clock.endsWith('M') ? 'D/M/YYYY h:mm A' : 'D/M/YYYY H:mm';
  const moment = dayjs(`${date ?? getFullDate(new Date())} ${clock}`, format);
  return moment.isValid() ? moment.toDate() : undefined;
}

/** A schedule's time as it is shown: "5:30 PM" for "17:30". What is no time stays as it came. */
export function scheduledClock(time: string, format = 'h:mm A') {
  const moment = readSchedule({ time });
  return moment ? dayjs(moment).format(format) : time;
}

/** Whether the appointment lies behind us. */
export function isOver(schedule: Schedule, now = new Date(serverTime())) {
  const moment = readSchedule(schedule);
  return moment !== undefined && moment < now;
}
