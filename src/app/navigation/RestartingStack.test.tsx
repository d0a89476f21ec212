import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { QueryClientProvider } from '@tanstack/react-query';
import { Provider } from 'react-redux';

import { queryClient } from '@/api/queryClient';
import { finishIn, navigate, openInTab, openTab, resetTab } from '@/shell/navigation';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, findAndType } from '@/testing/press';
import { signIn } from '@/testing/signIn';
import { whereabouts } from '@/testing/whereabouts';

import { carId } from '../../../server/seeds/ids';
import { drawerItems } from '../drawer/items';
import { openNotification } from '../notificationPanel/destinations';
import { AppNavigator } from './AppNavigator';

/** Only the wizard counts here. */
jest.mock('./routes', () => {
  const actual = jest.requireActual<typeof import('./routes')>('./routes');
  const routes = Object.entries(actual.routes).map(([name, route]) => [
    name,
    name === 'CarUpload' ? route : { ...route, component: () => null },
  ]);
  return { ...actual, routes: Object.fromEntries(routes) };
});

useLocalServer();
afterEach(() => signOut());

const go = (move: () => void) => act(async () => move());
const renderApp = () =>
  render(
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AppNavigator />
      </QueryClientProvider>
    </Provider>,
  );

test('the side drawer leads to Home itself, whatever lay over it', async () => {
  renderApp();
  await go(() => navigate('MapsSearch'));
  await go(() => openTab('Sell'));
  const [home] = drawerItems(undefined).above;
  await go(() => home!.open());
  expect(whereabouts()).toBe('Browse: Home: Home');
});

async function typePrice(car: number) {
  await go(() => navigate('CarUpload', { carId: carId(car) }));
  await findAndPress('Price', 'tab');
  await findAndType('Set your price', '510001');
}

async function exit() {
  await screen.findByText(/^Are you sure/);
  await go(() => fireEvent.press(screen.getAllByRole('button', { name: 'Exit' }).at(-1)!));
}

test('a tab keeps what isn’t saved in it, and lets go of it when the user does', async () => {
  await signIn('seller@example.com');
  renderApp();
  await go(() => openTab('Sell'));
  await typePrice(8);
  await go(() => openNotification('push', { type: 'lead' }));
  expect(whereabouts()).toBe('Browse: MyVehiclesStack: MyVehicles > DealerLeads');
  await go(() => finishIn('MyVehiclesStack', { name: 'MyVehicles' }));
  expect(whereabouts()).toBe('Browse: MyVehiclesStack: MyVehicles');
  // From the side drawer, which means the tab's first screen.
  await go(() => openInTab('Sell', 'Sell'));
  expect(whereabouts()).toBe('Browse: Sell: Sell > CarUpload');
  await findAndPress('Back to listing');
  expect(screen.getByLabelText('Set your price')).toHaveProp('value', '510001');

  await go(() => resetTab('Sell', { name: 'Sell' }));
  await exit();
  expect(whereabouts()).toBe('Browse: Sell: Sell');
});

test('a page with something over it comes into view to ask, and asks nothing where the move leads elsewhere', async () => {
  await signIn('seller@example.com');
  renderApp();
  await go(() => openTab('Sell'));
  await typePrice(8);
  await go(() => navigate('ChatBox', { id: '1' }));
  await go(() => finishIn('Browse', { name: 'Browse' }));
  expect(whereabouts()).toBe('Browse: Browse: Browse');
  await go(() => openTab('Sell'));
  expect(whereabouts()).toBe('Browse: Sell: Sell > CarUpload');
  expect(screen.queryByText(/^Are you sure/)).toBeNull();

  await typePrice(9);
  await go(() => navigate('ChatBox', { id: '1' }));
  await go(() => openInTab('Sell', 'Sell'));
  expect(whereabouts()).toBe('Browse: Sell: Sell > CarUpload > CarUpload');
  await exit();
  expect(whereabouts()).toBe('Browse: Sell: Sell > CarUpload');
  await exit();
  expect(whereabouts()).toBe('Browse: Sell: Sell');
});
