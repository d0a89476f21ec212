import { GOOGLE_API_KEY, GOOGLE_MAPS_URL } from '@/config';
import type { MapRegion } from '@/platform/heavy/map/MapView';
import type { GeoPoint } from '@/platform/position';

import { decodeLine } from './encodedLine';
import { ApiError, required } from './errors';
import { listOf, number, orElse, record, text, type Found } from './fields';
import { send, type Query } from './request';

const corner = record({ lat: number, lng: number }, 'lat', 'lng');
/** Most screens read only the text or the position. */
const parts = orElse(listOf(record({ long_name: text, short_name: text, types: listOf(text) }, 'types')), []);

/** An address as the map service writes it. */
const mapAddress = record(
  {
    formatted_address: text,
    address_components: parts,
    geometry: record({ location: corner }, 'location'),
  },
  'formatted_address',
  'geometry',
);
export interface MapAddress extends Found<typeof mapAddress> {}

const suggestion = record({ description: text, place_id: text }, 'description', 'place_id');
export interface PlaceSuggestion extends Found<typeof suggestion> {}

const details = record(
  {
    name: orElse(text, ''),
    formatted_address: text,
    address_components: parts,
    geometry: record(
      {
        location: record({ lat: number, lng: number }),
        viewport: record({ northeast: corner, southwest: corner }, 'northeast', 'southwest'),
      },
      'location',
      'viewport',
    ),
  },
  'geometry',
);
export interface PlaceDetails extends Found<typeof details> {}

const route = record({ overview_polyline: record({ points: text }, 'points') }, 'overview_polyline');

async function ask(path: string, query: Query) {
  const request = { method: 'GET', path: `maps/api/${path}/json`, headers: {} };
  const reply = await send(GOOGLE_MAPS_URL, {
    ...request,
    query: { ...query, key: GOOGLE_API_KEY },
  });
  // Refusals come as successes without results, which would read as "nothing there".
  const status = text(reply.status);
  if (!['OK', 'ZERO_RESULTS', undefined].includes(status)) throw new ApiError(`refused: ${status}`);
  return reply;
}

async function geocode(query: Query) {
  const { results } = await ask('geocode', query);
  return required(listOf(mapAddress)(results))[0];
}

const written = ({ latitude, longitude }: GeoPoint) => `${latitude},${longitude}`;

/** The address of a point; none in the middle of nowhere. `more` is what the service is to narrow it to. */
export const addressAt = (point: GeoPoint, more: Query) => geocode({ latlng: written(point), ...more });

/** Where an address lies; nothing when the service knows of no such place. */
export async function findPoint(address: string, country: string): Promise<GeoPoint | undefined> {
  const found = await geocode({ address, components: `country:${country}` });
  return found && { latitude: found.geometry.location.lat, longitude: found.geometry.location.lng };
}

export async function suggestPlaces(input: string) {
  const { predictions } = await ask('place/autocomplete', { input });
  return required(listOf(suggestion)(predictions));
}

export const placeDetails = async (place_id: string) =>
  details((await ask('place/details', { place_id })).result);

/** The way by road, as the points of a line; none where no road leads. */
export async function directions(from: GeoPoint, to: GeoPoint): Promise<GeoPoint[]> {
  const query = { origin: written(from), destination: written(to) };
  const { routes } = await ask('directions', query);
  const [best] = required(listOf(route)(routes));
  return best ? decodeLine(best.overview_polyline.points) : [];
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
