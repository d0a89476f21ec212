import { store } from '@/store';
import { logOut } from '@/store/action';
import { searchFirstPage } from '@/store/askForCars';
import { regionBox } from '@/store/regionBox';
import { updateFilterReq, updateSearchTermReq } from '@/store/search';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { leaveRegion, searchRegion } from './regionSearch';

useLocalServer();

const region = { latitude: 17.5, longitude: 78.5, latitudeDelta: 0.2, longitudeDelta: 0.1 };
const box = regionBox(region);
const state = () => store.getState().search;

beforeEach(() => store.dispatch(logOut()));

test('the corners of a region', () => {
  const corner = (lat: number, lon: number) => ({ lat: expect.closeTo(lat), lon: expect.closeTo(lon) });
  expect(box).toEqual({
    topLeft: corner(17.6, 78.45),
    topRight: corner(17.6, 78.55),
    bottomRight: corner(17.4, 78.55),
    bottomLeft: corner(17.4, 78.45),
  });
});

test.each([
  ['the part before the first comma', 'Kompally, Hyderabad, India', 'Kompally'],
  ['an address without a comma', 'Telangana', 'Telangana'],
  ['a place without an address', 'Unknown Location', 'Unknown Location'],
  ['the city of the last search when nobody knows', undefined, 'Pune'],
])('the city of a region: %s', (_, address, city) => {
  store.dispatch(updateFilterReq({ ...state().filters, city: 'Pune' }));
  searchRegion(box, address);
  expect(state().query).toMatchObject({ city, location: box, size: 100, excludeSold: true });
  expect(state().filters).toMatchObject({ city, location: box });
});

test('term and filter narrow a region, also while typing, and stay when the map is left', async () => {
  await signIn();
  store.dispatch(updateSearchTermReq('hyundai'));
  store.dispatch(updateFilterReq({ ...state().filters, transmission: 'Manual' }));
  const narrowed = { searchTerm: 'hyundai', transmission: 'Manual', seller_id: expect.any(String) };

  searchRegion(box, 'Hyderabad');
  expect(state().query).toMatchObject(narrowed);
  store.dispatch(updateSearchTermReq('hyundai solara', () => searchFirstPage({ similar: true })));
  expect(state().query).toMatchObject({ searchTerm: 'hyundai solara', location: box, size: 100 });
  store.dispatch(updateSearchTermReq('hyundai'));

  leaveRegion();
  expect(state().query).toMatchObject({ ...narrowed, size: 6, from: 0 });
  expect(state().query).not.toHaveProperty('location');
  expect(state().query).not.toHaveProperty('city');
  expect(state().filters).toMatchObject({ location: null, city: 'Hyderabad' });
});
