import { useRef } from 'react';

import type { Changes } from '@/api/updateListing';
import { useRefetchOnFocus } from '@/components/lists/useRefetchOnFocus';
import { loadCar } from '@/kits/listing/readCar';

/**
 * Reads the one car anew whose page the user comes back from, so that the list keeps its place. What the screen gets
 * tells it which car is about to be opened.
 */
export function useOpenedCar(change: (car: Changes['car']) => void) {
  const opened = useRef('');
  useRefetchOnFocus(async () => {
    const id = opened.current;
    opened.current = '';
    if (!id) return;
    // After a failure the row stays as it was, and the next refresh brings the rest.
    const car = await loadCar(id).catch(() => undefined);
    if (car) change({ ...car, carId: id });
  });
  return (carId: string) => {
    opened.current = carId;
  };
}
