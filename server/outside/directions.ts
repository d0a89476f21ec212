import { kilometres, type Point } from '../search/geo';

const REACH = 100;
const BENDS = 4;

/** A way through the blocks between two points: along one street, then along the next. None to far-off places. */
export function wayBetween(from: Point, to: Point): Point[] {
  if (!(kilometres(from, to) <= REACH)) return [];
  const part = (index: number): Point => ({
    lat: from.lat + ((to.lat - from.lat) * index) / BENDS,
    lon: from.lon + ((to.lon - from.lon) * index) / BENDS,
  });
  const corners = Array.from({ length: BENDS }, (_, index) => [
    { lat: part(index).lat, lon: part(index + 1).lon },
    part(index + 1),
  ]);
  return [from, ...corners.flat()];
}

/** As map services write lines: steps in 1/100000 degree, five bits to a sign, the lowest first. */
export function encodeLine(points: Point[]): string {
  const steps = (values: number[]) => values.map((value, index) => value - (values[index - 1] ?? 0));
  const whole = (degrees: number) => Math.round(degrees * 1e5);
  const south = steps(points.map(({ lat }) => whole(lat)));
  const east = steps(points.map(({ lon }) => whole(lon)));
  return points.map((_, index) => encode(south[index] ?? 0) + encode(east[index] ?? 0)).join('');
}

function encode(step: number): string {
  let bits = step < 0 ? ~(step << 1) : step << 1;
  let text = '';
  for (; bits >= 32; bits >>= 5) text += String.fromCharCode((bits & 31) + 32 + 63);
  return text + String.fromCharCode(bits + 63);
}
