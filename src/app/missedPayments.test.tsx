import { act, renderHook } from '@testing-library/react-native';

import { askRegistration } from '@/kits/cars/registration';
import { buyOnce } from '@/kits/orders/purchase/buyOnce';
import { topUp, UnknownOutcome } from '@/kits/payments/topUp';
import { payOnPage } from '@/kits/plans/startPayment';
import { systemAlert } from '@/platform/systemAlert';
import { navigationRef } from '@/shell/navigation';
import { store, type StoreState } from '@/store';
import { clearRcDetailsAction } from '@/store/payments';
import { paymentPageShown, paymentReported, paymentStarted, type Purchase } from '@/store/purchases';
import { mergeUser, signOut } from '@/store/session';
import { getUserRequest, loginRequest, signInEnded } from '@/store/user';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';
import * as toasts from '@/utils/toasts';

import { carId, eventId } from '../../server/seeds/ids';
import { callerOf } from '../../server/testing';
import { useMissedPayments } from './missedPayments';

jest.mock('@/shell/moveWhen', () => ({ moveWhen: (_: unknown, move: () => void) => move() }));
jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const { answer, control, network, server } = useLocalServer();
const told = jest.spyOn(toasts, 'successToast').mockImplementation();
beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  await signOut();
  jest.useRealTimers();
});

const decide = (decision: string) => jest.mocked(systemAlert).mockResolvedValueOnce(decision);

/** Gives the address of the gateway's page, if it opens. */
async function openPage(purchase: Purchase) {
  store.dispatch(paymentPageShown(null));
  await payOnPage(purchase);
  return store.getState().purchases.page?.url ?? '';
}

async function end(page: string, status: 'success' | 'failed') {
  await control('pay', { id: new URL(page).searchParams.get('id'), status });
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
    { type: 'bids_increment', carId: carId(11) },
    'You Got More Bids',
    ({ payments }) => payments.getMoreBidsPayment,
  ],
  [
    'buyer',
    { type: 'bid_token', carId: carId(14), slotDay: 'tomorrow', slotTime: '11:00 AM' },
    'Booking Successfully',
    ({ payments }) => payments.bookNowPayment,
  ],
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
  [
    'buyer',
    { type: 'auctionEvent', eventId: eventId(1) },
    'Event Joined Successfully',
    ({ ui }) => ui.closePhonepayPopup,
  ],
  ['seller', { type: 'boost', ...car }, 'Car Promoted Succesfully', ({ purchases }) => purchases.grants],
  [
    'seller',
    { type: 'certified', ...car },
    'Certifier Intiated Successfully',
    ({ purchases }) => purchases.grants,
  ],
];

const card = { cardNumber: '4111 1111 1111 1111', month: '12', year: '30', cvc: '987' };

/** The app was closed, and begins with an empty store. */
async function restart(account: string) {
  await signOut();
  await signIn(`${account}@example.com`);
  await act(() => jest.advanceTimersByTimeAsync(4000));
}

describe.each([
  ['coming back', comeBack],
  ['a restart', restart],
])('after %s', (_, begin) => {
  test.each(cases)('%s learns that %j was paid', async (account, purchase, text, signal) => {
    renderHook(useMissedPayments);
    await signIn(`${account}@example.com`);
    const page = await openPage(purchase);
    await begin(account);
    expect(store.getState().purchases.payments).toHaveLength(1);

    await end(page, 'success');
    const before = signal(store.getState());
    told.mockClear();
    await begin(account);
    expect(told.mock.calls.flat().filter((said) => said !== 'Logged In Successfully')).toEqual([text]);
    expect(signal(store.getState())).not.toBe(before);
    expect(store.getState().purchases.payments).toEqual([]);
    await begin(account);
    expect(store.getState().purchases.payments).toEqual([]);
  });
});

test('a page that was left unpaid opens again, also after a restart; from then on the user is asked', async () => {
  const plan = { type: 'boost', ...car };
  renderHook(useMissedPayments);
  await signIn('seller@example.com');
  const page = await openPage(plan);
  await restart('owner');
  expect(store.getState().purchases.payments).toEqual([]);
  await restart('seller');
  expect(await openPage(plan)).toBe(page);

  decide('Cancel');
  expect(await openPage(plan)).toBe('');
  decide('Pay again');
  expect(await openPage(plan)).toMatch(/pay/);
  jest.setSystemTime(Date.now() + 10 * 60_000);
  expect(await openPage(plan)).toMatch(/pay/);
  expect(systemAlert).toHaveBeenCalledTimes(2);
});

test.each<[string, Purchase, Purchase]>([
  [
    'smalldealer',
    { type: 'dealer_wallet', subType: 'dealer_wallet', amount: '500' },
    { type: 'dealer_wallet', subType: 'dealer_wallet', amount: '700' },
  ],
  [
    'buyer',
    { type: 'bid_token', carId: carId(14), slotDay: 'tomorrow', slotTime: '11:00 AM' },
    { type: 'bid_token', carId: carId(14), slotDay: 'tomorrow', slotTime: '12:00 PM' },
  ],
])('%s leaves the page for %j and gets one for %j, without a question', async (account, left, next) => {
  jest.mocked(systemAlert).mockClear();
  await signIn(`${account}@example.com`);
  const page = await openPage(left);
  expect(await openPage(next)).not.toBe(page);
  expect(await openPage(next)).toMatch(/pay/);
  expect(systemAlert).not.toHaveBeenCalled();
});

test('whoever signs out before the page to pay on has come doesn’t get it', async () => {
  await signIn('seller@example.com');
  const page = openPage({ type: 'boost', ...car });
  await signOut();
  await expect(page).rejects.toThrow('signed out');
  expect(store.getState().purchases.payments).toEqual([]);
});

test('what one user is asked isn’t paid for by the next', async () => {
  const plan = { type: 'boost', ...car };
  await signIn('seller@example.com');
  store.dispatch(paymentStarted(plan));
  jest.mocked(systemAlert).mockImplementationOnce(async () => {
    await signOut();
    await signIn('dealer@example.com');
    return 'Pay again';
  });
  await expect(openPage(plan)).rejects.toThrow('signed out');
});

test('a card that is charged after the app has given up is told of, and not charged again meanwhile', async () => {
  renderHook(useMissedPayments);
  await signIn('smalldealer@example.com');
  const add = () =>
    topUp(store.getState().user.user!, { cardDetails: card, cardName: 'IMRAN', cardMoney: '500' });
  const sent = () => network.requests.filter((request) => request === 'POST buy/balance').length;
  await answer('POST buy/balance', 504, {});
  await expect(add()).rejects.toThrow(UnknownOutcome);
  await restart('smalldealer');
  decide('Cancel');
  await add();
  expect(sent()).toBe(1);

  told.mockClear();
  const { respond, signIn: tokenOf } = callerOf(server);
  await respond('POST', 'buy/balance', { token: await tokenOf('smalldealer'), body: { cardMoney: '500' } });
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(told.mock.calls).toEqual([['Balance Added Successfully']]);
  await add();
  expect(sent()).toBe(2);

  await answer('POST buy/balance', 504, {});
  await expect(add()).rejects.toThrow(UnknownOutcome);
  store.dispatch(signInEnded());
  network.requests = [];
  await act(() => jest.advanceTimersByTimeAsync(10 * 60_000));
  expect(network.requests).toEqual([]);
  await add();
  expect(sent()).toBe(1);
});

test('the greeting after a sign-in doesn’t hide that a card was charged meanwhile', async () => {
  renderHook(useMissedPayments);
  await signIn('smalldealer@example.com');
  await answer('POST buy/balance', 504, {});
  const order = { cardDetails: card, cardName: 'IMRAN', cardMoney: '500' };
  await expect(topUp(store.getState().user.user!, order)).rejects.toThrow(UnknownOutcome);
  await signOut();
  const { respond, signIn: tokenOf } = callerOf(server);
  await respond('POST', 'buy/balance', { token: await tokenOf('smalldealer'), body: { cardMoney: '500' } });
  const typed = { email: 'smalldealer@example.com', password: 'Vantrel@123' };
  store.dispatch(loginRequest({ type: 'auth', ...typed, deviceTokens: [] }));
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(told).toHaveBeenCalledWith('Logged In Successfully');
  expect(told).toHaveBeenLastCalledWith('Balance Added Successfully');
});

test('a lookup that was asked for in vain isn’t asked for again after a restart', async () => {
  renderHook(useMissedPayments);
  await signIn('seller@example.com');
  await askRegistration('MH12AB1234');
  store.dispatch(paymentStarted({ type: 'rc_amount', vin: 'TS08EF1111' }));
  await comeBack();
  network.requests = [];
  await restart('seller');
  expect(network.requests).not.toContain('POST car/validate');
});

test('a lookup that is refused once it was paid for ends with a word, and once', async () => {
  renderHook(useMissedPayments);
  await signIn('seller@example.com');
  const complaint = jest.spyOn(toasts, 'errorToast');
  store.dispatch(paymentStarted({ type: 'rc_amount', vin: 'TS08EF1111' }));
  await answer('POST car/validate', 410, {});
  await comeBack();
  await comeBack();
  expect(complaint.mock.calls).toEqual([
    ["Couldn't get the details of TS08EF1111", 'If you have paid for them, ask the support.'],
  ]);
});

test('lookups that were paid for while the app was away are all shown, and asked for once each', async () => {
  renderHook(useMissedPayments);
  await signIn('guest9000000002@example.com');
  await askRegistration('MH12AB1234');
  const start = async (vin: string) => {
    const { base64Encoded } = (await askRegistration(vin)) as { base64Encoded: string };
    store.dispatch(paymentStarted({ type: 'rc_amount', vin }));
    return `http://pay?id=${JSON.parse(atob(base64Encoded)).orderId}`;
  };
  const pages = [await start('TS08EF1111'), await start('KA05MN2222')];
  await start('DL01XY3333');
  for (const page of pages) await end(page, 'success');

  network.requests = [];
  store.dispatch(backInTouch());
  await comeBack();
  await comeBack();
  const shown = () => store.getState().payments.rcDetails?.kycResult?.registrationNumber;
  expect(shown()).toBe('TS08EF1111');
  store.dispatch(clearRcDetailsAction());
  expect(shown()).toBe('KA05MN2222');
  store.dispatch(clearRcDetailsAction());
  expect(shown()).toBeUndefined();
  expect(network.requests.filter((request) => request === 'POST car/validate')).toHaveLength(3);
});

test('a purchase that nobody could be asked about is told of once the app is back in touch', async () => {
  renderHook(useMissedPayments);
  await signIn('buyer@example.com');
  const bought = carId(2);
  await answer('GET buy/user', 200, []);
  await answer('GET buy/user', 500, {});
  await answer('POST buy/car', 504, {});
  await expect(buyOnce('buy/car', { carId: bought })).rejects.toThrow();
  told.mockClear();
  await comeBack();
  expect(told).not.toHaveBeenCalled();
  await answer('GET buy/user', 200, [{ orderId: 'new', date: 5, carId: bought }]);
  await comeBack();
  await comeBack();
  expect(told.mock.calls).toEqual([['Car Purchased!']]);
});

test.each([
  ['takes the place of its own checkout', carId(2), 'REPLACE'],
  ['leaves the checkout of another car', carId(3), 'NAVIGATE'],
])('a purchase that is found later %s', async (_, onView, move) => {
  renderHook(useMissedPayments);
  await signIn('buyer@example.com');
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest
    .spyOn(navigationRef, 'getCurrentRoute')
    .mockReturnValue({ key: '', name: 'DirectDeal', params: { id: onView } });
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  await answer('POST buy/car', 504, {});
  await expect(buyOnce('buy/car', { carId: carId(2) })).rejects.toThrow();
  await answer('GET buy/user', 200, [{ orderId: 'new', date: 5, carId: carId(2) }]);
  await comeBack();
  expect(dispatch.mock.lastCall).toEqual([expect.objectContaining({ type: move })]);
});

test('money that comes once is told of once, whichever way it was begun', async () => {
  renderHook(useMissedPayments);
  await signIn('smalldealer@example.com');
  const gateway = { type: 'dealer_wallet', subType: 'dealer_wallet', amount: '500' };
  await openPage(gateway);
  await answer('POST buy/balance', 504, {});
  const { user } = store.getState().user;
  const order = { cardDetails: card, cardName: 'IMRAN', cardMoney: '500' };
  decide('Pay again');
  await expect(topUp(user!, order)).rejects.toThrow(UnknownOutcome);
  told.mockClear();
  mergeUser(user!.email, { wallet_balance: user!.wallet_balance! + 500 });
  await comeBack();
  expect(told.mock.calls).toEqual([['Balance Added Successfully']]);
});

test('money that another device has added is no sign that a card was charged', async () => {
  renderHook(useMissedPayments);
  await signIn('smalldealer@example.com');
  await answer('POST buy/balance', 504, {});
  const user = store.getState().user.user!;
  const order = { cardDetails: card, cardName: 'IMRAN', cardMoney: '500' };
  await expect(topUp(user, order)).rejects.toThrow(UnknownOutcome);
  told.mockClear();
  store.dispatch(paymentReported('dealer', 'success'));
  mergeUser(user.email, { wallet_balance: user.wallet_balance! + 500 });
  await comeBack();
  expect(told).not.toHaveBeenCalled();
});

test('a payment that was given up or has failed changes nothing', async () => {
  renderHook(useMissedPayments);
  await signIn('smalldealer@example.com');
  await end(await openPage({ type: 'dealer_saver', subType: 'dealer' }), 'failed');
  await openPage({ type: 'dealer_wallet', subType: 'dealer_wallet', amount: '500' });
  told.mockClear();
  const { email, wallet_balance: before = 0 } = store.getState().user.user!;
  // By card.
  mergeUser(email, { wallet_balance: before + 2000 });
  await comeBack();
  expect(told).not.toHaveBeenCalled();
});
