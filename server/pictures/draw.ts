/**
 * A corner of an outline: x, y, how far the corner is rounded, and how far the side that starts here bows outwards
 * (to the left of the way it runs). Lengths are centimetres, y counts up from the ground.
 */
export type Corner = readonly [x: number, y: number, round?: number, bow?: number];

type Point = readonly [number, number];
type Side = readonly [Point, Point, Point];

const mix = (a: Point, b: Point, share: number): Point => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];
const distance = (a: Point, b: Point) => Math.hypot(a[0] - b[0], a[1] - b[1]);
const write = ([x, y]: Point) => `${Math.round(x * 10) / 10} ${Math.round(-y * 10) / 10}`;

/** A quadratic curve from one corner to the next, bowed by the given height. */
function side([x1, y1, , bow = 0]: Corner, [x2, y2]: Corner): Side {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const lift = (2 * bow) / length;
  return [
    [x1, y1],
    [(x1 + x2) / 2 - (y2 - y1) * lift, (y1 + y2) / 2 + (x2 - x1) * lift],
    [x2, y2],
  ];
}

/** The stretch of a side between two shares of its length. */
function cut([a, b, c]: Side, from: number, to: number): Side {
  const at = (s: number, t: number) => mix(mix(a, b, s), mix(b, c, s), t);
  return [at(from, from), at(from, to), at(to, to)];
}

/** Path data through the corners; an open line keeps its two ends sharp. */
function path(corners: readonly Corner[], closed: boolean): string {
  const sides = corners
    .map((corner, index) => [corner, corners[(index + 1) % corners.length] ?? corner] as const)
    .slice(0, closed ? undefined : -1)
    .map(([from, to], index, all) => {
      const whole = side(from, to);
      const length = distance(from as unknown as Point, to as unknown as Point) || 1;
      const last = !closed && index === all.length - 1;
      const start = !closed && index === 0 ? 0 : Math.min(0.49, (from[2] ?? 0) / length);
      const end = last ? 0 : Math.min(0.49, (to[2] ?? 0) / length);
      return cut(whole, start, 1 - end);
    });
  const first = sides[0];
  if (!first) return '';
  const steps = sides.map(([start, middle, end], index) => {
    const next = sides[index + 1] ?? (closed ? first : undefined);
    const curve = `Q${write(middle)} ${write(end)}`;
    if (!next || distance(end, next[0]) < 0.05) return curve;
    // The join keeps the direction of both sides: its handles lie on their tangents.
    const reach = distance(end, next[0]) * 0.45;
    const out = mix(end, middle, -reach / (distance(end, middle) || 1));
    const back = mix(next[0], next[1], -reach / (distance(next[0], next[1]) || 1));
    return `${curve}C${write(out)} ${write(back)} ${write(next[0])}`;
  });
  return `M${write(first[0])}${steps.join('')}${closed ? 'Z' : ''}`;
}

export const outline = (corners: readonly Corner[]) => path(corners, true);
export const line = (corners: readonly Corner[]) => path(corners, false);
