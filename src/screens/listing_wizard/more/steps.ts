import type { SubscriptionPlan, UserAccount } from '@/api/records';
import { holdsPlan, type PlanHolder } from '@/kits/plans/entitlements';

/** What comes before a listing is submitted. */
export const VERIFICATION = 0;
export const PLAN = 1;
export const LOCATION = 2;

/** The server's list goes from the least plan to the best: what stands after the car's own is better. */
export function plansAbove({ badges = [] }: PlanHolder, plans: SubscriptionPlan[]) {
  const places = badges.map((badge) => plans.findIndex(({ type }) => type === badge));
  return plans.slice(Math.max(-1, ...places) + 1);
}

/** No plan costs more than one that the car has, or will have once its certifier has come. */
export function hasDearestPlan(car: PlanHolder, plans: SubscriptionPlan[]) {
  const dearest = Math.max(...plans.map(({ amount = 0 }) => amount));
  return plans.some(({ type, amount = 0 }) => holdsPlan(car, type) && amount === dearest);
}

/** The first step that this seller still needs. */
export function firstStep(
  { role, userVerified }: Pick<UserAccount, 'role' | 'userVerified'>,
  car: PlanHolder,
  plans: SubscriptionPlan[],
) {
  if (role === 'dealer') return LOCATION;
  if (userVerified) return PLAN;
  return hasDearestPlan(car, plans) ? LOCATION : VERIFICATION;
}
