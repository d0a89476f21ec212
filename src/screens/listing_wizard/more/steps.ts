import type { SubscriptionPlan, UserAccount } from '@/api/records';
import type { PlanHolder } from '@/screens/payments/plans/entitlements';

/** What comes before a listing is submitted. */
export const VERIFICATION = 0;
export const PLAN = 1;
export const LOCATION = 2;

const holds = ({ badges = [], certifier }: PlanHolder, { type }: SubscriptionPlan) =>
  badges.includes(type) || (type === 'certified' && Boolean(certifier));

const dearest = (plans: SubscriptionPlan[]) => Math.max(0, ...plans.map(({ amount = 0 }) => amount));

/** The plans above the best one that the car has. */
export function plansAbove(car: PlanHolder, plans: SubscriptionPlan[]) {
  const held = dearest(plans.filter((plan) => holds(car, plan)));
  return plans.filter(({ amount = 0, visible }) => visible && amount > held);
}

/** The first step that this seller still needs. */
export function firstStep(
  { role, userVerified }: Pick<UserAccount, 'role' | 'userVerified'>,
  car: PlanHolder,
  plans: SubscriptionPlan[],
) {
  const hasBest = plans.length > 0 && plansAbove(car, plans).length === 0;
  if (role === 'dealer' || hasBest) return LOCATION;
  return userVerified ? PLAN : VERIFICATION;
}
