import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigationRef, openFullScreen } from '@/shell/navigation';
import { store } from '@/store';
import { toggleBottomTabs } from '@/store/ui';
import { logOut, setUser } from '@/store/user';
import { whereabouts } from '@/testing/whereabouts';

import { handleDeepLink } from './incomingLinks';
import { AppNavigator } from './navigation/AppNavigator';

/** The way is what counts here, not what the screens show. */
jest.mock('./navigation/routes', () => {
  const actual = jest.requireActual<typeof import('./navigation/routes')>('./navigation/routes');
  const routes = Object.entries(actual.routes).map(([name, route]) => [
    name,
    { ...route, component: () => null },
  ]);
  return { ...actual, routes: Object.fromEntries(routes) };
});

const SITE = 'http://localhost:4001';
const CAR = 'c0000000-0000-4000-8000-000000000001';

const open = (link: string) => act(async () => handleDeepLink({ url: link }));

beforeEach(() => {
  // Tabs, their first screens and the drawer share names, which the navigator warns about.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

async function start(role?: 'dealer' | 'service') {
  store.dispatch(role ? setUser({ role, email: 'a@example.com' }) : logOut());
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  );
  await act(async () => {});
}

test.each([
  [`/products/buy/2021-tata-nexon-pune-mh-411001-${CAR}`, 'Home: Home > Car', { carId: CAR }],
  [`/products/buy/x-${CAR}?voiceEnabled=true#top`, 'Home: Home > Car', { carId: CAR, voiceEnabled: true }],
  [`/products/buy/x-${CAR}?utm_campaign=may-sale`, 'Home: Home > Car', { carId: CAR }],
  [`/services/wash-pune-${CAR}`, 'Home: Home > ServiceDetails', { id: CAR }],
  ['/sell-second-hand-cars-and-bikes-online', 'Sell: Sell', {}],
  ['/buy-second-hand-cars-and-bikes-online', 'Browse: Browse', {}],
  ['/best-car-ac-service-services', 'Services: Services', { serviceType: 'Ac Service' }],
  ['/rto', 'Home: Home > RTO', {}],
  ['/products/buy/2020-tata-nexon-pune-mh-411001', 'Browse: Browse', {}],
  ['/eventDetails', 'Home: Home > Events', {}],
  ['/eventDetails?id=e1', 'Browse: Browse > Events > EventDetails', { id: 'e1' }],
  ['/account-profile', 'Sign In: Login', {}],
  ['/dashboard', 'Home: Home', {}],
  ['/returnpolicy?url=http://elsewhere.example', 'Webview', { title: 'Return Policy' }],
])('signed out, %s leads to %s', async (path, place, params) => {
  await start();
  await open(SITE + path);
  expect(whereabouts()).toContain(place);
  expect(navigationRef.getCurrentRoute()?.params ?? {}).toMatchObject(params);
});

test.each([
  ['/dashboard', 'MyVehiclesStack: MyVehicles > Dashboard', {}],
  [
    '/sell-second-hand-cars-and-bikes-online/my-cars',
    'MyVehiclesStack: MyVehicles > Selling',
    { sold: 'false', visible: 'true', index: 1 },
  ],
  ['/my-cars?sold=true', 'MyVehiclesStack: MyVehicles > Selling', { sold: 'true', visible: 'false' }],
  ['/my-leads?leadType=call', 'MyVehiclesStack: MyVehicles > DealerLeads', { leadType: 'call' }],
  ['/cars/edit/c1', 'MyVehiclesStack: MyVehicles > CarUpload', { carId: 'c1' }],
  ['/cars/edit', 'Home: Home', {}],
  ['/service/edit/s1', 'Home: Home', {}],
  [`/service/edit/${CAR}`, 'Home: Home > ServiceUpload', { id: CAR }],
  ['/account/profile', 'Sign In: Menu > Profile', {}],
])('for a dealer, %s leads to %s', async (path, place, params) => {
  await start('dealer');
  await open(SITE + path);
  expect(whereabouts()).toContain(place);
  expect(navigationRef.getCurrentRoute()?.params ?? {}).toMatchObject(params);
});

test.each([
  `http://localhost:4001.example/products/buy/x-${CAR}`,
  `https://elsewhere.example/products/buy/x-${CAR}`,
  'no address at all',
  `${SITE}/unheard-of`,
])('%s changes nothing', async (link) => {
  await start();
  await open(link);
  expect(whereabouts()).toContain('Home');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});

test('a link to all services forgets the type that an earlier one has asked for', async () => {
  await start();
  await open(`${SITE}/best-car-wash-services`);
  await open(`${SITE}/services`);
  expect(whereabouts()).toContain('Services: Services');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({});
});

test('another car opens on top, the same one is gone back to', async () => {
  await start();
  const [first, second] = [CAR, CAR.replace(/1$/, '2')].map((id) => `${SITE}/products/buy/x-${id}`);
  await open(first!);
  await open(second!);
  await open(`${SITE}/rto`);
  expect(whereabouts()).toContain('Home > Car > Car > RTO');
  await open(first!);
  expect(whereabouts()).toContain('Home: Home > Car');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ carId: CAR });
});

test("the drawer's pages are stacks, which start anew with what they are given", async () => {
  await start('dealer');
  await act(async () => openFullScreen('Selling', { sold: 'true' }));
  await open(`${SITE}/rto`);
  expect(whereabouts()).toContain('Selling: Selling > RTO');
  await act(async () => openFullScreen('Selling', { sold: 'false' }));
  expect(whereabouts()).toMatch(/Selling: Selling$/);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ sold: 'false' });
  await act(async () => navigationRef.goBack());
  expect(whereabouts()).toContain('Browse: Home');
});

test('a tab bar that a screen has hidden comes back when the screen is left', async () => {
  await start();
  await open(`${SITE}/services`);
  await act(async () => store.dispatch(toggleBottomTabs(true)));
  await act(async () => navigationRef.setParams({ serviceType: 'Car Wash' }));
  expect(store.getState().ui.showBottomTabs).toBe(true);
  await open(`${SITE}/rto`);
  expect(store.getState().ui.showBottomTabs).toBe(false);
});
