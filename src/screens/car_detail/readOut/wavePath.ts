interface Point {
  x: number;
  y: number;
}

interface WaveShape {
  /** Pieces of the curve. */
  maxPoints: number;
  speed: number;
  /** How high it swells. */
  delta: number;
}

/** Where the wave stands at a moment: its points swell one after the other. */
export const wavePoints = (shape: WaveShape, moment: number, width: number, height: number) =>
  Array.from({ length: shape.maxPoints + 1 }, (_, index): Point => {
    const swell = Math.sin(((moment + index) * shape.speed) / 100);
    return { x: (index / shape.maxPoints) * width, y: swell * swell * shape.delta + height };
  });

/** The outline of the area between the wave and the foot of a square, as an SVG path. */
export function waveOutline(points: Point[], size: number) {
  const [first, second, ...others] = points;
  if (!first || !second) return '';
  let bend = { x: (second.x - first.x) / 2, y: 2 * second.y - first.y };
  let last = second;
  const curveTo = ({ x, y }: Point) => ['C', bend.x, bend.y, bend.x, bend.y, x, y];
  const path = ['M', first.x, first.y, ...curveTo(second)];
  for (const point of others) {
    // Mirrored at the last point, so that the curve goes on without a kink.
    bend = { x: 2 * last.x - bend.x, y: 2 * last.y - bend.y };
    path.push(...curveTo(point));
    last = point;
  }
  return [...path, 'L', size, size, 'L', 0, size, 'Z'].join(' ');
}
