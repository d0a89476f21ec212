import { getAuthToken } from '@/api/authToken';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { buildServiceSearchQuery } from './buildServiceSearchQuery';
import { searchFirstPage, searchNextPage } from './carSearch';
import type { CarFilterState } from './carFilter';
import { getCarByIdRequest } from './cars';
import { rootReducer, store } from './index';
import { getNotificationRequest } from './notification';
import { updateFilterReq, updateSearchTermReq } from './search';
import { searchServicesRequest } from './servicesSearch';
import { signOut } from './session';
import { getUserRequest } from './user';
import { addToWishlistRequest, deleteWishlistRequest } from './wishlist';

const { network, answer } = useLocalServer();
const state = () => store.getState();
const initialState = rootReducer(undefined, { type: 'anything' });

/** The end of an action's task, as its callback tells it. */
const ended = (start: (done: () => void) => void) => new Promise<void>((resolve) => start(() => resolve()));
const run = <Action extends { type: string }>(request: (cb: () => void) => Action) =>
  ended((done) => store.dispatch(request(done)));

const car = (number: number) => `c0000000-0000-4000-8000-0000000000${String(number).padStart(2, '0')}`;

afterEach(() => signOut());

test('a user signs in, is restored after a restart and signs out to a store as new', async () => {
  await signIn();
  expect(state().user.user).toMatchObject({ email: 'buyer@example.com', role: 'user' });

  store.dispatch({ type: 'LOGOUT_USER' });
  expect(state().user.user).toBeNull();
  await run((cb) => getUserRequest(cb));
  expect(state().user.user?.email).toBe('buyer@example.com');

  await signOut();
  expect(state()).toEqual({ ...initialState, user: { ...initialState.user, error: '' } });
  expect(await getAuthToken()).toBeNull();
});

test('only a refusal costs the stored token', async () => {
  await signIn();
  network.down = true;
  await run((cb) => getUserRequest(cb));
  await answer('GET user', 500, {});
  network.down = false;
  await run((cb) => getUserRequest(cb));
  expect(await getAuthToken()).not.toBeNull();
  expect(state().user.user).not.toBeNull();

  await answer('GET user', 401, {});
  await run((cb) => getUserRequest(cb));
  expect(await getAuthToken()).toBeNull();
});

test('cars come page by page, each once, and a failed page can be asked for again', async () => {
  await ended((done) => searchFirstPage(done));
  await answer('POST cars/search/doc', 200, { unexpected: true });
  await ended((done) => searchNextPage(done));
  expect(state().search).toMatchObject({ from: 6, failed: true, loadingMore: false });
  await ended((done) => searchNextPage(done));
  expect(state().search).toMatchObject({ from: 6, failed: false });

  let more = true;
  while (more) await ended((done) => ((more = searchNextPage(done)), !more && done()));
  const ids = state().search.list.map(({ _id }) => _id);
  expect(ids.length).toBe(state().search.counts);
  expect(new Set(ids).size).toBe(ids.length);
});

test('a further page asks the question of the first one, whatever was chosen since', async () => {
  const ask = (filters: Partial<CarFilterState>) =>
    store.dispatch(updateFilterReq({ ...state().search.filters, ...filters }));
  ask({ transmission: 'Automatic' });
  await ended((done) => searchFirstPage(done));
  ask({ transmission: '' });
  await ended((done) => searchNextPage(done));
  expect(state().search.query).toMatchObject({ transmission: 'Automatic', from: 6 });
});

test('after a failed first page, the next try starts the new list, not the old one again', async () => {
  await ended((done) => searchFirstPage(done));
  network.down = true;
  await ended((done) => store.dispatch(updateSearchTermReq('hyundai', () => searchFirstPage(done))));
  network.down = false;
  await ended((done) => searchNextPage(done));
  const makes = state().search.list.map(({ _source }) => _source.make);
  expect([...new Set(makes)]).toEqual(['Hyundai']);
});

test('of two quick searches only the last one counts', async () => {
  const calls: string[] = [];
  store.dispatch(updateSearchTermReq('swift', () => searchFirstPage(() => calls.push('first'))));
  await ended((done) =>
    store.dispatch(
      updateSearchTermReq('no such car', () => searchFirstPage(() => (calls.push('second'), done()))),
    ),
  );
  expect(state().search.list).toEqual([]);
  expect(calls).toEqual(['second']);
});

test('a saved car is marked in the wishlist, the search and the open car; two quick hearts are both kept', async () => {
  await signIn();
  await ended((done) => searchFirstPage(done));
  const [first, second] = state().search.list.map(({ _id }) => _id) as [string, string];
  await run((cb) => getCarByIdRequest(first, cb));

  const save = (itemId: string) => run((cb) => addToWishlistRequest({ itemId, itemType: 'car' }, cb));
  await Promise.all([save(first), save(second)]);
  const entryOf = (id: string) => state().wishlist.wishlist.find(({ itemId }) => itemId === id);
  const marksOf = (id: string) =>
    state()
      .search.list.find(({ _id }) => _id === id)
      ?._source.wishlist?.filter(({ email }) => email === 'buyer@example.com');
  expect([entryOf(first), entryOf(second)]).toEqual([expect.anything(), expect.anything()]);
  expect([marksOf(first)?.length, marksOf(second)?.length]).toEqual([1, 1]);
  expect(state().cars.car?.wishlist).toMatchObject({ id: entryOf(first)?.id });

  const { id, date } = entryOf(second)!;
  await run((cb) => deleteWishlistRequest({ id, date, itemId: second, itemType: 'car' }, cb));
  expect([entryOf(second), marksOf(second)]).toEqual([undefined, []]);
  // Another car's entry was removed: the open one is still saved.
  expect(state().cars.car?.wishlist).toMatchObject({ id: entryOf(first)?.id });
});

test('signing out stops what still runs: no late answer reaches the emptied store', async () => {
  await signIn();
  const late = jest.fn();
  store.dispatch(getCarByIdRequest(car(1), late));
  await signOut();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(state().cars.car).toBeNull();
  expect(late).not.toHaveBeenCalled();
});

test('notifications stand in the list once, and a reload that overtakes a further page ends its mark', async () => {
  await signIn();
  await run((cb) => getNotificationRequest(0, cb));
  // Five new ones have moved the others down.
  await run((cb) => getNotificationRequest(5, cb));
  const ids = state().notification.list.map(({ _id }) => _id);
  expect([ids.length, new Set(ids).size]).toEqual([14, 14]);

  store.dispatch(getNotificationRequest(15));
  expect(state().notification.loadingMore).toBe(true);
  await run((cb) => getNotificationRequest(0, cb));
  expect(state().notification).toMatchObject({ from: 10, loading: false, loadingMore: false });
});

test('a failed service search ends for its caller too', async () => {
  network.down = true;
  const query = buildServiceSearchQuery({ size: 10, visible: true });
  await run((cb) => searchServicesRequest(query, cb));
  expect(state().servicesSearch.loading).toBe(false);
});

test('an e-mail with a plus sign stays one address in a query', async () => {
  store.dispatch({ type: 'SET_USER', data: { email: 'a+b@example.com' } });
  await run((cb) => getCarByIdRequest(car(1), cb));
  expect(network.requests[0]).toContain('email=a%2Bb@example.com&fields=attributes,locationData');
});
