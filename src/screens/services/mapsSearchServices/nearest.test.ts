/*
 * Checks that nearest chooses by distance from the middle of the box, and that a list within the
 * limit comes back as the same object.
 */
import { regionBox } from '@/store/regionBox';

import { nearest } from './nearest';

const hit = (_id: string, lat?: number) => ({
  _id,
  _source: lat === undefined ? {} : { location: { lat, lon: 78 } },
});
/**
 * Measured from latitude 17 the hits lie 0.9, Infinity, 0.1 and 0 away, so a limit of 2 keeps
 * 'middle' and 'near'.
 */
const box = regionBox({ latitude: 17, longitude: 78, latitudeDelta: 2, longitudeDelta: 2 });

test('of many services those around the middle are drawn, and those without a place last', () => {
  const hits = [hit('far', 17.9), hit('nowhere'), hit('near', 17.1), hit('middle', 17)];
  expect(nearest(hits, box, 2).map(({ _id }) => _id)).toEqual(['middle', 'near']);
  expect(nearest(hits, box, 4)).toBe(hits);
});
