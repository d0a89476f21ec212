/*
 * Measures distances and builds the place tests for the searches. Both builders return a test for
 * one point: without complete limits it lets everything through, even a missing point, while with
 * limits a missing point fails.
 */
import type { Fields } from '../http/fields';

export interface Point {
  lat: number;
  lon: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * The haversine formula, with 12742 as twice the earth's radius in kilometres. One degree of
 * latitude comes to about 111.
 */
export function kilometres(from: Point, to: Point) {
  const height = Math.sin(radians(to.lat - from.lat) / 2) ** 2;
  const width = Math.sin(radians(to.lon - from.lon) / 2) ** 2;
  return (
    12742 * Math.asin(Math.sqrt(height + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * width))
  );
}

/** Clients name a position in either way. */
export const pointOf = (fields: Fields): Point | undefined =>
  fields.has('latitude')
    ? { lat: fields.number('latitude'), lon: fields.number('longitude') }
    : fields.has('lat')
      ? { lat: fields.number('lat'), lon: fields.number('lon') }
      : undefined;

type PlaceTest = (point: Point | null | undefined) => boolean;
const anywhere: PlaceTest = () => true;

/** A map's visible part, given by its corners. */
export function insideBox(box: Fields): PlaceTest {
  // One corner alone limits nothing. Points exactly on an edge count as inside.
  if (!box.has('topLeft') || !box.has('bottomRight')) return anywhere;
  const top = box.record('topLeft');
  const bottom = box.record('bottomRight');
  return (point) =>
    !!point &&
    point.lat <= top.number('lat') &&
    point.lat >= bottom.number('lat') &&
    point.lon >= top.number('lon') &&
    point.lon <= bottom.number('lon');
}

/** `km` may come as 5, "5" or "5km"; none means any distance. */
export function within(centre: Point | undefined, km: string): PlaceTest {
  // parseFloat reads the leading number and gives NaN for an empty text. NaN and 0 are both falsy,
  // so a radius of 0 also means any distance.
  const radius = parseFloat(km);
  if (!centre || !radius) return anywhere;
  return (point) => !!point && kilometres(centre, point) <= radius;
}
