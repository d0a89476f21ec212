import type { PlanItem } from '@/api/records';
import { useStore } from '@/store';

import { getEnabledItems, isEntitled, type CarWithPlans } from './entitlements';
import { useGrantedBadge } from './useGrantedBadge';

/** Answers what the user's plan unlocks, which is that of the car for everybody but dealers. */
export function useEntitlement(car: CarWithPlans | undefined) {
  const user = useStore((state) => state.user.user);
  const plans = useStore((state) => state.subscriptions.combinedList);
  const upgraded = useGrantedBadge();
  const plan = getEnabledItems(user, plans, car && upgraded(car));
  return (item: PlanItem) => isEntitled(user, plan, item);
}
