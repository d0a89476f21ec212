import { useEffect, useEffectEvent, useState } from 'react';

/** Moves a map to a place, once, as soon as both are there: give the result to the map as `onSettle`. */
export function useFirstView(isPlaceKnown: boolean, showPlace: () => void) {
  const [isLaidOut, setLaidOut] = useState(false);
  const show = useEffectEvent(showPlace);
  useEffect(() => {
    if (isLaidOut && isPlaceKnown) show();
  }, [isLaidOut, isPlaceKnown]);
  return () => setLaidOut(true);
}
