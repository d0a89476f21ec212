/*
 * Picks the leads that belong to one seller and shapes a lead for a list or for its own page.
 * Ownership runs through the car: a lead counts as a seller's when its `carId` is among that
 * seller's cars.
 */
import type { Fields } from '../http/fields';
import type { Lead, User } from '../records';
import type { World } from '../world';
import { findCar, searchHit, sellerCar } from './cars';

/** The leads on one seller's cars that a list asks for, newest first. */
export function leadsOf(world: World, { userId }: User, query: Fields): Lead[] {
  const own = new Set(world.cars.filter((car) => car.seller_id === userId).map(({ carId }) => carId));
  // Those to follow up are of every kind.
  const follow = query.text('type') === 'follow';
  // Asking for 'follow' overrides both the status and the lead type in the query; otherwise an
  // empty text means no filter.
  const status = follow ? 'yellow' : query.text('status');
  const leadType = follow ? '' : query.text('leadType');
  // A `toDate` of 0 means no upper limit. Both ends are inclusive.
  const [from, to] = [query.number('fromDate'), query.number('toDate') || Infinity];
  return world.leads
    .filter(
      (lead) =>
        own.has(lead.carId) &&
        (status === '' || lead.status === status) &&
        (leadType === '' || lead.leadType === leadType) &&
        lead.date >= from &&
        lead.date <= to,
    )
    .sort((one, other) => other.date - one.date);
}

export function leadHit(world: World, { id, date, status, carId, notes }: Lead) {
  const car = findCar(world, carId);
  // No viewer is passed on, so the hit carries nobody's wishlist or cart marks. If the car isn't
  // found, `car` is undefined and the lead is still shown.
  return { _id: id, _source: { id, date, status, carId, notes }, car: car && searchHit(world, car)._source };
}

export function shownLead(world: World, lead: Lead) {
  const car = findCar(world, lead.carId);
  const seller = world.users.find(({ userId }) => userId === car?.seller_id);
  return { ...lead, seller: { number: seller?.number }, car: car && sellerCar(world, car) };
}
