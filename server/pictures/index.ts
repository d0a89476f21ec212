import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { tile } from '../outside/tiles';
import { makeBadge } from './badge';
import { compose, drawing } from './compose';
import { photo, views, type Vehicle } from './photo';
import { chance } from './scenery';
import { cars } from './vehicles/cars';

export type { Vehicle };

/** Drawings whose path is their key in the media store, with .svg in place of the key's ending. */
const media = join(__dirname, 'media');
const drawings = new Map(
  readdirSync(media, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.svg'))
    .map((file) => [file.replaceAll('\\', '/').slice(0, -4).toLowerCase(), join(media, file)]),
);

/** Some vehicle for a key that comes without one, the same one each time. */
function anyVehicle(key: string): Vehicle {
  const seed = [...key].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 7);
  const pick = <T>(list: readonly T[], random: number) => list[Math.floor(random * list.length)] as T;
  const random = chance(seed);
  return {
    vehicleType: 'car',
    body: pick(Object.keys(cars), random()),
    colour: pick(['Red', 'White', 'Blue', 'Silver', 'Gray', 'Teal', 'Orange'], random()),
    seed,
  };
}

const escape = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function card(name: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="720" viewBox="0 0 960 720">
  <rect width="960" height="720" fill="#f2fbff"/><rect x="60" y="60" width="840" height="600" rx="36" fill="#fff" stroke="#dfddf5" stroke-width="6"/>
  <g transform="translate(384 190) scale(3)"><use href="#mark"/></g>
  <text x="480" y="500" text-anchor="middle" font-family="Poppins" font-weight="600" font-size="${Math.min(52, 1300 / name.length)}" fill="#13154c">${escape(name)}</text></svg>`;
}

function draw(key: string, vehicle?: Vehicle): string {
  const path = key.replace(/\.\w+$/, '');
  const view = views.find((name) => path.endsWith(name));
  if (view) return photo(view, vehicle ?? anyVehicle(key.slice(0, -view.length)));
  const make = /^(?:car|bike)makes\/(.+)$/.exec(path)?.[1];
  if (make) return makeBadge(make);
  const file = drawings.get(path.toLowerCase());
  return compose(file ? readFileSync(file, 'utf8') : card(path.split('/').pop() ?? path));
}

/** A square of the map. */
export const mapTile = (zoom: number, x: number, y: number) =>
  new Uint8Array(
    drawing(tile(zoom, x, y))
      .render()
      .asPng(),
  );

const MOST_KEPT = 1000;

/** The last ones: a picture can be asked for by any name. */
const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

/** The PNG that the media store serves for a key, whatever ending the key has; photographs show the given vehicle. */
export async function picture(key: string, vehicle?: Vehicle): Promise<Uint8Array<ArrayBuffer>> {
  const id = JSON.stringify([key, vehicle]);
  const known = drawn.get(id);
  if (known) return known;
  const png = new Uint8Array(drawing(draw(key, vehicle)).render().asPng());
  drawn.set(id, png);
  if (drawn.size > MOST_KEPT) drawn.delete(drawn.keys().next().value!);
  return png;
}
