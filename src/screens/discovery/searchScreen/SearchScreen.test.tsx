import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { searchRegion } from '@/kits/map/regionSearch';
import { store } from '@/store';
import { logOut } from '@/store/action';
import { regionBox } from '@/store/regionBox';
import { updateSearchTermReq } from '@/store/search';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';

import { SearchScreen } from './SearchScreen';

const { network, answer } = useLocalServer();
const SEARCH = 'POST cars/search/doc';
const EMPTY = /^Sorry, no vehicles were found/;

/** The cars that the list holds; a phone draws those on the screen. */
const held = () => store.getState().search.list.length;
const reachEnd = () =>
  fireEvent.scroll(screen.getByTestId('cars'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 600 },
      layoutMeasurement: { width: 390, height: 700 },
      contentSize: { width: 390, height: 1300 },
    },
  });

beforeEach(() => store.dispatch(logOut()));

test('nothing counts as empty before the first answer, or when it fails', async () => {
  network.down = true;
  renderScreen(SearchScreen);
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  expect(screen.queryByText(EMPTY)).toBeNull();
  const again = await screen.findByText('Try again');
  expect(screen.queryByText(EMPTY)).toBeNull();

  network.down = false;
  fireEvent.press(again);
  await waitFor(() => expect(held()).toBe(6));
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a body type that the term names is chosen with it, and goes with it', async () => {
  const asked = () => store.getState().search.query;
  store.dispatch(updateSearchTermReq('suv'));
  renderScreen(SearchScreen);
  await waitFor(() => expect(asked()).toMatchObject({ searchTerm: 'suv', body_style: ['SUV'] }));
  fireEvent.changeText(screen.getByPlaceholderText(/^Search/), 'vindhya');
  expect(asked()).toMatchObject({ searchTerm: 'vindhya' });
  expect(asked()).not.toHaveProperty('body_style');
  await waitFor(() => expect(held()).toBe(1));
});

test('a map that is open in another tab keeps its region to itself', async () => {
  const region = { latitude: 18.56, longitude: 73.79, latitudeDelta: 0.1, longitudeDelta: 0.1 };
  searchRegion(regionBox(region), 'Pune');
  await waitFor(() => expect(held()).toBe(1));
  renderScreen(SearchScreen);
  await waitFor(() => expect(held()).toBe(6));
});

test('a page that failed waits for its button and then comes', async () => {
  renderScreen(SearchScreen);
  await waitFor(() => expect(held()).toBe(6));
  await answer(SEARCH, 500, {});
  reachEnd();
  const again = await screen.findByText('Try again');
  const asked = network.requests.length;
  reachEnd();
  expect(network.requests).toHaveLength(asked);

  fireEvent.press(again);
  await waitFor(() => expect(held()).toBe(12));
});

test('a page that a new search overtakes leaves neither cars nor a loading mark', async () => {
  renderScreen(SearchScreen);
  await waitFor(() => expect(held()).toBe(6));
  reachEnd();
  expect(screen.getByLabelText('Loading more')).toBeTruthy();
  const box = screen.getByPlaceholderText(/^Search/);
  fireEvent.changeText(box, 'no');
  fireEvent.changeText(box, 'no such car');
  expect(await screen.findByText(EMPTY)).toBeTruthy();
  expect(held()).toBe(0);
  expect(screen.queryByLabelText(/^Loading/)).toBeNull();
});
