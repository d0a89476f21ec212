/*
 * Checks that places drawn with a spacing of 5 are distinct integers inside the list; 1003 cars
 * give 200, the remainder being dropped.
 */
import { generateRandomIndices } from './bannerPlaces';

test.each([
  [0, 0],
  [4, 0],
  [5, 1],
  [10, 2],
  [1003, 200],
])('%i cars have %i banners, each in a place of its own', (cars, banners) => {
  const places = generateRandomIndices(cars, 5);
  expect(new Set(places).size).toBe(banners);
  expect(places).toHaveLength(banners);
  expect(places.every((place) => Number.isInteger(place) && place >= 0 && place < cars)).toBe(true);
});
