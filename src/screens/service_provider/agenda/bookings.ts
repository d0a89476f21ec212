import dayjs from 'dayjs';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { ScheduledBooking } from '@/api/records';
import { booking } from '@/api/records/offers';
import { api } from '@/api/request';
import { carTitle } from '@/utils/format';
import { readSchedule } from '@/utils/schedule';

/** Days are compared as they are written here. */
export const dayKey = (day: Date | dayjs.Dayjs) => dayjs(day).format('YYYY-MM-DD');

/** The agreed appointments as they came, each with its day; those that nobody can read are left out. */
export function readBookings(items: unknown) {
  return required(listOf(booking)(items)).flatMap((entry) => {
    const day = readSchedule({ date: entry.buyerSchedule.date });
    return entry.isDateConfirmed && day ? [{ day: dayKey(day), booking: entry }] : [];
  });
}

/** The place of the first booking on this day or, on a free one, of the next that follows; -1 where none does. */
export function firstFrom(day: string, entries: { day: string }[] = []) {
  const [next] = entries
    .map((entry) => entry.day)
    .filter((other) => other >= day)
    .sort();
  return entries.findIndex((entry) => entry.day === next);
}

export const getBookings = async () => readBookings((await api.get('services/schedule')).Items);

export const isCarBooking = ({ type }: ScheduledBooking) => type === 'car';

export const bookingTitle = (entry: ScheduledBooking) =>
  isCarBooking(entry) ? carTitle(entry) : (entry.name ?? '');

export const bookingPicture = (entry: ScheduledBooking) =>
  (isCarBooking(entry) && entry.thumbnail) || entry.image;

/** "05 Monday, June 2023". */
export function formatBookingDate(date: string) {
  const day = readSchedule({ date });
  return day ? dayjs(day).format('DD dddd, MMMM YYYY') : date;
}
