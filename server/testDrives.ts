import { refuse } from './http/refusal';
import type { Car, TestDrive } from './records';
import { HOUR, iso } from './time';
import { titleOf } from './views/cars';
import { notifySeller, type World } from './world';

/** How long a car is away. */
const LASTS = HOUR;

export const isOver = (world: World, { scheduled }: TestDrive) => scheduled + LASTS <= world.now();

/** One car can't be driven by two people; what nobody has paid for yet blocks nobody. */
export function requireFreeTime(world: World, { carId }: Car, scheduled: number) {
  const taken = world.testDrives.find(
    (drive) => drive.booked && drive.carId === carId && Math.abs(drive.scheduled - scheduled) < LASTS,
  );
  // The app writes the sentence and wants the time only.
  if (taken) refuse(409, iso(taken.scheduled + LASTS), { type: 'scheduleError' });
}

export function tellBooked(world: World, car: Car, { id }: TestDrive) {
  notifySeller(world, car, 'Test drive booked', `Somebody would like to try your ${titleOf(car)}.`, {
    type: 'Test Drive',
    id,
  });
}
