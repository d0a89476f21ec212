/*
 * Lengthens the car list by cloning the seed cars 28 to 41 in turn, adding straight to the world
 * it is given.
 */
import type { Car, User } from '../records';
import { HOUR } from '../time';
import type { World } from '../world';
import { carId, DEFAULT_CERTIFIER } from './ids';

const FIRST = 28;
const LAST = 41;

/** For long lists: copies of the ordinary cars, a third of them not live and every tenth certified. */
export function addFurtherCars(world: World, owner: User, count: number) {
  // Comparing ids as text works because their numbers are padded with zeros to 12 digits.
  const models = world.cars.filter((car) => car.carId >= carId(FIRST) && car.carId <= carId(LAST));
  // Read once before the loop, as the list grows with each push.
  const start = world.cars.length;
  for (let no = start; no < start + count; no += 1) {
    const model = models[no % models.length];
    if (!model) return;
    const car: Car = {
      ...structuredClone(model),
      carId: carId(no + 1000),
      vin: `TS07F${String.fromCharCode(65 + (no % 26))}${1000 + (no % 9000)}`,
      seller_id: owner.userId,
      createdAt: world.now() - no * 6 * HOUR,
      ...(no % 3 === 0 && { status: 'CAR_REVIEW_SUBMIT', visible: false }),
      ...(no % 10 === 0 && { badges: ['certified'], certifier: DEFAULT_CERTIFIER }),
    };
    // Certified copies all share the report object of car 4.
    const report = world.reports.get(carId(4));
    if (car.certifier && report) world.reports.set(car.carId, report);
    world.cars.push(car);
  }
}
