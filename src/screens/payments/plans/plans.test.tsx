import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import sdk from 'react-native-phonepe-pg';
import { useState } from 'react';
import { Text } from 'react-native';

import type { PlanItem, SubscriptionPlan } from '@/api/records';
import { publicApi } from '@/api/request';
import { UIButton } from '@/components/buttons/UIButton';
import { store } from '@/store';
import { updateCarBadges } from '@/store/cars';
import { dealerSubscribedAction } from '@/store/payments';
import { signOut } from '@/store/session';
import { addCombinedList } from '@/store/subscriptions';
import { setUser } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { PlanGate } from './PlanGate';
import { ServiceSubscription } from './ServiceSubscription';
import { usePlanPurchase } from './usePlanPurchase';

jest.mock('react-native-phonepe-pg', () => ({
  __esModule: true,
  default: {
    init: jest.fn(async () => true),
    startTransaction: jest.fn(async () => ({ status: 'SUCCESS' })),
  },
}));

const { network, answer } = useLocalServer();
beforeEach(() => jest.clearAllMocks());
afterEach(() => signOut());

const press = (role: 'button' | 'radio', name: string) => fireEvent.press(screen.getByRole(role, { name }));
const payments = () => network.requests.filter((request) => request.startsWith('GET payments/key'));
const plan = (name: string) => screen.findByRole('radio', { name });

/** A screen that needs a plan with this item, about the seller's car with these badges. */
async function openGate(account: string, item: PlanItem, badges: string[] = []) {
  await signIn(`${account}@example.com`);
  const { data } = await publicApi.get<{ data: SubscriptionPlan[] }>('subscriptions/combined');
  store.dispatch(addCombinedList(data));
  renderScreen(function Host() {
    const [car, setCar] = useState({ carId: carId(1), badges });
    return (
      <PlanGate item={item} car={car} onBadge={(badge) => setCar({ ...car, badges: [...car.badges, badge] })}>
        <Text>Behind the gate</Text>
      </PlanGate>
    );
  });
}

test('a dealer comes in once the plan includes it, not when a payment has merely been reported', async () => {
  await openGate('smalldealer', 'bids');
  const free = await plan('Dealer Free');
  expect(free).toBeChecked();
  expect(free).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();

  press('radio', 'Dealer Saver');
  press('button', 'Continue');
  press('button', 'Continue');
  await waitFor(() => expect(sdk.startTransaction).toHaveBeenCalledTimes(1));
  expect(payments()).toEqual(['GET payments/key?type=dealer_saver&subType=dealer&mobile=true']);

  act(() => void store.dispatch(dealerSubscribedAction()));
  expect(screen.queryByText('Behind the gate')).toBeNull();
  act(() => void store.dispatch(setUser({ subscriptionType: 'dealer_saver' })));
  screen.getByText('Behind the gate');
});

test("a seller comes in with the plan that was paid for the car, and can't buy one that it holds", async () => {
  await openGate('seller', 'certifications', ['boost']);
  expect(await plan('Certified')).toBeChecked();
  expect(screen.getByRole('radio', { name: 'Featured' })).toBeDisabled();
  expect(screen.getAllByText('₹1,999')).toHaveLength(3); // price, sub total, total

  press('radio', 'Popular');
  press('button', 'Continue');
  await waitFor(() => expect(sdk.startTransaction).toHaveBeenCalledTimes(1));
  expect(payments()).toEqual([`GET payments/key?type=diamond&carId=${carId(1)}&subType=car&mobile=true`]);

  act(() => void store.dispatch(updateCarBadges('diamond')));
  screen.getByText('Behind the gate');
  expect(store.getState().cars.badge).toBe('');
});

test.each([
  ['smalldealer', 'Dealer Saver', 'Something went wrong'],
  ['seller', 'Popular', 'Not for this car'],
])('%s is told of a refused payment, and can try again', async (account, name, text) => {
  await answer('GET payments/key', 400, { error: 'Not for this car' });
  await openGate(account, 'bids');
  fireEvent.press(await plan(name));
  press('button', 'Continue');
  await screen.findAllByText(text);
  expect(sdk.startTransaction).not.toHaveBeenCalled();
  press('button', 'Continue');
  await waitFor(() => expect(sdk.startTransaction).toHaveBeenCalledTimes(1));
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
  press('button', 'Upgrade');
  expect(await plan('Service Saver')).toBeChecked();
  press('radio', 'Service Free');
  press('button', 'Continue');
  expect(screen.queryByText('Subscribe For vantrel')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(payments()).toEqual([]);
});
