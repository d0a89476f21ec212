import type { GeoPoint } from '@/platform/position';

/**
 * A line as the map service writes it: each point as its difference from the one before, in hundred-thousandths of a
 * degree, five bits to a letter, the lowest first. The lowest bit of a number is its sign.
 */
export function decodeLine(encoded: string): GeoPoint[] {
  const points: GeoPoint[] = [];
  let place = 0;

  function readStep() {
    let bits = 0;
    let shift = 0;
    let value: number;
    do {
      value = encoded.charCodeAt(place++) - 63;
      bits |= (value & 31) << shift;
      shift += 5;
    } while (value >= 32);
    return bits & 1 ? ~(bits >> 1) : bits >> 1;
  }

  let latitude = 0;
  let longitude = 0;
  while (place < encoded.length) {
    latitude += readStep();
    longitude += readStep();
    points.push({ latitude: latitude / 1e5, longitude: longitude / 1e5 });
  }
  return points;
}
