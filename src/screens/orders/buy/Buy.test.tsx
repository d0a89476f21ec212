import { screen, waitFor } from '@testing-library/react-native';

import { listOf } from '@/api/fields';
import { orderSummary } from '@/api/records/purchase';
import { api } from '@/api/request';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { callerOf } from '../../../../server/testing';
import { Buy } from './Buy';

const { server, network, answer } = useLocalServer();
afterEach(() => signOut());

const CAR = 'c0000000-0000-4000-8000-000000000002';
const sent = (call: string) => network.requests.filter((request) => request.startsWith(call)).length;

/** Opens a checkout that has come to its payment, and lets the account pay. */
async function openPayment() {
  await signIn();
  const docs = [{ agreementId: 'terms', signUrl: 'sign.png' }];
  const saved = { id: CAR, position: 3, agreementDocs: { id: 'signed', docs } };
  const resumeId = await api.post('buy/resume', saved);
  renderScreen(Buy, { resumeId });
  await findAndPress('Aarav Mehta', 'checkbox');
}

/** By the car's seller, elsewhere. */
async function changePrice(buy_now_price: string) {
  const { respond, signIn: tokenOf } = callerOf(server);
  const body = { operation: 5, price: { buy_now_price } };
  await respond('PATCH', `car?id=${CAR}`, { token: await tokenOf('seller'), body });
}

const orders = async () =>
  listOf(orderSummary)(await api.get('buy/user'))?.filter(({ carId }) => carId === CAR);

test('a purchase whose answer got lost counts as made, and is made once', async () => {
  await openPayment();
  await answer('POST buy/car', 0, {}, 1, true);
  press('Confirm & Pay');
  press('Confirm & Pay');
  await screen.findByText('Car Purchased!');
  expect(sent('POST buy/car')).toBe(1);
  expect(await orders()).toHaveLength(1);
});

test('a purchase of which nobody could be asked is looked for before the next try', async () => {
  await openPayment();
  await answer('POST buy/car', 0, {}, 1, true);
  await answer('GET buy/user', 200, []);
  await answer('GET buy/user', 500, {}, 2);
  press('Confirm & Pay');
  await screen.findByText('Something Went Wrong!');

  press('Confirm & Pay');
  await waitFor(() => expect(sent('GET buy/user')).toBe(3));
  expect(sent('POST buy/car')).toBe(1);
  await findAndPress('Confirm & Pay');
  await screen.findByText('Car Purchased!');
  expect(sent('POST buy/car')).toBe(1);
});

test('an older order of the car is no answer to this checkout', async () => {
  await openPayment();
  // By whatever clock.
  const older = { orderId: 'old', carId: CAR, date: Date.now() + 3_600_000 };
  await answer('GET buy/user', 200, [older], 9);
  await answer('POST buy/car', 500, {});
  press('Confirm & Pay');
  await screen.findByText('Something Went Wrong!');
  await findAndPress('Confirm & Pay');
  await screen.findByText('Car Purchased!');
  expect(sent('POST buy/car')).toBe(2);
});

test.each([200, 404])(
  'a first purchase is made though the server has no list of orders yet: %i',
  async (status) => {
    await openPayment();
    await answer('GET buy/user', status, {});
    press('Confirm & Pay');
    await screen.findByText('Car Purchased!');
  },
);

test('a price that has changed is refused, shown, and paid then', async () => {
  await openPayment();
  await changePrice('700000');
  press('Confirm & Pay');
  await screen.findByText(/does not match the price/);
  await screen.findByText('₹700000');
  expect(screen.getByRole('button', { name: 'Confirm & Pay' })).toBeDisabled();

  press('Aarav Mehta', 'checkbox');
  press('Confirm & Pay');
  await screen.findByText('Car Purchased!');
});

test('a checkout that could not be read can be asked for again; a step that could not be saved stays', async () => {
  await signIn();
  const resumeId = await api.post('buy/resume', { id: CAR, position: 0 });
  await answer('GET buy/resume', 500, {});
  renderScreen(Buy, { resumeId });
  await findAndPress('Try again');
  await screen.findByText('Oil Change');

  await answer('POST buy/resume', 400, {});
  press('Next');
  await screen.findByText('Something went wrong');
  await findAndPress('Next');
  await screen.findByText('Terms and Conditions');
});
