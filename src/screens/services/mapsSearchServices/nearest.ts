import type { ServiceSearchHit } from '@/api/records';
import { hitPoint } from '@/kits/map/hitPoint';
import type { SearchRegionBox } from '@/store/carFilter';

/** As many as a map can draw and still be moved about in. */
const MOST = 200;

/** Of thousands of hits, those around the middle of the region that was searched. */
export function nearest(hits: ServiceSearchHit[], box?: SearchRegionBox | null, most = MOST) {
  if (!box || hits.length <= most) return hits;
  const { topLeft, bottomRight } = box;
  const [latitude, longitude] = [(topLeft.lat + bottomRight.lat) / 2, (topLeft.lon + bottomRight.lon) / 2];
  const away = (hit: ServiceSearchHit) => {
    const point = hitPoint(hit);
    return point ? Math.hypot(point.latitude - latitude, point.longitude - longitude) : Infinity;
  };
  return hits
    .map((hit) => ({ hit, distance: away(hit) }))
    .sort((one, other) => one.distance - other.distance)
    .slice(0, most)
    .map(({ hit }) => hit);
}
