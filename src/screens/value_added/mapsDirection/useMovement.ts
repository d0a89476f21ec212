import { useEffect, useState } from 'react';

import { locationPermission, type Movement } from '@/platform/position';
import { watchPosition } from '@/platform/watchPosition';

/** The device on its way: where it was when the screen opened, and where it is now. */
export function useMovement() {
  const [way, setWay] = useState<{ origin: Movement; now: Movement }>();
  useEffect(() => {
    let left = false;
    let stop = () => {};
    locationPermission().then(() => {
      if (!left) stop = watchPosition((now) => setWay((before) => ({ origin: before?.origin ?? now, now })));
    }, console.warn);
    return () => {
      left = true;
      stop();
    };
  }, []);
  return way;
}
