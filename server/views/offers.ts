import { priceFor, sideOf } from '../offers/thread';
import type { OfferThread, User } from '../records';
import { homePoint } from '../seeds/places';
import { withTwoDigits } from '../schedule';
import { iso } from '../time';
import type { World } from '../world';
import { findCar } from './cars';
import { findService } from './services';

const contact = (user?: User) => ({
  firstName: user?.firstName,
  lastName: user?.lastName,
  number: user?.number,
});

const person = (world: World, email: string) => world.users.find((user) => user.email === email);

export const newestFirst = (threads: OfferThread[]) =>
  [...threads].sort((one, other) => other.openedAt - one.openedAt);

/** What a chat reads of its talk, whatever that is about. */
function shownTalk(world: World, thread: OfferThread) {
  const { itemId: _itemId, openedAt: _openedAt, offered: _offered, expiresAt, ...rest } = thread;
  return {
    ...rest,
    buyerData: contact(person(world, thread.buyerId)),
    sellerData: contact(person(world, thread.sellerId)),
    timePeriod: iso(expiresAt),
    timestamp: iso(expiresAt),
  };
}

export const carTalk = (world: World, thread: OfferThread) => ({
  ...shownTalk(world, thread),
  carId: thread.itemId,
});

/** With the places that either side may want directions to. */
export function serviceTalk(world: World, thread: OfferThread) {
  const place = findService(world, thread.itemId)?.location;
  return {
    ...shownTalk(world, thread),
    serviceId: thread.itemId,
    ...(place && { serviceLocation: { latitude: place.lat, longitude: place.lon } }),
    // Accounts keep their address as a text only.
    ...(person(world, thread.buyerId)?.address && { userLocation: homePoint }),
  };
}

/** A row of those that the user takes part in, on either side. */
export function ownOffer(world: World, thread: OfferThread, user: User) {
  const car = findCar(world, thread.itemId);
  return {
    id: thread.id,
    buyerId: thread.buyerId,
    amount: priceFor(sideOf(thread, user), thread),
    date: iso(thread.expiresAt),
    carDetails: car && {
      image: car.thumbnail,
      sold: car.attributes.sold ?? false,
      year: car.attributes.year,
      make: car.attributes.make,
      model: car.attributes.model,
      price: Number(car.price.buy_now_price),
    },
  };
}

/** A row of the offers on one car. */
export function offerOnCar(world: World, thread: OfferThread) {
  const { firstName, lastName } = contact(person(world, thread.buyerId));
  const { id, sellerId, status, isDateConfirmed, buyerSchedule, expiresAt, list } = thread;
  const amount = priceFor('Seller', thread);
  const timestamp = iso(expiresAt);
  return {
    id,
    sellerId,
    firstName,
    lastName,
    amount,
    status,
    isDateConfirmed,
    buyerSchedule,
    timestamp,
    list,
  };
}

/** A row of everything that one seller was offered. */
export function receivedOffer(world: World, { id, itemId, openedAt, status, sellerId }: OfferThread) {
  const car = findCar(world, itemId);
  return {
    id,
    date: openedAt,
    status,
    sellerId,
    thumbnail: car?.thumbnail,
    attributes: car?.attributes,
    bidsEnabled: car?.bidsEnabled,
    bidsStartingPrice: car?.bidsStartingPrice,
    price: car?.price,
  };
}

/** A row of the talks about one service. */
export function offerOnService(world: World, thread: OfferThread) {
  const { firstName, lastName } = contact(person(world, thread.buyerId));
  const { id, isDateConfirmed, buyerSchedule } = thread;
  return { id, firstName, lastName, isDateConfirmed, buyerSchedule };
}

/** A row of the talks that one buyer has with providers. */
export function ownServiceOffer(world: World, { id, itemId, openedAt: date }: OfferThread) {
  const service = findService(world, itemId);
  if (!service) return undefined;
  const { name, image, serviceType, price } = service;
  return { id, date, name, image, serviceType, price };
}

/** When a talk's appointment is, as a text that sorts. */
const dayOf = ({ buyerSchedule }: OfferThread) =>
  buyerSchedule ? [...withTwoDigits(buyerSchedule).date.split('/').reverse(), buyerSchedule.time].join() : '';

export const byAppointment = (threads: OfferThread[]) =>
  [...threads].sort((one, other) => dayOf(one).localeCompare(dayOf(other)));

/** A proposed or agreed appointment, with what it's about; nothing where there's none. */
export function booking(world: World, { itemId, isDateConfirmed, buyerSchedule }: OfferThread) {
  if (!buyerSchedule) return undefined;
  const date = { isDateConfirmed, buyerSchedule: withTwoDigits(buyerSchedule) };
  const service = findService(world, itemId);
  if (service) {
    return { ...date, type: 'service', serviceId: itemId, name: service.name, image: service.image };
  }
  const car = findCar(world, itemId);
  if (!car) return undefined;
  const { year, make, model, trim } = car.attributes;
  return { ...date, type: 'car', carId: itemId, year, make, model, trim, thumbnail: car.thumbnail };
}
