import { useEffect } from 'react';

import { useStoreDispatch } from '@/store';
import { clearCarBadges } from '@/store/cars';
import { userSubscribedAction } from '@/store/payments';
import { useFlip } from '@/store/useFlip';

/** Hands over the plan that a finished payment has brought, for the car that the screen shows. */
export function useGrantedBadge(apply: (badge: string) => void) {
  const dispatch = useStoreDispatch();
  // One that came while nobody waited is for another car; left there, the next of its kind would go unnoticed.
  useEffect(() => void dispatch(clearCarBadges()), [dispatch]);
  useFlip(
    (state) => state.cars.badge,
    (badge) => {
      if (!badge) return;
      dispatch(userSubscribedAction());
      apply(badge);
      dispatch(clearCarBadges());
    },
  );
}
