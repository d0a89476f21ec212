import type { CarOrder } from '@/api/records';

import { proposalsOf } from './stage';

const REQUEST =
  'Request a time for the buyer to pickup the vehicle! It could be easier to message the buyer first and find out their general availability';

/** Whose turn it is while the two sides look for a time. */
export function scheduleText(order: CarOrder, isSeller: boolean) {
  const { own, other } = proposalsOf(order, isSeller);
  if (other) {
    const side = isSeller ? 'buyer' : 'seller';
    return `The ${side} has requested a new time to pickup the vehicle. You can either confirm this time, or reschedule.`;
  }
  if (own) {
    return isSeller
      ? 'Waiting on the buyer to confirm or reschedule your pickup request. Well notify you when they do!'
      : 'Waiting on the seller to confirm or reschedule your pickup request. We’ll notify you when they do!';
  }
  return isSeller || order.pickupData
    ? REQUEST
    : 'Waiting on the seller schedule your pickup request. We’ll notify you when they do!';
}
