import type { SubscriptionPlan } from '@/api/records';

import { firstStep, LOCATION, PLAN, VERIFICATION } from './steps';

const plan = (type: string, amount: number): SubscriptionPlan =>
  ({ type, amount, visible: true }) as SubscriptionPlan;
const plans = [plan('boost', 499), plan('diamond', 999), plan('certified', 1999)];

test.each([
  [{ role: 'dealer' as const, userVerified: false }, {}, plans, LOCATION],
  [{ role: 'user' as const, userVerified: false }, {}, plans, VERIFICATION],
  [{ role: 'user' as const, userVerified: true }, { badges: ['certified'] }, plans, PLAN],
  [{ role: 'user' as const, userVerified: false }, { badges: ['certified'] }, plans, LOCATION],
  [{ role: 'user' as const, userVerified: false }, { badges: ['boost'], certifier: 'a' }, plans, LOCATION],
  // Nothing is known yet of what the car could have.
  [{ role: 'user' as const, userVerified: false }, { badges: ['certified'] }, [], VERIFICATION],
])('%j with %j', (user, car, list, step) => expect(firstStep(user, car, list)).toBe(step));
