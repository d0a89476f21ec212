/*
 * Draws a motorcycle and a scooter in side view as strings of SVG markup, with the front towards
 * positive x. Each drawing takes its colours, wheel variant and lamp state from a Look, gets two
 * wheels from slimWheel and the curve of the front mudguard from arc, and stacks panels over them;
 * later markup covers earlier markup, so order is depth. Corners handed to line and outline give
 * heights as positive numbers, while raw path data writes heights as negative y. The fills rim,
 * glow and redGlow come from sharedPaint in side.ts, which has to be in the same picture.
 */
import { line, outline } from '../draw';
import type { Look } from './side';

/**
 * Frame, grips and hub centres keep this colour whatever paint the bike has.
 */
const dark = '#23252f';
const metal = '#8f96a8';

/** A slim wheel with spokes, a brake disc and a tyre. */
function slimWheel(x: number, radius: number, spokes: number, width: number): string {
  // One tapered arm is drawn pointing up from the hub and then turned by equal steps: five spokes
  // give 0, 72, 144, 216 and 288 degrees. It ends at radius - width, which is the inner edge of
  // the tyre.
  const arms = Array.from(
    { length: spokes },
    (_, index) =>
      `<path transform="rotate(${(360 / spokes) * index})" d="M-1.6 -4L-2.4 ${-(radius - width)}H2.400L1.6 -4Z"/>`,
  );
  // Moving the origin up by the radius makes the tyre stand on y = 0. A stroke is centred on its
  // circle, hence radius - width / 2: with radius 32 and width 8.5 the circle is 27.75 and the
  // rubber covers 23.5 to 32. The rim ring comes after the spokes and overlaps their outer ends,
  // hiding the joint.
  return `<g transform="translate(${x} ${-radius})">
    <circle r="${radius - width / 2}" fill="none" stroke="#1c1e28" stroke-width="${width}"/>
    <circle r="${radius - 1.4}" fill="none" stroke="#3a3d4e" stroke-width="1"/>
    <g fill="#4b5068">${arms.join('')}</g>
    <circle r="${radius - width - 0.8}" fill="none" stroke="url(#rim)" stroke-width="2.6"/>
    <circle r="${radius * 0.36}" fill="none" stroke="#c3cad8" stroke-width="2.2"/>
    <circle r="4.2" fill="#c3cad8"/><circle r="1.8" fill="${dark}"/>
  </g>`;
}

/** A stretch of the circle around a wheel's hub, between two angles counted clockwise from the front. */
function arc(x: number, y: number, radius: number, from: number, to: number): string {
  // The hub's height y is negated here, but the sine is added as it is: SVG y grows downwards, so
  // -90 is the top of the wheel and angles between -180 and 0 lie above the hub.
  const at = (angle: number) => {
    const turn = (angle * Math.PI) / 180;
    // For the motorcycle's mudguard, with its hub at 71, 32 and a radius of 36, the angle -160
    // gives the point 37.2 -44.3.
    return `${(x + radius * Math.cos(turn)).toFixed(1)} ${(-y + radius * Math.sin(turn)).toFixed(1)}`;
  };
  // The flags 0 0 1 ask for the shorter way round, drawn clockwise, so to must exceed from by less
  // than 180 degrees. The widest call here spans 148, from -168 to -20; a span above 180 would
  // come out as a different curve.
  return `M${at(from)}A${radius} ${radius} 0 0 1 ${at(to)}`;
}

/** A motorcycle seen from its right side, standing on y = 0. */
// prettier-ignore
export function bikeSide({ paint, rim, lit }: Look, id = 'bike'): string {
  // Each line sits 3.6 higher and 0.8 further forward than the one before, from 5 -47 up to 8.2
  // -61.4. That follows the lean of the block underneath, whose rear edge goes from 4, 44 to 9,
  // 66, so the two have to be changed together.
  const fins = [0, 1, 2, 3, 4].map(
    (step) => `<path d="M${5 + step * 0.8} ${-47 - step * 3.6}h20" stroke="#c3cad8" stroke-width="1.5"/>`,
  );
  // The gradient stretches over the box of each shape it fills, so every panel using it runs from
  // light at its own top to dark at its own bottom. Its name is built from id: two bikes in one
  // picture need different ids, or both take the colours of the first. An odd rim gives ten spokes
  // and an even one five, and the rear tyre is 1 wider than the front. The lamp glows come last to
  // lie over the bodywork; a missing lit counts as unlit.
  return `
  <linearGradient id="${id}-paint" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${paint.light}"/><stop offset=".4" stop-color="${paint.base}"/><stop offset="1" stop-color="${paint.dark}"/></linearGradient>
  ${slimWheel(-69, 32, rim % 2 ? 10 : 5, 8.5)}${slimWheel(71, 32, rim % 2 ? 10 : 5, 7.5)}
  <path d="${line([[-96, 52], [-84, 70, 8], [-70, 78]])}" fill="none" stroke="${dark}" stroke-width="4"/><rect x="-101" y="-56" width="5" height="14" rx="1" fill="#fff" stroke="${metal}" stroke-width=".8" transform="rotate(18 -98 -48)"/>
  <path d="${line([[44, 92], [22, 40, 12], [-14, 34, 10], [-30, 72]])}" fill="none" stroke="${dark}" stroke-width="5"/>
  <path d="${outline([[-72, 35, 3], [-14, 44, 3], [-12, 35, 3], [-70, 27, 3]])}" fill="${metal}"/>
  <path d="M-52 -38L-30 -70" stroke="#ed6e27" stroke-width="6"/><path d="M-52 -38L-30 -70" stroke="${dark}" stroke-width="6" stroke-dasharray="2 2.5"/>
  <path d="${outline([[4, 44, 3], [9, 66, 3], [29, 64, 3], [25, 42, 3]])}" fill="#4b5068"/>${fins.join('')}
  <path d="${outline([[-18, 24, 8], [-18, 46, 8], [24, 48, 8], [28, 28, 9], [20, 18, 6], [-8, 18, 6]])}" fill="#5b6079"/>
  <circle cx="12" cy="-32" r="10.5" fill="${metal}"/><circle cx="12" cy="-32" r="7" fill="#c3cad8"/><circle cx="-8" cy="-33" r="6.5" fill="${metal}"/>
  <path d="${line([[28, 58], [40, 44, 9], [32, 20, 10], [-20, 18, 10], [-48, 28]])}" fill="none" stroke="#c3cad8" stroke-width="5"/>
  <path d="${outline([[-90, 40, 5], [-88, 50, 4], [-40, 33, 4], [-38, 24, 4]])}" fill="#c3cad8"/><path d="${outline([[-84, 41, 2], [-83, 45, 2], [-50, 34, 2], [-50, 31, 2]])}" fill="#fff" opacity=".7"/>
  <path d="${outline([[-34, 54, 5], [-36, 74, 4], [2, 74, 4], [-6, 52, 6]])}" fill="url(#${id}-paint)"/>
  <path d="M68 -33L44 -96" stroke="#c3cad8" stroke-width="5.5"/><path d="M71 -32L58 -66" stroke="${dark}" stroke-width="8" stroke-linecap="round"/>
  <path d="${arc(71, 32, 36, -160, -28)}" fill="none" stroke="${paint.base}" stroke-width="5" stroke-linecap="round"/>
  <path d="${arc(71, 32, 37.5, -150, -60)}" fill="none" stroke="${paint.light}" stroke-width="1.2" stroke-linecap="round"/>
  <path d="${outline([[-92, 91, 3], [-86, 97, 3], [-30, 80, 6], [-28, 70, 3], [-66, 78, 8]])}" fill="url(#${id}-paint)"/>
  <path d="${outline([[-88, 96, 4], [-74, 102, 8, -2], [-42, 92, 14, -2], [-8, 90, 5], [-8, 76, 4], [-36, 77, 10]])}" fill="${dark}"/><path d="${line([[-82, 95], [-40, 84, 12], [-10, 82]])}" fill="none" stroke="#4b5068" stroke-width="1.2"/>
  <path d="${outline([[-14, 75, 4], [-9, 89, 12], [16, 101, 16, 2], [42, 98, 10, 1], [52, 84, 8], [34, 62, 5], [28, 73, 8]])}" fill="url(#${id}-paint)"/>
  <path d="${outline([[2, 81, 3], [14, 92, 9], [40, 90, 6], [30, 81, 6]])}" fill="#fff" opacity=".25"/><circle cx="12" cy="-100" r="4" fill="#c3cad8"/>
  <path d="${line([[48, 98], [40, 107, 5], [25, 108]])}" fill="none" stroke="${metal}" stroke-width="3.5"/><path d="M32 -108H19" stroke="${dark}" stroke-width="6" stroke-linecap="round"/>
  <path d="M36 -108L40 -124" stroke="${dark}" stroke-width="2.2"/><ellipse cx="41" cy="-127" rx="4.5" ry="7.5" fill="${dark}" transform="rotate(12 41 -127)"/>
  <path d="${outline([[50, 86, 5], [50, 105, 6], [66, 105, 5], [69, 88, 5]])}" fill="${dark}"/><path d="${outline([[48, 104, 4], [58, 114, 6], [68, 104, 4]])}" fill="#a9c4e4" opacity=".8"/>
  <ellipse cx="67.5" cy="-96" rx="4.5" ry="8.5" fill="${lit ? '#fff6d8' : '#dfe8f6'}" stroke="#c3cad8" stroke-width="1.5"/>
  <circle cx="60" cy="-83" r="3" fill="#ffa52e"/><circle cx="-78" cy="-84" r="3" fill="#ffa52e"/>
  <path d="${outline([[-96, 90, 2], [-93, 97, 2], [-84, 94, 2], [-88, 87, 2]])}" fill="${lit ? '#ff3b3b' : '#c81f2d'}"/>
  <path d="M-14 -24h14" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>
  ${lit ? '<circle cx="70" cy="-96" r="40" fill="url(#glow)"/><circle cx="-92" cy="-92" r="22" fill="url(#redGlow)"/>' : ''}`;
}

/** A scooter seen from its right side, standing on y = 0. */
// prettier-ignore
export function scooterSide({ paint, rim, lit }: Look, id = 'bike'): string {
  // The default id is the same as in bikeSide, so a scooter and a motorcycle in one picture need
  // distinct ids too. The front mudguard is an arc closed with Z, which makes a filled segment cut
  // straight between its ends instead of an open stroke. Its radius of 25 is one more than the
  // tyre's and its hub repeats the wheel's 64, 24, so moving the front wheel means moving both
  // arcs. The glows likewise repeat the lamp positions by hand.
  return `
  <linearGradient id="${id}-paint" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${paint.light}"/><stop offset=".35" stop-color="${paint.base}"/><stop offset="1" stop-color="${paint.dark}"/></linearGradient>
  ${slimWheel(-62, 24, rim % 2 ? 8 : 5, 8)}${slimWheel(64, 24, rim % 2 ? 8 : 5, 8)}
  <path d="${outline([[-74, 32, 6], [-64, 44, 6], [-10, 38, 6], [-12, 22, 8], [-50, 18, 6]])}" fill="#4b5068"/><circle cx="-32" cy="-29" r="7.5" fill="${metal}"/>
  <path d="${outline([[-90, 36, 5], [-88, 45, 4], [-48, 32, 4], [-46, 23, 4]])}" fill="#c3cad8"/>
  <path d="M64 -24L52 -58" stroke="#c3cad8" stroke-width="6"/>
  <path d="${outline([[-98, 76, 6], [-92, 84, 5], [-20, 80, 6], [-14, 66, 12], [-10, 40, 8], [-2, 30, 4], [-40, 34, 16], [-74, 50, 20]])}" fill="url(#${id}-paint)"/>
  <path d="${outline([[-88, 72, 6], [-30, 70, 10], [-22, 52, 8], [-60, 56, 18]])}" fill="#fff" opacity=".2"/>
  <path d="${outline([[-16, 20, 5], [-16, 33, 4], [26, 33, 10], [38, 44, 8], [46, 40, 6], [32, 20, 8]])}" fill="url(#${id}-paint)"/><path d="M-14 -35H22" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>
  <path d="${outline([[26, 33, 6], [38, 58, 20], [32, 98, 6], [46, 104, 8], [58, 88, 14, 3], [60, 48, 12], [44, 26, 8]])}" fill="url(#${id}-paint)"/>
  <path d="${outline([[48, 92, 5], [54, 84, 8], [54, 54, 8], [46, 40, 4], [50, 64, 12]])}" fill="#fff" opacity=".28"/>
  <path d="${arc(64, 24, 25, -168, -20)}Z" fill="url(#${id}-paint)" stroke="${paint.dark}" stroke-width=".6"/><path d="${arc(64, 24, 22, -160, -70)}" fill="none" stroke="${paint.light}" stroke-width="2" stroke-linecap="round"/>
  <path d="${outline([[-92, 84, 4], [-90, 92, 6], [-50, 90, 14, -1], [-20, 95, 9], [-10, 88, 5], [-14, 79, 5]])}" fill="#7d4a31"/><path d="${line([[-88, 87], [-50, 85, 10], [-14, 87]])}" fill="none" stroke="#b98260" stroke-width="1.4" stroke-dasharray="3 2"/>
  <path d="${line([[-76, 92], [-100, 95, 6], [-102, 84]])}" fill="none" stroke="#c3cad8" stroke-width="3.5" stroke-linecap="round"/>
  <path d="${outline([[28, 99, 5], [28, 111, 6], [48, 116, 8], [60, 106, 7], [54, 95, 5]])}" fill="url(#${id}-paint)"/>
  <ellipse cx="56" cy="-105" rx="5" ry="7.5" fill="${lit ? '#fff6d8' : '#dfe8f6'}" stroke="#c3cad8" stroke-width="1.5" transform="rotate(-14 56 -105)"/>
  <path d="M34 -108H18" stroke="${dark}" stroke-width="6" stroke-linecap="round"/><path d="M34 -112L28 -130" stroke="${metal}" stroke-width="2.2"/><circle cx="27" cy="-135" r="7" fill="${dark}"/><circle cx="27" cy="-135" r="5" fill="#9db9dc"/>
  <path d="${outline([[-101, 72, 2], [-99, 80, 2], [-88, 80, 3], [-90, 70, 3]])}" fill="${lit ? '#ff3b3b' : '#c81f2d'}"/><circle cx="57" cy="-76" r="3" fill="#ffa52e"/>
  <path d="${line([[-82, 62], [-96, 50, 5], [-100, 36]])}" fill="none" stroke="${dark}" stroke-width="4" stroke-linecap="round"/>
  ${lit ? '<circle cx="58" cy="-105" r="40" fill="url(#glow)"/><circle cx="-98" cy="-76" r="22" fill="url(#redGlow)"/>' : ''}`;
}
