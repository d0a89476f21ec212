import { GOOGLE_API_KEY, GOOGLE_MAPS_URL } from '@/config';
import type { MapRegion } from '@/platform/heavy/map/MapView';
import type { GeoPoint } from '@/platform/position';

import { ApiError } from './errors';
import { send, type Query } from './request';

/** An address as the map service writes it. */
export interface MapAddress {
  formatted_address: string;
  address_components: { long_name: string; short_name: string; types: string[] }[];
  geometry: { location: { lat: number; lng: number } };
}

export interface PlaceSuggestion {
  description: string;
  place_id: string;
}

interface Corner {
  lat: number;
  lng: number;
}
export interface PlaceDetails extends Omit<MapAddress, 'geometry'> {
  name: string;
  geometry: { location: Partial<Corner>; viewport: { northeast: Corner; southwest: Corner } };
}

async function ask<Reply>(path: string, query: Query): Promise<Reply> {
  const request = { method: 'GET', path: `maps/api/${path}/json`, headers: {} };
  const reply = await send<Reply & { status?: string }>(GOOGLE_MAPS_URL, {
    ...request,
    query: { ...query, key: GOOGLE_API_KEY },
  });
  // Refusals come as successes without results, which would read as "nothing there".
  if (!['OK', 'ZERO_RESULTS', undefined].includes(reply.status))
    throw new ApiError(`refused: ${reply.status}`);
  return reply;
}

/** The address of a point; none in the middle of nowhere. `more` is what the service is to narrow it to. */
export async function addressAt({ latitude, longitude }: GeoPoint, more: Query) {
  const latlng = `${latitude},${longitude}`;
  const { results } = await ask<{ results: MapAddress[] }>('geocode', { latlng, ...more });
  return results[0];
}

/** Where an address lies; nothing when the service knows of no such place. */
export async function pointOf(address: string, country: string): Promise<GeoPoint | undefined> {
  const { results } = await ask<{ results: MapAddress[] }>('geocode', {
    address,
    components: `country:${country}`,
  });
  const location = results[0]?.geometry.location;
  return location && { latitude: location.lat, longitude: location.lng };
}

export async function suggestPlaces(input: string) {
  return (await ask<{ predictions: PlaceSuggestion[] }>('place/autocomplete', { input })).predictions;
}

export async function placeDetails(place_id: string) {
  return (await ask<{ result?: PlaceDetails }>('place/details', { place_id })).result;
}

/**
 * The part of the map to show for a place, in a window that is `aspect` times as wide as high. What the service leaves
 * open of its position is the device's.
 */
export function placeRegion(
  { geometry: { location, viewport } }: PlaceDetails,
  aspect: number,
  device?: GeoPoint,
): MapRegion | undefined {
  const latitude = location.lat || device?.latitude;
  const longitude = location.lng || device?.longitude;
  const latitudeDelta = viewport.northeast.lat - viewport.southwest.lat;
  return latitude && longitude
    ? { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta * aspect }
    : undefined;
}

/** What the operator's records keep of an address; parts that it lacks are empty. */
export function placeParts({ address_components: parts }: Pick<MapAddress, 'address_components'>) {
  const part = (type: string) => parts.find(({ types }) => types.includes(type));
  return {
    city: part('locality')?.long_name ?? '',
    state: part('administrative_area_level_1')?.short_name ?? '',
    zipCode: part('postal_code')?.long_name ?? '',
  };
}
