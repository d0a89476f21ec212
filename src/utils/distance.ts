/**
 * Works out the great-circle distance on a sphere with the haversine formula, which needs its
 * angles in radians.
 */
const EARTH_RADIUS = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;
const haversine = (angle: number) => Math.sin(angle / 2) ** 2;

/** Kilometres between two points given in degrees. */
export function haversineDistance(lat1: number, lon1: number, lat2: number, lon2: number) {
  const a =
    haversine(radians(lat2 - lat1)) +
    Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * haversine(radians(lon2 - lon1));
  // `a` runs from 0 for equal points to 1 for opposite ones.
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
