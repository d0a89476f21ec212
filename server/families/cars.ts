/*
 * Answers searches for everybody and lists for sellers and certifiers. Searches go through find,
 * which settles what the viewer may see before it applies the query, and are then sorted and cut
 * into pages. The sellers' lists filter the stored cars by owner or certifier and turn them into
 * rows afterwards. Totals are taken before paging, so they tell how many cars match, not how many
 * are sent.
 */
import { family, type Call, type SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { dataOwner, isStaff, page, PAGE_SIZE, project } from '../http/rules';
import { findPlace } from '../outside/places';
import type { Car } from '../records';
import { aggregate } from '../search/aggregations';
import { carFilter, sortCars } from '../search/cars';
import { pointOf, within } from '../search/geo';
import { findCar, searchHit, sellerCar } from '../views/cars';

/** How far "near you" goes. */
const REGION = '100km';

export const carsFamily = family('message', (anyone, signedIn) => {
  anyone.post('cars/search/doc', (call) => {
    const { world, body } = call;
    if (body.has('aggregation')) {
      // Unlike find, this takes visible cars only, even for staff and owners, and the filters of a
      // search play no part in it.
      const visible = world.cars.filter((car) => car.visible).map((car) => searchHit(world, car));
      return { body: { aggregations: aggregate(visible, body.record('aggregation')) } };
    }
    return searchReply(sortCars(find(call), body), body);
  });

  anyone.post('cars/search/top', (call) => {
    // Gives a test for a single location, which is applied below to the hits that already match
    // the query.
    const near = within(pointOf(call.body.record('location')), REGION);
    const found = find(call);
    const around = found.filter((car) => near(car._source.location));
    // Far from every car there would be nothing to show.
    const byViews = (around.length > 0 ? around : found).sort(
      (one, other) => other._source.views - one._source.views,
    );
    // The count belongs to the list that was chosen. With 12 matches and none of them within the
    // region, all 12 are ranked by views and the count is 12; with 3 of them nearby it is 3.
    return { list: page(byViews, call.body), count: byViews.length };
  });

  anyone.post('cars/views', ({ world, query }) => {
    (findCar(world, query.text('id')) ?? refuse(404, 'Car not found')).views += 1;
  });

  signedIn.get('cars/iplPromo', ({ world, query }) => {
    // An empty code matches nothing; without that condition it would match the cars that were
    // stored with no code.
    const code = query.text('code');
    return {
      cars: world.cars.filter((car) => code && car.promotionCode === code).map(({ carId }) => ({ carId })),
    };
  });

  signedIn.get('seller/cars', (call) => {
    const cars = call.query.text('version') === 'certifier' ? inspected(call) : inventory(call);
    const rows = newestFirst(cars).map((car) => sellerCar(call.world, car));
    // Only a request that says where to start gets a page; the others get all rows. The total is
    // the same either way.
    const paged = call.query.has('from') ? page(rows, call.query) : rows;
    return { Item: paged, total: rows.length };
  });

  signedIn.get('seller/car/resume', ({ world, user }) => {
    // The seller's online cars that have had nothing more done for them: no badge and no certifier
    // assigned.
    const plain = world.cars.filter(
      (car) =>
        car.seller_id === user.userId &&
        car.visible &&
        car.status === 'CAR_ONLINE' &&
        !car.attributes.sold &&
        car.badges.length === 0 &&
        car.certifier === '',
    );
    // With no such car newest is undefined, and so is the Item in the reply.
    const [newest] = newestFirst(plain);
    return { Item: newest && searchHit(world, newest, user) };
  });

  anyone.get('maps/geocoding', ({ query }) => {
    // The reply is a list with one location at most, and an unknown address gives an empty list
    // rather than an error.
    const place = findPlace(query.text('address'));
    return place ? [{ location: { lat: place.lat, lng: place.lon } }] : [];
  });
});

/** Drafts and cars taken offline are for their owners and staff, whatever the query asks for. */
function find({ world, user, body }: Call) {
  // Built once for the whole search, then applied to the finished hit rather than to the stored
  // car, so it can use what searchHit puts there.
  const matches = carFilter(body);
  return world.cars
    .filter((car) => car.visible || isStaff(user) || car.seller_id === user?.userId)
    .map((car) => searchHit(world, car, user))
    .filter((hit) => matches(hit._source));
}

/** One page of hits, cut down to the fields that the query names. */
export function searchReply<Hit extends { _id: string; _source: object }>(hits: Hit[], query: Fields) {
  // The fields are cut down only here, after filtering and sorting, which may need fields that the
  // reply leaves out.
  const shown = page(hits, query, PAGE_SIZE).map(({ _id, _source }) => ({
    _id,
    _source: project(_source, query.list('source')),
  }));
  return { body: { hits: { hits: shown }, count: hits.length } };
}

/**
 * Sorting works in place, so a copy is sorted and the caller's list keeps its order.
 */
const newestFirst = (cars: Car[]) => [...cars].sort((one, other) => other.createdAt - one.createdAt);

function inventory(call: SignedCall): Car[] {
  const { world, query } = call;
  const owner = dataOwner(call, query.text('id'));
  const words = query.text('searchText').toLowerCase();
  // Each condition counts only if the query has it, so a missing flag isn't taken as false. A car
  // that was never marked as sold counts as unsold. The search text must appear in one piece in
  // this order of fields: "2019 honda" finds a 2019 Honda, "honda 2019" doesn't, and an empty text
  // finds every car.
  return world.cars.filter(
    (car) =>
      car.seller_id === owner.userId &&
      (!query.has('visible') || car.visible === query.flag('visible')) &&
      (!query.has('sold') || (car.attributes.sold ?? false) === query.flag('sold')) &&
      (!query.has('bidsEnabled') || car.bidsEnabled === query.flag('bidsEnabled')) &&
      [car.attributes.year, car.attributes.make, car.attributes.model, car.attributes.trim, car.vin]
        .join(' ')
        .toLowerCase()
        .includes(words),
  );
}

/** A certifier's own cars, or one seller's that have a certifier. */
function inspected(call: SignedCall): Car[] {
  const { world, user, query } = call;
  // Stays empty without an id, and the list then falls back to the cars assigned to the user.
  const seller = query.text('id') && dataOwner(call, query.text('id'));
  const completed = query.text('type') === 'completed';
  // The badge, not the assigned certifier, tells whether an inspection is finished. A type other
  // than "completed" lists those still open.
  return world.cars.filter(
    (car) =>
      (seller ? car.seller_id === seller.userId && car.certifier !== '' : car.certifier === user.email) &&
      car.badges.includes('certified') === completed,
  );
}
