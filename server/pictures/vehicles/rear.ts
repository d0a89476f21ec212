/*
 * Draws a car from behind as SVG markup, deriving the view from the same CarShape that describes
 * its side. carRear reads heights from the side profile and chooses a half width, then lays out
 * right halves that are mirrored about x = 0. A shape with a load leaves early with a truck's box
 * in fixed colours. Otherwise tyres and glazing go down first, the body covers their lower or
 * upper edges, and lamps, bumper and plate follow. The fills glass and redGlow come from
 * sharedPaint in side.ts.
 */
import { line, outline, type Corner } from '../draw';
import { blend, type Paint } from '../paint';
import type { CarShape } from './cars';
import type { Look } from './side';

const trim = '#2c2f3e';

/** The corners of the right half, from the bottom up, and their mirror images down the left. */
const both = (half: readonly Corner[]) =>
  outline([...half.map(([x, y, round]) => [-x, y, round] as const), ...[...half].reverse()]);

/**
 * Works on finished markup and leaves two separate shapes, whereas both works on corners and joins
 * the halves into one outline.
 */
const pair = (drawing: string) => `${drawing}<g transform="scale(-1 1)">${drawing}</g>`;

/**
 * Here y is the height of the plate's top edge, from which it hangs 13 down.
 */
function plate(y: number): string {
  return `<rect x="-27" y="${-y}" width="54" height="13" rx="2" fill="#fff" stroke="#9aa3ba"/>`;
}

function tyres(half: number, tyre: number): string {
  // The bar between the wheels ends 14 above the ground for any tyre, as the radius cancels out.
  // The tyres are drawn 1.5 radii tall, 51 for a radius of 34, and the body painted later covers
  // what rises behind it.
  return (
    `<rect x="${-half + 20}" y="${-tyre - 6}" width="${half * 2 - 40}" height="${tyre - 8}" rx="6" fill="#1b1d29"/>` +
    pair(`<rect x="${half - 31}" y="${-tyre * 1.5}" width="26" height="${tyre * 1.5}" rx="5" fill="#20222e"/>
    <path d="M${half - 24} -2v-12M${half - 18} -2v-12M${half - 12} -2v-12" stroke="#3a3d4e" stroke-width="2"/>`)
  );
}

/**
 * Here y is the height of the lamp's lower outer corner. The lamp reaches 22 above it and 1 beyond
 * half, level with the widest point of the body. The glow is part of the mirrored markup, so each
 * lamp gets its own.
 */
function tailLamps(half: number, y: number, lit?: boolean): string {
  const lamp = outline([
    [half - 41, y + 6, 4],
    [half - 41, y + 17, 5],
    [half + 1, y + 22, 3],
    [half + 1, y, 3],
  ]);
  return pair(`<path d="${lamp}" fill="${lit ? '#ff3b3b' : '#c81f2d'}"/>
    <path d="M${half - 36} ${-y - 12}H${half - 4}" stroke="#ff9a8f" stroke-width="2.4" stroke-linecap="round"/>
    ${lit ? `<circle cx="${half - 14}" cy="${-y - 11}" r="42" fill="url(#redGlow)"/>` : ''}`);
}

function bootLines(half: number, sill: number, lampY: number, paint: Paint): string {
  // An open U that drops from the lamps, crosses 34 above the sill and climbs again; it keeps that
  // form as long as lampY is more than 30 above the sill.
  return `<path d="${line([
    [-half + 40, lampY + 4],
    [-half + 44, sill + 34, 8],
    [half - 44, sill + 34, 8],
    [half - 40, lampY + 4],
  ])}" fill="none" stroke="${paint.dark}" stroke-width="1.4"/>`;
}

function truckBack(half: number, top: number): string {
  // The box has its floor fixed at 58, so top must be greater: 220 gives a height of 162. The
  // plate, from 54 down to 41, fits inside the bumper, from 56 down to 40.
  return `<rect x="${-half}" y="${-top}" width="${half * 2}" height="${top - 58}" rx="5" fill="#f4f6fb" stroke="#b9c1d4" stroke-width="2"/>
  <path d="M0 ${-top + 6}V-66M-12 ${-top + 6}V-66M12 ${-top + 6}V-66" stroke="#b9c1d4" stroke-width="2.5"/>
  <path d="M${-half + 3} -${top - 30}h16M${half - 3} -${top - 30}h-16M${-half + 3} -100h16M${half - 3} -100h-16" stroke="#8f96a8" stroke-width="6"/>
  <rect x="${-half}" y="-66" width="${half * 2}" height="10" fill="#ed6e27"/><rect x="${-half + 4}" y="-56" width="${half * 2 - 8}" height="16" fill="${trim}"/>
  ${pair(`<rect x="${half - 30}" y="-54" width="24" height="10" rx="2" fill="#c81f2d"/>`)}${plate(54)}`;
}

/** A car seen from behind, standing on y = 0. */
export function carRear(shape: CarShape, { paint, lit }: Look): string {
  const { tail, roof, glass, tyre, cladding, load } = shape;
  const half = load ? 102 : cladding ? 95 : 90;
  // The second corner of the load is its upper one, as in box in side.ts. Paint and lit have no
  // effect on this branch.
  if (load) return tyres(half, tyre) + truckBack(half, load[1]?.[1] ?? 220);
  // The tail is listed from the sill upwards, so its last corner gives the deck and its first the
  // sill.
  const deck = tail[tail.length - 1]?.[1] ?? 110;
  const sill = (tail[0] as Corner)[1];
  const belt = (glass[0] as Corner)[1];
  // An empty roof means an open car. The test is needed because Math.max of nothing is -Infinity,
  // and the 0 selects the open glazing below.
  const top = roof.length ? Math.max(...roof.map(([, y]) => y)) + 2 : 0;
  const waist = Math.max(deck, belt - 4);
  // A lamp is 22 tall, so a foot 30 below the waist leaves at least 8 above it. With a waist of
  // 100 and a side lamp that starts at 80, this is min(70, 78) = 70.
  const lampY = Math.min(waist - 30, (shape.tailLamp[0] as Corner)[1] - 2);
  const lower: Corner[] = [
    [half - 12, sill, 8],
    [half, sill + 24, 12],
    [half + 1, waist - 22, 14],
  ];
  // Corners must be listed from the bottom up: (10, 0), (12, 30) becomes (-10, 0), (-12, 30), (12,
  // 30), (10, 0), one loop without a crossing.
  const shoulders = both([...lower, [half - 10, waist + 2, 10]]);
  // Starts 8 below the waist, while the body reaches 2 above it and is painted later, which hides
  // the joint.
  const house: Corner[] = [
    [half - 7, waist - 8],
    [half - 12, waist + 8, 12],
    [half * 0.66, top, 16],
  ];
  const pane: Corner[] = [
    [half - 21, waist + 3, 7],
    [half * 0.66 - 6, top - 11, 9],
  ];
  const seats = pair(`<path d="${outline([
    [20, waist - 10],
    [18, waist + 14, 6],
    [52, waist + 14, 6],
    [54, waist - 10],
  ])}" fill="#8a5434"/>
    <rect x="25" y="${-waist - 30}" width="20" height="15" rx="6" fill="#a0673f"/>`);
  // In the open case the seats follow the windscreen, since from behind they stand in front of it.
  const glazing = top
    ? `${pair(
        `<path d="${outline([
          [half - 14, belt + 3, 2],
          [half - 14, belt + 10, 3],
          [half + 15, belt + 15, 6],
          [half + 16, belt + 4, 5],
        ])}" fill="${paint.dark}"/>`,
      )}
      <path d="${both(house)}" fill="${blend(paint.base, paint.light, 0.35)}" stroke="${paint.dark}" stroke-width=".8"/>
      <path d="${both(pane)}" fill="url(#glass)" stroke="#161a2c" stroke-width="3"/>
      <path d="M-34 ${-waist - 6}L-8 ${-top + 14}h16L-18 ${-waist - 6}ZM-8 ${-waist - 6}L18 ${-top + 14}h6L-2 ${-waist - 6}Z" fill="#fff" opacity=".2"/>
      <path d="M-20 ${-waist - 6}L16 ${-waist - 13}" stroke="#161a2c" stroke-width="2.4" stroke-linecap="round"/>`
    : `<path d="${both([
        [half - 26, waist - 4],
        [half - 34, waist + 32, 10],
      ])}" fill="#a9c4e4" fill-opacity=".5" stroke="#161a2c" stroke-width="4"/>${seats}`;
  const spare = `<circle cy="${-belt + 22}" r="37" fill="#20222e"/><circle cy="${-belt + 22}" r="24" fill="${paint.base}" stroke="#8f96a8" stroke-width="3"/>`;
  // The gradient's name is fixed, so two cars of different paint in one picture would share the
  // first one's colours. A spare wheel takes the middle of the tail, and the plate then moves down
  // to the bumper.
  return `
  <linearGradient id="rear-body" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${blend(paint.base, paint.light, 0.45)}"/><stop offset=".4" stop-color="${paint.base}"/><stop offset="1" stop-color="${blend(paint.base, paint.dark, 0.6)}"/></linearGradient>
  ${tyres(half, tyre)}${glazing}
  <path d="${shoulders}" fill="url(#rear-body)"/>
  <path d="${line([
    [-half + 14, waist - 3, 0, 2],
    [half - 14, waist - 3],
  ])}" fill="none" stroke="${paint.light}" stroke-width="2.6" stroke-linecap="round"/>
  ${bootLines(half, sill, lampY, paint)}${tailLamps(half, lampY, lit)}
  <path d="${both([
    [half - 14, sill - 1, 7],
    [half - 5, sill + 13, 6],
    [half * 0.62, sill + 20, 8],
  ])}" fill="${trim}"/>
  ${pair(`<rect x="${half - 32}" y="${-sill - 12}" width="20" height="5" rx="2.5" fill="#c81f2d"/><rect x="30" y="${-sill - 5}" width="18" height="6" rx="3" fill="#a7aec0"/>`)}
  ${shape.spare ? spare + plate(sill + 19) : plate(lampY + 8)}`;
}
