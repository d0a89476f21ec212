import { useStore } from '@/store';

import { withGrants, type CarWithPlans } from './entitlements';

/**
 * Adds to a car what was paid for it since it was read: `const upgraded = useGrantedBadge()`, then `upgraded(car)` or
 * `cars.map(upgraded)`. The record itself needs no change, and nothing has to be watched or cleared.
 */
export function useGrantedBadge() {
  const grants = useStore((state) => state.purchases.grants);
  return <Car extends CarWithPlans>(car: Car) => withGrants(car, grants);
}
