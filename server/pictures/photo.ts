import { chance } from './scenery';
import { ground, scene } from './scenes';
import { paint } from './paint';
import { bikeSide, scooterSide } from './vehicles/bike';
import { bikeRear, cockpit } from './vehicles/bikeViews';
import { cars, type CarShape } from './vehicles/cars';
import { carInterior } from './vehicles/interior';
import { carRear } from './vehicles/rear';
import { carSide, sharedPaint, type Look } from './vehicles/side';

export interface Vehicle {
  vehicleType: 'car' | 'bike' | 'scooter';
  body: string;
  colour: string;
  seed?: number;
}

export const views = ['front', 'side', 'rear', 'interior'] as const;
type View = (typeof views)[number];

interface Pose {
  drawing: string;
  /** What the drawing fills, in centimetres. */
  length: number;
  height: number;
}

const shapes: Record<string, CarShape> = cars;

/** Listings write body types in several ways ("suv", "SUV"). */
function shapeOf(body: string): CarShape {
  const name = Object.keys(shapes).find((known) => known.toLowerCase() === body.toLowerCase());
  return shapes[name ?? 'Hatchback'] ?? cars.Hatchback;
}

function sidePose({ vehicleType, body }: Vehicle, look: Look): Pose {
  if (vehicleType === 'bike') return { drawing: bikeSide(look), length: 204, height: 134 };
  if (vehicleType === 'scooter') return { drawing: scooterSide(look), length: 192, height: 140 };
  const shape = shapeOf(body);
  const ends = [...shape.tail, ...shape.nose, ...(shape.load ?? [])].map(([x]) => x);
  const heights = [...shape.roof, ...shape.tail, ...(shape.load ?? [])].map(([, y]) => y);
  return {
    drawing: carSide(shape, look),
    length: Math.max(...ends) - Math.min(...ends),
    height: Math.max(...heights),
  };
}

function rearPose({ vehicleType, body }: Vehicle, look: Look): Pose {
  if (vehicleType !== 'car')
    return { drawing: bikeRear(look, vehicleType === 'scooter'), length: 110, height: 140 };
  const shape = shapeOf(body);
  const heights = [...shape.roof, ...(shape.load ?? []), [0, 132] as const].map(([, y]) => y);
  return { drawing: carRear(shape, look), length: 230, height: Math.max(...heights) };
}

/** The drawing on the ground of the scene, with its shadow and its reflection. */
function stand({ drawing, length }: Pose, scale: number, flip: boolean, gloss: number): string {
  return `<g transform="translate(480 ${ground}) scale(${flip ? -scale : scale} ${scale})">
    ${gloss ? `<g transform="scale(1 -1)" opacity="${gloss}">${drawing}</g>` : ''}
    <ellipse rx="${length * 0.56}" ry="${20 / scale}" fill="url(#shadow)"/>${drawing}
  </g>`;
}

/** A photograph of a vehicle for sale, as SVG text of 960 × 720; its views share one place and one light. */
export function photo(view: View, vehicle: Vehicle): string {
  const seed = vehicle.seed ?? 0;
  const { backdrop, lit, gloss } = scene(seed);
  const look: Look = { paint: paint(vehicle.colour), rim: Math.floor(chance(seed)() * 100), lit };
  const picture = (content: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 720">${sharedPaint}${content}</svg>`;

  if (view === 'interior') {
    return vehicle.vehicleType === 'car'
      ? picture(`<g transform="translate(0 -150)">${backdrop}</g>${carInterior(look.paint, seed)}`)
      : picture(backdrop + cockpit(look.paint, seed));
  }
  if (view === 'rear') {
    const pose = rearPose(vehicle, look);
    return picture(
      backdrop + stand(pose, Math.min(430 / pose.length, 350 / pose.height) * 1.1, false, gloss),
    );
  }
  const pose = sidePose(vehicle, look);
  // Long vehicles come out longer and small ones smaller, but less so than they are.
  const scale = Math.min(760 / Math.sqrt(pose.length * 445), 830 / pose.length, 335 / pose.height);
  const flip = seed % 2 === 1;
  if (view === 'front') {
    // Lists crop this one to less than a square, which has to hold a whole car.
    const distant = vehicle.vehicleType === 'car' ? 0.76 * scale : scale;
    return picture(backdrop + stand(pose, distant, flip, gloss));
  }
  const closer = `translate(${flip ? -50 : -430} -170) scale(1.5)`;
  return picture(`<g transform="${closer}">${backdrop}${stand(pose, scale, flip, gloss)}</g>`);
}
