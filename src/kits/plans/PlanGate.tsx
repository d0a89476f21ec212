import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { PlanItem, UserAccount } from '@/api/records';
import { Loaded } from '@/components/states/Loaded';
import { Notice } from '@/components/states/Notice';
import { useStore, useStoreDispatch } from '@/store';
import { getCombinedListRequest } from '@/store/subscriptions';
import { isSold, type CarState } from '@/utils/isSold';

import { DealerSubscription } from './DealerSubscription';
import { wouldEntitle, type CarWithPlans } from './entitlements';
import { useEntitlement } from './useEntitlement';
import { useGrantedBadge } from './useGrantedBadge';
import { usePlanPurchase } from './usePlanPurchase';
import { UserSubscription } from './UserSubscription';

interface PlanGateProps {
  /** What the user's plan must unlock. */
  item: PlanItem;
  /** The car whose plan counts; a dealer's own plan needs none. */
  car?: CarWithPlans & CarState;
  children: ReactNode;
}

/**
 * Shows a screen to those whose plan includes it, and to the others the plans that would. It belongs below the screen's
 * header, within `ForUser`. Who needs no plan there, such as the buyer in a talk, gets no gate, and nobody buys one for a car
 * that has been sold.
 */
export function PlanGate({ item, car, children }: PlanGateProps) {
  const dispatch = useStoreDispatch();
  const user = useStore((state) => state.user.user);
  const { combinedList, failed } = useStore((state) => state.subscriptions);
  const may = useEntitlement(car);

  if (!user) return null;
  // Other roles have no plan to buy, so none stands in their way.
  const sells = user.role === 'dealer' || user.role === 'user';
  if (!sells || may(item) || (car && isSold(car))) return children;
  const isDealer = user.role === 'dealer';
  if (!isDealer && !car) return <Notice text={SOMETHING_WENT_WRONG} />;

  const plans = {
    data: combinedList.length > 0 ? combinedList : undefined,
    isError: failed,
    refetch: () => dispatch(getCombinedListRequest()),
  };
  return (
    <Loaded query={plans}>
      {() =>
        isDealer || !car ? (
          <DealerPlans user={user} item={item} />
        ) : (
          <CarPlans key={car.carId} user={user} item={item} car={car} />
        )
      }
    </Loaded>
  );
}

interface OfferProps {
  user: UserAccount;
  item: PlanItem;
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
  const paid = useGrantedBadge()(car);
  const purchase = usePlanPurchase('car', {
    car: paid,
    isOffered: (type) => wouldEntitle(user, plans, paid, item, type),
  });
  return (
    <UserSubscription
      purchase={{ ...purchase, open: useIsFocused() }}
      badges={paid.badges}
      certifier={paid.certifier}
      protectedValue
    />
  );
}
