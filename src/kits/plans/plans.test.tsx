import { StackActions } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import sdk from 'react-native-phonepe-pg';

import type { PlanItem } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { systemAlert } from '@/platform/systemAlert';
import { navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { dealerSubscribedAction } from '@/store/payments';
import { carPlanPaid, paymentReported, paymentStarted } from '@/store/purchases';
import { signOut } from '@/store/session';
import { getCombinedListRequest } from '@/store/subscriptions';
import { setUser } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../server/seeds/ids';
import { PlanGate } from './PlanGate';
import { ServiceSubscription } from './ServiceSubscription';
import { payFor, startPayment } from './startPayment';
import { usePlanPurchase } from './usePlanPurchase';
import { UserSubscription } from './UserSubscription';

jest.mock('react-native-phonepe-pg', () => ({
  __esModule: true,
  default: {
    init: jest.fn(async () => true),
    startTransaction: jest.fn(async () => ({ status: 'SUCCESS' })),
  },
}));

jest.mock('@/platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const { network, answer, control } = useLocalServer();
beforeEach(() => jest.clearAllMocks());
afterEach(() => signOut());

const payments = () => network.requests.filter((request) => request.startsWith('GET payments/key'));
const plan = (name: string) => screen.findByRole('radio', { name });

interface Gated {
  item: PlanItem;
  car: { carId: string; badges: string[] };
}

/** Opens a screen that needs a plan with this item, about one of the seller's cars, on top of those already open. */
const openGate = (item: PlanItem, badges: string[] = [], number = 3) =>
  act(() =>
    navigationRef.dispatch(StackActions.push('Tested', { item, car: { carId: carId(number), badges } })),
  );

/** How many of the opened screens show what is behind their gate. */
const behindGates = () =>
  screen.queryAllByText(/Behind the gate/).map((text) => text.props.children.join(''));

async function start(account: string) {
  await signIn(`${account}@example.com`);
  renderScreen(({ route }: { route: { params: Partial<Gated> } }) => {
    const { item, car } = route.params;
    if (!item) return <Text>Start</Text>;
    return (
      <PlanGate item={item} car={car}>
        <Text>Behind the gate of {car?.carId}</Text>
      </PlanGate>
    );
  });
  act(() => void store.dispatch(getCombinedListRequest()));
}

/** Buys a plan at the gate that is open, up to the gateway's app. */
async function buy(name: string) {
  const before = jest.mocked(sdk.startTransaction).mock.calls.length;
  fireEvent.press(await plan(name));
  press('Continue');
  await waitFor(() => expect(sdk.startTransaction).toHaveBeenCalledTimes(before + 1));
}

const report = (event: UnknownAction) => act(async () => void store.dispatch(event));

test('a dealer comes in once the plan includes it, not when a payment has merely been reported', async () => {
  await start('smalldealer');
  openGate('bids');
  const free = await plan('Dealer Free');
  expect(free).toBeChecked();
  expect(free).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();

  await buy('Dealer Saver');
  await report(paymentReported('dealer_subscribe', 'pending'));
  press('Continue');
  await waitFor(() => expect(systemAlert).toHaveBeenCalledTimes(1));
  expect(payments()).toEqual(['GET payments/key?type=dealer_saver&subType=dealer&mobile=true']);

  await report(dealerSubscribedAction());
  expect(behindGates()).toEqual([]);
  await report(setUser({ subscriptionType: 'dealer_saver' }));
  expect(behindGates()).toHaveLength(1);
});

test('a seller is offered the plans that open the screen, and comes in with the one that was paid', async () => {
  await start('seller');
  openGate('bids', ['boost'], 1);
  expect(await plan('Popular')).toBeChecked();
  expect(screen.getByRole('radio', { name: 'Featured' })).toBeDisabled();
  expect(screen.getAllByText('₹999')).toHaveLength(2); // sub total, total

  await buy('Popular');
  expect(payments()).toEqual([`GET payments/key?type=diamond&carId=${carId(1)}&subType=car&mobile=true`]);
  await report(carPlanPaid({ badge: 'diamond', carId: carId(1) }));
  expect(behindGates()).toHaveLength(1);

  openGate('bids', [], 21);
  await plan('Popular');
  expect(screen.queryByRole('radio', { name: 'Featured' })).toBeNull();
});

test('what was paid for one car opens no other, and counts wherever that car is shown', async () => {
  await start('seller');
  openGate('offers', [], 3);
  await buy('Featured');
  press('Close');
  openGate('offers', [], 21);
  await plan('Featured');
  await report(carPlanPaid({ badge: 'boost', carId: carId(3) }));
  expect(behindGates()).toEqual([]);
  press('Close');
  openGate('offers', [], 3);
  expect(behindGates()).toEqual([`Behind the gate of ${carId(3)}`]);
});

test('a payment that was given up counts for nothing when another car gets the same plan elsewhere', async () => {
  await start('seller');
  openGate('offers', [], 3);
  await buy('Featured');
  jest.useFakeTimers();
  await report(carPlanPaid({ badge: 'boost' }));
  await act(() => jest.advanceTimersByTimeAsync(6000));
  jest.useRealTimers();
  expect(behindGates()).toEqual([]);
  expect(store.getState().purchases.payments).toHaveLength(1);
});

test('a plan that the server shows late is there a little later', async () => {
  await start('seller');
  openGate('offers', [], 3);
  await buy('Featured');
  await report(paymentStarted({ type: 'boost', carId: carId(21), subType: 'car' }));
  jest.useFakeTimers();
  await report(paymentReported('paymentCar', 'success'));
  await report(carPlanPaid({ badge: 'boost' }));
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(behindGates()).toEqual([]);
  await answer('GET car', 200, { Item: { badges: ['boost'] } });
  await answer('GET car', 200, { Item: { badges: [] } });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  expect(behindGates()).toHaveLength(1);
});

test('with the same plan on its way for two cars, the one that has it counts', async () => {
  await start('seller');
  openGate('offers', [], 3);
  await buy('Featured');
  openGate('offers', [], 21);
  await buy('Featured');
  await answer('GET car', 200, { Item: { badges: [] } });
  await answer('GET car', 200, { Item: { badges: ['boost'] } });
  await report(carPlanPaid({ badge: 'boost' }));
  await waitFor(() => expect(behindGates()).toEqual([`Behind the gate of ${carId(21)}`]));
});

test('only the gate on top shows its sheet, and closing that leaves its own screen', async () => {
  await start('seller');
  openGate('offers');
  await plan('Featured');
  act(() => navigationRef.dispatch(StackActions.push('Tested')));
  expect(screen.queryByText('Upgrade Your Car')).toBeNull();
  act(() => navigationRef.goBack());
  const close = await screen.findByRole('button', { name: 'Close' });
  act(() => {
    fireEvent.press(close);
    fireEvent.press(close);
  });
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test('a private seller whose car is missing is told so, while others need none', async () => {
  await start('seller');
  const openWithout = () =>
    act(() => navigationRef.dispatch(StackActions.push('Tested', { item: 'offers' })));
  openWithout();
  await screen.findByText('Something went wrong');
  await act(async () => void store.dispatch(setUser({ role: 'service' })));
  openWithout();
  expect(behindGates()).not.toEqual([]);
});

test('plans that failed to load are asked for again', async () => {
  await answer('GET subscriptions/combined', 500, {});
  await start('dealer');
  openGate('bids');
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(behindGates()).toHaveLength(1));
});

test.each([
  ['smalldealer', 'Dealer Saver', 'Something went wrong'],
  ['seller', 'Popular', 'Not for this car'],
])('%s is told of a refused payment, and can try again', async (account, name, text) => {
  await answer('GET payments/key', 400, { error: 'Not for this car' });
  await start(account);
  openGate('bids', [], 1);
  fireEvent.press(await plan(name));
  press('Continue');
  await screen.findAllByText(text);
  expect(sdk.startTransaction).not.toHaveBeenCalled();
  press('Continue');
  await waitFor(() => expect(sdk.startTransaction).toHaveBeenCalledTimes(1));
});

const sends = (base64Encoded?: string) => () =>
  answer('GET payments/key', 200, { success: true, checksum: 'c', base64Encoded });

test.each([
  ['of the newer kind', async () => {}, 'SDK'],
  ['of the older kind', () => control('dialect', { name: 'loose' }), 'page'],
  ['without a token', sends(btoa('{"orderId":"O1","paymentMode":{}}')), 'page'],
  ['that nobody can read', sends('PG'), 'page'],
  ['that is missing', sends(), 'page'],
])('a payment request %s is paid for', async (_, prepare, way) => {
  await prepare();
  await signIn('smalldealer@example.com');
  const purchase = { type: 'dealer_saver', subType: 'dealer' };
  await startPayment(purchase);
  const { payments: started, page } = store.getState().purchases;
  expect(started).toMatchObject([{ purchase }]);
  expect(page?.url).toEqual(way === 'page' ? expect.stringMatching('/ext/pay') : undefined);
  expect(sdk.startTransaction).toHaveBeenCalledTimes(way === 'SDK' ? 1 : 0);
});

test('a payment that has neither a request for the SDK nor a page has not begun', async () => {
  await signIn('smalldealer@example.com');
  await answer('GET payments/key', 200, { success: true }, 2);
  await expect(startPayment({ type: 'dealer_saver', subType: 'dealer' })).rejects.toThrow();
  expect(await payFor({ type: 'rc_amount', vin: 'TS08EF1111' }, { base64Encoded: 'PG' })).toBe(false);
  expect(store.getState().purchases.payments).toEqual([]);
});

test.each([
  ['seller', { badges: ['boost', 'certified'] }],
  ['certifier', { certifier: 'certifier@example.com' }],
])('a sheet with nothing to buy leads the %s on', async (account, plans) => {
  await signIn(`${account}@example.com`);
  const onClose = jest.fn();
  const car = { carId: carId(4), ...plans };
  renderScreen(function Host() {
    const purchase = usePlanPurchase('car', { car });
    return (
      <>
        <UIButton text="Finish" onPress={purchase.show} />
        <UserSubscription purchase={purchase} {...plans} onClose={onClose} />
      </>
    );
  });
  press('Finish');
  expect(await plan('Certified')).toBeChecked();
  press('Continue');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(payments()).toEqual([]);
});

test("a service provider's free plan closes the sheet without a payment", async () => {
  await signIn('provider@example.com');
  const onClose = jest.fn();
  renderScreen(function Host() {
    const purchase = usePlanPurchase('service');
    return (
      <>
        <UIButton text="Upgrade" onPress={purchase.show} />
        <ServiceSubscription purchase={purchase} onClose={onClose} />
      </>
    );
  });
  press('Upgrade');
  expect(await plan('Service Saver')).toBeChecked();
  press('Service Free', 'radio');
  press('Continue');
  expect(screen.queryByText('Subscribe For vantrel')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(payments()).toEqual([]);
});
