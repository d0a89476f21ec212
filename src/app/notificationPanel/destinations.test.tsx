import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { NotificationData } from '@/api/records';
import { askSignIn, navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { setUser, signInEnded } from '@/store/user';
import { whereabouts } from '@/testing/whereabouts';
import * as toasts from '@/utils/toasts';

import { AppNavigator } from '../navigation/AppNavigator';
import { openNotification } from './destinations';

/** The way is what counts here, not what the screens show. */
jest.mock('../navigation/routes', () => {
  const actual = jest.requireActual<typeof import('../navigation/routes')>('../navigation/routes');
  const routes = Object.entries(actual.routes).map(([name, route]) => [
    name,
    { ...route, component: () => null },
  ]);
  return { ...actual, routes: Object.fromEntries(routes) };
});

beforeEach(() => {
  // Tabs, their first screens and the drawer share names, which the navigator warns about.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

async function follow(role: 'user' | 'service', from: 'drawer' | 'push', data: unknown) {
  store.dispatch(setUser({ role, email: 'a@example.com' }));
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  );
  await act(async () => {});
  await act(async () => openNotification(from, data as NotificationData));
  return { place: whereabouts(), params: navigationRef.getCurrentRoute()?.params };
}

const HOME = 'Browse: Home: Home';
const dashboard = (screen: string) => `Browse: MyVehiclesStack: MyVehicles > ${screen}`;
const onTop = (screen: string) => `${HOME} > ${screen}`;

test.each<['drawer' | 'push', NotificationData, string, object]>([
  [
    'drawer',
    { type: 'Order', orderId: 'o1', orderDate: 5 },
    onTop('NewOrder'),
    { orderId: 'o1', orderDate: 5 },
  ],
  ['push', { type: 'Order', id: 'o1', date: '5' }, onTop('NewOrder'), { orderId: 'o1', orderDate: 5 }],
  ['drawer', { type: 'MyVehicles' }, dashboard('Selling'), { index: 1, sold: 'false', visible: 'true' }],
  ['push', { type: 'MyVehicles' }, dashboard('Selling'), { index: 1 }],
  [
    'drawer',
    { type: 'Offer', offerId: 't1', userType: 'Buyer' },
    dashboard('ChatBox'),
    { id: 't1', userType: 'Buyer' },
  ],
  ['push', { type: 'ChatBox', offerId: 't1' }, onTop('ChatBox'), { id: 't1' }],
  ['drawer', { type: 'OffersTab', offerId: 't1' }, dashboard('ChatBox'), { id: 't1' }],
  ['push', { type: 'OffersTab', carId: 'c1' }, dashboard('OffersTab'), { item: { carId: 'c1' } }],
  ['drawer', { type: 'Bids', carId: 'c1' }, onTop('CarBids'), { carId: 'c1', type: 'Selling' }],
  ['push', { type: 'Test Drive', id: 'd1' }, dashboard('TestDriveDetails'), { driveId: 'd1' }],
  [
    'push',
    { type: 'Certification', userType: 'certifier', carId: 'c1' },
    dashboard('AddCondtionsTab'),
    { carId: 'c1' },
  ],
  ['push', { type: 'Certification', userType: 'user' }, dashboard('CertifierScreen'), {}],
  ['drawer', { type: 'Certification', userType: 'dealer', carId: 'c1' }, HOME, {}],
  [
    'drawer',
    { type: 'Certification Successful', userType: 'user' },
    dashboard('CertifiedScreen'),
    { tabName: 'completed' },
  ],
  ['push', { type: 'CAR_EVENT_ADD', eventId: 'e1' }, dashboard('EventDetails'), { type: 'seller', id: 'e1' }],
  [
    'drawer',
    { type: 'Booked Slot', userType: 'buyer', invoiceId: 'i1' },
    dashboard('SlotDetails'),
    { invoiceId: 'i1' },
  ],
  ['drawer', { type: 'lead', id: 'l1' }, onTop('LeadDetails'), { id: 'l1' }],
  ['push', { type: 'lead', id: 'l1' }, dashboard('DealerLeads'), { index: 0 }],
  ['drawer', { type: 'Dealer' }, 'Browse: Sign In: Menu', {}],
  ['push', { type: 'Dealer' }, HOME, {}],
  ['drawer', { type: 'News', carId: 'c1' }, onTop('CarUpload'), { carId: 'c1' }],
  ['push', { type: 'News', carId: 'c1' }, HOME, {}],
])('from the %s, %j leads to %s', async (from, data, place, params) => {
  const opened = await follow('user', from, data);
  expect(opened.place).toBe(place);
  expect(opened.params ?? {}).toMatchObject(params);
});

test.each([
  [{ type: 'ChatBox', offerId: 't1' }, 'Browse: MyServicesStack: MyServices > ChatBox'],
  [{ type: 'Test Drive', id: 'd1' }, 'Browse: MyServicesStack: MyServices > TestDriveDetails'],
  [{ type: 'MyVehicles' }, HOME],
])('for a provider of services, %j leads to %s', async (data, place) => {
  expect((await follow('service', 'drawer', data)).place).toBe(place);
});

test.each([
  null,
  'text',
  { type: 'ChatBox' },
  { type: 'Order' },
  { type: 'valueOf' },
  { type: 'CarUpload', carId: { a: 1 } },
  { type: { a: 1 }, carId: '' },
])('%j opens nothing', async (data) => {
  expect((await follow('user', 'drawer', data)).place).toBe(HOME);
});

test('nothing leads off the page that asks for a new sign-in', async () => {
  await follow('user', 'drawer', {});
  await act(async () => void store.dispatch(signInEnded()));
  await act(async () => askSignIn());
  const tell = jest.spyOn(toasts, 'errorToast');
  await act(async () => openNotification('drawer', { type: 'MyVehicles' }));
  expect(whereabouts()).toBe(onTop('Login'));
  expect(tell).toHaveBeenCalledWith('Your sign-in has ended. Please sign in again.');
});
