import type { SubscriptionPlan, UserAccount } from '@/api/records';
import { hasDearestPlan, type PlanHolder } from '@/kits/plans/entitlements';

/** What comes before a listing is submitted. */
export const VERIFICATION = 0;
export const PLAN = 1;
export const LOCATION = 2;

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
