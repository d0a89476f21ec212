import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { logOut } from './action';
import {
  answerOf,
  changeServiceFilter,
  isOutdated,
  searchNextServices,
  searchServices,
  type ServiceQuestion,
} from './askForServices';
import { SERVICE_HIT_FIELDS } from './buildServiceSearchQuery';
import { store } from './index';
import { regionBox } from './regionBox';
import { updateServiceSearchTermReq } from './servicesSearch';

const { network } = useLocalServer();
const state = () => store.getState().servicesSearch;
const ended = (start: (done: () => void) => unknown) => new Promise<void>((resolve) => start(resolve));

const category = (serviceName: string, isSelected: boolean) => ({
  item: { id: serviceName, serviceName },
  isSelected,
});
const location = regionBox({ latitude: 17.54, longitude: 78.49, latitudeDelta: 0.2, longitudeDelta: 0.2 });

beforeEach(() => {
  store.dispatch(logOut());
  network.down = false;
});

const always = { searchTerm: 'gas', serviceTypes: ['Ac Service'], seller_id: 'buyer@example.com' };
test.each<[ServiceQuestion, object]>([
  [
    'around',
    {
      size: 100,
      excludeServices: [],
      location,
      city: 'Alwal',
      similar: true,
      visible: true,
      serviceTypes: undefined,
    },
  ],
  ['typed', { size: 100, excludeServices: [], location, city: 'Alwal', similar: true, visible: true }],
  ['list', { size: 10, excludeServices: [], visible: true }],
  ['narrowed', { size: 10, location, visible: true }],
  ['toMap', { size: 10, location }],
  ['map', { size: 10_000, location, visible: true }],
  ['fromMap', { size: 10, visible: true }],
])('what is asked for "%s"', async (question, body) => {
  await signIn();
  changeServiceFilter({
    serviceTypes: [category('Wash', false), category('Ac Service', true)],
    location,
    city: 'Alwal',
  });
  store.dispatch(updateServiceSearchTermReq('gas'));
  expect(searchServices(question)).toEqual({
    ...always,
    ...body,
    excludeSold: true,
    source: SERVICE_HIT_FIELDS,
  });
});

test('a list is out of date once a choice has changed, another screen has asked or the search has failed', async () => {
  expect(isOutdated('around')).toBe(true);
  await ended((done) => searchServices('around', done));
  expect(isOutdated('around')).toBe(false);

  changeServiceFilter({ serviceTypes: [category('Wash', true)] });
  expect(isOutdated('around')).toBe(true);
  await ended((done) => searchServices('list', done));
  expect(isOutdated('around')).toBe(true);

  network.down = true;
  await ended((done) => searchServices('around', done));
  expect([isOutdated('around'), state().loading]).toEqual([true, false]);
});

test('the list stays on view for another place, but not for another choice nor after a failure', async () => {
  const shown = () => answerOf(state(), 'list');
  await ended((done) => searchServices('around', done));
  changeServiceFilter({ location });
  searchServices('around');
  expect(shown()).toBe('list');
  changeServiceFilter({ serviceTypes: [category('Wash', true)] });
  await ended((done) => {
    searchServices('around', done);
    expect(shown()).toBeUndefined();
  });
  expect(shown()).toBe('list');
  network.down = true;
  await ended((done) => searchServices('around', done));
  expect(shown()).toBeUndefined();
});

test('services come ten by ten, each once, and a failed page can be asked for again', async () => {
  await ended((done) => searchServices('list', done));
  expect(state().list).toHaveLength(10);
  network.down = true;
  await ended((done) => searchNextServices(done));
  expect(state()).toMatchObject({ failed: true, loadingMore: false });
  network.down = false;
  let more = true;
  while (more) await ended((done) => ((more = searchNextServices(done)), !more && done()));
  const ids = state().list.map(({ _id }) => _id);
  expect([ids.length, new Set(ids).size]).toEqual([state().count, state().count]);
});
