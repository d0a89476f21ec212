/**
 * Makes the bitmaps of src/assets from their drawings: `art/images/nocar.jpg.svg` becomes `src/assets/images/nocar.jpg`,
 * as large as the drawing says. A `.gif.svg` moves: `{0..90..0}` in it stands for a number that runs through these
 * values once a round. The paths of the app's vector drawings and the browser's fonts are written here too.
 * Run `npm run art` for all, or name a part of the path: `npm run art -- icons/home`.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';

import { compose, drawing } from '../server/pictures/compose';
import { bodyTypes } from './bodyTypes';
import { writeFonts } from './fonts';
import { logoPaths } from './logo';

const frames = 12;
const frameTime = 60;

function movedTo(svg: string, share: number): string {
  return svg.replace(/\{(-?[\d.]+(?:\.\.-?[\d.]+)+)\}/g, (_, run: string) => {
    const values = run.split('..').map(Number);
    const place = share * (values.length - 1);
    const [from = 0, to = from] = values.slice(Math.floor(place));
    return String(from + (to - from) * (place % 1));
  });
}

async function animate(svg: string) {
  const steps = Array.from({ length: frames }, (_, index) =>
    drawing(compose(movedTo(svg, index / frames))).render(),
  );
  const { width, height } = steps[0]!;
  const pixels = Buffer.concat(steps.map((step) => step.pixels));
  return sharp(pixels, { raw: { width, height: height * frames, channels: 4, pageHeight: height } })
    .gif({ colours: 48, interFrameMaxError: 6, dither: 0, delay: steps.map(() => frameTime), loop: 0 })
    .toBuffer();
}

function still(svg: string, name: string) {
  const picture = sharp(drawing(compose(svg)).render().asPng());
  return /\.jpe?g$/.test(name)
    ? picture.flatten({ background: '#fff' }).jpeg({ quality: 80, mozjpeg: true }).toBuffer()
    : picture.png({ palette: true, quality: 90, effort: 10, dither: 0.8 }).toBuffer();
}

const assets = join(__dirname, '../src/assets');

async function main(wanted = '') {
  for (const [name, paths] of Object.entries({ bodyTypes, logo: logoPaths() })) {
    writeFileSync(join(assets, `drawings/${name}.json`), `${JSON.stringify(paths, null, 2)}\n`);
  }
  await writeFonts();
  const drawings = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter(
    (file) => file.endsWith('.svg') && file.includes(wanted),
  );
  for (const file of drawings) {
    const name = file.slice(0, -4);
    const svg = readFileSync(join(__dirname, file), 'utf8');
    const bytes = await (name.endsWith('.gif') ? animate(svg) : still(svg, name));
    const target = join(assets, name);
    mkdirSync(dirname(target), { recursive: true });
    writeFileSync(target, bytes);
    console.log(`${name}  ${(bytes.length / 1024).toFixed(1)} KB`);
  }
}

void main(process.argv[2]);
