import type { CarListing, Role, SubscriptionPlan } from '@/api/records';

import { getEnabledItems, hasPaidBadge, isEntitled, upgradesOf } from './entitlements';

const plans: SubscriptionPlan[] = [
  { type: 'diamond', subType: 'car', items: { offers: true, testDrive: true } },
  { type: 'boost', subType: 'car', items: { offers: true } },
  { type: 'certified', subType: 'car' },
  { type: 'free', subType: 'car', visible: false, items: {} },
  { type: 'dealer_saver', subType: 'dealer', items: { bids: true } },
  { type: 'free', subType: 'dealer' },
];

type Case = [
  role: Role,
  subscriptionType: string | undefined,
  car: Partial<CarListing> | undefined,
  plan: string,
];

test.each<Case>([
  ['user', undefined, undefined, 'none'],
  ['user', undefined, {}, 'car free'],
  ['user', undefined, { badges: [] }, 'car free'],
  ['user', undefined, { badges: ['boost', 'diamond'] }, 'car diamond'],
  ['user', undefined, { badges: ['unknown'] }, 'none'],
  ['user', undefined, { badges: ['boost'], certifier: 'someone' }, 'car certified'],
  ['user', 'dealer_saver', { badges: ['boost'] }, 'car boost'],
  ['dealer', 'dealer_saver', { badges: ['boost'] }, 'dealer dealer_saver'],
  ['dealer', undefined, { badges: ['boost'] }, 'none'],
  ['dealer', 'boost', undefined, 'none'],
])('for a %s on %s with the car %j it is the plan: %s', (role, subscriptionType, car, expected) => {
  const plan = getEnabledItems({ role, subscriptionType }, plans, car);
  expect(plan ? `${plan.subType} ${plan.type}` : 'none').toBe(expected);
});

test('a plan unlocks what it names; staff need none', () => {
  const [diamond, boost] = plans;
  expect(isEntitled({ role: 'user' }, diamond, 'testDrive')).toBe(true);
  expect(isEntitled({ role: 'user' }, boost, 'testDrive')).toBe(false);
  expect(isEntitled({ role: 'user' }, undefined, 'testDrive')).toBe(false);
  expect(isEntitled({ role: 'certifier' }, undefined, 'testDrive')).toBe(true);
  expect(isEntitled(undefined, undefined, 'offers')).toBe(false);
});

test('a certification counts as a paid badge only where the screen says so', () => {
  expect(hasPaidBadge({ badges: ['certified'] }, plans, { certifiedCounts: true })).toBe(true);
  expect(hasPaidBadge({ badges: ['certified'] }, plans, { certifiedCounts: false })).toBe(false);
  expect(hasPaidBadge({ badges: ['boost', 'gone'] }, plans, { certifiedCounts: false })).toBe(true);
  expect(hasPaidBadge({}, plans, { certifiedCounts: true })).toBe(false);
});

const fromLeast = [
  { type: 'boost', amount: 499 },
  { type: 'diamond', amount: 999 },
  { type: 'certified', amount: 1999 },
];

test.each([
  ['no plan', {}, ['boost', 'diamond', 'certified']],
  ['two plans', { badges: ['diamond', 'boost'] }, ['certified']],
  ['a mark that is no plan', { badges: ['event'] }, ['boost', 'diamond', 'certified']],
  ['the best plan', { badges: ['certified'] }, []],
  ['a certifier on the way', { badges: [], certifier: 'someone' }, []],
])('a car with %s is offered what stands above', (_, car, types) =>
  expect(upgradesOf(car, fromLeast).map(({ type }) => type)).toEqual(types),
);
