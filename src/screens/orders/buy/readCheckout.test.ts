import type { UserAccount } from '@/api/records';

import { billingOf, openingStep, PAYMENT, SERVICES, stepAfter, TERMS, VERIFICATION } from './readCheckout';

test.each([
  [SERVICES, false, SERVICES, VERIFICATION],
  [SERVICES, true, SERVICES, TERMS],
  [VERIFICATION, false, VERIFICATION, TERMS],
  [VERIFICATION, true, TERMS, TERMS],
  [TERMS, true, TERMS, PAYMENT],
])('step %i of a buyer verified: %s', (step, verified, opens, next) => {
  expect(openingStep({ id: '1', position: step }, verified)).toBe(opens);
  expect(stepAfter(step, verified)).toBe(next);
});

test('the account fills in what the checkout has no billing details of', () => {
  const user = { firstName: 'Aarav', city: 'Pune', number: '9000000001' } as UserAccount;
  const saved = { id: '1', billingDetails: { firstName: 'Meera', city: '' } };
  expect(billingOf(saved, user)).toMatchObject({
    firstName: 'Meera',
    city: 'Pune',
    phoneNumber: '9000000001',
  });
});
