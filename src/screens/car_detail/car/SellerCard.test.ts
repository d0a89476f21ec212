import { CONTACT_NUMBER } from '@/config';

import { contactNumber } from './SellerCard';

test.each([
  ['dealer', '9000000003', '9000000003'],
  ['dealer', undefined, CONTACT_NUMBER],
  ['user', '9000000003', CONTACT_NUMBER],
] as const)('a %s with the number %s is called at %s', (type, number, called) => {
  expect(contactNumber({ carId: 'c1', seller: { type }, sellerDetails: { number } })).toBe(called);
});
