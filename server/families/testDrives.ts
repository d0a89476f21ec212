/*
 * Stores test drives and shows them to buyer, seller and staff. One GET serves three views, chosen
 * by type, and the POST makes its checks before it stores anything. A drive names its car by id
 * and its two people by email. Its booked flag decides whether it counts as an appointment:
 * without it, only the view by id shows the drive.
 */
import { randomUUID } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import { dataOwner, findUser, isStaff, page } from '../http/rules';
import { requireForSale } from '../orders/checkout';
import type { TestDrive } from '../records';
import { isOver, requireFreeTime, tellBooked } from '../testDrives';
import { findCar, sellerCar } from '../views/cars';
import type { World } from '../world';

export const testDrivesFamily = family('message', (_anyone, signedIn) => {
  signedIn.get('testDrive', (call) => {
    switch (call.query.text('type')) {
      case 'getStatus':
        return statusOf(call);
      case 'single':
        return single(call);
      // Any other type, or none, gets the list.
      default:
        return all(call);
    }
  });

  signedIn.post('testDrive', ({ world, user, body }) => {
    const car = findCar(world, body.text('carId')) ?? refuse(404, 'Car not found');
    // Cars name their seller by user id, drives by email. Hence this comparison with userId, and
    // the lookup of the seller's account below.
    if (car.seller_id === user.userId) refuse(403, 'This car is yours');
    requireForSale(world, car, user);
    // A missing time, read as 0, means now.
    const scheduled = body.number('scheduled') || world.now();
    requireFreeTime(world, car, scheduled);

    const drive: TestDrive = {
      id: randomUUID(),
      carId: car.carId,
      buyerId: user.email,
      sellerId: findUser(world, car.seller_id)?.email ?? '',
      scheduled,
      amount: 0,
      area: '',
      booked: body.flag('isCarLocation'),
    };
    // Put in front, so the list starts with the drive stored last.
    world.testDrives.unshift(drive);
    // A drive that isn't booked is stored without telling anybody.
    if (drive.booked) tellBooked(world, car, drive);
    return { driveId: drive.id };
  });
});

function statusOf({ world, user, query }: SignedCall) {
  // Drives that are over don't count, so the same buyer can have an earlier drive with this car
  // and still get isExist false.
  const drive = world.testDrives.find(
    (entry) =>
      entry.booked &&
      entry.carId === query.text('carId') &&
      entry.buyerId === user.email &&
      !isOver(world, entry),
  );
  return { isExist: drive !== undefined, driveId: drive?.id ?? '' };
}

function single({ world, user, query }: SignedCall) {
  const drive = world.testDrives.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Not found');
  if (![drive.buyerId, drive.sellerId].includes(user.email) && !isStaff(user)) {
    refuse(403, 'Only buyer and seller may see this test drive');
  }
  // The order of the pair is kept by map: buyer first, seller second. Only their numbers go into
  // the reply, and for a deleted account the number is undefined.
  const [buyer, seller] = [drive.buyerId, drive.sellerId].map((email) => findUser(world, email));
  return {
    ...drive,
    buyer: { number: buyer?.number },
    seller: { number: seller?.number },
    car: carOf(world, drive),
  };
}

function all(call: SignedCall) {
  const { world, query } = call;
  const { email } = dataOwner(call, query.text('emailId'));
  // The person may be on either side, so one list holds drives as a buyer and as a seller.
  const own = world.testDrives.filter(
    (drive) => drive.booked && [drive.buyerId, drive.sellerId].includes(email),
  );
  // Cars are looked up after paging, so only for the drives that are returned.
  return page(own, query).map((drive) => ({ _id: drive.id, _source: drive, car: carOf(world, drive) }));
}

function carOf(world: World, { carId }: TestDrive) {
  const car = findCar(world, carId);
  // When the car is gone this is undefined, and the drive is shown without it.
  return car && sellerCar(world, car);
}
