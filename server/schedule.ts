import type { Fields } from './http/fields';
import { refuse } from './http/refusal';
import type { Schedule } from './records';

/**
 * The appointment that a request names, as D/M/YYYY and HH:mm: clients write "05:30 PM" as well as "17:30", and leading
 * zeros or not.
 */
export function scheduleIn(body: Fields): Schedule {
  const day = /^0?(\d{1,2})\/0?(\d{1,2})\/(\d{4})$/.exec(body.text('scheduleDate'));
  const clock = /^(\d{1,2}):(\d{2})(?:\s*([ap])m)?$/i.exec(body.text('scheduleTime'));
  if (!day || !clock) return refuse(400, 'Choose a date and a time');
  const [, hours = '', minutes, half] = clock;
  const hour = half ? (Number(hours) % 12) + (half.toLowerCase() === 'p' ? 12 : 0) : Number(hours);
  return { date: day.slice(1).join('/'), time: `${String(hour).padStart(2, '0')}:${minutes}` };
}

/** With the day as DD/MM/YYYY, as orders of services and the list of bookings have it. */
export const withTwoDigits = ({ date, time }: Schedule): Schedule => ({
  date: date
    .split('/')
    .map((part) => part.padStart(2, '0'))
    .join('/'),
  time,
});
