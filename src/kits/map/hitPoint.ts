import type { SearchPoint } from '@/api/records';
import type { GeoPoint } from '@/platform/position';

interface Hit {
  _source: { location?: SearchPoint | null };
}

/** Where a car, a service or a dealer is on the map, if the record says so. Some hold the numbers as texts. */
export function hitPoint({ _source: { location } }: Hit): GeoPoint | undefined {
  const [latitude, longitude] = [Number(location?.lat ?? NaN), Number(location?.lon ?? NaN)];
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined;
}
