import type { SubscriptionPlan, UserAccount } from '@/api/records';

type HeldPlan = Pick<UserAccount, 'subscriptionType' | 'subscriptionSubType'>;

/** Whether there is a dearer plan on offer. Whoever has none could have any that costs something. */
export function canUpgrade(plans: SubscriptionPlan[], { subscriptionType }: HeldPlan) {
  const { amount: paid = 0 } = plans.find(({ type }) => type === subscriptionType) ?? {};
  return plans.some(({ visible, amount = 0 }) => visible && amount > paid);
}

/** What the user is told about the plan they have; `plans` are those of every kind. */
export function planStatus(plans: SubscriptionPlan[], { subscriptionType, subscriptionSubType }: HeldPlan) {
  if (!subscriptionType) return "You're not subscribed yet please subscribe to become a vantrel member.";
  if (subscriptionType.includes('free')) {
    return 'You are on a free package please subscribe to become a vantrel member.';
  }
  const held = plans.find(
    ({ type, subType }) => type === subscriptionType && subType === subscriptionSubType,
  );
  return held?.name ?? 'Package';
}
