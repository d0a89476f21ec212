import { store } from '@/store';
import { paymentFor, paymentStarted } from '@/store/purchases';
import { logOut, setUser } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import * as toasts from '@/utils/toasts';

import { handleOrderEvent, tellPaid } from './orderEvents';

const { network } = useLocalServer();
const EMAIL = 'dealer@example.com';

const shown: string[] = [];
beforeEach(() => {
  jest.useFakeTimers();
  shown.length = 0;
  const show = (kind: string) => (title?: string, text?: string) =>
    void shown.push([kind, title, text].join(' ').trim());
  jest.spyOn(toasts, 'successToast').mockImplementation(show('✓'));
  jest.spyOn(toasts, 'errorToast').mockImplementation(show('✗'));
  store.dispatch(logOut());
  store.dispatch(setUser({ email: EMAIL, role: 'dealer' }));
});
afterEach(() => jest.useRealTimers());

const receive = (message: object | string) =>
  handleOrderEvent(typeof message === 'string' ? message : JSON.stringify(message), EMAIL);
const notificationLoads = () =>
  network.requests.filter((request) => request.includes('notifications?')).length;

test.each([
  [{ type: 'dealer_subscribe', status: 'pending' }, 2000, '✓ Processing'],
  [{ type: 'dealer_subscribe', status: 'success', badge: 'dealer_free' }, 2000, '✓ Unsubscribed Succesfully'],
  [{ type: 'serviceProvider', status: 'success' }, 3000, '✓ Subscribed Succesfully'],
  [{ type: 'paymentCar', status: 'failed' }, 2000, '✗ Failed To Promoted Car'],
  [{ type: 'bids_increment', status: 'success' }, 2000, '✓ You Got More Bids'],
  [{ type: 'vehicleHistory', success: false, message: 'No report' }, 0, '✗ error No report'],
  [{ type: 'car-media-edit', success: true, message: { no: 'text' } }, 0, '✓ success'],
  [{ type: 'dealer_subscribe', status: 'success', user: 'no record' }, 2000, '✓ Subscribed Succesfully'],
])('%j is told after %i ms: %s', (message, delay, toast) => {
  receive(message);
  if (delay > 0) {
    jest.advanceTimersByTime(delay - 1);
    expect(shown).toEqual([]);
    jest.advanceTimersByTime(1);
  }
  expect(shown).toEqual([toast]);
});

test('a paid plan reaches its own user only', () => {
  const paid = {
    type: 'dealer_subscribe',
    status: 'success',
    user: { subscriptionType: 'dealer_saver', role: 7 },
  };
  receive(paid);
  jest.advanceTimersByTime(2000);
  expect(store.getState().user.user).toEqual({
    email: EMAIL,
    role: 'dealer',
    subscriptionType: 'dealer_saver',
  });

  receive(paid);
  store.dispatch(logOut());
  store.dispatch(setUser({ email: 'other@example.com' }));
  shown.length = 0;
  jest.advanceTimersByTime(2000);
  expect(shown).toEqual([]);
  expect(store.getState().user.user).toEqual({ email: 'other@example.com' });
});

test('what the app finds paid leads nowhere once its event has', () => {
  store.dispatch(paymentStarted({ type: 'test_drive', carId: 'c1' }));
  const [payment] = store.getState().purchases.payments;
  tellPaid(payment!, { id: 'd1' }, EMAIL);
  receive({ type: 'test_drive', status: 'success', id: 'd1' });
  const opened = store.getState().ui.closeTestDrivePopup;
  jest.advanceTimersByTime(3000);
  expect(store.getState().ui.closeTestDrivePopup).toBe(opened);
  expect(shown).toEqual(['✓ Test Drive Booked Successfully']);
});

test('a failure doesn’t end the next try, though it’s told of later', () => {
  const plan = { type: 'dealer_saver', subType: 'dealer' };
  store.dispatch(paymentStarted(plan, 'one'));
  receive({ type: 'dealer_subscribe', status: 'failed' });
  expect(paymentFor(store.getState().purchases, plan)).toBeUndefined();
  store.dispatch(paymentStarted(plan, 'two'));
  jest.advanceTimersByTime(2000);
  expect(shown).toEqual(['✗ Failed To Subscribed']);
  expect(paymentFor(store.getState().purchases, plan)?.url).toBe('two');
});

test.each(['dealer_subscribe', 'serviceProvider', 'dealer'])(
  'after a paid "%s" the user’s record is read again',
  async (type) => {
    receive({ type, status: 'success' });
    await jest.advanceTimersByTimeAsync(3000);
    expect(network.requests).toContain('GET user');
  },
);

test('the first page of notifications follows four seconds later, but for these', async () => {
  for (const silent of [
    'no JSON',
    '[1]',
    { type: 'verifyUser' },
    { type: 'car-media-edit', paymentError: 'x' },
  ]) {
    receive(silent);
  }
  await jest.advanceTimersByTimeAsync(5000);
  expect(shown).toEqual([]);
  expect(notificationLoads()).toBe(0);

  receive({ type: 'unheard of' });
  await jest.advanceTimersByTimeAsync(3999);
  expect(notificationLoads()).toBe(0);
  await jest.advanceTimersByTimeAsync(1);
  expect(notificationLoads()).toBe(1);
});
