import type { CarSearchHit, ServiceSearchHit } from '@/api/records';
import type { GeoPoint } from '@/platform/position';

/** Where a car or a service is on the map, if its owner has said so. Some records hold the numbers as texts. */
export function pointOf({ _source: { location } }: CarSearchHit | ServiceSearchHit): GeoPoint | undefined {
  const [latitude, longitude] = [Number(location?.lat ?? NaN), Number(location?.lon ?? NaN)];
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined;
}
