import { useNow } from './clock';

/** Below zero once the time has passed, and NaN where none was given. */
type TimeLeft = [days: number, hours: number, minutes: number, seconds: number];

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const split = (left: number): TimeLeft => [
  Math.floor(left / DAY),
  Math.floor((left % DAY) / HOUR),
  Math.floor((left % HOUR) / MINUTE),
  Math.floor((left % MINUTE) / SECOND),
];

/** The time left until the target, counted down every second. */
export const useCountdown = (target = NaN): TimeLeft => split(target - useNow());

/** Counts to the opening of a sale while that lies ahead, then to its end. */
export function useSaleCountdown(opens = NaN, closes = NaN) {
  const now = useNow();
  const ahead = opens > now;
  return { ahead, left: split((ahead ? opens : closes) - now) };
}

/** Less than an hour is left, or the time has passed. */
export const isLastHour = ([days, hours]: TimeLeft) => days < 1 && hours <= 0;

/** Only the days tell: the other parts are zero at every full hour or minute after the end. */
export const hasPassed = ([days]: TimeLeft) => days < 0;

const isNothing = (left: TimeLeft) => left.every((part) => !part);

/** "2 Days", or "05:04:03" under a day. */
export function timeFormat(left: TimeLeft) {
  const [days, ...rest] = left;
  if (isNothing(left)) return '';
  if (hasPassed(left)) return 'Expired';
  if (days) return `${days} ${days <= 1 ? 'Day' : 'Days'}`;
  return rest.map((part) => String(part).padStart(2, '0')).join(':');
}

/** As `timeFormat`, but in the last hour " 4m: 3s" behind the prefix. */
export function countdownText(left: TimeLeft, { prefix = '', expired = 'Expired' } = {}) {
  if (!isLastHour(left)) return timeFormat(left);
  const [, , minutes, seconds] = left;
  if (isNothing(left)) return prefix;
  if (hasPassed(left)) return prefix + expired;
  return `${prefix} ${minutes ? `${minutes}m:` : ''} ${seconds}s`;
}

/** How long an offer stands: "3 Days", "1 day" or "3h: 4m 5s", with `colons` "3h: 4m: 5s". */
export function offerTimeText(left: TimeLeft, colons = false) {
  const [days, hours, minutes, seconds] = left;
  if (isNothing(left)) return '';
  if (hasPassed(left)) return 'Offer Expired';
  if (days) return `${days} ${days === 1 ? 'day' : 'Days'}`;
  const minutePart = colons ? minutes && `${minutes}m:` : `${minutes}m`;
  return `${hours ? `${hours}h:` : ''} ${minutePart || ''} ${seconds}s`;
}
