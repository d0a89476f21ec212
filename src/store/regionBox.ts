import type { MapRegion } from '@/platform/heavy/map/MapView';

import type { SearchRegionBox } from './carFilter';

/** The corners of what a map shows, as both searches take them. */
export function regionBox({
  latitude,
  longitude,
  latitudeDelta,
  longitudeDelta,
}: MapRegion): SearchRegionBox {
  const [top, bottom] = [latitude + latitudeDelta / 2, latitude - latitudeDelta / 2];
  const [left, right] = [longitude - longitudeDelta / 2, longitude + longitudeDelta / 2];
  return {
    topLeft: { lat: top, lon: left },
    topRight: { lat: top, lon: right },
    bottomRight: { lat: bottom, lon: right },
    bottomLeft: { lat: bottom, lon: left },
  };
}
