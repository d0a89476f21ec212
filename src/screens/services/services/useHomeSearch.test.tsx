import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';

import type { ScreenProps } from '@/shell/routeParams';
import { store } from '@/store';
import { logOut } from '@/store/action';
import { searchServices } from '@/store/askForServices';
import { regionBox } from '@/store/regionBox';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';

import { ServiceTypes } from './ServiceTypes';
import { useHomeSearch } from './useHomeSearch';

const { network, answer } = useLocalServer();
beforeEach(() => store.dispatch(logOut()));

const region = { latitude: 17.54, longitude: 78.49, latitudeDelta: 0.2, longitudeDelta: 0.2 };

/** The home with a map that has come to rest. */
function Home({ route }: ScreenProps<'Services'>) {
  const { setPlace } = useHomeSearch(route.params);
  useEffect(() => setPlace({ location: regionBox(region), city: 'Hyderabad' }), [setPlace]);
  return <ServiceTypes />;
}

const search = () => store.getState().servicesSearch;
const searches = () => network.requests.filter((request) => request.includes('services/search/doc')).length;
const chosen = (name: string) => screen.getByRole('radio', { name, checked: true });

test('the first search waits for the categories, and names the first one', async () => {
  renderScreen(Home);
  await waitFor(() => expect(search().answered).toMatchObject({ serviceTypes: ['Wash'], city: 'Hyderabad' }));
  chosen('Wash');
  expect(searches()).toBe(1);
});

test('a link chooses the categories that it names', async () => {
  renderScreen(Home, { serviceType: 'Ac Service Repair' });
  await waitFor(() => expect(search().answered).toMatchObject({ serviceTypes: ['Repair', 'Ac Service'] }));
});

test('without categories the services around are found all the same, and both come back with the network', async () => {
  await answer('GET services/categories', 500, {});
  renderScreen(Home);
  await waitFor(() => expect(search().answered).toMatchObject({ size: 100 }));
  expect(search().answered).not.toHaveProperty('serviceTypes');
  await act(async () => void store.dispatch(backInTouch()));
  await waitFor(() => expect(search().answered).toMatchObject({ serviceTypes: ['Wash'] }));
});

test('a choice made while newer categories are on their way stays', async () => {
  renderScreen(Home);
  await screen.findByRole('radio', { name: 'Wash' });
  screen.unmount();

  const plainFetch = global.fetch;
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  global.fetch = async (...request) => {
    if (String(request[0]).includes('categories')) await held;
    return plainFetch(...request);
  };
  renderScreen(Home);
  await findAndPress('Battery', 'radio');
  await act(async () => release());
  await waitFor(() => expect(search().answered).toMatchObject({ serviceTypes: ['Battery'] }));
  chosen('Battery');
});

test('what another screen has searched for gives way to what the home shows', async () => {
  renderScreen(Home);
  await waitFor(() => expect(search().answered).toMatchObject({ size: 100 }));
  screen.unmount();
  await new Promise<void>((done) => searchServices('list', done));
  renderScreen(Home);
  await waitFor(() => expect(search().answered).toMatchObject({ size: 100, city: 'Hyderabad' }));
});
