/*
 * Takes a car order through its last steps: signatures, an agreed pickup time, a one-time code,
 * the buyer's confirmation, then the odometer reading and the payout. Each handler lets orderOf
 * find the order and check the caller's side, passes the step's name to requireStep, and only then
 * changes anything and reports it with orderChanged. The pickup's progress is kept in car.status,
 * while signatures and schedules are kept on the order. Completing the order and transferring the
 * money are handed to world.later as callbacks.
 */
import { randomInt } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { tellSold } from '../offers/news';
import { pickupStatus, requireStep } from '../orders/handover';
import { findOrder, orderChanged, sideOf, type Side } from '../orders/parties';
import type { Car, CarOrder, Schedule } from '../records';
import { findCar } from '../views/cars';
import type { World } from '../world';

/** What the seller and the buyer do until the car has changed hands. */
export const handoverFamily = family('Error', (_anyone, signedIn) => {
  signedIn.post('buy/sign', (call) => {
    // Here 1 stands for the seller, but in the pickup schedule call below it is 2. Any other
    // number means the buyer.
    const side = call.body.number('type') === 1 ? 'seller' : 'buyer';
    const { order, car } = orderOf(call, call.body, side);
    requireStep(order, car, side === 'seller' ? 'sellerSign' : 'buyerSign');
    order[side === 'seller' ? 'sellerSignUrl' : 'buyerSignUrl'] = signature(call, 'signUrl');
    orderChanged(call.world, order, call.user);
  });

  signedIn.post('buy/schedule/pickup', (call) => {
    const { world, user, body } = call;
    const side = body.number('type') === 2 ? 'seller' : 'buyer';
    const { order, car } = orderOf(call, body, side);
    requireStep(order, car, 'pickupDate');
    proposePickup(order, side, { date: body.text('scheduleDate'), time: body.text('scheduleTime') });
    car.status = pickupStatus.scheduled;
    orderChanged(world, order, user);
    return { carStatus: car.status };
  });

  signedIn.get('buy/schedule/pickup/otp', (call) => {
    const { order, car } = orderOf(call, call.query, 'seller');
    requireStep(order, car, 'code');
    // The upper bound is exclusive, so the code runs from 100000 to 999999: six digits without a
    // leading zero, which a number would lose.
    const otp = randomInt(100000, 1000000);
    Object.assign(order.pickupData ?? {}, { otp });
    car.status = pickupStatus.codeMade;
    orderChanged(call.world, order, call.user);
    return { otp, status: car.status };
  });

  signedIn.post('buy/schedule/pickup/otp', (call) => {
    const { order, car } = orderOf(call, call.body, 'seller');
    requireStep(order, car, 'codeCheck');
    // Without a code on the order the left side is undefined, which equals no number, so the call
    // is refused.
    if (order.pickupData?.otp !== call.body.number('otp')) refuse(400, 'Wrong verification code');
    car.status = pickupStatus.codeChecked;
    orderChanged(call.world, order, call.user);
    return { status: car.status };
  });

  // The buyer signs on the seller's phone.
  signedIn.post('buy/schedule/pickup/sign', (call) => {
    const { world, user } = call;
    const { order, car } = orderOf(call, call.body, 'seller');
    requireStep(order, car, 'confirmation');
    Object.assign(order.pickupData ?? {}, { signUrl: signature(call, 'signUrl') });
    car.status = pickupStatus.confirmed;
    orderChanged(world, order, user);
    world.later(() => completeOrder(world, order, car));
    return { status: car.status };
  });
});

export const odometerFamily = family('Message', (_anyone, signedIn) => {
  signedIn.post('buy/odometer', (call) => {
    const { world, user, body } = call;
    const { order, car } = orderOf(call, body, 'seller');
    requireStep(order, car, 'odometer');
    const odometer = body.number('odometer');
    if (odometer <= 0) refuse(400, 'Invalid odometer');
    // The owner is part of the search, so an account of somebody else is refused just like an
    // unknown one.
    const account = world.bankAccounts.find(
      ({ id, userId }) => id === body.text('currentAccount') && userId === user.userId,
    );
    if (!account) return refuse(400, 'Please choose one of your bank accounts');
    // The signature is read while this object is being built, so a missing one refuses the call
    // before any field of the order is written.
    Object.assign(order, {
      odometer,
      odometerDate: world.now(),
      sellerTermsSign: signature(call, 'sellerTermsSign'),
      sellerAccountId: account.id,
    });
    orderChanged(world, order, user);
    world.later(() => transferMoney(world, order));
  });
});

/** The order that a request names, for the side whose turn the request claims to be. */
function orderOf({ world, user }: SignedCall, request: Fields, side: Side) {
  const order = findOrder(world, request);
  // The side in the request is only a claim; it has to match what sideOf finds for this user on
  // this order.
  if (sideOf(order, user) !== side) refuse(403, `This step is up to the ${side}`);
  const car = findCar(world, order.carId) ?? refuse(404, 'Car not found');
  return { order, car };
}

const signature = ({ body }: SignedCall, name: string) => body.text(name) || refuse(400, 'Sign is required');

/** Whoever sends the other side's proposal back agrees to it; anything else takes its place. */
function proposePickup(order: CarOrder, side: Side, schedule: Schedule) {
  if (!schedule.date || !schedule.time) refuse(400, 'Choose a date and a time');
  const { buyerPickupSchedule = null, sellerPickupSchedule = null } = order.pickupData ?? {};
  const other = side === 'seller' ? buyerPickupSchedule : sellerPickupSchedule;
  // Both texts must be identical. If the buyer proposed 10:00 and the seller sends the same date
  // with 10:00, the date is confirmed; 11:00 becomes a new proposal. With no proposal from the
  // other side this is false, so repeating one's own confirms nothing.
  order.isDateConfirmed = other?.date === schedule.date && other.time === schedule.time;
  // Built anew with one schedule, so the other side's proposal goes, along with any code or
  // signature from before.
  order.pickupData = {
    buyerPickupSchedule: side === 'buyer' ? schedule : null,
    sellerPickupSchedule: side === 'seller' ? schedule : null,
  };
}

function transferMoney(world: World, order: CarOrder) {
  order.merchantTransferDate = world.now();
  // The payment status in the orders family stays pending until this date is set.
  order.sellerTransferDate = world.now();
  orderChanged(world, order);
}

function completeOrder(world: World, order: CarOrder, car: Car) {
  car.status = pickupStatus.completed;
  car.visible = false;
  // A new object takes the place of the old attributes, which are not changed themselves.
  car.attributes = { ...car.attributes, sold: true };
  order.status = 'Completed';
  tellSold(world, car, order.user_email);
  orderChanged(world, order);
}
