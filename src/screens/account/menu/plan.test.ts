import type { SubscriptionPlan } from '@/api/records';

import { canUpgrade, planStatus } from './plan';

const plans: SubscriptionPlan[] = [
  { type: 'dealer_gold', subType: 'dealer', name: 'Gold', amount: 9000, visible: false },
  { type: 'dealer_saver', subType: 'dealer', name: 'Saver', amount: 5000, visible: true },
  { type: 'dealer_free', subType: 'dealer', name: 'Free', amount: 0, visible: true },
];

test.each([
  ['dealer_saver', false, 'Saver'],
  ['dealer_gold', false, 'Gold'],
  ['dealer_gone', true, 'Package'],
  ['dealer_free', true, /^You are on a free package/],
  [undefined, true, /^You're not subscribed yet/],
])('on the plan %s an upgrade is on offer: %s', (subscriptionType, offered, status) => {
  const held = { subscriptionType, subscriptionSubType: 'dealer' };
  expect(canUpgrade(plans, held)).toBe(offered);
  expect(planStatus(plans, held)).toMatch(status);
  expect(canUpgrade([], held)).toBe(false);
});
