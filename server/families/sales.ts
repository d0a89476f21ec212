/*
 * Serves staff who call on dealers: they search the accounts, read what was noted about one dealer
 * and save a new visit. Each handler passes requireStaff before it touches any data. The visit
 * records sit in world.dealerVisits under the dealer's email, so the ids that arrive here are
 * compared with emails, not with user ids.
 */
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { page, requireStaff } from '../http/rules';
import type { DealerVisits, User } from '../records';
import type { World } from '../world';

/** The accounts that sales agents work for, and their visits to them. */
export const salesFamily = family('Error', (_anyone, signedIn) => {
  signedIn.post('user/search', ({ world, user, body }) => {
    requireStaff(user);
    const agent = body.text('smAgent');
    const words = body.text('searchTerm').toLowerCase();
    // Account fields are filtered first, the search term only on the finished document, since name
    // is put together there. An empty number or term lets everybody through, as each string
    // includes ''.
    const found = world.users
      .filter(
        ({ role, number, email }) =>
          (!body.has('role') || role === body.text('role')) &&
          number.includes(body.text('number')) &&
          (agent === '' || visitsTo(world, email)?.agent === agent),
      )
      .map((account) => searchDocument(world, account))
      .filter(({ name, email, number, address }) =>
        [name, email, number, address].join(' ').toLowerCase().includes(words),
      )
      .sort((one, other) => other.updatedAt - one.updatedAt);
    // The list is newest first by now, so 'asc' only has to turn it round. It came out of map, so
    // world.users keeps its order.
    if (body.record('sort').text('type') === 'asc') found.reverse();
    // The count covers all matches, not just those that page returns.
    return { users: page(found, body, 8).map((document) => ({ _source: document })), count: found.length };
  });

  signedIn.get('sales/assignments', ({ world, user, query }) => {
    requireStaff(user);
    const { visited, notes } =
      visitsTo(world, query.text('id')) ?? refuse(404, 'This dealer is not assigned');
    return { visited, notes };
  });

  signedIn.patch('sales', ({ world, user, body }) => {
    requireStaff(user);
    const visits = visitsTo(world, body.text('dealer')) ?? refuse(404, 'This dealer is not assigned');
    visits.visited = body.flag('visited');
    const images = body.records('images').map((image) => ({ url: image.text('url') }));
    // Each save adds a note at the end, while the visited flag above is overwritten.
    visits.notes.push({ date: world.now(), note: body.text('note'), images });
    return { Message: 'Visit saved' };
  });
});

const visitsTo = (world: World, dealer: string): DealerVisits | undefined =>
  world.dealerVisits.find((entry) => entry.dealer === dealer);

/** Dealers are on the map where their cars stand. */
function searchDocument(world: World, account: User) {
  const { userId, email, number, firstName, lastName, dealerName, role, image } = account;
  const { address, city, state, zipCode, updatedAt } = account;
  // The first car of this seller that has a location decides. Without one, location stays
  // undefined; the address isn't used instead.
  const place = world.cars.find((car) => car.seller_id === userId && car.location)?.location;
  return {
    id: userId,
    userId,
    email,
    number,
    firstName,
    lastName,
    dealerName,
    name: dealerName ?? [firstName, lastName].filter(Boolean).join(' '),
    role,
    image,
    address,
    city,
    state,
    zipCode,
    location: place ? { lat: place.latitude, lon: place.longitude } : undefined,
    updatedAt,
    visited: visitsTo(world, email)?.visited ?? false,
  };
}
