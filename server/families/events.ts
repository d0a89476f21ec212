/*
 * Lists auction events, shows one with its cars, and shows the invoice for a slot. An event stores
 * only the ids of its cars, and carsOf turns them into search hits whenever they are needed.
 * Whether an event is over is worked out from its end and the world's clock at each request.
 */
import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import { dataOwner, isStaff, page } from '../http/rules';
import type { AuctionEvent, User } from '../records';
import { findCar, searchHit, sellerCar } from '../views/cars';
import { shownEvent } from '../views/events';
import type { World } from '../world';

export const eventsFamily = family('message', (anyone, signedIn) => {
  // Dealers' events too: the app leaves out what its user may not see.
  anyone.post('events/search', ({ world, user, body }) => {
    const now = world.now();
    // Events that are over are left out; with lastTime set, so are those that have already begun.
    const hits = world.events
      .filter((event) => event.endDate > now && (!body.flag('lastTime') || event.startDate > now))
      .map((event) => eventHit(event, user));
    return { body: { hits: { hits }, count: hits.length } };
  });

  anyone.get('events/single', ({ world, user, query }) => {
    const event = world.events.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Event not found');
    // Only a request that says so counts as a view, so loading the event for another purpose
    // leaves the number alone.
    if (query.text('type') === 'views') event.views += 1;
    const seller = query.text('sellerId');
    const cars = carsOf(world, event, user).filter(
      (car) => seller === '' || car._source.seller_id === seller,
    );
    return { ...shownEvent(event, user), cars };
  });

  signedIn.get('events', (call) => {
    const { world, user, query } = call;
    const seller = dataOwner(call, query.text('sellerId'));
    const ended = query.text('type') === 'history';
    // The comparison of times is made first, and its result is then compared with ended: "history"
    // lists events that are over, anything else those running or still to come. Only events with
    // at least one of the seller's cars are listed.
    const events = world.events.filter(
      (event) =>
        event.endDate <= world.now() === ended &&
        carsOf(world, event).some((car) => car._source.seller_id === seller.userId),
    );
    return { list: page(events, query).map((event) => eventHit(event, user)) };
  });

  signedIn.get('invoice', ({ world, user, query }: SignedCall) => {
    const invoice =
      world.invoices.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Invoice not found');
    const car = findCar(world, invoice.carId) ?? refuse(404, 'Car not found');
    // Open to the user it was made out to, the seller of the car and staff.
    if (invoice.user !== user.email && car.seller_id !== user.userId && !isStaff(user)) {
      refuse(403, 'This invoice belongs to somebody else');
    }
    // Only these fields are sent; the user whom the invoice names stays out of the reply.
    const { id, carId, slot, amount } = invoice;
    return { invoice: { id, carId, slot, amount }, car: sellerCar(world, car), carId };
  });
});

const eventHit = (event: AuctionEvent, viewer?: User) => ({
  _id: event.id,
  _source: shownEvent(event, viewer),
});

/** Cars keep their running number in an event that's over, when their own record has moved on. */
const carsOf = (world: World, event: AuctionEvent, viewer?: User) =>
  event.cars.flatMap((carId, index) => {
    // Ids whose car no longer exists are skipped, but still count in the index. A car without a
    // number of its own gets its place in the list, so the third one shows 3. That goes into a
    // copy, and the stored car stays as it is.
    const car = findCar(world, carId);
    return car ? [searchHit(world, { ...car, runNumber: car.runNumber ?? index + 1 }, viewer)] : [];
  });
