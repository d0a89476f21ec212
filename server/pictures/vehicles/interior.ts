/*
 * Draws a car's cabin as SVG markup for a 960 × 720 frame, to be laid over a drawing of the road.
 * The seed decides upholstery, accent and dial positions, so equal paint and seed give an equal
 * picture. The small helpers supply repeated pieces, and carInterior places them from far to near:
 * windscreen surround, dash, console, steering wheel, seats. The fills are plain colours, so the
 * markup needs no gradients from elsewhere.
 */
import { blend, type Paint } from '../paint';

/**
 * Colours that are used together: seat also tints the surround of the windscreen, stitch also
 * marks the steering wheel, and pad covers the dash. The number of rows is the divisor for the
 * seed, so adding one changes the trim that existing seeds get.
 */
const trims = [
  { seat: '#c9a27c', stitch: '#f3dcc0', pad: '#3a3343' },
  { seat: '#3f4358', stitch: '#ed6e27', pad: '#262939' },
  { seat: '#b9bfd0', stitch: '#ffffff', pad: '#3c4258' },
  { seat: '#8a4a3a', stitch: '#f0c6a4', pad: '#2c2733' },
];

/**
 * Takes the top left corner. The rightmost vent, placed at 866, ends at 958, just inside the
 * frame.
 */
const vent = (x: number, y: number) =>
  `<rect x="${x}" y="${y}" width="92" height="40" rx="10" fill="#12141f"/><path d="M${x + 10} ${y + 13}h72M${x + 10} ${y + 21}h72M${x + 10} ${y + 29}h72" stroke="#4b5068" stroke-width="3"/><rect x="${x}" y="${y}" width="92" height="40" rx="10" fill="none" stroke="#a7aec0" stroke-width="2.5"/>`;

/**
 * Positions are absolute here, so the rotation has to name the dial's centre. At turn 0 the needle
 * points left and slightly up; it swings clockwise over the top and is nearly level on the right
 * at 149.
 */
const dial = (x: number, turn: number) =>
  `<circle cx="${x}" cy="350" r="38" fill="#0f1120" stroke="#5b6285" stroke-width="3"/><circle cx="${x}" cy="350" r="29" fill="none" stroke="#8fa3d8" stroke-width="4" stroke-dasharray="2 7"/>
  <path d="M${x} 350l-3 4l-21 -17Z" transform="rotate(${turn} ${x} 350)" fill="#ed6e27" stroke="#ed6e27" stroke-width="3"/><circle cx="${x}" cy="350" r="5" fill="#c9d0e0"/>`;

/** The front of the cabin from between the seats, the wheel on the right; drawn over the view ahead, 960 × 720. */
export function carInterior(paint: Paint, seed: number): string {
  // Seed 6 takes the row at index 2. A negative or fractional seed can miss the table, and then
  // the first row is used.
  const { seat, stitch, pad } = trims[seed % trims.length] ?? trims[0]!;
  // Mixed from the dash colour, so the seam and the panel outline drawn with it suit whichever
  // trim was picked.
  const soft = blend(pad, '#ffffff', 0.1);
  // Seeds divisible by 3, 0 included, get a dash strip in the car's own paint. With whole seeds
  // from 0 up the trim repeats every 4 and this choice every 3, so the pairs repeat every 12.
  const accent = seed % 3 ? '#b9c1d4' : paint.base;
  // A side of -1 flips the seat about x. The calls at 190 and 770 lie 290 to either side of the
  // middle, and the seats meet the frame's edges: 190 - 190 = 0 and 770 + 190 = 960.
  const front = (x: number, side: number) => `<g transform="translate(${x} 0) scale(${side} 1)">
    <path d="M-190 720C-196 620 -170 560 -96 556C-20 552 18 600 26 720Z" fill="${seat}"/>
    <path d="M-128 720C-130 640 -112 596 -84 594C-56 592 -34 640 -30 720Z" fill="#fff" opacity=".12"/>
    <path d="M-134 720C-136 634 -116 586 -84 584C-52 582 -26 634 -22 720" fill="none" stroke="${stitch}" stroke-width="3" stroke-dasharray="9 6"/>
  </g>`;
  // The even-odd rule makes the second outline of the first path a hole through which the road
  // stays visible; both outlines run clockwise, so the default rule would fill it. The dash
  // extends from -10 to 970 to keep its ends out of the frame. The dials sit 48 to either side of
  // the steering wheel's centre at 720 and are drawn before it, so its rim passes in front. Seed 5
  // turns their needles by 185 % 150 = 35 and 265 % 120 = 25 degrees.
  return `
  <path d="M0 0H960V470H0Z M96 60Q480 22 864 60L930 300H30Z" fill-rule="evenodd" fill="${blend(seat, '#ffffff', 0.5)}"/>
  <path d="M96 60Q480 22 864 60L930 300H30Z" fill="none" stroke="#1a1d2c" stroke-width="12"/>
  <path d="M180 50L60 300H150L260 44ZM290 42L190 300H214L312 40Z" fill="#fff" opacity=".14"/>
  <rect x="474" y="30" width="12" height="34" fill="#1a1d2c"/><rect x="400" y="58" width="160" height="46" rx="16" fill="#1a1d2c"/><rect x="408" y="65" width="144" height="32" rx="11" fill="#9db9dc"/>
  <path d="M-10 720V330Q60 268 200 268H590Q620 236 720 236T880 280Q940 290 970 340V720Z" fill="${pad}"/>
  <path d="M-10 360Q60 292 200 292H588" fill="none" stroke="${soft}" stroke-width="7" stroke-linecap="round"/>
  <path d="M-10 420Q200 396 430 400H970V452H430Q200 448 -10 470Z" fill="${accent}"/>
  <path d="M-10 420Q200 396 430 400H970V408H430Q200 404 -10 428Z" fill="#fff" opacity=".35"/>
  <path d="M590 400V330Q600 284 720 284T850 330V400Z" fill="#171a29"/>
  ${dial(672, (seed * 37) % 150)}${dial(768, (seed * 53) % 120)}<rect x="706" y="372" width="28" height="14" rx="3" fill="#2a7f96"/>
  ${vent(40, 338)}${vent(254, 330)}${vent(866, 338)}
  <rect x="372" y="286" width="196" height="124" rx="12" fill="#0f1120" stroke="#3d4260" stroke-width="4"/>
  <rect x="382" y="296" width="176" height="104" rx="6" fill="#dfe8f6"/>
  <path d="M382 352C430 330 450 384 500 356S540 320 558 326V400H382Z" fill="#bcd9c8"/><path d="M392 392C430 360 470 372 486 340S530 312 552 306" fill="none" stroke="#ed6e27" stroke-width="6" stroke-linecap="round"/><circle cx="486" cy="340" r="9" fill="#13154c" stroke="#fff" stroke-width="3"/>
  <path d="M360 452H590L630 720H320Z" fill="#1f2232"/>
  <path d="M372 462H578L584 500H366Z" fill="#2b2f44"/>${[404, 475, 546].map((x) => `<circle cx="${x}" cy="481" r="14" fill="#3d4260" stroke="#a7aec0" stroke-width="3"/><path d="M${x} 481v-10" stroke="#fff" stroke-width="3"/>`).join('')}
  <ellipse cx="475" cy="640" rx="60" ry="24" fill="#14161f"/><path d="M469 636L472 560H480L483 636Z" fill="#a7aec0"/><ellipse cx="476" cy="548" rx="24" ry="27" fill="#2b2f44"/><ellipse cx="470" cy="540" rx="10" ry="10" fill="#fff" opacity=".25"/>
  <rect x="60" y="490" width="260" height="96" rx="14" fill="none" stroke="${soft}" stroke-width="4"/><rect x="164" y="504" width="52" height="9" rx="4" fill="${soft}"/>
  <g transform="translate(720 476)">
    <path d="M-22 -20L-30 90H30L22 -20Z" fill="#1a1d2c"/>
    <path d="M-140 -26Q-60 -40 -46 -34H46Q60 -40 140 -26L138 10Q70 6 50 34L22 62L18 146H-18L-22 62L-50 34Q-70 6 -138 10Z" fill="#2b2f44"/>
    <circle r="148" fill="none" stroke="#14161f" stroke-width="27"/><circle r="148" fill="none" stroke="#33374d" stroke-width="19"/>
    <path d="M-128 -74A148 148 0 0 1 -74 -128" fill="none" stroke="${stitch}" stroke-width="3" stroke-dasharray="8 6"/><path d="M74 -128A148 148 0 0 1 128 -74" fill="none" stroke="${stitch}" stroke-width="3" stroke-dasharray="8 6"/>
    <circle r="44" fill="#3a3f58"/><circle r="44" fill="none" stroke="#a7aec0" stroke-width="3"/><path d="M-24 8H24" stroke="#a7aec0" stroke-width="4" stroke-linecap="round"/>
    ${[-100, 76].map((x) => `<rect x="${x}" y="-20" width="26" height="10" rx="5" fill="#a7aec0"/><rect x="${x}" y="-5" width="26" height="10" rx="5" fill="#6b7290"/>`).join('')}
  </g>
  ${front(190, 1)}${front(770, -1)}`;
}
