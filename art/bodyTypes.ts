import { outline, type Corner } from '../server/pictures/draw';
import { cars, type CarShape } from '../server/pictures/vehicles/cars';

/** The longest and the tallest body may fill this much of the drawings' frame of 500 × 210. */
const room = { length: 490, height: 196 };

const lamps = ({ lamp, tailLamp }: CarShape) => ({ lamp: outline(lamp), tailLamp: outline(tailLamp) });

/** Height of the glass's upper edge at x. */
function glassTop(glass: readonly Corner[], x: number): number {
  const next = Math.max(
    1,
    glass.findIndex((corner) => corner[0] > x),
  );
  const [[x1, y1], [x2, y2]] = [glass[next - 1], glass[next]] as [Corner, Corner];
  return y1 + ((y2 - y1) * (x - x1)) / (x2 - x1);
}

/** The paths that the app's small drawings of body types are made of, all standing on one ground line. */
function bodyType(shape: CarShape) {
  const { tail, roof, nose, load = [], glass, pillars, seats = [], wheelbase, tyre } = shape;
  const corners: readonly Corner[] = [...tail, ...roof, ...nose, ...load];
  const [left, right] = [Math.min(...corners.map(([x]) => x)), Math.max(...corners.map(([x]) => x))];
  const scale = Math.min(
    1,
    room.length / (right - left),
    room.height / Math.max(...corners.map(([, y]) => y)),
  );
  const belt = (glass[0] as Corner)[1];
  return {
    transform: `scale(${scale.toFixed(3)}) translate(${-Math.round((left + right) / 2)})`,
    body: outline([...tail, ...roof, ...nose]),
    glass: outline(glass),
    pillars: pillars.map((x) => `M${x} ${-belt}L${x - 5} ${-Math.round(glassTop(glass, x - 5))}`).join(''),
    load: load.length > 0 ? outline(load) : undefined,
    seats: seats.map((x) => `M${x - 4} ${-belt + 6}L${x - 18} ${-belt - 22}`).join(''),
    ...lamps(shape),
    tyre,
    wheelbase,
  };
}

export const bodyTypes = Object.fromEntries(
  Object.entries<CarShape>(cars).map(([name, shape]) => [name, bodyType(shape)]),
);
