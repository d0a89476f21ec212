import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getAuthToken } from '@/api/authToken';
import { holdSender } from '@/api/lostAnswer';
import { getCurrentLocation } from '@/platform/position';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';
import { useAction } from '@/utils/useAction';
import { useRowAction } from '@/utils/useRowAction';

import { searchFirstPage, searchNextPage, type Asker } from './askForCars';
import { buildServiceSearchQuery } from './buildServiceSearchQuery';
import { initialCarFilter, type CarFilterState } from './carFilter';
import { getCarByIdRequest } from './cars';
import { addToCartRequest } from './cart';
import { rootReducer, store } from './index';
import { getNotificationRequest } from './notification';
import { updateFilterReq, updateSearchTermReq } from './search';
import { addSellerCarRequest, getSellerRequest } from './seller';
import { searchServicesRequest } from './servicesSearch';
import { signOut } from './session';
import { getCombinedListRequest } from './subscriptions';
import { getUserRequest, setUser, signInEnded } from './user';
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
  expect(state()).toEqual({ ...initialState, user: { ...initialState.user, restoring: false, error: '' } });
  expect(await getAuthToken()).toBeNull();
});

test('a record that can’t be had costs neither the token nor the user', async () => {
  await signIn();
  network.down = true;
  await run((cb) => getUserRequest(cb));
  await answer('GET user', 500, {});
  network.down = false;
  await run((cb) => getUserRequest(cb));
  expect(await getAuthToken()).not.toBeNull();
  expect(state().user).toMatchObject({ user: { email: 'buyer@example.com' }, failed: false });
});

test('a user record that says nothing new stays the very record', async () => {
  await signIn();
  const { user } = state().user;
  await run((cb) => getUserRequest(cb));
  store.dispatch(setUser({ city: user!.city }));
  expect(state().user.user).toBe(user);
});

test('a callback that fails is called once, and the work counts as done', async () => {
  const fault = jest.fn(() => {
    throw new Error('the screen’s own');
  });
  store.dispatch(getCarByIdRequest(car(1), fault));
  await run((cb) => searchServicesRequest(buildServiceSearchQuery({ size: 1 }), cb));
  await waitFor(() => expect(fault).toHaveBeenCalled());
  expect(fault).toHaveBeenCalledTimes(1);
  expect(state().cars.car?.carId).toBe(car(1));
});

test('a request that gets no answer fails after 30 seconds, and a newer one takes no notice', async () => {
  jest.useFakeTimers();
  const answered = global.fetch;
  global.fetch = () => new Promise(() => {});
  const ended = jest.fn();
  store.dispatch(getCarByIdRequest(car(1), ended));
  await jest.advanceTimersByTimeAsync(29_999);
  expect([state().cars.loading, ended.mock.calls.length]).toEqual([true, 0]);
  await jest.advanceTimersByTimeAsync(1);
  expect([state().cars.loading, ended.mock.calls.length]).toEqual([false, 1]);

  global.fetch = answered;
  jest.useRealTimers();
  await run((cb) => getCarByIdRequest(car(1), cb));
  expect(state().cars.car?.carId).toBe(car(1));
});

test.each([
  ['POST cart', () => addToCartRequest({ itemId: car(1), itemType: 'car' }), () => state().cart.cart],
  ['POST car/vin', () => addSellerCarRequest({ vin: 'x' }), () => state().seller.cars],
  ['GET seller', () => getSellerRequest('1001'), () => state().seller.seller ?? []],
])('an answer to %s without its fields is a failure', async (call, request, kept) => {
  await signIn();
  await answer(call, 200, {});
  store.dispatch(request());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(kept()).toEqual([]);
  expect([state().cart.loading, state().cart.busy, state().seller.loading]).toEqual([
    false,
    [],
    call === 'POST cart',
  ]);
});

test('cars come page by page, each once, and a failed page can be asked for again', async () => {
  await ended((done) => searchFirstPage({}, done));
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
  await ended((done) => searchFirstPage({}, done));
  ask({ transmission: '' });
  await ended((done) => searchNextPage(done));
  expect(state().search.query).toMatchObject({ transmission: 'Automatic', from: 6 });
});

const here = { latitude: 17.54, longitude: 78.49 };
const around = { ...here, zipCode: '' };

test.each<[string, Partial<CarFilterState>, Asker | undefined, object]>([
  ['any list', {}, undefined, { seller_id: '', bids: false }],
  ['the tab of auctions', { bids: true }, undefined, { seller_id: '', bids: true }],
  [
    'the search box',
    { transmission: 'Manual' },
    { similar: true },
    { similar: true, transmission: 'Manual' },
  ],
  ['the list that begins nearby', {}, { near: true }, { distance: { ...here, only: true } }],
  ['a radius', { distance: { ...around, km: 25 } }, undefined, { distance: { ...here, km: 25, only: true } }],
])('what the first page says for %s', async (_, filters, asker, expected) => {
  await getCurrentLocation();
  store.dispatch(updateFilterReq({ ...initialCarFilter, ...filters }));
  await ended((done) => searchFirstPage(asker, done));
  const common = { searchTerm: '', from: 0, size: 6, excludeSold: true, visible: true };
  const { query } = state().search;
  expect(query).toMatchObject({ ...common, ...expected });
  expect('distance' in query).toBe('distance' in expected);
  expect('similar' in query).toBe('similar' in expected);
});

test('after a failed first page, the next try starts the new list, not the old one again', async () => {
  await ended((done) => searchFirstPage({}, done));
  network.down = true;
  await ended((done) => store.dispatch(updateSearchTermReq('hyundai', () => searchFirstPage({}, done))));
  network.down = false;
  await ended((done) => searchNextPage(done));
  const makes = state().search.list.map(({ _source }) => _source.make);
  expect([...new Set(makes)]).toEqual(['Hyundai']);
});

test('of two quick searches only the last one counts', async () => {
  const calls: string[] = [];
  store.dispatch(updateSearchTermReq('swift', () => searchFirstPage({}, () => calls.push('first'))));
  await ended((done) =>
    store.dispatch(
      updateSearchTermReq('no such car', () => searchFirstPage({}, () => (calls.push('second'), done()))),
    ),
  );
  expect(state().search.list).toEqual([]);
  expect(calls).toEqual(['second']);
});

test('a saved car is marked in the wishlist, the search and the open car; two quick hearts are both kept', async () => {
  await signIn();
  await ended((done) => searchFirstPage({}, done));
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

test('an empty record beside a car means that there is none', async () => {
  await answer('GET car', 200, { Item: { carId: 'a' }, offer: {}, loan: {}, wishlist: {}, cart: {} });
  await run((cb) => getCarByIdRequest('a', cb));
  const { offer, loan, wishlist, cart } = state().cars.car!;
  expect([offer, loan, wishlist, cart].filter(Boolean)).toEqual([]);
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

test('who signs out isn’t moved on by what is still on its way', async () => {
  await signIn();
  const done = jest.fn();
  let answerWork = () => {};
  let failWork: (error: Error) => void = () => {};
  const work = () => new Promise<void>((resolve, reject) => ([answerWork, failWork] = [resolve, reject]));
  const { result } = renderHook(() => useAction<void>(work, jest.fn(), done));
  await act(async () => result.current.run());
  await act(() => signOut());
  await act(async () => answerWork());
  expect(result.current.busy).toBe(false);
  expect(done).not.toHaveBeenCalled();

  const failed = jest.fn();
  const { result: rows } = renderHook(() => useRowAction(() => signOut().then(work), failed));
  await act(async () => rows.current.run({ id: 'row' }));
  await act(async () => failWork(new Error('signed out')));
  expect(rows.current.isBusy('row')).toBe(false);
  expect(failed).not.toHaveBeenCalled();
});

test('what has begun before a sign-in ended is its user’s, but doesn’t go out with the next one, whosever that is', async () => {
  await signIn();
  const checkSender = holdSender();
  store.dispatch(signInEnded());
  // The answer that an account is deleted comes after the end, if anything else was asked meanwhile.
  checkSender();
  await answer('GET user', 500, {});
  const reading = run(getUserRequest);
  expect(checkSender).toThrow('signed out');
  await reading;
  expect(checkSender).toThrow('signed out');
  await run(getUserRequest);
  checkSender();
});

test('the list of all plans may be the whole answer', async () => {
  await answer('GET subscriptions/combined', 200, [{ type: 'boost', subType: 'car', name: 'Featured' }]);
  store.dispatch(getCombinedListRequest());
  await waitFor(() => expect(state().subscriptions.combinedList).toMatchObject([{ type: 'boost' }]));
});
