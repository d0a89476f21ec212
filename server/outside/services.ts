/*
 * Answers the app's calls for maps, map tiles, card tokens and vehicle specifications from local
 * data. The map routes turn a query into one of the known places or a way between two points, and
 * `mapResult` gives geocoding and place details the same shape. A search that finds nothing is
 * still a normal answer with an empty or missing result; a bad tile address gives 404, and a
 * refused card 401 or 402.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';

import { knownVehicles } from '../seeds/catalogue';
import { encodeLine, wayBetween } from './directions';
import { findPlace, nearestPlace, places, type MapPlace } from './places';

/** The services of other companies, in the shape in which the app reads them. */
export function outsideServices(app: Hono) {
  app.get('/ext/maps/api/geocode/json', (context) => {
    const { latlng, address = '' } = context.req.query();
    // Coordinates win over an address whenever `latlng` is present.
    const place = latlng === undefined ? findPlace(address) : nearestPlace(pointIn(latlng));
    return context.json({ results: place ? [mapResult(place)] : [] });
  });

  app.get('/ext/maps/api/place/autocomplete/json', (context) => {
    const text = (context.req.query('input') ?? '').trim().toLowerCase();
    // An empty text is contained in every address, so without this test a blank input would
    // suggest all places.
    const found = places.filter((place) => text !== '' && addressOf(place).toLowerCase().includes(text));
    return context.json({
      predictions: found.map((place) => ({ description: addressOf(place), place_id: place.id })),
    });
  });

  app.get('/ext/maps/api/place/details/json', (context) => {
    const place = places.find(({ id }) => id === context.req.query('place_id'));
    // For an unknown id `result` is undefined, and JSON leaves the key out.
    return context.json({ result: place && { name: place.city, ...mapResult(place) } });
  });

  app.get('/ext/maps/api/directions/json', (context) => {
    const { origin = '', destination = '' } = context.req.query();
    const way = wayBetween(pointIn(origin), pointIn(destination));
    const routes = way.length > 0 ? [{ overview_polyline: { points: encodeLine(way) } }] : [];
    return context.json({ status: 'OK', routes });
  });

  app.get('/ext/tiles/:z/:x/:file', async (context) => {
    const { z, x, file } = context.req.param();
    const [zoom, column, row] = [z, x, file.replace(/\.png$/, '')].map(Number);
    // At zoom 3 the map is 8 tiles wide and high, so columns and rows run from 0 to 7. Text that
    // is no number becomes NaN and fails here.
    const inside = (value = NaN) => Number.isInteger(value) && value >= 0 && value < 2 ** (zoom ?? 0);
    // `!zoom` is needed for NaN, which passes both comparisons.
    if (!zoom || zoom < 3 || zoom > 19 || !inside(column) || !inside(row)) return context.notFound();
    // Loaded at the first valid tile, so starting this module doesn't pull in the drawing code.
    const { mapTile } = await import('../pictures');
    return context.body(mapTile(zoom, column ?? 0, row ?? 0), 200, {
      'Content-Type': 'image/png',
      'Cache-Control': 'max-age=86400',
    });
  });

  app.post('/ext/v1/tokens', async (context) => {
    if (!context.req.header('authorization'))
      return context.json({ error: { message: 'No key given' } }, 401);
    // The body is form-encoded, with the brackets as part of the field's name. Spaces go first, as
    // the check below accepts digits only.
    const number =
      new URLSearchParams(await context.req.text()).get('card[number]')?.replace(/\s/g, '') ?? '';
    if (!/^\d{12,19}$/.test(number)) {
      return context.json({ error: { message: 'Your card number is incorrect.' } }, 402);
    }
    // Comes after the check of the form, so a short number ending in 0002 is reported as
    // incorrect, not as declined.
    if (number.endsWith('0002')) return context.json({ error: { message: 'Your card was declined.' } }, 402);
    return context.json({ id: `tok_${randomUUID()}` });
  });

  app.get('/ext/specifications', (context) => {
    const known = knownVehicles.find(({ vin }) => vin === context.req.query('vin')?.toUpperCase());
    if (!known) return context.json({ success: false });
    const { year, make, model, trim } = known;
    return context.json({ success: true, attributes: { year, make, model, trim } });
  });
}

/** From "latitude,longitude". */
function pointIn(text: string) {
  // "17.54,78.49" gives `lat` 17.54 and `lon` 78.49. Without a comma `lon` is NaN; nothing is
  // thrown.
  const [lat = NaN, lon = NaN] = text.split(',').map(Number);
  return { lat, lon };
}

/**
 * Suggestions are both searched and shown in this form, so typing 4110 finds Pune by its PIN.
 */
const addressOf = ({ city, state, pin }: MapPlace) => `${city}, ${state} ${pin}, India`;

/**
 * In degrees to each side: a place at latitude 17.54 gets a view from 17.49 to 17.59.
 */
const SPAN = 0.05;

const mapResult = (place: MapPlace) => ({
  formatted_address: addressOf(place),
  address_components: [
    { long_name: place.city, short_name: place.city, types: ['locality', 'political'] },
    {
      long_name: place.state,
      short_name: place.abbreviation,
      types: ['administrative_area_level_1', 'political'],
    },
    { long_name: place.pin, short_name: place.pin, types: ['postal_code'] },
  ],
  geometry: {
    location: { lat: place.lat, lng: place.lon },
    viewport: {
      northeast: { lat: place.lat + SPAN, lng: place.lon + SPAN },
      southwest: { lat: place.lat - SPAN, lng: place.lon - SPAN },
    },
  },
});
