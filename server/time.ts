export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A full hour of some day from now on, where this server runs. */
export const dayAt = (now: number, days: number, hour: number) => {
  const day = new Date(now);
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() + days, hour).getTime();
};

export const iso = (ms: number) => new Date(ms).toISOString();

/** As a date or time field shows it: where this server runs, not in UTC. */
const onTheClock = (ms: number) => iso(ms - new Date(ms).getTimezoneOffset() * MINUTE);
export const clockDate = (ms: number) => onTheClock(ms).slice(0, 10);
export const clockTime = (ms: number) => onTheClock(ms).slice(11, 16);
