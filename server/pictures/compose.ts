import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';

import { logo, mark } from './logo';
import { paint } from './paint';
import { bikeSide, scooterSide } from './vehicles/bike';
import { cars, type CarShape } from './vehicles/cars';
import { carSide, sharedPaint, type Look } from './vehicles/side';

const navy = '#13154c';

const fixedParts: Record<string, () => string> = {
  mark: () => mark(navy),
  'mark-light': () => mark('#fff'),
  logo: () => logo(navy),
  'logo-light': () => logo('#fff'),
};

/** Draws "car-suv-red", "bike-blue" or "scooter-teal-lit": what it is, its colour, and whether its lamps burn. */
function vehiclePart(name: string): string | undefined {
  const [kind, ...words] = name.split('-');
  const body = kind === 'car' ? words.shift() : undefined;
  const [colour = '', lit] = words;
  const look: Look = {
    paint: paint(colour.charAt(0).toUpperCase() + colour.slice(1)),
    rim: 0,
    lit: lit === 'lit',
  };
  if (kind === 'bike') return bikeSide(look, name);
  if (kind === 'scooter') return scooterSide(look, name);
  const shape = Object.entries<CarShape>(cars).find(([type]) => type.toLowerCase() === body);
  return shape && carSide(shape[1], look, name);
}

/**
 * Adds to an SVG text the parts that it uses without holding them: `<use href="#logo"/>`, `#mark`, their forms for dark
 * grounds `#logo-light` and `#mark-light`, and the vehicles. Vehicles stand on y = 0 and are measured in centimetres.
 */
export function compose(svg: string): string {
  const names = new Set([...svg.matchAll(/<use[^>]*? href="#([\w-]+)"/g)].map(([, name = '']) => name));
  const parts = [...names]
    .filter((name) => !svg.includes(` id="${name}"`))
    .map((name) => `<g id="${name}">${fixedParts[name]?.() ?? vehiclePart(name) ?? ''}</g>`);
  return svg.replace(/<svg[^>]*>/, (start) => `${start}<defs>${sharedPaint}${parts.join('')}</defs>`);
}

const fonts = join(__dirname, '../../node_modules/@expo-google-fonts/poppins');
const fontFiles = ['500Medium', '600SemiBold', '700Bold', '800ExtraBold'].map((cut) =>
  join(fonts, cut, `Poppins_${cut}.ttf`),
);

/** A composed SVG text, ready to render. Fonts are read only for drawings with words in them: it takes its time. */
export const drawing = (svg: string) =>
  new Resvg(svg, { font: { loadSystemFonts: false, fontFiles: svg.includes('<text') ? fontFiles : [] } });
