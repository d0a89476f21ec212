import { priceFor, sideOf } from '../offers/thread';
import type { OfferThread, User } from '../records';
import { iso } from '../time';
import type { World } from '../world';
import { findCar } from './cars';

const contact = (user?: User) => ({
  firstName: user?.firstName,
  lastName: user?.lastName,
  number: user?.number,
});

const person = (world: World, email: string) => world.users.find((user) => user.email === email);

/** The thread as the chat reads it; `itemName` tells whether it's about a car or a service. */
export function shownThread(world: World, thread: OfferThread, itemName: 'carId' | 'serviceId') {
  const { itemId, openedAt: _openedAt, offered: _offered, expiresAt, ...rest } = thread;
  return {
    ...rest,
    [itemName]: itemId,
    buyerData: contact(person(world, thread.buyerId)),
    sellerData: contact(person(world, thread.sellerId)),
    timePeriod: iso(expiresAt),
    timestamp: iso(expiresAt),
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
