import { useEffect, useEffectEvent, useRef } from 'react';

import type { CarListing } from '@/api/records';
import { api, publicApi } from '@/api/request';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { useStore } from '@/store';
import { isForSale } from '@/utils/isSold';

const addView = (id: string) => publicApi.post('cars/views', null, { id });

async function addBuyer(carId: string) {
  await api.post('car/direct-deal', { carId });
  logEvent('add_buyer_mobile_click', ScreenNames.BUYER_CAR_DETAILS);
}

/**
 * Tells the server of the visit: once that the car was looked at, which doesn't count for its seller, and once who is
 * interested in it. `register` names the user as a buyer, whatever kind of sale it is.
 */
export function useVisit(car: CarListing, isWhole: boolean, isSeller: boolean) {
  const { carId, bidsEnabled } = car;
  const userId = useStore(({ user }) => user.user?.userId);
  const restoring = useStore(({ user }) => user.restoring);
  const told = useRef(new Set<string>());

  const tell = (what: string, work: () => Promise<unknown>) => {
    if (told.current.has(what)) return;
    told.current.add(what);
    // Nothing on the page depends on it; the next occasion is another try.
    work().catch(() => told.current.delete(what));
  };
  const register = () => userId && tell(userId, () => addBuyer(carId));

  const arrive = useEffectEvent(() => {
    if (!isSeller) tell('view', () => addView(carId));
    if (!bidsEnabled && isForSale(car)) register();
  });
  const isSettled = isWhole && !restoring;
  useEffect(() => {
    if (isSettled) arrive();
  }, [isSettled, userId]);

  return register;
}
