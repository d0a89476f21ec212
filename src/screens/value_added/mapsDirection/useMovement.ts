import { useEffect, useState } from 'react';

import { followPermission, type Movement } from '@/platform/position';
import { watchPosition } from '@/platform/watchPosition';

/** The device on its way: where it was when the screen opened, and where it is now. */
export function useMovement() {
  const [way, setWay] = useState<{ origin: Movement; now: Movement }>();
  useEffect(() => {
    let stop = () => {};
    const forget = followPermission(true, (isAllowed) => {
      if (isAllowed)
        stop = watchPosition((now) => setWay((before) => ({ origin: before?.origin ?? now, now })));
    });
    return () => {
      forget();
      stop();
    };
  }, []);
  return way;
}
