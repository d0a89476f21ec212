import { destinationOf } from './travel';

const home = { latitude: 17.5, longitude: 78.4 };
const place = { latitude: 17.6, longitude: 78.5 };

test.each([
  ['Hill', 'seller', home],
  ['Hill', 'buyer', undefined],
  ['', 'seller', undefined],
  ['', 'buyer', place],
])('a drive with the area "%s" sends its %s to %p', (area, side, destination) =>
  expect(
    destinationOf({ area, location: home, car: { carId: 'c', location: place } }, side === 'seller'),
  ).toEqual(destination),
);
