import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ToastHost } from '@/components/overlays/ToastHost';
import { moveWhen } from '@/shell/moveWhen';
import { askSignIn, navigate, openTab, resetTab } from '@/shell/navigation';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { setUser, signInEnded } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress as press, findAndType as type } from '@/testing/press';
import { whereabouts } from '@/testing/whereabouts';

import { AppNavigator } from './navigation/AppNavigator';

/** Only the sign-in screens count here. */
jest.mock('./navigation/routes', () => {
  const actual = jest.requireActual<typeof import('./navigation/routes')>('./navigation/routes');
  const routes = Object.entries(actual.routes).map(([name, route]) => [
    name,
    ['Login', 'LoginEmail', 'ResetPass', 'Signup'].includes(name)
      ? route
      : { ...route, component: () => null },
  ]);
  return { ...actual, routes: Object.fromEntries(routes) };
});

const { network, answer } = useLocalServer();

/** The server's answers wait until the returned function lets them go. */
function holdAnswers() {
  const send = global.fetch;
  let letGo = () => {};
  const allowed = new Promise<void>((resolve) => (letGo = resolve));
  global.fetch = (...request) => allowed.then(() => send(...request));
  return letGo;
}

async function byPhone(number: string, dealerName?: string) {
  await type('Phone Number', number);
  await press('Get OTP');
  await type('OTP', '1234');
  if (dealerName) {
    fireEvent.press(screen.getByRole('radio', { name: 'Dealer' }));
    await type('Dealer Name*', dealerName);
  }
  await press('Confirm');
}

async function byPassword(emailOrId: string) {
  await press('More Sign In Options');
  await type('Email Address/User ID', emailOrId);
  await type('Password', 'Vantrel@123');
  await press('Sign In');
}

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  render(
    <Provider store={store}>
      <AppNavigator />
      <ToastHost />
    </Provider>,
  );
  await act(async () => {});
});
afterEach(() => signOut());

test.each([
  ['a known dealer, by phone', () => byPhone('9000000004'), 'Home: Home'],
  ['a new dealer, by phone', () => byPhone('9000000012', 'Deccan'), 'MyVehiclesStack: MyVehicles'],
  ['an e-mail address', () => byPassword('dealer@example.com'), 'Home: Home'],
  ["a dealer's user ID", () => byPassword('VTLD1004'), 'MyVehiclesStack: MyVehicles'],
])('%s leads to the right tab', async (_, signIn, place) => {
  await act(async () => openTab('Sign In'));
  await signIn();
  await waitFor(() => expect(store.getState().user.user?.role).toBe('dealer'));
  await waitFor(() => expect(whereabouts()).toBe(`Browse: ${place}`));
});

test('whoever has left the form when the answer comes stays there', async () => {
  await act(async () => openTab('Sign In'));
  const letGo = holdAnswers();
  await byPassword('VTLD1004');
  await act(async () => openTab('Sell'));
  letGo();
  await waitFor(() => expect(store.getState().user.user?.role).toBe('dealer'));
  await act(async () => jest.advanceTimersByTime(3000));
  expect(whereabouts()).toBe('Browse: Sell: Sell');
});

test('two presses before the button is drawn again send one request', async () => {
  await act(async () => openTab('Sign In'));
  await type('Phone Number', '+91 90000 00001');
  await press('Get OTP');
  await type('OTP', '1234');
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  act(() => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  await waitFor(() => expect(store.getState().user.user?.number).toBe('9000000001'));
  expect(network.requests.filter((request) => request === 'POST auth/login')).toHaveLength(2);
});

test('what has started the app waits for the user’s own tabs, and not for somebody who has gone elsewhere', async () => {
  const open = () => resetTab('MyVehiclesStack', { name: 'MyVehicles' }, { name: 'Bids' });
  const ofUser = ({ user }: ReturnType<typeof store.getState>) => user.user !== null;
  moveWhen(ofUser, open);
  expect(whereabouts()).toBe('Browse: Home: Home');
  await act(async () => void store.dispatch(setUser({ role: 'dealer' })));
  expect(whereabouts()).toBe('Browse: MyVehiclesStack: MyVehicles > Bids');

  await act(() => signOut());
  moveWhen(ofUser, open);
  await act(async () => openTab('Sell'));
  await act(async () => void store.dispatch(setUser({ role: 'dealer' })));
  expect(whereabouts()).toBe('Browse: Sell: Sell');
});

test.each([
  ['by phone', 'Sell', 'Sell', 'Sell', () => byPhone('9000000012', 'Deccan')],
  ['by password', 'Sell', 'Sell', 'Sell', () => byPassword('VTLD1004')],
  ['on the tab of the sign-in itself', 'Sign In', 'Login', 'Menu', () => byPassword('VTLD1004')],
] as const)('%s, the user is back where the sign-in was asked for', async (_, tab, before, after, signIn) => {
  await act(async () => openTab(tab));
  await act(async () => navigate('Help'));
  await act(async () => askSignIn());
  expect(whereabouts()).toBe(`Browse: ${tab}: ${before} > Help > Login`);
  await signIn();
  await waitFor(() => expect(whereabouts()).toBe(`Browse: ${tab}: ${after} > Help`));
  await act(async () => jest.advanceTimersByTime(3000));
  expect(whereabouts()).toBe(`Browse: ${tab}: ${after} > Help`);
});

test('a phone signs in with the code that was sent last; failures keep what was typed', async () => {
  await act(async () => openTab('Sign In'));
  await type('Phone Number', '900000001');
  await press('Get OTP');
  expect(network.requests).toEqual([]);

  network.down = true;
  await type('Phone Number', '9000000001');
  fireEvent.press(screen.getByRole('button', { name: 'Get OTP' }));
  fireEvent.press(screen.getByRole('button', { name: 'Get OTP' }));
  await screen.findByText("Couldn't login");
  expect(network.requests).toEqual(['POST auth/login']);

  network.down = false;
  await press('Get OTP');
  await type('OTP', '4321');
  await press('Confirm');
  await screen.findByText('Invalid OTP');
  expect(screen.getByLabelText('OTP')).toHaveProp('value', '4321');

  act(() => jest.advanceTimersByTime(60_000));
  await press('Resend OTP');
  await screen.findByText('Resend OTP in 60 seconds');
  // Without its answer a code is used up: another one can be had at once.
  await answer('POST auth/login', 504, {}, 1, true);
  await type('OTP', '1234');
  await press('Confirm');
  await press('Resend OTP');
  await screen.findByText('Resend OTP in 60 seconds');
  expect(screen.getByLabelText('OTP')).toHaveProp('value', '');
  await type('OTP', '1234');
  await press('Confirm');
  await waitFor(() => expect(store.getState().user.user?.number).toBe('9000000001'));
});

test('a password is reset with the code that was sent last, and leads back to the first form', async () => {
  await act(async () => openTab('Sign In'));
  await act(async () => navigate('ResetPass', { otp_id: 'void by now', email: 'buyer@example.com' }));
  await type('Code', '123456');
  await type('Password', 'Changed@123');
  await type('Confirm Password', 'Changed@123');
  await press('Reset Password');
  await screen.findByText('Invalid OTP');

  await press('Resend Verification Code');
  await screen.findByText('Successfully sent code');
  await press('Reset Password');
  await screen.findByText('Password has been reset.');
  expect(whereabouts()).toBe('Browse: Sign In: Login');
});

test('a service signs up with its name, once it has accepted the terms, though the answer gets lost', async () => {
  await act(async () => openTab('Sign In'));
  await act(async () => navigate('Signup'));
  fireEvent.press(await screen.findByRole('radio', { name: 'Service' }));
  await type('Email Address*', 'wash@example.com');
  await type('Phone Number*', '9876512345');
  await type('Password*', 'Vantrel@123');
  await type('Confirm Password*', 'Vantrel@123');
  await press('Create Account');
  screen.getByText('Service Name is required');
  await type('Service Name*', 'Wash & Go');
  await press('Create Account');
  screen.getByText('Please accept our terms and conditions to sign up');
  expect(network.requests).not.toContain('POST auth');

  fireEvent.press(screen.getByRole('checkbox', { name: 'Agree to the terms' }));
  await answer('POST auth', 504, {}, 1, true);
  await answer('POST auth/login', 504, {});
  await press('Create Account');
  await screen.findByText('Something went wrong');
  // The account has the first number.
  await type('Phone Number*', '9876512346');
  await press('Create Account');
  await screen.findByText(/already/);
  await type('Phone Number*', '9876512345');
  await press('Create Account');
  await waitFor(() => expect(whereabouts()).toBe('Browse: Browse: Browse'));
  await waitFor(() =>
    expect(store.getState().user.user).toMatchObject({ role: 'service', dealerName: 'Wash & Go' }),
  );
});

test('a correct sign-in whose record can’t be read at first says so, and ends well', async () => {
  await act(async () => openTab('Sign In'));
  await answer('GET user', 500, {});
  await byPassword('dealer@example.com');
  await screen.findByText("You're signed in, but your account couldn't be loaded");
  expect(store.getState().user.user).toBeNull();
  await waitFor(() => expect(store.getState().user.user?.role).toBe('dealer'));

  // Meanwhile, the record of the sign-in that has ended is still there.
  await act(async () => void store.dispatch(signInEnded()));
  await act(async () => askSignIn());
  await answer('GET user', 500, {});
  await byPassword('dealer@example.com');
  await waitFor(() => expect(whereabouts()).not.toContain('Login'));
  expect(store.getState().user.ended).toBe(false);
});
