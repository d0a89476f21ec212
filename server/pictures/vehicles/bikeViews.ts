/*
 * Draws two more views of two-wheelers as SVG markup: from behind, and from the rider's seat in a
 * 960 × 720 frame. Symmetric parts are drawn once and mirrored. bikeRear measures heights from the
 * ground at y = 0 around x = 0, whereas cockpit uses frame coordinates with y growing downwards.
 * The redGlow fill comes from sharedPaint in side.ts. The gradients bike-rear and tank have fixed
 * names, so two differently painted bikes of the same view in one picture would share the first
 * one's colours.
 */
import { outline } from '../draw';
import type { Paint } from '../paint';
import type { Look } from './side';

const dark = '#23252f';

/**
 * The copy is flipped about x = 0, so a drawing has to be laid out around that axis: a mirror from
 * 26 to 48 gets a twin from -48 to -26.
 */
const pair = (drawing: string) => `${drawing}<g transform="scale(-1 1)">${drawing}</g>`;

/** A motorcycle or scooter seen from behind, standing on y = 0. */
export function bikeRear({ paint, lit }: Look, scooter: boolean): string {
  // Built first but placed after the wheel in the markup below, so that it covers the upper part
  // of the tyre. The motorcycle's silencer is not mirrored and shows on the right alone, from 13
  // to 23.
  const body = scooter
    ? `<path d="${outline([
        [-14, 34, 6],
        [-23, 62, 10],
        [-21, 82, 8],
        [21, 82, 8],
        [23, 62, 10],
        [14, 34, 6],
      ])}" fill="url(#bike-rear)"/>
      <path d="${outline([
        [-18, 82, 3],
        [-19, 92, 8],
        [19, 92, 8],
        [18, 82, 3],
      ])}" fill="#7d4a31"/>`
    : `<path d="M-17 -30h34v14h-34Z" fill="#5b6079"/><path d="${outline([
        [13, 34, 4],
        [15, 44, 4],
        [23, 44, 4],
        [23, 30, 4],
      ])}" fill="#c3cad8"/>
      <path d="${outline([
        [-24, 92, 8],
        [-20, 108, 10],
        [20, 108, 10],
        [24, 92, 8],
      ])}" fill="url(#bike-rear)"/>
      <path d="${outline([
        [-11, 74, 3],
        [-15, 98, 8],
        [15, 98, 8],
        [11, 74, 3],
      ])}" fill="${dark}"/>
      <path d="${outline([
        [-9, 70, 3],
        [-12, 84, 4],
        [12, 84, 4],
        [9, 70, 3],
      ])}" fill="url(#bike-rear)"/>`;
  // Height of the handlebar, from which the grips, stalks and mirrors are offset. At 110 a stalk
  // ends at 127, inside a mirror that spans 125 to 137; at 104 the whole group drops by 6.
  const bar = scooter ? 104 : 110;
  // Goes from far to near: the scooter's front shield, bar and mirrors, tyre, body, then lamp,
  // indicators and plate. Unlit, the lamp stays in a darker red and just the glow is left out.
  return `
  <linearGradient id="bike-rear" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${paint.light}"/><stop offset=".5" stop-color="${paint.base}"/><stop offset="1" stop-color="${paint.dark}"/></linearGradient>
  ${
    scooter
      ? `<path d="${outline([
          [-19, 40, 6],
          [-24, 98, 10],
          [24, 98, 10],
          [19, 40, 6],
        ])}" fill="${paint.dark}"/>`
      : ''
  }
  <path d="M-35 ${-bar}H35M0 ${-bar}V-80" stroke="#8f96a8" stroke-width="4"/><rect x="-13" y="${-bar - 7}" width="26" height="14" rx="6" fill="${scooter ? paint.base : dark}"/>
  ${pair(`<path d="M27 ${-bar}H42" stroke="${dark}" stroke-width="6.5" stroke-linecap="round"/><path d="M26 ${-bar}L35 ${-bar - 17}" stroke="${dark}" stroke-width="2.2"/><rect x="26" y="${-bar - 27}" width="22" height="12" rx="5" fill="${dark}"/><rect x="28" y="${-bar - 25}" width="18" height="8" rx="3.5" fill="#9db9dc"/>`)}
  <rect x="-7" y="-60" width="14" height="60" rx="6" fill="#1c1e28"/><path d="M-3 -4v-40M3 -4v-40" stroke="#3a3d4e" stroke-width="1.2" stroke-dasharray="4 2"/>
  ${body}
  <rect x="-9" y="-76" width="18" height="7" rx="3" fill="${lit ? '#ff3b3b' : '#c81f2d'}"/>${pair('<circle cx="17" cy="-71" r="3" fill="#ffa52e"/><path d="M8 -71h8" stroke="#23252f" stroke-width="1.6"/>')}
  <rect x="-11" y="-64" width="22" height="15" rx="1.5" fill="#fff" stroke="#9aa3ba" stroke-width=".8"/>
  ${lit ? '<circle cy="-73" r="22" fill="url(#redGlow)"/>' : ''}`;
}

/**
 * The group's origin is the centre of the dial, so the needle can turn without naming a centre; at
 * 0 it points straight up. The scale is a dashed circle: radius 54 is about 339 round, and dash
 * plus gap of 14.1 give roughly 24 marks, so a new radius needs a new gap.
 */
const gauge = (x: number, turn: number) => `<g transform="translate(${x} 356)">
  <circle r="76" fill="#a7aec0"/><circle r="68" fill="#12141f"/><circle r="54" fill="none" stroke="#dfe8f6" stroke-width="9" stroke-dasharray="3 11.1"/>
  <path transform="rotate(${turn})" d="M-5 8L0 -52L5 8Z" fill="#ed6e27"/><circle r="9" fill="#c9d0e0"/><path d="M-40 -48A62 62 0 0 1 20 -60L-10 -20Z" fill="#fff" opacity=".1"/>
</g>`;

/** The rider's view over the handlebar, drawn over the road ahead, 960 × 720. */
export function cockpit(paint: Paint, seed: number): string {
  // Left half of the bar, measured from its middle. After the shift by 480 and the flip, the
  // mirror housings cover 74 to 250 and 710 to 886.
  const side = `<path d="M-90 400C-200 392 -260 396 -330 452" fill="none" stroke="#8f96a8" stroke-width="24"/>
    <path d="M-300 428L-420 520" stroke="#23252f" stroke-width="52" stroke-linecap="round"/><path d="M-322 424l26 34M-346 444l26 34M-370 462l26 34" stroke="#3f4358" stroke-width="5"/>
    <path d="M-262 392L-440 452" stroke="#c3cad8" stroke-width="11" stroke-linecap="round"/><rect x="-282" y="372" width="62" height="62" rx="14" fill="#2b2f44"/><circle cx="-252" cy="392" r="8" fill="#ed6e27"/>
    <path d="M-240 384L-300 210" stroke="#23252f" stroke-width="11"/><rect x="-406" y="128" width="176" height="94" rx="36" fill="#23252f"/><rect x="-394" y="139" width="152" height="72" rx="27" fill="#a9c4e4"/><path d="M-360 211L-310 139H-280L-330 211Z" fill="#fff" opacity=".4"/>`;
  // The needles depend on seed alone, so a seed repeats its picture. For whole seeds from 0 up the
  // angles stay within -70 to 69: seed 10 gives 470 % 140 = 50, hence -20, and 310 % 140 = 30,
  // hence -40. A negative seed can swing a needle beyond -70, because the remainder keeps its
  // sign. The tank follows the plate with the gauges and hides that plate's lower edge.
  return `
  <linearGradient id="tank" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${paint.light}"/><stop offset=".35" stop-color="${paint.base}"/><stop offset="1" stop-color="${paint.dark}"/></linearGradient>
  <g transform="translate(480 0)">${side}<g transform="scale(-1 1)">${side}</g></g>
  <path d="M392 440H568L590 560H370Z" fill="#2b2f44"/><circle cx="480" cy="476" r="22" fill="#a7aec0"/><path d="M477 466h6v20h-6Z" fill="#23252f"/>
  ${gauge(400, ((seed * 47) % 140) - 70)}${gauge(560, ((seed * 31) % 140) - 70)}
  <path d="M250 720C262 590 360 534 480 534S698 590 710 720Z" fill="url(#tank)"/>
  <path d="M306 720C318 620 380 562 452 552C400 590 372 640 368 720Z" fill="#fff" opacity=".28"/>
  <circle cx="480" cy="634" r="52" fill="#c3cad8"/><circle cx="480" cy="634" r="42" fill="#8f96a8"/><rect x="470" y="614" width="20" height="36" rx="8" fill="#3f4358"/>`;
}
