import type { CarSearchHit } from '@/api/records';
import type { GeoPoint } from '@/platform/position';

/** Where a car stands on the map, if its seller has said so. Some records hold the numbers as texts. */
export function pointOf({ _source: { location } }: CarSearchHit): GeoPoint | undefined {
  const [latitude, longitude] = [Number(location?.lat ?? NaN), Number(location?.lon ?? NaN)];
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined;
}
