import type { CarListing, PlanItem, SubscriptionPlan, UserAccount } from '@/api/records';

export type PlanKind = NonNullable<SubscriptionPlan['subType']>;
export type PlanHolder = Pick<CarListing, 'badges' | 'certifier'>;

/** The plan that decides what the user may do: a dealer's own, for everybody else that of the car. */
export function getEnabledItems(
  user: Pick<UserAccount, 'role' | 'subscriptionType'> | null | undefined,
  plans: SubscriptionPlan[] | undefined,
  car?: PlanHolder | null,
): SubscriptionPlan | undefined {
  if (!user || !plans) return undefined;
  const find = (kind: PlanKind, holds: (type: string) => boolean) =>
    plans.find(({ subType, type }) => subType === kind && holds(type));

  if (user.role === 'dealer') return find('dealer', (type) => type === user.subscriptionType);
  if (!car) return undefined;
  if (car.certifier) return find('car', (type) => type === 'certified');
  const badges = car.badges?.length ? car.badges : ['free'];
  return find('car', (type) => badges.includes(type));
}

/** Staff may do everything, whatever the plans. */
export const isStaff = (role: UserAccount['role'] | undefined) =>
  role === 'sales_field' || role === 'certifier';

export const isEntitled = (
  user: Pick<UserAccount, 'role'> | null | undefined,
  plan: SubscriptionPlan | undefined,
  item: PlanItem | undefined,
) => isStaff(user?.role) || Boolean(item && plan?.items?.[item]);

/** Whether the car holds one of these plans; screens differ in whether a certification counts as one. */
export const hasPaidBadge = (
  { badges = [] }: PlanHolder,
  plans: SubscriptionPlan[],
  { certifiedCounts }: { certifiedCounts: boolean },
) => plans.some(({ type }) => badges.includes(type) && (certifiedCounts || type !== 'certified'));
