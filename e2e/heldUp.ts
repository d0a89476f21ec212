import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';

import { compose, drawing } from '../server/pictures/compose';
import { photo } from '../server/pictures/photo';

/** Where the drawing of a car's back has its plate. */
const PLATE = { x: 480, y: 301.5, left: 370, top: 170, width: 220, height: 391 };

/** A film of the back of a car with this number, for the browser to see in place of its camera's picture. */
export async function filmOfPlate(number: string) {
  const { x, y, left, top, width, height } = PLATE;
  const car = photo('rear', { vehicleType: 'car', body: 'SUV', colour: 'Red', seed: 4 });
  const plate = `<text x="${x}" y="${y}" text-anchor="middle" font-family="Poppins" font-weight="600" font-size="15.5">${number}</text>`;
  const closeUp = compose(car)
    .replace(
      /<svg[^>]*>/,
      `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="1280" viewBox="${left} ${top} ${width} ${height}">`,
    )
    .replace(/<\/svg>\s*$/, `${plate}</svg>`);
  const frame = await sharp(drawing(closeUp).render().asPng()).flatten().jpeg().toBuffer();
  const file = join(mkdtempSync(join(tmpdir(), 'film-')), 'plate.mjpeg');
  writeFileSync(file, Buffer.concat(Array.from({ length: 10 }, () => frame)));
  return file;
}
