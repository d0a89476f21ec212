/*
 * Turns a seed into the backdrop of a photograph: one of four outdoor places under one of the
 * lights, or a showroom with colours of its own. `scene` starts one generator and passes it
 * through the sky and then the place, so the order of calls is part of what a seed means. Each
 * place stacks its pieces from far to near, since SVG paints later shapes over earlier ones, and
 * mixes distant tones with the haze. The floor comes late, to cover the feet of what stands behind
 * it, and starts above `ground`, so that wheels rest on it.
 */
import { blend } from './paint';
import { bush, chance, house, lamppost, lights, palm, sky, tree, type Light } from './scenery';

/** Where the wheels stand in a picture of 960 × 720. */
export const ground = 508;

interface Scene {
  /**
   * SVG text without a root, for a picture of 960 × 720. Its gradients have fixed ids such as
   * `sky` and `road`, so two different backdrops in one document would clash.
   */
  backdrop: string;
  lit?: boolean;
  /** How strongly the floor mirrors the car, 0 to 1. */
  gloss: number;
}

/**
 * `top` is the far edge of the road. The kerb reaches from 12 above it to 2 below, hiding the
 * seam, and a strip of shade follows. The lane dashes stay at 628 whatever `top` is.
 */
const road = ({ road: tone }: Light, top: number, kerb: string) => `
  <linearGradient id="road" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${blend(tone, '#13154c', 0.14)}"/><stop offset="1" stop-color="${blend(tone, '#ffffff', 0.12)}"/></linearGradient>
  <rect y="${top}" width="960" height="${720 - top}" fill="url(#road)"/>
  <rect y="${top - 12}" width="960" height="14" fill="${kerb}"/><rect y="${top + 2}" width="960" height="5" fill="#13154c" opacity=".25"/>
  <path d="M-40 628h150l-14 12h-150ZM230 628h150l-14 12h-150ZM500 628h150l-14 12h-150ZM770 628h150l-14 12h-150Z" fill="#fff" opacity=".75"/>`;

function street(light: Light, random: () => number): string {
  // Splits the width into equal slots and fills each from 84 to 108 percent, so some houses leave
  // a gap and others overlap the next. With 6 houses a slot is 160 and a house about 134 to 173
  // wide.
  const row = (count: number, low: number, high: number, tone: string, base: number) => {
    const width = 960 / count;
    return Array.from({ length: count }, (_, index) =>
      house(
        index * width - 6,
        base,
        width * (0.84 + random() * 0.24),
        low + random() * (high - low),
        blend(tone, light.haze, random() * 0.25),
        light.windows,
        random,
      ),
    ).join('');
  };
  // The trees take their random numbers before the houses do, although they are painted after
  // them; moving this into the template would change the street of every seed.
  const trees = [60, 250, 470, 700, 905].map((x) =>
    tree(x + random() * 50 - 25, 436, 0.95 + random() * 0.35, blend(light.leaf, '#13154c', random() * 0.12)),
  );
  // The far row has more, taller and narrower houses and is mixed 72 percent with haze, the near
  // row only 30, which gives the depth.
  return `${row(9, 180, 330, blend(light.wall, light.haze, 0.72), 440)}${row(6, 90, 210, blend(light.wall, light.haze, 0.3), 440)}
  <rect y="424" width="960" height="40" fill="${blend(light.road, '#ffffff', 0.45)}"/>
  ${trees.join('')}${lamppost(150 + random() * 500, 444, light)}${road(light, 458, blend(light.road, '#ffffff', 0.65))}`;
}

function hills(light: Light, random: () => number): string {
  const ridge = (y: number, swing: number, tone: string) => {
    // Each S curve mirrors the last handle of the curve before it, so the ridge has no kinks. The
    // random heights are handles, not peaks: the curves all end at `y - swing * 0.3`, 285 for the
    // first ridge. The sixth ends at x = 1110, past the right edge.
    const points = Array.from({ length: 6 }, () => y - random() * swing);
    const curve = points.map(
      (height, index) => `S${index * 200 + 40} ${height} ${index * 200 + 110} ${y - swing * 0.3}`,
    );
    return `<path d="M-60 470V${y}C-40 ${y} -20 ${y} 0 ${y - swing * 0.4}${curve.join('')}V470Z" fill="${tone}"/>`;
  };
  const trees = Array.from({ length: 6 }, (_, index) =>
    tree(index * 175 + random() * 90, 446, 0.45 + random() * 0.45, blend(light.leaf, '#13154c', 0.12)),
  );
  // Posts run from 432 to 462: the rail crosses them near the top and the kerb, painted later from
  // 454 on, covers their feet.
  const posts = Array.from({ length: 13 }, (_, index) => `M${index * 80 + 6} 462v-30h6v30Z`);
  return `${ridge(330, 150, blend(light.wall, light.haze, 0.7))}${ridge(380, 110, blend(light.leaf, light.haze, 0.55))}${ridge(428, 70, blend(light.leaf, light.haze, 0.15))}
  ${trees.join('')}<rect y="440" width="960" height="30" fill="${light.leaf}"/>
  <path d="${posts.join('')}" fill="#fff" opacity=".8"/><rect y="434" width="960" height="8" fill="#fff" opacity=".9"/>
  ${road(light, 466, blend(light.leaf, '#ffffff', 0.35))}`;
}

function coast(light: Light, random: () => number): string {
  const waves = Array.from(
    { length: 16 },
    () => `M${random() * 900} ${352 + random() * 66}h${20 + random() * 60}v2.500h-50Z`,
  );
  const rail = Array.from({ length: 25 }, (_, index) => `M${index * 40 + 8} 460v-44h8v44Z`);
  const palms = [70, 300, 660, 880].map((x) =>
    palm(x + random() * 60 - 30, 452, 1.2 + random() * 0.6, blend(light.leaf, '#0d4d57', 0.35)),
  );
  return `<path d="M520 344C600 290 690 312 760 296S900 316 980 300V344Z" fill="${blend(light.wall, light.haze, 0.6)}"/>
  <rect y="342" width="960" height="130" fill="${light.sea}"/><path d="${waves.join('')}" fill="#fff" opacity=".45"/>
  ${palms.join('')}<path d="${rail.join('')}" fill="#fff" opacity=".85"/><rect y="410" width="960" height="9" rx="4" fill="#fff"/>
  ${road(light, 466, blend(light.road, '#ffffff', 0.7))}`;
}

function driveway(light: Light, random: () => number): string {
  // `random()` stays below 1, so the index runs from 0 to 3 and the fallback after `??` is there
  // for the type only. Wall and accent are the only two draws of this place; all positions are
  // fixed.
  const wall = blend(
    ['#f4ead9', '#e9edf8', '#f6dfd0', '#dfe9e4'][Math.floor(random() * 4)] ?? '#f4ead9',
    light.haze,
    light.lit ? 0.6 : 0.25,
  );
  const accent = ['#13154c', '#ed6e27', '#4f7f78', '#8b5a78'][Math.floor(random() * 4)] ?? '#13154c';
  // Only a lit scene takes the window colour of its light; by day the panes are a plain blue.
  const glass = light.lit ? light.windows : '#9db9dc';
  // Grooves of the garage door, 22 apart from 268 to 422, within the door that spans 258 to 460.
  const shutter = Array.from({ length: 8 }, (_, index) => `M560 ${268 + index * 22}h270v2h-270Z`);
  // The glass is inset by 7 on each side of the frame, the bar stands in its middle, and the sill
  // sticks out by 6 at both ends.
  const window = (x: number, y: number) =>
    `<rect x="${x}" y="${y}" width="92" height="78" rx="3" fill="#fff"/><rect x="${x + 7}" y="${y + 7}" width="78" height="64" fill="${glass}"/><path d="M${x + 44} ${y + 7}h4v64h-4Z" fill="#fff"/><rect x="${x - 6}" y="${y + 78}" width="104" height="8" fill="${blend(wall, '#13154c', 0.2)}"/>`;
  return `<path d="M0 460V250h90V460ZM860 460V230h110V460Z" fill="${blend(light.leaf, light.haze, 0.45)}"/>
  <path d="M70 460V190H880V460Z" fill="${wall}"/><path d="M70 190H880V206H70Z" fill="#13154c" opacity=".12"/>
  <path d="M40 192L110 112H840L910 192Z" fill="${blend(accent, light.haze, 0.25)}"/><path d="M40 186H910V196H40Z" fill="#fff" opacity=".85"/>
  <rect x="548" y="248" width="294" height="212" fill="${blend(wall, '#13154c', 0.14)}"/><rect x="560" y="258" width="270" height="202" fill="${blend(wall, '#ffffff', 0.5)}"/>
  <path d="${shutter.join('')}" fill="#13154c" opacity=".14"/>
  ${window(130, 244)}${window(266, 244)}
  <rect x="410" y="252" width="94" height="208" rx="4" fill="#fff"/><rect x="418" y="260" width="78" height="200" fill="${accent}"/><rect x="430" y="274" width="54" height="62" rx="3" fill="${glass}"/><circle cx="484" cy="370" r="4" fill="#ffd98a"/>
  ${bush(96, 462, 170, light.leaf)}${bush(250, 462, 130, blend(light.leaf, '#13154c', 0.12))}${tree(24, 462, 1.7, light.leaf)}${palm(902, 462, 1.5, blend(light.leaf, '#0d4d57', 0.3))}
  <rect y="458" width="960" height="262" fill="${blend(light.road, '#ffffff', 0.5)}"/><rect y="458" width="960" height="6" fill="#13154c" opacity=".18"/>
  <path d="M0 560H960M0 640H960M180 464L60 720M480 464V720M780 464L900 720" stroke="#fff" stroke-width="3" opacity=".5"/>`;
}

function showroom(random: () => number): string {
  // A single draw picks wall and accent together, so that they match; the other tones are mostly
  // blends of the two.
  const [wall, accent] = (
    [
      ['#eceafb', '#13154c'],
      ['#e6f1fa', '#1a5fa8'],
      ['#fbeee6', '#ed6e27'],
      ['#e9ecf4', '#4b4f74'],
    ] as const
  )[Math.floor(random() * 4)] ?? ['#eceafb', '#13154c'];
  // Centres of the ceiling lamps. Each beam widens from 32 at the ceiling to 260 at the floor and
  // fades out on the way down.
  const spots = [200, 480, 760];
  return `<linearGradient id="floor" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${blend(wall, accent, 0.2)}"/><stop offset="1" stop-color="${wall}"/></linearGradient>
  <linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".8"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient>
  <rect width="960" height="470" fill="${wall}"/><path d="M0 0H960V62H0Z" fill="${blend(wall, accent, 0.14)}"/>
  <path d="M40 96H300V440H40ZM660 96H920V440H660Z" fill="${blend(wall, '#bcd7f0', 0.6)}"/>
  <path d="M40 320L300 150V230L40 400ZM660 330L920 160V190L660 360Z" fill="#fff" opacity=".5"/>
  <path d="M166 96h8V440h-8ZM786 96h8V440h-8Z" fill="#fff"/>
  <rect x="330" y="96" width="300" height="344" rx="6" fill="${accent}"/>
  <path d="M330 290L630 130V190L330 350Z" fill="#fff" opacity=".07"/>
  ${spots.map((x) => `<path d="M${x - 16} 62h32L${x + 130} 460H${x - 130}Z" fill="url(#beam)" opacity=".35"/><rect x="${x - 18}" y="54" width="36" height="12" rx="4" fill="${blend(accent, '#13154c', 0.5)}"/>`).join('')}
  ${bush(58, 444, 110, '#6fae8f')}<path d="M76 440h74l-10 34H86Z" fill="#fff"/>
  <rect y="446" width="960" height="274" fill="url(#floor)"/><rect y="440" width="960" height="8" fill="#fff"/>
  <ellipse cx="480" cy="540" rx="440" ry="70" fill="#fff" opacity=".45"/>`;
}

/**
 * The position in this list is the remainder of the seed by 5, so reordering it moves existing
 * seeds to other places.
 */
const outdoors = [street, hills, coast, driveway];

/** A backdrop for a vehicle; the same seed gives the same place and light. */
export function scene(seed: number): Scene {
  const random = chance(seed);
  // Remainders 0 to 3 are outdoors; 4 finds no entry and leads to the showroom. A fifth outdoor
  // place would take that turn unless the divisor grows too.
  const place = seed % 5;
  const view = outdoors[place];
  if (!view) return { backdrop: showroom(random), gloss: 0.3 };
  // Seed 7 gives place 2, the coast, and floor(1.4 + 7) = 8, whose remainder by 4 is 0, the first
  // light. Adding a fifth of the seed keeps the light from simply following the seed.
  const light = lights[Math.floor(seed / 5 + seed) % lights.length] ?? lights[0]!;
  // The sky has to come first, both to lie behind the place and to take its random numbers before
  // it. A gloss of 0 makes the photograph leave out the mirrored vehicle altogether.
  return { backdrop: sky(light, random) + view(light, random), lit: light.lit, gloss: light.lit ? 0.14 : 0 };
}
