import type { Car } from './records';
import type { World } from './world';

/** With a car goes what others have of it: their marks, bids, talks and test drives. */
export function removeCars(world: World, isGone: (car: Car) => boolean) {
  const gone = new Set(world.cars.filter(isGone).map(({ carId }) => carId));
  world.cars = world.cars.filter(({ carId }) => !gone.has(carId));
  world.saved = world.saved.filter(({ itemId }) => !gone.has(itemId));
  world.offers = world.offers.filter(({ itemId }) => !gone.has(itemId));
  world.testDrives = world.testDrives.filter(({ carId }) => !gone.has(carId));
  world.leads = world.leads.filter(({ carId }) => !gone.has(carId));
  world.biddings = world.biddings.filter(({ carId }) => !gone.has(carId));
  for (const event of world.events) event.cars = event.cars.filter((carId) => !gone.has(carId));
}
