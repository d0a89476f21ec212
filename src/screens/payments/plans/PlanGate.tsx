import type { ReactNode } from 'react';

import type { PlanItem } from '@/api/records';
import { LoadingMark } from '@/components/states/LoadingMark';
import { useStore } from '@/store';

import { DealerSubscription } from './DealerSubscription';
import { getEnabledItems, isEntitled, isStaff, type PlanHolder } from './entitlements';
import { useGrantedBadge } from './useGrantedBadge';
import { usePlanPurchase } from './usePlanPurchase';
import { UserSubscription } from './UserSubscription';

interface PlanGateProps {
  /** What the user's plan must unlock. */
  item: PlanItem | undefined;
  /** True for who needs no plan here, such as the buyer in a chat. */
  exempt?: boolean;
  /** The car whose plan counts, once it is there; a dealer's own plan needs none. */
  car: (PlanHolder & { carId: string }) | undefined;
  /** Adds a plan that was just paid to that car. */
  onBadge: (badge: string) => void;
  /** Stands in until it is known who may see the screen. */
  waiting?: ReactNode;
  children: ReactNode;
}

/** Shows a screen to those whose plan includes it, and the plans on offer to the others until they have one. */
export function PlanGate({ item, exempt, car, onBadge, waiting = <LoadingMark />, children }: PlanGateProps) {
  const user = useStore((state) => state.user.user);
  const plans = useStore((state) => state.subscriptions.combinedList);
  useGrantedBadge(onBadge);

  if (exempt || isStaff(user?.role)) return children;
  const isDealer = user?.role === 'dealer';
  if (!user || plans.length === 0 || !(car || isDealer)) return waiting;
  if (isEntitled(user, getEnabledItems(user, plans, car), item)) return children;
  if (isDealer) return <DealerPlans />;
  // People of other roles can't buy a car's plan, so none stands in their way.
  return user.role === 'user' && car ? <CarPlans {...car} /> : children;
}

function DealerPlans() {
  const purchase = usePlanPurchase('dealer');
  return <DealerSubscription purchase={{ ...purchase, open: true }} protectedValue />;
}

function CarPlans({ carId, badges, certifier }: PlanHolder & { carId: string }) {
  const purchase = usePlanPurchase('car', { carId });
  return (
    <UserSubscription
      purchase={{ ...purchase, open: true }}
      badges={badges}
      certifier={certifier}
      protectedValue
    />
  );
}
