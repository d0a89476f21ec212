import type { CarListing, PlanItem, SubscriptionPlan, UserAccount } from '@/api/records';
import type { CarGrant } from '@/store/purchases';

export type PlanKind = NonNullable<SubscriptionPlan['subType']>;
export type PlanHolder = Pick<CarListing, 'badges' | 'certifier'>;
export type CarWithPlans = PlanHolder & { carId: string };

/** Whether the car has this plan already. A certifier on the way counts as the certification. */
export const holdsPlan = ({ badges = [], certifier }: PlanHolder, type: string) =>
  badges.includes(type) || (type === 'certified' && Boolean(certifier));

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

/** The plans that would still bring the car something. */
export const upgradesOf = (car: PlanHolder, plans: SubscriptionPlan[]) =>
  hasDearestPlan(car, plans) ? [] : plansAbove(car, plans).filter(({ type }) => !holdsPlan(car, type));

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
  item: PlanItem,
) => isStaff(user?.role) || Boolean(plan?.items?.[item]);

/** A car as it is with what was paid for it since it was read. */
export function withGrants<Car extends CarWithPlans>(car: Car, grants: CarGrant[]): Car {
  const own = grants.filter(({ carId }) => carId === car.carId);
  if (own.length === 0) return car;
  const badges = own.flatMap((grant) => ('badge' in grant ? [grant.badge] : []));
  const certifier = own.flatMap((grant) => ('certifier' in grant ? [grant.certifier] : [])).at(-1);
  return {
    ...car,
    badges: [...new Set([...(car.badges ?? []), ...badges])],
    certifier: certifier ?? car.certifier,
  };
}

/** Whether the user could do it with this plan, bought for the car or, by a dealer, for all cars. */
export function wouldEntitle(
  user: Pick<UserAccount, 'role'>,
  plans: SubscriptionPlan[],
  car: PlanHolder | undefined,
  item: PlanItem,
  type: string,
) {
  const upgraded =
    type === 'certified' ? { ...car, certifier: 'any' } : { ...car, badges: [...(car?.badges ?? []), type] };
  const plan = getEnabledItems({ ...user, subscriptionType: type }, plans, upgraded);
  return isEntitled(user, plan, item);
}

/** Whether the car holds one of these plans; screens differ in whether a certification counts as one. */
export const hasPaidBadge = (
  { badges = [] }: PlanHolder,
  plans: SubscriptionPlan[],
  { certifiedCounts }: { certifiedCounts: boolean },
) => plans.some(({ type }) => badges.includes(type) && (certifiedCounts || type !== 'certified'));

/** Whether its seller is asked to buy one: while the plans aren't known, rather once too often. */
export const needsPlan = (car: PlanHolder, plans: SubscriptionPlan[]) =>
  !hasPaidBadge(car, plans, { certifiedCounts: false }) && !hasDearestPlan(car, plans);
