import type { MapAddress } from '@/api/places';

import { submissionFields } from './submission';

const part = (type: string, long_name: string, short_name = long_name) => ({
  long_name,
  short_name,
  types: [type],
});
const parts = [
  part('locality', 'Hyderabad'),
  part('administrative_area_level_1', 'Telangana', 'TS'),
  part('postal_code', '500100'),
];
const picked = {
  formatted_address: 'Hyderabad, Telangana 500100',
  address_components: parts,
  geometry: { location: { lat: 17.54, lng: 78.49 } },
} as unknown as MapAddress;
const home = { address: '14, Suchitra Main Road', city: 'Pune', state: 'MH', zipCode: '411001' };
const user = { firstName: 'Ravi', lastName: 'Rao', email: 'provider@example.com' as const, ...home };

test('a service is submitted with its place', () => {
  const place = { address: 'Hyderabad, Telangana 500100', city: 'Hyderabad', state: 'TS', zipCode: '500100' };
  expect(submissionFields(picked, user)).toEqual({
    location: { lat: 17.54, lon: 78.49 },
    locationData: place,
    additionalInfo: '',
  });
  expect(submissionFields({ ...picked, address_components: parts.slice(1) }, user)).toBeUndefined();
});

test.each([
  [{ lastName: undefined }, { firstName: 'Ravi', lastName: '', email: 'provider@example.com' }],
  [{ zipCode: '' }, { ...home, zipCode: '' }],
])('with %j missing, the account goes along as it is', (missing, sent) =>
  expect(submissionFields(picked, { ...user, ...missing })?.user).toEqual(sent),
);
