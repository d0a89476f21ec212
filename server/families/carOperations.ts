import type { SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { findUser } from '../http/rules';
import { isBeingSold } from '../orders/checkout';
import type { Car } from '../records';
import { DEFAULT_CERTIFIER } from '../seeds/ids';
import { iso } from '../time';
import { newBidding } from '../views/bids';
import { titleOf } from '../views/cars';
import { notify, notifySeller, type World } from '../world';
import { updateProfile } from './user';

type Operation = (car: Car, call: SignedCall) => Partial<Car>;

const CERTIFY = 126;

/** Those that would change what somebody has just bought. */
const CLOSED_WHILE_SOLD = [5, 7, 16, 120];

export function operationFor(world: World, car: Car, body: Fields): Operation {
  // A body that names nothing but a certifier assigns one.
  const named = body.has('operation') ? body.number('operation') : body.has('certifier') ? CERTIFY : 0;
  if (CLOSED_WHILE_SOLD.includes(named) && isBeingSold(world, car)) refuse(409, 'This car is being sold');
  return carOperations[named] ?? refuse(400, 'Unknown operation');
}

/** What each kind of change stores; lists replace lists. */
const carOperations: Record<number, Operation> = {
  1: (car, { user, body }) => {
    const vin = body.text('vin') || car.vin;
    if (vin !== car.vin && user.role !== 'sales_field')
      refuse(403, 'Only our staff may change the vehicle number');
    const changes = body.pick<Car>('attributes', 'equipments');
    return { ...changes, vin, fuel_type: changes.attributes?.fuel_type ?? car.fuel_type };
  },

  2: (_car, { body }) => body.pick<Car>('conditions'),

  5: (car, call) => (call.body.flag('bidsEnabled') ? sellByBids(car, call) : sellAtPrice(car, call)),

  7: (_car, { body }) => body.pick<Car>('status', 'visible'),

  8: (_car, { body }) => body.pick<Car>('photos', 'thumbnail'),

  9: (_car, { body }) => body.pick<Car>('videos'),

  16: (_car, { world, user, body }) => {
    updateProfile(world, user, body.record('user'));
    return {
      ...body.pick<Car>('location', 'locationData', 'additionalInfo'),
      status: 'CAR_REVIEW_SUBMIT',
    };
  },

  120: (car, { body }) => ({
    soldText: body.text('soldText'),
    attributes: { ...car.attributes, sold: true, soldReason: body.number('soldReason') },
    status: 'CAR_SOLD',
    visible: false,
  }),

  [CERTIFY]: (car, { world, body }) => {
    const certifier = body.text('certifier') || DEFAULT_CERTIFIER;
    if (findUser(world, certifier)?.role !== 'certifier') refuse(400, 'This account is no certifier');
    assignCertifier(world, car, certifier);
    return {};
  },
};

/** The badge itself comes only with the finished report. */
export function assignCertifier(world: World, car: Car, certifier: string) {
  car.certifier = certifier;
  notify(world, certifier, 'New inspection', titleOf(car), {
    type: 'Certification',
    userType: 'certifier',
    carId: car.carId,
  });
}

function sellAtPrice(car: Car, { world, body }: SignedCall): Partial<Car> {
  leaveEvent(world, car);
  return {
    ...body.pick<Car>('price', 'pricing_history'),
    bidsEnabled: false,
    bidsStartingTimeStamp: undefined,
    bidsTimeStamp: undefined,
  };
}

function sellByBids(car: Car, { world, body }: SignedCall): Partial<Car> {
  const window = body.text('eventId')
    ? joinEvent(world, car, body.text('eventId'))
    : ownWindow(world, car, body);
  world.biddings = [...world.biddings.filter(({ carId }) => carId !== car.carId), newBidding(car.carId)];
  const bidsStartingPrice = body.text('bidsStartingPrice');
  return {
    ...window,
    bidsEnabled: true,
    bidsStartingPrice,
    bidsEndingPrice: body.text('bidsEndingPrice'),
    auctionHistory: [{ price: bidsStartingPrice, date: world.now() }, ...car.auctionHistory],
    // A new round leaves the outcome of the last one behind.
    status: car.status.startsWith('CAR_BID_') ? 'CAR_ONLINE' : car.status,
  };
}

function ownWindow(world: World, car: Car, body: Fields): Partial<Car> {
  const closes = Date.parse(body.text('bidsTimeStamp'));
  if (!(closes > world.now())) refuse(400, 'Choose an end in the future');
  leaveEvent(world, car);
  return {
    ...body.pick<Car>('bidsDate', 'bidsTime'),
    bidsStartingTimeStamp: iso(world.now()),
    bidsTimeStamp: iso(closes),
  };
}

function joinEvent(world: World, car: Car, eventId: string): Partial<Car> {
  const event = world.events.find(({ id }) => id === eventId) ?? refuse(404, 'Event not found');
  if (event.startDate <= world.now()) refuse(409, 'This event has already started');
  if (car.attributes.sold) refuse(409, 'This car has been sold');
  if (!car.badges.includes('certified')) refuse(409, 'Only certified cars take part in events');
  leaveEvent(world, car);
  const others = world.cars.filter((other) => other.auctionEvent === eventId);
  event.cars.push(car.carId);
  notifySeller(world, car, event.name, `${titleOf(car)} takes part.`, { type: 'CAR_EVENT_ADD', eventId });
  return {
    auctionEvent: eventId,
    runNumber: 1 + Math.max(0, ...others.map((other) => other.runNumber ?? 0)),
    bidsStartingTimeStamp: iso(event.startDate),
    bidsTimeStamp: iso(event.endDate),
  };
}

function leaveEvent(world: World, car: Car) {
  const event = world.events.find(({ id }) => id === car.auctionEvent);
  if (event) event.cars = event.cars.filter((carId) => carId !== car.carId);
  car.auctionEvent = '';
  car.runNumber = undefined;
}
