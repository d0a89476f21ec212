import type { ServiceListing } from '@/api/records';

import { fullAddressOf } from './addressOf';

const place = { city: 'Hyderabad', state: 'TS', zipCode: '500067' };
const picked = '19, Loyola College Road, Hyderabad, Telangana 500067, India';

test.each<[string, Partial<ServiceListing>, string]>([
  ['in the record itself', { address: 'Plot 4', ...place }, 'Plot 4, Hyderabad, TS, 500067'],
  ['picked on the map', { locationData: { address: picked, ...place } }, picked],
  [
    'picked on the map, and taken over',
    { address: picked, ...place, locationData: { address: picked, ...place } },
    picked,
  ],
  [
    'picked where there is no postal code',
    { locationData: { address: 'NH 65, Zaheerabad', city: 'Zaheerabad' } },
    'NH 65, Zaheerabad',
  ],
  ['a street beside it', { locationData: { address: 'Plot 4', ...place } }, 'Plot 4, Hyderabad, TS, 500067'],
  ['in both', { city: '', state: 'TG', locationData: place }, 'Hyderabad, TG, 500067'],
  ['nowhere', {}, ''],
])('where a business is: %s', (_, fields, address) => {
  expect(fullAddressOf({ id: '1', ...fields })).toBe(address);
});
