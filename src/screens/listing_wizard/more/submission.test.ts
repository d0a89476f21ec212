import type { MapAddress } from '@/api/places';

import { submissionFields } from './submission';

const part = (type: string, long_name: string, short_name = long_name) => ({
  long_name,
  short_name,
  types: [type],
});
const picked = (...without: string[]) =>
  ({
    formatted_address: 'Hyderabad, Telangana 500100',
    address_components: [
      part('locality', 'Hyderabad'),
      part('administrative_area_level_1', 'Telangana', 'TS'),
      part('postal_code', '500100'),
    ].filter(({ types }) => !without.includes(types[0]!)),
    geometry: { location: { lat: 17.54, lng: 78.49 } },
  }) as unknown as MapAddress;
const user = {
  firstName: 'Priya',
  lastName: 'Nair',
  email: 'seller@example.com' as const,
  number: '9000000003',
  address: '14, Suchitra Main Road',
  city: 'Hyderabad',
  state: 'TS',
  zipCode: '500067',
};

test('a listing tells where the vehicle is, and of a complete profile nothing', () => {
  expect(submissionFields(picked(), user)).toEqual({
    location: { latitude: 17.54, longitude: 78.49 },
    locationData: {
      address: 'Hyderabad, Telangana 500100',
      city: 'Hyderabad',
      state: 'TS',
      zipCode: '500100',
    },
  });
});

test.each(['locality', 'administrative_area_level_1', 'postal_code'])('a place without %s is none', (type) =>
  expect(submissionFields(picked(type), user)).toBeUndefined(),
);

test.each([
  [{ number: '' }, { number: '' }],
  [{ lastName: '' }, { firstName: 'Priya', lastName: '', email: 'seller@example.com' }],
  [{ zipCode: '' }, { address: '14, Suchitra Main Road', city: 'Hyderabad', state: 'TS', zipCode: '500100' }],
])('with %j missing, %j is sent along', (missing, sent) =>
  expect(submissionFields(picked(), { ...user, ...missing })?.user).toEqual(sent),
);
