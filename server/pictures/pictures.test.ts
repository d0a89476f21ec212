/*
 * Renders pictures through `picture`, reads their pixel size from the PNG bytes and, for the
 * outside views, checks that no two vehicles give the same image.
 */
import { picture } from '.';
import { views, type Vehicle } from './photo';
import { cars } from './vehicles/cars';

const vehicles: Vehicle[] = [
  ...Object.keys(cars).map((body) => ({ vehicleType: 'car' as const, body, colour: 'Red' })),
  { vehicleType: 'bike', body: '', colour: 'Blue' },
  { vehicleType: 'scooter', body: '', colour: 'Teal' },
];

/** Width and height as the PNG says. */
function size(png: Uint8Array) {
  expect(Buffer.from(png.subarray(1, 4)).toString()).toBe('PNG');
  const header = new DataView(png.buffer, png.byteOffset);
  // The signature takes 8 bytes and the length and type of the IHDR chunk 8 more, so the width
  // sits at 16 and the height at 20, big-endian as DataView reads by default.
  return [header.getUint32(16), header.getUint32(20)];
}

it.each(views)('draws every vehicle from its %s, each differently', async (view) => {
  const drawn = await Promise.all(vehicles.map((vehicle) => picture(`cars/1/${view}.png`, vehicle)));
  for (const png of drawn) expect(size(png)).toEqual([960, 720]);
  // The cabins differ in their trim only.
  if (view !== 'interior') {
    expect(new Set(drawn.map((png) => Buffer.from(png).toString('base64'))).size).toBe(vehicles.length);
  }
});

// The last two keys fall back to the card, which prints the last part of the key; `<b>&` has to be
// escaped there or the SVG would not parse.
it.each([
  ['carmakes/bmw.png', [300, 300]],
  ['services/category/Ac Service/profile.png', [240, 240]],
  ['assets/logos/Vantrel.png', [744, 192]],
  ['assets/sell/banner_one.jpg', [1170, 510]],
  ['assets/../../index.png', [960, 720]],
  ['docs/<b>&.png', [960, 720]],
])('serves %s', async (key, expected) => {
  expect(size(await picture(key))).toEqual(expected);
});
