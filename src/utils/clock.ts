import { useEffect, useState, useSyncExternalStore } from 'react';

/** By how many milliseconds the server's clock is ahead of the device's. */
let ahead = 0;
let latest = 0;

/**
 * Learns from the `Date` of an answer: the server wrote it, in whole seconds, after it was asked and before now. What is
 * older than another answer comes from a cache.
 */
export function learnServerTime(date: string | null, asked: number) {
  const written = Date.parse(date ?? '');
  if (!(written >= latest)) return;
  latest = written;
  ahead = Math.min(Math.max(ahead, written - Date.now()), written + 1000 - asked);
}

/** Now, in milliseconds by the server's clock: it decides what has begun and what is over. */
export const serverTime = () => Date.now() + ahead;

const listeners = new Set<(now: number) => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer serves every countdown on the screen, and runs only while somebody listens. */
function onEverySecond(listener: (now: number) => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    const now = serverTime();
    listeners.forEach((tell) => tell(now));
  }, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** `serverTime`, renewed every second. */
export function useNow() {
  const [now, setNow] = useState(serverTime);
  useEffect(() => onEverySecond(setNow), []);
  return now;
}

/** What `read` makes of `serverTime`. Whoever asks is drawn again only when that changes. */
export const useTime = <Value extends string | boolean>(read: (now: number) => Value) =>
  useSyncExternalStore(onEverySecond, () => read(serverTime()));
