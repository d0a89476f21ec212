/*
 * Moves a point in a straight line from where it was last shown to each new target, one animation
 * frame at a time.
 */
import { useEffect, useRef, useState } from 'react';

import type { GeoPoint } from '../../position';

/** Where a marker is on its way to `target`, which it reaches after `duration` milliseconds. */
export function useGlide({ latitude, longitude }: GeoPoint, duration = 0): GeoPoint {
  const [shown, setShown] = useState({ latitude, longitude });
  const last = useRef(shown);

  useEffect(() => {
    if (duration === 0) {
      // Keeps the ref up to date, so that a later glide starts here.
      last.current = { latitude, longitude };
      return;
    }
    // A target that changes halfway from 10 to 20 starts the next glide at 15.
    const from = last.current;
    const start = Date.now();
    let frame = requestAnimationFrame(function step() {
      // A late frame, 1100 of 1000 ms, still ends on the target.
      const way = Math.min((Date.now() - start) / duration, 1);
      last.current = {
        latitude: from.latitude + way * (latitude - from.latitude),
        longitude: from.longitude + way * (longitude - from.longitude),
      };
      setShown(last.current);
      if (way < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [latitude, longitude, duration]);

  return duration === 0 ? { latitude, longitude } : shown;
}
