/*
 * Finds services and shapes them as search hits, adding the viewer's own wishlist and cart marks
 * to a copy of the listing.
 */
import type { ServiceListing, User } from '../records';
import type { World } from '../world';
import { marks } from './cars';

export const findService = (world: World, serviceId: string) =>
  world.services.find(({ id }) => id === serviceId);

export const serviceHit = (world: World, service: ServiceListing, viewer?: User) => ({
  _id: service.id,
  _source: {
    ...service,
    wishlist: marks(world, 'wishlist', service.id, viewer),
    cart: marks(world, 'cart', service.id, viewer),
  },
});
