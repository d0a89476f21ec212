import { act, renderHook } from '@testing-library/react-native';

import * as toasts from '@/components/overlays/toasts';
import { askPaymentPage } from '@/kits/plans/startPayment';
import { store, type StoreState } from '@/store';
import type { Purchase } from '@/store/purchases';
import { signOut } from '@/store/session';
import { backInTouch } from '@/store/useReadAgain';
import { getUserRequest } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';

import { carId } from '../../server/seeds/ids';
import { useMissedPayments } from './missedPayments';

const { server } = useLocalServer();
const told = jest.spyOn(toasts, 'successToast').mockImplementation();
beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  await signOut();
  jest.useRealTimers();
});

async function end(page: string, status: 'success' | 'failed') {
  const body = JSON.stringify({ id: new URL(page).searchParams.get('id'), status });
  await server.fetch(new Request('http://localhost:4001/_standin/pay', { method: 'POST', body }));
  await jest.advanceTimersByTimeAsync(1000);
}

/** What all do when the app comes back, and the seconds after it. */
async function comeBack() {
  store.dispatch(backInTouch());
  store.dispatch(getUserRequest());
  await act(() => jest.advanceTimersByTimeAsync(4000));
}

const car = { carId: carId(3), subType: 'car' };
const cases: [string, Purchase, string, (state: StoreState) => unknown][] = [
  [
    'smalldealer',
    { type: 'dealer_saver', subType: 'dealer' },
    'Subscribed Succesfully',
    ({ payments }) => payments.dealerSubscribed,
  ],
  [
    'dealer',
    { type: 'dealer_wallet', subType: 'dealer_wallet', amount: '500' },
    'Added Money Succesfully',
    ({ payments }) => payments.dealerWalletAdded,
  ],
  ['seller', { type: 'boost', ...car }, 'Car Promoted Succesfully', ({ purchases }) => purchases.grants],
  [
    'seller',
    { type: 'certified', ...car },
    'Certifier Intiated Successfully',
    ({ purchases }) => purchases.grants,
  ],
];

test.each(cases)('%s learns after coming back that %j was paid', async (account, purchase, text, signal) => {
  renderHook(useMissedPayments);
  await signIn(`${account}@example.com`);
  const page = await askPaymentPage(purchase);
  await comeBack();
  expect(store.getState().purchases.open).toHaveLength(1);

  await end(page, 'success');
  const before = signal(store.getState());
  told.mockClear();
  await comeBack();
  expect(told.mock.calls).toEqual([[text]]);
  expect(signal(store.getState())).not.toBe(before);
  expect(store.getState().purchases.open).toEqual([]);
});

test('a payment that was given up or has failed changes nothing', async () => {
  renderHook(useMissedPayments);
  await signIn('smalldealer@example.com');
  await end(await askPaymentPage({ type: 'dealer_saver', subType: 'dealer' }), 'failed');
  told.mockClear();
  await comeBack();
  expect(told).not.toHaveBeenCalled();
});
