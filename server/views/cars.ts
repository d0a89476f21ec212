/*
 * Turns stored cars into the forms that replies use. `shownCar` sets the current status and
 * describes the seller; the seller's form and the flat search form both start from it and add bids
 * or prices. Saved marks, loans and offers are matched by the viewer's email, so one user's
 * entries don't reach another. Everything is looked up in the world on each call, and no stored
 * record is changed.
 */
import { priceFor } from '../offers/thread';
import type { Car, SavedItem, User } from '../records';
import { iso } from '../time';
import type { World } from '../world';
import { biddingOf, currentStatus, highestBid } from './bids';

export const findCar = (world: World, carId: string) => world.cars.find((car) => car.carId === carId);

export const titleOf = ({ attributes: { year, make, model } }: Car) => [year, make, model].join(' ');

/** A car as it stands now; every reply starts from this. */
export function shownCar(world: World, car: Car) {
  // A car whose owner can't be found is still shown, as from an unverified 'user'.
  const owner = world.users.find((user) => user.userId === car.seller_id);
  return {
    ...car,
    status: currentStatus(world, car),
    seller: { type: owner?.role === 'dealer' ? 'dealer' : 'user', verified: owner?.userVerified ?? false },
  };
}

/**
 * Fields are picked by name, so the email, and whatever else a user record holds, stays out until
 * it is added here. No user gives undefined.
 */
export const publicProfile = (user?: User) =>
  user && {
    role: user.role,
    verified: user.userVerified,
    number: user.number,
    dealerName: user.dealerName,
    firstName: user.firstName,
    lastName: user.lastName,
    image: user.image,
  };

const amountOf = (world: World, car: Car) => {
  const highest = highestBid(world, car.carId);
  // Without bids this is undefined, and spreading that adds nothing: the reply then has no
  // `highestBid` key rather than an amount of 0. The bidder's email is left behind on purpose of
  // this copy.
  return highest && { highestBid: { amount: highest.amount } };
};

/** What somebody would pay now: cards show it, and searches go by it. */
const currentPrice = (world: World, { carId, bidsEnabled, bidsStartingPrice, price }: Car) =>
  Number(bidsEnabled ? (highestBid(world, carId)?.amount ?? bidsStartingPrice) : price.buy_now_price);

/**
 * Unlike a search hit, this keeps the nested car record and adds the number of bids, 0 where there
 * are none, and the seller's number.
 */
export const sellerCar = (world: World, car: Car) => ({
  ...shownCar(world, car),
  ...amountOf(world, car),
  bidsCounts: biddingOf(world, car.carId).bids.length,
  number: world.users.find((user) => user.userId === car.seller_id)?.number,
});

/** The viewer's own mark on a search hit, if any: nobody learns what others keep. */
export const marks = (world: World, list: SavedItem['list'], itemId: string, viewer?: User) =>
  world.saved
    .filter((entry) => entry.list === list && entry.itemId === itemId && entry.email === viewer?.email)
    .map(({ id, date, email }) => ({ itemId, date, id, email }));

const twoDoors = ['Convertible', 'Coupe', 'Pickup', 'Roadster', 'Truck'];
/**
 * Derived from the body type, as the reply needs a count: a 'Coupe' has 2, a car of another or no
 * type 4, and a vehicle that isn't a car 0. The spelling must match the list exactly.
 */
const doors = (car: Car) =>
  car.vehicle_type !== 'car' ? 0 : twoDoors.includes(car.attributes.type ?? '') ? 2 : 4;

/** The flat form that searches, cards and events use. */
export function searchHit(world: World, record: Car, viewer?: User) {
  // Read from `shownCar`, not from `record`, so that `status` follows the clock and `seller` is
  // there to copy below.
  const car = shownCar(world, record);
  const { year, make, model, trim, type, transmission, odometer, odometerRange, engine, sold } =
    car.attributes;
  // `price` follows the bidding. With bids enabled, a starting price of 5000 and a highest bid of
  // 6200 it is 6200; with no bids yet it is 5000; with bids disabled it is the buy-now price.
  const source = {
    carId: car.carId,
    car_id: car.carId,
    year,
    make,
    model,
    trim,
    body_style: type,
    fuel_type: car.fuel_type,
    transmission,
    exterior_color: car.attributes.exterior_color,
    interior_color: car.attributes.interior_color,
    odometer,
    odometerRange,
    engine,
    doors: doors(car),
    image: car.thumbnail,
    price: currentPrice(world, car),
    location: car.location && { lat: car.location.latitude, lon: car.location.longitude },
    created_at: car.createdAt,
    sold: sold ?? false,
    ...amountOf(world, car),
    wishlist: marks(world, 'wishlist', car.carId, viewer),
    cart: marks(world, 'cart', car.carId, viewer),
    vin: car.vin,
    vehicle_type: car.vehicle_type,
    status: car.status,
    visible: car.visible,
    views: car.views,
    badges: car.badges,
    certifier: car.certifier,
    seller: car.seller,
    seller_id: car.seller_id,
    locationData: car.locationData,
    runNumber: car.runNumber,
    bidsEnabled: car.bidsEnabled,
    bidsStartingPrice: car.bidsStartingPrice,
    bidsEndingPrice: car.bidsEndingPrice,
    bidsDate: car.bidsDate,
    bidsTime: car.bidsTime,
    bidsStartingTimeStamp: car.bidsStartingTimeStamp,
    bidsTimeStamp: car.bidsTimeStamp,
    auctionEvent: car.auctionEvent,
  };
  return { _id: car.carId, _source: source };
}
export type CarHit = ReturnType<typeof searchHit>;

/** What the user already has to do with a car; an entry that doesn't exist stays out of the reply. */
export function ownEntries(world: World, user: User, carId: string) {
  // The list's name becomes the key, so 'cart' gives `{ cart: { id, date } }`. Only the first
  // matching entry counts, and no entry gives undefined, which the spreads below turn into no key.
  const saved = (list: SavedItem['list']) => {
    const [entry] = marks(world, list, carId, user);
    return entry && { [list]: { id: entry.id, date: entry.date } };
  };
  const loan = world.loans.find((entry) => entry.carId === carId && entry.userEmail === user.email);
  const offer = world.offers.find(({ itemId, buyerId }) => itemId === carId && buyerId === user.email);
  // The loan goes out whole, but the offer is cut down to four fields, with the amount worked out
  // for the buyer's side and `expiresAt` sent as an ISO `timestamp`.
  return {
    ...saved('wishlist'),
    ...saved('cart'),
    ...(loan && { loan }),
    ...(offer && {
      offer: {
        id: offer.id,
        status: offer.status,
        amount: priceFor('Buyer', offer),
        timestamp: iso(offer.expiresAt),
      },
    }),
  };
}
