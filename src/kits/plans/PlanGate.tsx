import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import type { PlanItem, UserAccount } from '@/api/records';
import { Loaded } from '@/components/states/Loaded';
import { LoadingMark } from '@/components/states/LoadingMark';
import { useStore, useStoreDispatch } from '@/store';
import { getCombinedListRequest } from '@/store/subscriptions';

import { DealerSubscription } from './DealerSubscription';
import { wouldEntitle, type CarWithPlans } from './entitlements';
import { useEntitlement } from './useEntitlement';
import { useGrantedBadge } from './useGrantedBadge';
import { usePlanPurchase } from './usePlanPurchase';
import { UserSubscription } from './UserSubscription';

interface PlanGateProps {
  /** What the user's plan must unlock. */
  item: PlanItem | undefined;
  /** True for who needs no plan here, such as the buyer in a chat. */
  exempt?: boolean;
  /** The car whose plan counts; a dealer's own plan needs none. */
  car: CarWithPlans | undefined;
  children: ReactNode;
}

/**
 * Shows a screen to those whose plan includes it, and to the others the plans that would. It belongs below the screen's
 * header, where the record is at hand that tells what the user's part is.
 */
export function PlanGate({ item, exempt = false, car, children }: PlanGateProps) {
  const dispatch = useStoreDispatch();
  const user = useStore((state) => state.user.user);
  const { combinedList, failed } = useStore((state) => state.subscriptions);
  const may = useEntitlement(car);

  if (exempt || may(item)) return children;
  const plans = {
    data: combinedList.length > 0 ? combinedList : undefined,
    isError: failed,
    refetch: () => dispatch(getCombinedListRequest()),
  };
  return (
    <Loaded query={plans}>
      {() => {
        if (user?.role === 'dealer') return <DealerPlans user={user} item={item} />;
        if (!user || !car) return <LoadingMark />;
        // People of other roles can't buy a car's plan, so none stands in their way.
        return user.role === 'user' ? (
          <CarPlans key={car.carId} user={user} item={item} car={car} />
        ) : (
          children
        );
      }}
    </Loaded>
  );
}

interface OfferProps {
  user: UserAccount;
  item: PlanItem | undefined;
}

function DealerPlans({ user, item }: OfferProps) {
  const plans = useStore((state) => state.subscriptions.combinedList);
  const purchase = usePlanPurchase('dealer', {
    isOffered: (type) => wouldEntitle(user, plans, undefined, item, type),
  });
  return <DealerSubscription purchase={{ ...purchase, open: useIsFocused() }} protectedValue />;
}

function CarPlans({ user, item, car }: OfferProps & { car: CarWithPlans }) {
  const plans = useStore((state) => state.subscriptions.combinedList);
  const { carId, badges, certifier } = useGrantedBadge()(car);
  const purchase = usePlanPurchase('car', {
    carId,
    isOffered: (type) => wouldEntitle(user, plans, { badges, certifier }, item, type),
  });
  return (
    <UserSubscription
      purchase={{ ...purchase, open: useIsFocused() }}
      badges={badges}
      certifier={certifier}
      protectedValue
    />
  );
}
