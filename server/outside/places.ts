/*
 * Holds the five cities that the map knows and finds one by address or by coordinates. `rows` is
 * the compact table, `places` the objects built from it once at load; both searches read that
 * shared list and give undefined when nothing fits.
 */
import { kilometres, type Point } from '../search/geo';

export interface MapPlace extends Point {
  id: string;
  city: string;
  state: string;
  abbreviation: string;
  pin: string;
  /** How the PIN codes around here begin. */
  pins: string[];
}

// prettier-ignore
const rows: [city: string, state: string, abbreviation: string, pin: string, pins: string, lat: number, lon: number][] = [
  ['Hyderabad', 'Telangana',   'TS', '500100', '50 51',    17.54,   78.49],
  ['Pune',      'Maharashtra', 'MH', '411045', '41',       18.559,  73.7868],
  ['Mumbai',    'Maharashtra', 'MH', '400050', '40 42',    19.0596, 72.8295],
  ['Bengaluru', 'Karnataka',   'KA', '560034', '56 57 58', 12.9352, 77.6245],
  ['New Delhi', 'Delhi',       'DL', '110017', '11',       28.5245, 77.2066],
];

export const places: MapPlace[] = rows.map(([city, state, abbreviation, pin, pins, lat, lon]) => ({
  id: `place-${city.toLowerCase().replace(' ', '-')}`,
  city,
  state,
  abbreviation,
  pin,
  pins: pins.split(' '),
  lat,
  lon,
}));

/** The place whose city or area of PIN codes an address names. */
export function findPlace(address: string): MapPlace | undefined {
  const text = address.toLowerCase();
  const pin = /\b[1-9]\d{5}\b/.exec(text)?.[0];
  // The first row that fits wins. 500081 begins with 50 and so gives Hyderabad; without a
  // six-digit PIN only city names count.
  return places.find(
    ({ city, pins }) => text.includes(city.toLowerCase()) || pins.some((start) => pin?.startsWith(start)),
  );
}

const REACH = 100;

/**
 * `filter` makes a new array, so sorting it leaves the order of `places` alone.
 */
export const nearestPlace = (point: Point): MapPlace | undefined =>
  places
    .filter((place) => kilometres(place, point) <= REACH)
    .sort((one, other) => kilometres(one, point) - kilometres(other, point))[0];
