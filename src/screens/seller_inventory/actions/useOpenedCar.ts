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
    const read = await loadCar(id).catch(() => undefined);
    if (!read) return;
    // The event's own record would outlast the car's stay in it: nothing that changes a row speaks of it.
    const { auctionDetails: _event, ...car } = read;
    change({ ...car, carId: id });
  });
  return (carId: string) => {
    opened.current = carId;
  };
}
