import { useState } from 'react';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import type { SubscriptionPlan } from '@/api/records';
import { store, useStore, type StoreState } from '@/store';
import { useFlip } from '@/store/useFlip';
import { errorToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';

import { holdsPlan, upgradesOf, type CarWithPlans, type PlanKind } from './entitlements';
import { payOnPage, startPayment } from './startPayment';
import { usePlans } from './usePlans';

/** What changes in the store when the server reports on a payment; of a car's plan, only that it was paid. */
const outcomes: Record<PlanKind, (state: StoreState) => unknown> = {
  car: ({ purchases }) => purchases.grants,
  dealer: ({ payments }) => payments.dealerSubscribed,
  service: ({ payments }) => payments.serviceSubscribed,
};

interface Options {
  /** The car that a car plan is for, as it is now. */
  car?: CarWithPlans;
  /** Pays on the gateway's page over the app, not in its own app or a tab. */
  onPage?: boolean;
  /**
   * Leaves out plans that would be of no use here; those the user has stay in view. Where the screen doesn't say, a car is
   * offered what is better than its own.
   */
  isOffered?: (type: string) => boolean;
}

const none: SubscriptionPlan[] = [];

export type PlanPurchase = ReturnType<typeof usePlanPurchase>;

/**
 * Everything that a plan sheet needs, from the plans on offer to the payment. The sheet closes when the server reports
 * on a payment, however that ended.
 */
export function usePlanPurchase(subType: PlanKind, { car, onPage = false, ...options }: Options = {}) {
  const carId = car?.carId;
  const list = usePlans(subType);
  const plans = list.data ?? none;
  const better = car ? upgradesOf(car, plans) : plans;
  const isBetter = (type: string) => better.some((plan) => plan.type === type);
  const { isOffered = isBetter } = options;
  const subscriptionType = useStore((state) => state.user.user?.subscriptionType);
  const currentPlan = subType === 'dealer' ? subscriptionType : undefined;
  const [open, setOpen] = useState(false);
  /** Holds for this car, and until the user has another plan. */
  const [choice, setChoice] = useState<{ plan: string; situation: string }>();
  const situation = JSON.stringify([carId, currentPlan]);

  // A car that has the best plan already keeps that one selected: the way on leads past it.
  const ofCar = () => {
    const offered = plans.find(({ visible, type }) => visible && isOffered(type));
    return (offered ?? plans.filter(({ type }) => car && holdsPlan(car, type)).at(-1))?.type;
  };
  const suggested = subType === 'car' ? ofCar() : `${subType}_saver`;
  const selectedPlan = choice?.situation === situation ? choice.plan : (currentPlan ?? suggested ?? '');

  const payment = useAction(
    () => (onPage ? payOnPage : startPayment)({ type: selectedPlan, carId, subType }),
    (error) => errorToast(subType === 'car' ? errorText(error, 'error') : SOMETHING_WENT_WRONG),
  );

  const close = () => setOpen(false);
  useFlip(outcomes[subType], () => {
    const [granted] = store.getState().purchases.grants.slice(-1);
    if (subType !== 'car' || granted?.carId === carId) close();
  });

  return {
    list,
    plans,
    isOffered,
    currentPlan,
    selected: plans.find(({ type }) => type === selectedPlan),
    selectedPlan,
    selectPlan: (plan: string) => setChoice({ plan, situation }),
    open,
    show: () => setOpen(true),
    close,
    busy: payment.busy,
    subscribe: () => {
      if (selectedPlan && (subType !== 'car' || carId)) payment.run();
    },
  };
}
