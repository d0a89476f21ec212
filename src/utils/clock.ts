import { useEffect, useState, useSyncExternalStore } from 'react';

const listeners = new Set<(now: number) => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer serves every countdown on the screen, and runs only while somebody listens. */
function onEverySecond(listener: (now: number) => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    const now = Date.now();
    listeners.forEach((tell) => tell(now));
  }, 1000);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** The current time in milliseconds, renewed every second. */
export function useNow() {
  const [now, setNow] = useState(Date.now);
  useEffect(() => onEverySecond(setNow), []);
  return now;
}

/** What `read` makes of the current time. Whoever asks is drawn again only when that changes. */
export const useTime = <Value extends string | boolean>(read: (now: number) => Value) =>
  useSyncExternalStore(onEverySecond, () => read(Date.now()));
