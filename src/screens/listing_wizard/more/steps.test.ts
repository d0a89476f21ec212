import type { SubscriptionPlan } from '@/api/records';

import { firstStep, LOCATION, PLAN, plansAbove, VERIFICATION } from './steps';

const plan = (type: string, amount: number): SubscriptionPlan =>
  ({ type, amount, visible: true }) as SubscriptionPlan;
const plans = [plan('certified', 1999), plan('diamond', 999), plan('boost', 499)];

test.each([
  ['no plan', {}, ['certified', 'diamond', 'boost']],
  ['a plan in the middle', { badges: ['diamond'] }, ['certified']],
  ['a mark that is no plan', { badges: ['event'] }, ['certified', 'diamond', 'boost']],
  ['a certification under way', { badges: ['boost'], certifier: 'c@example.com' }, []],
])('a car with %s is offered what stands above', (_, car, types) =>
  expect(plansAbove(car, plans).map(({ type }) => type)).toEqual(types),
);

test.each([
  [{ role: 'dealer' as const, userVerified: false }, {}, plans, LOCATION],
  [{ role: 'user' as const, userVerified: false }, {}, plans, VERIFICATION],
  [{ role: 'user' as const, userVerified: true }, {}, plans, PLAN],
  [{ role: 'user' as const, userVerified: false }, { badges: ['certified'] }, plans, LOCATION],
  // Nothing is known yet of what the car could have.
  [{ role: 'user' as const, userVerified: true }, {}, [], PLAN],
])('%j with %j', (user, car, list, step) => expect(firstStep(user, car, list)).toBe(step));
