/*
 * Keeps each user's wishlist and cart. Both are in world.saved, told apart by their list field,
 * and share the handlers made in the loop. An entry stores only the id and type of its item; the
 * item itself is looked up when the wishlist is read, so changes to it show at once.
 */
import { randomUUID } from 'node:crypto';

import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { project } from '../http/rules';
import type { SavedItem } from '../records';
import { findCar, sellerCar } from '../views/cars';
import type { World } from '../world';

export const wishlistFamily = family('Message', (_anyone, signedIn) => {
  // If the thing is gone, itemOf returns undefined and spreading that adds nothing: the entry
  // stays on the list without an item, and can still be removed by its id.
  signedIn.get('wishlist', ({ world, user }) =>
    world.saved
      .filter((entry) => entry.list === 'wishlist' && entry.email === user.email)
      .map((entry) => ({ ...entryOf(entry), ...itemOf(world, entry) })),
  );

  for (const list of ['wishlist', 'cart'] as const) {
    signedIn.post(list, ({ world, user, body }) => {
      const itemId = body.text('itemId');
      // Anything but 'service' is taken for a car.
      const itemType = body.text('itemType') === 'service' ? 'service' : 'car';
      const exists =
        itemType === 'car' ? findCar(world, itemId) : world.services.some((service) => service.id === itemId);
      if (!exists) refuse(404, 'This item is no longer there');
      const known = world.saved.find(
        (entry) => entry.list === list && entry.itemId === itemId && entry.email === user.email,
      );
      // Saving again returns the first entry with its old id and date instead of adding another.
      if (known) return entryOf(known);
      const entry: SavedItem = {
        list,
        id: randomUUID(),
        date: world.now(),
        itemId,
        itemType,
        email: user.email,
      };
      world.saved.push(entry);
      return entryOf(entry);
    });

    signedIn.delete(list, ({ world, user, query }) => {
      const id = query.text('id');
      // The email belongs to the search: the id of another user's entry gives the same 404 as an
      // unknown one.
      const entry = world.saved.find(
        (saved) => saved.list === list && saved.id === id && saved.email === user.email,
      );
      if (!entry) refuse(404, 'This item is not on your list');
      // Compares the object itself, so just the entry found above goes.
      world.saved = world.saved.filter((saved) => saved !== entry);
      return id;
    });
  }

  signedIn.get('address', () => []);
});

/**
 * The email goes out under two names, and carId is added for cars only.
 */
const entryOf = ({ id, date, itemId, itemType, email }: SavedItem) => ({
  id,
  date,
  itemId,
  itemType,
  email,
  user_email: email,
  ...(itemType === 'car' && { carId: itemId }),
});

/**
 * What a saved car shows of the sellerCar view; a further field has to be named here to reach the
 * reply.
 */
const carFields = [
  'carId',
  'thumbnail',
  'attributes',
  'locationData',
  'price',
  'bidsEnabled',
  'bidsStartingPrice',
  'bidsStartingTimeStamp',
  'bidsTimeStamp',
  'highestBid',
  'badges',
  'seller',
];

/** The saved thing as it is today; nothing once it's gone. */
function itemOf(world: World, { itemId, itemType }: SavedItem) {
  if (itemType === 'service') {
    const service = world.services.find((entry) => entry.id === itemId);
    // For a service the image stands beside the item, while a car has its thumbnail inside.
    return service && { image: service.image, item: { name: service.name } };
  }
  const car = findCar(world, itemId);
  return car && { item: project(sellerCar(world, car), carFields) };
}
