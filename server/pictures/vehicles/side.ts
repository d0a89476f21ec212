/*
 * Draws a car from its right side as SVG markup, front towards positive x, and supplies the Look
 * type and the gradients that the vehicle drawings share. carSide takes its key positions from
 * measure, joins tail, roof and nose into one body outline, and hands shape and measures to
 * helpers that each return a piece of markup. The pieces are stacked from back to front, and much
 * of the detail is clipped to the body so that it can be drawn roughly past the edges. Shapes
 * store heights as positive numbers; raw path data negates them. sharedPaint must be in any
 * picture that uses these drawings.
 */
import { line, outline, type Corner } from '../draw';
import { blend, type Paint } from '../paint';
import type { CarShape } from './cars';
import { wheel } from './wheel';

export interface Look {
  paint: Paint;
  /**
   * Picks the wheel design; the bikes use just whether it is odd or even, while carSide passes it
   * on to wheel.
   */
  rim: number;
  /** Lamps lit, as at dusk. */
  lit?: boolean;
}

const trim = '#2c2f3e';
const frame = '#161a2c';

/**
 * The cast hides the empty case: without corners this yields undefined, so callers need at least
 * one.
 */
const last = (corners: readonly Corner[]) => corners[corners.length - 1] as Corner;
const heights = (corners: readonly Corner[]) => corners.map(([, y]) => y);

/** What a drawing measures off the shape. */
function measure(shape: CarShape) {
  // Relies on the order in which a shape lists its corners: the nose ends at the sill, and the
  // glass starts on the belt line. The axles lie evenly around x = 0, so a wheelbase of 260 puts
  // them at -130 and 130. Without cladding the dark lower edge begins 5 above the sill.
  const { tail, nose, glass, wheelbase, cladding } = shape;
  const sill = last(nose)[1];
  return {
    axles: [-wheelbase / 2, wheelbase / 2] as const,
    rear: Math.min(...tail.map(([x]) => x)),
    front: Math.max(...nose.map(([x]) => x)),
    sill,
    foot: cladding ?? sill + 5,
    belt: (glass[0] as Corner)[1],
  };
}
/**
 * Derived from the function, so a value added there reaches the helpers without a second
 * declaration.
 */
type Measures = ReturnType<typeof measure>;

function cabin({ glass, pillars }: CarShape, { belt }: Measures, id: string): string {
  const pane = outline(glass);
  // Reaches 4 above the highest corner of the glass, so pillars and reflections overshoot and the
  // clip trims them flush.
  const top = Math.max(...heights(glass)) + 4;
  const left = Math.min(...glass.map(([x]) => x));
  // A seat stands 22 ahead of each pillar, so a pillar at 10 gives one at 32. Whatever falls
  // outside the glass is cut off by the clip.
  const seats = [...pillars, -400]
    .map((pillar) => pillar + 22)
    .map(
      (x) =>
        `<path d="${outline([
          [x - 4, belt - 9],
          [x - 8, belt + 15, 4],
          [x + 7, belt + 16, 5],
          [x + 14, belt - 9],
        ])}"/>`,
    );
  const streak = (x: number, width: number) =>
    `<path d="M${x} ${-belt + 4}L${x + 38} ${-top}h${width}L${x + width} ${-belt + 4}Z"/>`;
  // The pane is painted twice: first with a thick stroke as the window frame, then as glass inside
  // the clip, over which come seats, pillars and reflections. The clip's name contains id, so cars
  // sharing an id would also share the first one's window shape.
  return `
  <path d="${pane}" fill="${frame}" stroke="${frame}" stroke-width="3.4"/>
  <clipPath id="${id}-glass"><path d="${pane}"/></clipPath>
  <g clip-path="url(#${id}-glass)">
    <path d="${pane}" fill="url(#glass)"/>
    <g fill="#1d2747" opacity=".6">${seats.join('')}</g>
    <g fill="${frame}">${pillars.map((x) => `<path d="M${x - 4} ${-belt + 8}L${x - 9} ${-top}h8L${x + 4} ${-belt + 8}Z"/>`).join('')}</g>
    <g fill="#fff" opacity=".2">${streak(left + 60, 20)}${streak(left + 88, 7)}${streak(34, 9)}</g>
  </g>`;
}

/** The stretches of the outline that are windscreen and rear window, as seen edge-on. */
function screens({ tail, roof, nose }: CarShape): string {
  // An open car has no roof corners to measure from. carSide tests the same condition before it
  // uses the result.
  if (!roof[0]) return '';
  // Makes a box around two neighbouring corners, from 5 above the higher to 1 above the lower.
  // Corners (-120, 100) and (-80, 140) give M-120 -145H-80V-101H-120Z. As a clip it lets the
  // body's outline show in glass colour along that stretch alone.
  const between = ([x1, y1]: Corner, [x2, y2]: Corner) =>
    `M${Math.min(x1, x2)} ${-Math.max(y1, y2) - 5}H${Math.max(x1, x2)}V${-Math.min(y1, y2) - 1}H${Math.min(x1, x2)}Z`;
  return between(last(tail), roof[0]) + between(last(roof), nose[0] as Corner);
}

/** Seats, steering wheel, the folded roof and the frame of the windscreen. */
function openCabin({ seats = [], glass }: CarShape, { belt }: Measures): string {
  // The glass of an open car is its windscreen: the last corner is taken as the foot and the
  // second as the top.
  const [foot, top] = [last(glass), glass[1] as Corner];
  // Places the folded roof behind the rearmost seat. At least one seat is required, since Math.min
  // of nothing is Infinity. A seat at -20 gives -54, and the roof then spans -98 to -46.
  const back = Math.min(...seats) - 34;
  const seat = (x: number) => `
    <path d="${outline([
      [x - 18, belt - 12],
      [x - 27, belt + 17, 7],
      [x - 10, belt + 19, 7],
      [x + 6, belt - 12],
    ])}" fill="#8a5434"/>
    <path d="${outline([
      [x - 28, belt + 19, 4],
      [x - 31, belt + 31, 5],
      [x - 17, belt + 33, 5],
      [x - 14, belt + 20, 4],
    ])}" fill="#a0673f"/>`;
  // The seats come after the folded roof and cover its front end, which reaches 5 under the
  // rearmost headrest.
  return `
  <path d="${outline([
    [back - 44, belt - 6],
    [back - 34, belt + 6, 6, 2],
    [back + 2, belt + 9, 6],
    [back + 8, belt - 6],
  ])}" fill="${trim}"/>
  ${seats.map(seat).join('')}
  <path d="M${foot[0] - 44} ${-belt + 2}L${foot[0] - 54} ${-belt - 15}" stroke="${frame}" stroke-width="3.4" stroke-linecap="round"/>
  <path d="${outline(glass)}" fill="#a9c4e4" opacity=".75"/>
  <path d="${line([top, [foot[0] - 18, foot[1] - 2]])}" fill="none" stroke="${frame}" stroke-width="3.6" stroke-linecap="round"/>`;
}

function lamps({ lamp, tailLamp }: CarShape, lit?: boolean): string {
  // Uses the first and third corners of the lamp as its inner end and tip, so a lamp needs at
  // least three corners; the tail lamp needs four for its highlight.
  const [inner, , tip] = lamp as readonly [Corner, Corner, Corner];
  // Slightly past halfway to the tip and 2 above the mean height: an inner corner at (180, 70) and
  // a tip at (210, 80) put the bulb at (195.6, 77).
  const bulb = [inner[0] + (tip[0] - inner[0]) * 0.52, (inner[1] + tip[1]) / 2 + 2] as const;
  return `
  <path d="${outline(tailLamp)}" fill="${lit ? '#ff3b3b' : '#c81f2d'}"/>
  <path d="${line([tailLamp[0] as Corner, tailLamp[3] as Corner])}" transform="translate(0 -4)" fill="none" stroke="#ff9a8f" stroke-width="2.2"/>
  <path d="${outline(lamp)}" fill="${lit ? '#fff6d8' : '#dfe8f6'}" stroke="${trim}" stroke-width="1.6"/>
  <circle cx="${bulb[0]}" cy="${-bulb[1]}" r="4.6" fill="${lit ? '#fff' : '#8796b8'}" stroke="#fff" stroke-width="1.6"/>
  `;
}

function halos({ lamp, tailLamp }: CarShape, { front, rear }: Measures): string {
  // Averages the corner heights and negates the result for SVG: 70, 80, 84 and 74 give -77.
  const at = (corners: readonly Corner[]) =>
    -(heights(corners).reduce((sum, y) => sum + y, 0) / corners.length);
  return `<circle cx="${front - 8}" cy="${at(lamp)}" r="46" fill="url(#glow)"/>
  <circle cx="${rear + 5}" cy="${at(tailLamp)}" r="30" fill="url(#redGlow)"/>`;
}

/** A truck's box, with the ribs of its side and a marker light at each end. */
function box(corners: readonly Corner[]): string {
  // Expects the corners in the order lower left, upper left, right; the right one supplies just
  // its x.
  const [[left, bottom], [, top], [right]] = corners as readonly [Corner, Corner, Corner];
  // Seven ribs divide the side into eight equal bays. From -200 to 40 the step is 30, and the ribs
  // stand at -170 to 10.
  const ribs = Array.from({ length: 7 }, (_, index) => left + ((right - left) / 8) * (index + 1));
  return `<path d="${outline(corners)}" fill="#f4f6fb" stroke="#b9c1d4" stroke-width="1.5"/>
  <path d="${ribs.map((x) => `M${x} ${-top + 8}V${-bottom - 10}`).join('')}" stroke="#dbe1ee" stroke-width="2"/>
  <rect x="${left}" y="${-bottom - 8}" width="${right - left}" height="8" fill="#ed6e27"/>
  <path d="M${left + 1} ${-top + 5}H${right - 1}" stroke="#c9d0e0" stroke-width="4"/>`;
}

function doors({ doors: edges, tyre }: CarShape, { axles, belt, foot }: Measures, paint: Paint): string {
  // Edges run from the front of the car to the back. Each but the last drops almost straight to
  // the foot. The last is the rear door's, whose lower part is pushed forward to clear the wheel:
  // with the axle at -130 and a tyre of 33, an edge at -100 bends to -92 and ends at -84.
  const gaps = edges.map((x, index) => {
    const bottom: Corner[] =
      index < edges.length - 1
        ? [
            [x + 3, belt - 30, 14],
            [x, foot + 1],
          ]
        : [
            [x + 2, belt - 20, 14],
            [Math.max(x, axles[0] + tyre + 5), foot + 22, 12],
            [Math.max(x, axles[0] + tyre + 13), foot + 1],
          ];
    return line([[x, belt - 2], ...bottom]);
  });
  // The first edge is where the front door is hinged, so it gets no handle. The others get one 5
  // ahead of the edge, on the door that closes there.
  const handles = edges
    .slice(1)
    .map((x) => `<rect x="${x + 5}" y="${-belt + 11}" width="16" height="3.6" rx="1.8"/>`);
  const hinge = (edges[0] ?? 0) - 10;
  const mirror = outline([
    [hinge, belt + 1, 2],
    [hinge - 9, belt + 4, 3],
    [hinge - 10, belt + 14, 4],
    [hinge + 4, belt + 14, 6],
    [hinge + 7, belt + 5, 3],
  ]);
  // The handles are drawn twice, the dark copy 1.2 lower, which reads as a shadow beneath the
  // light one.
  return `<path d="${gaps.join('')}" fill="none" stroke="${paint.dark}" stroke-width="1.2"/>
  <g fill="${paint.dark}" transform="translate(0 1.2)">${handles.join('')}</g><g fill="${paint.light}">${handles.join('')}</g>
  <path d="${mirror}" fill="${paint.base}" stroke="${paint.dark}" stroke-width="1.2"/>`;
}

/** A car seen from its right side, standing on y = 0; `id` keeps several cars in one picture apart. */
export function carSide(shape: CarShape, { paint, rim, lit }: Look, id = 'car'): string {
  const { tail, roof, nose, tyre } = shape;
  const size = measure(shape);
  const { axles, rear, front, sill, foot, belt } = size;
  // The three runs have to join in this order, up the tail, along the roof and down the nose, to
  // form one closed loop. An empty roof simply links tail and nose directly.
  const body = outline([...tail, ...roof, ...nose]);
  const arch = (extra: number) =>
    axles.map((x) => `<circle cx="${x}" cy="${-tyre}" r="${tyre + extra}"/>`).join('');
  // Runs 5 past the car at either end and 60 down; the body's clip cuts it to fit.
  const wide = `x="${rear - 5}" width="${front - rear + 10}" height="60"`;
  const glow = outline([
    [rear - 5, belt - 15, 0, 3],
    [front + 5, belt - 25],
    [front + 5, belt - 33, 0, -3],
    [rear - 5, belt - 20],
  ]);
  const shade = outline([
    [rear - 5, sill + 27],
    [axles[0] + 20, sill + 31, 20],
    [axles[1] - 40, sill + 22, 20],
    [front + 5, sill + 26],
    [front + 5, sill - 5],
    [rear - 5, sill - 5],
  ]);
  const intake = outline([
    [front + 4, foot + 21, 3],
    [front - 22, foot + 18, 4],
    [front - 29, foot - 2, 4],
    [front + 4, foot - 2],
  ]);
  // The body is painted first in the light colour and again 2.4 lower with the gradient, and the
  // clip leaves a thin light edge along the top. With cladding, a trim circle 10 larger than the
  // tyre lies under a dark one 3.5 larger, leaving a ring 6.5 wide. Wheels follow the clipped
  // group so that they can hang below the body, and halos come last and outside the clip so that
  // the light spills past the outline. Cars in one picture need different ids, as the gradient and
  // clips are named after them.
  return `
  <linearGradient id="${id}-body" x1="0" y1="0" x2="0" y2="1">
    <stop offset="0" stop-color="${blend(paint.base, paint.light, 0.6)}"/>
    <stop offset=".45" stop-color="${paint.base}"/>
    <stop offset="1" stop-color="${blend(paint.base, paint.dark, 0.55)}"/>
  </linearGradient>
  <clipPath id="${id}-clip"><path d="${body}"/></clipPath>
  <clipPath id="${id}-screens"><path d="${screens(shape)}"/></clipPath>
  <rect x="${axles[0]}" y="${-sill - 9}" width="${shape.wheelbase}" height="16" fill="#1b1d29"/>
  ${shape.spare ? `<rect x="${rear - 18}" y="-132" width="20" height="76" rx="6" fill="#20222e"/><rect x="${rear - 20}" y="-116" width="6" height="44" rx="3" fill="#8f96a8"/>` : ''}
  ${shape.seats ? openCabin(shape, size) : ''}
  ${shape.load ? box(shape.load) : ''}
  <path d="${body}" fill="${paint.light}"/>
  <g clip-path="url(#${id}-clip)">
    <path d="${body}" transform="translate(0 2.4)" fill="url(#${id}-body)"/>
    ${roof[0] ? `<path d="${body}" clip-path="url(#${id}-screens)" fill="none" stroke="#33426c" stroke-width="8"/>` : ''}
    <path d="${glow}" fill="${paint.light}" opacity=".5"/>
    <path d="${shade}" fill="${paint.dark}" opacity=".45"/>
    <rect x="${rear + 3}" y="${-foot - 16}" width="13" height="4" rx="2" fill="#c81f2d"/>
    <g fill="${trim}"><path d="${intake}"/><rect y="${-foot}" ${wide}/>${arch(shape.cladding ? 10 : 0)}</g>
    <g fill="#12131c">${arch(3.5)}</g>
    ${lamps(shape, lit)}
  </g>
  ${shape.seats ? '' : cabin(shape, size, id)}
  ${doors(shape, size, paint)}
  ${
    shape.rails
      ? `<path d="${line([
          [(roof[0] as Corner)[0] + 18, (roof[0] as Corner)[1] + 2, 0, 3],
          [last(roof)[0] - 26, last(roof)[1] + 3],
        ])}" fill="none" stroke="#4a4f63" stroke-width="3" stroke-linecap="round"/>`
      : ''
  }
  ${axles.map((x) => wheel({ x, radius: tyre, rim })).join('')}
  ${lit ? halos(shape, size) : ''}`;
}

/** Gradients that every vehicle drawing refers to; `shadow` is for the ellipse on the ground under it. */
export const sharedPaint = `
  <radialGradient id="shadow"><stop offset=".55" stop-color="#10123a" stop-opacity=".5"/><stop offset="1" stop-color="#10123a" stop-opacity="0"/></radialGradient>
  <linearGradient id="rim" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#f6f8fc"/><stop offset="1" stop-color="#a7aec0"/></linearGradient>
  <linearGradient id="glass" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#27345c"/><stop offset="1" stop-color="#7393bd"/></linearGradient>
  <radialGradient id="glow"><stop offset="0" stop-color="#fff3c4" stop-opacity=".9"/><stop offset="1" stop-color="#fff3c4" stop-opacity="0"/></radialGradient>
  <radialGradient id="redGlow"><stop offset="0" stop-color="#ff5a4d" stop-opacity=".7"/><stop offset="1" stop-color="#ff5a4d" stop-opacity="0"/></radialGradient>`;
