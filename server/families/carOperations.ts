/*
 * Applies one numbered change to a car. The number picks an entry from a table, the entry works
 * out which fields to store, and changeCar assigns them to the record in one go. Some entries also
 * alter the world on the way, such as its biddings, invoices, events and notifications, and
 * nothing undoes that. The helpers for selling therefore make their checks first and clear the
 * last bidding only when no refusal can follow.
 */
import type { SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { findUser, isStaff } from '../http/rules';
import { tellSold } from '../offers/news';
import { hasOrder, isBeingSold } from '../orders/checkout';
import type { Car, CarAttributes, Equipment, MediaItem } from '../records';
import { DEFAULT_CERTIFIER } from '../seeds/ids';
import { iso } from '../time';
import { newBidding } from '../views/bids';
import { titleOf } from '../views/cars';
import { notify, notifySeller, type World } from '../world';
import { updateProfile } from './user';

/**
 * Gives back only the fields that change; changeCar merges them into the car. A field given as
 * undefined is still assigned, which is how old values are cleared.
 */
type Operation = (car: Car, call: SignedCall) => Partial<Car>;

/**
 * The key of the certifier's entry in the table, named because changeCar also falls back to it
 * when the body has no operation.
 */
const CERTIFY = 126;

/** Those that would change what somebody has just bought. */
const CLOSED_WHILE_SOLD = [5, 7, 16, 120];

export function changeCar(car: Car, call: SignedCall) {
  const { world, body } = call;
  // A body that names nothing but a certifier assigns one.
  const named = body.has('operation') ? body.number('operation') : body.has('certifier') ? CERTIFY : 0;
  // A body with neither an operation nor a certifier ends up as 0, which has no entry and is
  // refused like any other unknown number.
  const change = operations[named] ?? refuse(400, 'Unknown operation');
  if (CLOSED_WHILE_SOLD.includes(named) && isBeingSold(world, car)) refuse(409, 'This car is being sold');
  // Noted before the change, since the change may hide the car. offeredAgain looks here later, so
  // that a seller can put a car back online that was visible once. Noting it after the assignment
  // would miss the very change that takes it offline.
  if (car.visible) world.reviewed.add(car.carId);
  Object.assign(car, change(car, call));
}

/** What each kind of change stores; lists replace lists. */
const operations: Record<number, Operation> = {
  1: (car, { user, body }) => {
    // An empty number means no change, so a seller who leaves it out doesn't run into the refusal
    // below.
    const vin = body.text('vin') || car.vin;
    if (vin !== car.vin && user.role !== 'sales_field')
      refuse(403, 'Only our staff may change the vehicle number');
    // Put back after the sent attributes, so that this operation can't mark a car as sold or
    // unsold, whatever the body holds. That is left to 120 and 7.
    const { sold, soldReason } = car.attributes;
    return {
      ...(body.has('equipments') && { equipments: body.list<Equipment>('equipments') }),
      vin,
      fuel_type: body.record('attributes').text('fuel_type') || car.fuel_type,
      attributes: { ...car.attributes, ...attributesIn(body.record('attributes')), sold, soldReason },
    };
  },

  2: (_car, { body }) => ({ conditions: body.list('conditions') }),

  // Both ways end the last bidding, even if the car stays with the same way of selling.
  5: (car, call) => (call.body.flag('bidsEnabled') ? sellByBids(car, call) : sellAtPrice(car, call)),

  7: (car, call) => {
    // The flag decides which status is right, and the body has to name the same one: visible with
    // CAR_REVIEW_SUBMIT is refused. Only going online has further conditions; taking a car offline
    // has none here.
    const visible = call.body.flag('visible');
    const status = visible ? 'CAR_ONLINE' : 'CAR_REVIEW_SUBMIT';
    if (call.body.text('status') !== status) refuse(400, 'Unknown status');
    return { status, visible, ...(visible && offeredAgain(car, call)) };
  },

  // Photos and thumbnail can be sent apart, and the one that is missing stays as it was.
  8: (_car, { body }) => ({
    ...(body.has('photos') && { photos: mediaItems(body, 'photos') }),
    ...(body.has('thumbnail') && { thumbnail: body.text('thumbnail') }),
  }),

  9: (_car, { body }) => ({ videos: mediaItems(body, 'videos') }),

  // Also updates the seller's own profile from the same body. Parts of the place that weren't sent
  // stay, whereas additionalInfo is stored in any case. The car's visibility isn't touched.
  16: (_car, { world, user, body }) => {
    updateProfile(world, user, body.record('user'));
    return {
      ...placeIn(body),
      additionalInfo: body.text('additionalInfo'),
      status: 'CAR_REVIEW_SUBMIT',
    };
  },

  120: (car, { world, body }) => {
    // Runs while the car still has its old status and attributes, because the fields below are
    // assigned only after this function returns.
    tellSold(world, car);
    return {
      soldText: body.text('soldText'),
      attributes: { ...car.attributes, sold: true, soldReason: body.number('soldReason') },
      status: 'CAR_SOLD',
      visible: false,
    };
  },

  [CERTIFY]: (car, { world, body }) => {
    const certifier = body.text('certifier') || DEFAULT_CERTIFIER;
    // The default account has to pass this check too, before anything is assigned or anybody is
    // told.
    if (findUser(world, certifier)?.role !== 'certifier') refuse(400, 'This account is no certifier');
    // Writes to the car directly, which is why there is nothing left to return.
    assignCertifier(world, car, certifier);
    return {};
  },
};

/**
 * Everything sent is first taken as text, then the odometer and its range are laid over it as
 * numbers. In the other order the text would win, and "42000" would be stored instead of 42000.
 */
function attributesIn(sent: Fields): Partial<CarAttributes> {
  const range = sent.record('odometerRange');
  return {
    ...sent.texts(sent.names()),
    ...(sent.has('odometer') && { odometer: sent.number('odometer') }),
    ...(sent.has('odometerRange') && {
      odometerRange: { min: range.number('min'), max: range.number('max') },
    }),
  };
}

/** A car marked as sold may come back, but not one that was bought here or that nobody could buy. */
function offeredAgain(car: Car, { world, user }: SignedCall): Partial<Car> {
  // Staff may put a car online for the first time, but the conditions after this one hold for them
  // as well.
  if (!isStaff(user) && !world.reviewed.has(car.carId)) refuse(403, 'This car has yet to pass our review');
  if (hasOrder(world, car)) refuse(409, 'This car has been sold');
  if (car.photos.length === 0) refuse(409, 'Add photos before you put this car online');
  const price = car.bidsEnabled ? car.bidsStartingPrice : car.price.buy_now_price;
  // Prices are kept as text. An empty text and "0" both become 0, and a missing price becomes NaN,
  // so all three are refused, while "450000" passes.
  if (!Number(price)) refuse(409, 'Set a price before you put this car online');
  // The keys are named with undefined on purpose: leaving them out would keep the old reason and
  // text on the car.
  return { attributes: { ...car.attributes, sold: false, soldReason: undefined }, soldText: undefined };
}

export const mediaItems = (body: Fields, name: string): MediaItem[] =>
  body.records(name).map((item) => ({ url: item.text('url'), validated: item.flag('validated') }));

/** The parts of a place that were sent. */
export function placeIn(body: Fields): Partial<Pick<Car, 'location' | 'locationData'>> {
  // The latitude decides for the whole point; without it the longitude is ignored and the old
  // location stays.
  const point = body.record('location');
  return {
    ...(point.has('latitude') && {
      location: { latitude: point.number('latitude'), longitude: point.number('longitude') },
    }),
    ...(body.has('locationData') && {
      locationData: body.record('locationData').texts(['address', 'city', 'state', 'zipCode', 'country']),
    }),
  };
}

/** The badge itself comes only with the finished report. */
export function assignCertifier(world: World, car: Car, certifier: string) {
  // Takes effect at once, outside the assignment in changeCar, and tells the certifier about the
  // car.
  car.certifier = certifier;
  notify(world, certifier, 'New inspection', titleOf(car), {
    type: 'Certification',
    userType: 'certifier',
    carId: car.carId,
  });
}

/** Prices go into every search, and one that is no number would spoil them all. */
function rupees(fields: Fields, name: string) {
  // One to twelve digits with an optional fraction: "450000" and "99.5" pass, while an empty text,
  // "-5", "1,000" and ".5" are refused. The text is returned as it was sent, not as a number.
  const text = fields.text(name);
  return /^\d{1,12}(\.\d+)?$/.test(text) ? text : refuse(400, 'Enter the price in digits');
}

function sellAtPrice(car: Car, { world, body }: SignedCall): Partial<Car> {
  const price = (fields: Fields) => ({
    buy_now_price: rupees(fields, 'buy_now_price'),
    reserve_price: fields.number('reserve_price'),
    open_price: fields.number('open_price'),
  });
  // Built before the old bidding is cleared, because a bad price in here refuses the request. The
  // other way round, a mistyped price would already have cost the car its bids.
  const changes: Partial<Car> = {
    price: price(body.record('price')),
    ...(body.has('pricing_history') && {
      pricing_history: body
        .records('pricing_history')
        .map((entry) => ({ ...price(entry), date: entry.number('date') })),
    }),
  };
  leaveBidding(world, car);
  return {
    ...changes,
    bidsEnabled: false,
    bidsStartingTimeStamp: undefined,
    bidsTimeStamp: undefined,
    status: statusAfterBidding(car),
  };
}

function sellByBids(car: Car, { world, body }: SignedCall): Partial<Car> {
  // The steps can't be swapped. The price is checked first, then the window clears the old bidding
  // once its own checks have passed, and only then is the new bidding added; added earlier, it
  // would be cleared with the old one.
  const bidsStartingPrice = rupees(body, 'bidsStartingPrice');
  const window = body.text('eventId')
    ? joinEvent(world, car, body.text('eventId'))
    : ownWindow(world, car, body);
  world.biddings.push(newBidding(car.carId));
  return {
    ...window,
    bidsEnabled: true,
    bidsStartingPrice,
    bidsEndingPrice: body.text('bidsEndingPrice'),
    auctionHistory: [{ price: bidsStartingPrice, date: world.now() }, ...car.auctionHistory],
    status: statusAfterBidding(car),
  };
}

/** Another way to sell leaves the outcome of the last bidding behind. */
const statusAfterBidding = ({ status }: Car) => (status.startsWith('CAR_BID_') ? 'CAR_ONLINE' : status);

function ownWindow(world: World, car: Car, body: Fields): Partial<Car> {
  // An unreadable date gives NaN, and every comparison with NaN is false. Negating "later than
  // now" therefore refuses it, whereas asking for "not later than now" would let it through.
  const closes = Date.parse(body.text('bidsTimeStamp'));
  if (!(closes > world.now())) refuse(400, 'Choose an end in the future');
  leaveBidding(world, car);
  return {
    ...body.texts(['bidsDate', 'bidsTime']),
    bidsStartingTimeStamp: iso(world.now()),
    bidsTimeStamp: iso(closes),
  };
}

function joinEvent(world: World, car: Car, eventId: string): Partial<Car> {
  const event = world.events.find(({ id }) => id === eventId) ?? refuse(404, 'Event not found');
  if (event.startDate <= world.now()) refuse(409, 'This event has already started');
  if (car.attributes.sold) refuse(409, 'This car has been sold');
  if (!car.badges.includes('certified')) refuse(409, 'Only certified cars take part in events');
  // Has to come before the run number is worked out and the car is added. A car that joins the
  // same event again would otherwise count itself among the others and stand twice in the event's
  // list.
  leaveBidding(world, car);
  const others = world.cars.filter((other) => other.auctionEvent === eventId);
  event.cars.push(car.carId);
  notifySeller(world, car, event.name, `${titleOf(car)} takes part.`, { type: 'CAR_EVENT_ADD', eventId });
  // One more than the highest number in use, not the number of cars: after 1 and 3 comes 4, so no
  // present number is given twice. The first car gets 1.
  return {
    auctionEvent: eventId,
    runNumber: 1 + Math.max(0, ...others.map((other) => other.runNumber ?? 0)),
    bidsStartingTimeStamp: iso(event.startDate),
    bidsTimeStamp: iso(event.endDate),
  };
}

/** The last round's bids, its winner's slot and the place in an event go. */
function leaveBidding(world: World, car: Car) {
  // Replaces the world's lists and resets the car's place directly. ownWindow relies on that, as
  // it returns no event of its own to overwrite the old one.
  world.biddings = world.biddings.filter(({ carId }) => carId !== car.carId);
  world.invoices = world.invoices.filter(({ carId }) => carId !== car.carId);
  const event = world.events.find(({ id }) => id === car.auctionEvent);
  if (event) event.cars = event.cars.filter((carId) => carId !== car.carId);
  car.auctionEvent = '';
  car.runNumber = undefined;
}
