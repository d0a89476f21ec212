import dayjs from 'dayjs';

import { serverTime } from './clock';
import { getCalendarDate, getFullDate, isOver } from './schedule';

/** The day of a pickup, as in "4 Mar 2026". Both sides' proposals are compared as texts, so there is one form only. */
export const pickupDate = (day: Date) => getCalendarDate(day);

/** Whether a proposed pickup lies behind us. */
export const isPickupOver = ({ date, time }: { date: string; time: string }, now = new Date(serverTime())) =>
  isOver({ date: getFullDate(dayjs(date, 'D MMM YYYY').toDate()), time }, now);
