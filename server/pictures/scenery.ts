/*
 * Supplies the palettes, the seeded random numbers and the single pieces, from sky to lamppost,
 * that backdrops are put together from. The pieces return SVG text without a root; y grows
 * downwards, so whatever stands on `base` subtracts its height from it. Pieces that vary draw from
 * the `random` they are given. That generator keeps state, so adding, dropping or reordering a
 * draw changes what later draws get for the same seed.
 */
import { blend } from './paint';

/** The light of a time of day: what a scene mixes its colours from. */
export interface Light {
  sky: readonly [top: string, low: string];
  /** What stands far away fades into this. */
  haze: string;
  wall: string;
  leaf: string;
  road: string;
  sea: string;
  sun: string;
  windows: string;
  /**
   * Lowers the sun, dims the clouds and switches on lamps and windows; `scene` hands it on for the
   * vehicle's own lamps.
   */
  lit?: boolean;
}

/**
 * Scenes pick an entry by index from the seed, so reordering or adding entries changes the light
 * of existing pictures.
 */
export const lights: readonly Light[] = [
  {
    sky: ['#a5d0f4', '#eaf6ff'],
    haze: '#cfe0f3',
    wall: '#9fb0d4',
    leaf: '#6fae8f',
    road: '#8d95ad',
    sea: '#5fa9cf',
    sun: '#ffffff',
    windows: '#e4effb',
  },
  {
    sky: ['#c9dcf6', '#fff0de'],
    haze: '#e6ddec',
    wall: '#b3a9cf',
    leaf: '#7fa98f',
    road: '#9693ac',
    sea: '#86b3cf',
    sun: '#fff3d6',
    windows: '#fdf3e4',
  },
  {
    sky: ['#f2a58a', '#ffe2b8'],
    haze: '#f3c3a6',
    wall: '#b07f9f',
    leaf: '#7d8f7b',
    road: '#8b7d97',
    sea: '#c98d9c',
    sun: '#fff0c2',
    windows: '#ffe9b8',
  },
  {
    sky: ['#34357c', '#e58f8b'],
    haze: '#8a6a9b',
    wall: '#3d3d7c',
    leaf: '#3b5a70',
    road: '#4c4d74',
    sea: '#4b4a8c',
    sun: '#ffd9a8',
    windows: '#ffd98a',
    lit: true,
  },
];

/** Numbers from 0 to 1 that are the same again for the same seed. */
export function chance(seed: number): () => number {
  // The multiplication spreads neighbouring seeds far apart, so that seeds 1 and 2 do not start
  // out alike.
  let state = Math.imul(seed + 1, 0x9e3779b1);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // `>>> 0` makes the 32 bits unsigned before the division, so the result can be 0 but stays
    // below 1. Callers rely on this when they use `Math.floor(random() * n)` as an index.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export function sky({ sky: [top, low], sun, lit }: Light, random: () => number): string {
  // From 140 to 820, which keeps the halo of radius 90 inside the 960 wide picture.
  const x = 140 + random() * 680;
  const cloud = () => {
    const [left, y, size] = [random() * 900, 60 + random() * 170, 0.7 + random() * 0.7];
    return `<path transform="translate(${left} ${y}) scale(${size})" d="M0 0a18 18 0 0 1 18-18a28 28 0 0 1 52-8a22 22 0 0 1 34 8a18 18 0 0 1 16 18Z"/>`;
  };
  return `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${low}"/></linearGradient>
  <rect width="960" height="470" fill="url(#sky)"/>
  <circle cx="${x}" cy="${lit ? 300 : 170}" r="90" fill="${sun}" opacity=".25"/><circle cx="${x}" cy="${lit ? 300 : 170}" r="52" fill="${sun}" opacity=".85"/>
  <g fill="#fff" opacity="${lit ? 0.12 : 0.6}">${cloud()}${cloud()}${cloud()}</g>`;
}

export function house(
  x: number,
  base: number,
  width: number,
  height: number,
  tone: string,
  windows: string,
  random: () => number,
): string {
  const columns = Math.max(2, Math.floor(width / 24));
  // A row takes 30: 14 above the first pane, then 15 of glass. At height 200 there are 6 rows and
  // the last pane ends 179 below the roof, so panes never reach past the base.
  const rows = Math.floor(height / 30);
  const gap = width / columns;
  const panes = Array.from({ length: columns * rows }, (_, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)];
    // One draw for each pane, so the size of a house decides how many numbers it uses up.
    return random() < 0.72
      ? `M${x + gap * column + gap * 0.25} ${base - height + 14 + row * 30}h${gap * 0.5}v15h${-gap * 0.5}Z`
      : '';
  });
  return `<path d="M${x} ${base}V${base - height}h${width}V${base}Z" fill="${tone}"/>
  <path d="M${x + width - 9} ${base}V${base - height}h9V${base}Z" fill="#13154c" opacity=".08"/>
  <path d="${panes.join('')}" fill="${windows}" opacity=".75"/>`;
}

export function tree(x: number, base: number, size: number, leaf: string): string {
  return `<g transform="translate(${x} ${base}) scale(${size})">
    <path d="M-4 0L-2.5 -60H2.500L4 0Z" fill="${blend(leaf, '#5a3b3f', 0.6)}"/>
    <path d="M0 -128C26 -128 34 -106 32 -92C46 -84 44 -50 18 -48H-18C-44 -50 -46 -84 -32 -92C-34 -106 -26 -128 0 -128Z" fill="${leaf}"/>
    <path d="M0 -128C26 -128 34 -106 32 -92C46 -84 44 -50 18 -48H4C24 -62 22 -100 0 -128Z" fill="#13154c" opacity=".1"/>
  </g>`;
}

export function palm(x: number, base: number, size: number, leaf: string): string {
  const frond = 'M0 0C14 -20 40 -22 60 2C42 -8 20 -6 0 4Z';
  // Fronds turned beyond 90 degrees point left and would arch downwards; they are mirrored before
  // the turn, so that they bow up like the others.
  const turns = [-52, -18, 14, 128, 164, 198];
  return `<g transform="translate(${x} ${base}) scale(${size})">
    <path d="M-5 0C-2 -60 4 -110 12 -150H17C12 -110 6 -60 6 0Z" fill="${blend(leaf, '#6b4a45', 0.65)}"/>
    <g transform="translate(14 -150)" fill="${leaf}">${turns.map((turn) => `<path transform="rotate(${turn}) ${turn > 90 ? 'scale(1 -1)' : ''}" d="${frond}"/>`).join('')}</g>
  </g>`;
}

export function bush(x: number, base: number, width: number, leaf: string): string {
  // The three curves advance 1, 1.8 and 1.2 steps, together the full width, and end at the height
  // where they began, so the closing line lies flat on the base.
  const step = width / 4;
  return `<path d="M${x} ${base}c0 ${-step} ${step * 0.8} ${-step * 1.1} ${step} ${-step * 0.7}c${step * 0.3} ${-step * 0.9} ${step * 1.6} ${-step * 0.9} ${step * 1.8} 0c${step * 0.6} ${-step * 0.4} ${step * 1.2} 0 ${step * 1.2} ${step * 0.7}Z" fill="${leaf}"/>`;
}

/**
 * The glow refers to `#glow`, which the SVG around it has to define.
 */
export function lamppost(x: number, base: number, { lit }: Light): string {
  return `<path d="M${x} ${base}V${base - 230}q0 -16 16 -16h26" fill="none" stroke="#4b4f74" stroke-width="5" stroke-linecap="round"/>
  <path d="M${x + 36} ${base - 250}h30l6 9h-40Z" fill="#4b4f74"/>
  ${lit ? `<circle cx="${x + 52}" cy="${base - 238}" r="60" fill="url(#glow)"/>` : ''}`;
}
