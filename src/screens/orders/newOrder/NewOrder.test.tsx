/*
 * Runs the whole order screen against a local server, mostly as the seller, and checks what stays
 * on the screen when replies fail, come late or lack fields. Replies set for the same request are
 * used up in the order they were set, so each test lists them in the order the screen will ask.
 * openAsSeller sets the first ones, signs in and waits until the steps are drawn; replies set
 * after it are for later requests.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { CarOrder } from '@/api/records';
import { store } from '@/store';
import { refreshOrderAction } from '@/store/orders';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress as press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { NewOrder } from './NewOrder';

const { answer } = useLocalServer();
afterEach(() => signOut());

/**
 * The common start of the pickup statuses; orderWith adds the ending, such as SCHEDULED.
 */
const PICKUP = 'CAR_PICKUP_BY_BUYER_';
const noon = { date: '4 Mar 2030', time: '12:00' };
const signed = { odometer: 42000, sellerSignUrl: 'seller.png', buyerSignUrl: 'buyer.png' };
/**
 * Signed by both sides, with a time proposed by the buyer, so that it is the seller's turn to
 * confirm.
 */
const proposed = { ...signed, pickupData: { buyerPickupSchedule: noon } };

/** What the server says of an order between the signed-in seller and a buyer. */
const orderWith = (fields: Partial<CarOrder>, status = '') => ({
  Item: {
    order: {
      Item: { orderId: 'o1', date: 1, user_email: 'buyer@example.com', bankPaymentAmount: 5, ...fields },
    },
    car: { Item: { carId: 'c1', vin: 'TS01AB1234', status: PICKUP + status, attributes: { make: 'Tata' } } },
    seller: { firstName: 'Priya', verified: true },
  },
});

/** The order stays so for the first load and one more. */
async function openAsSeller(...order: Parameters<typeof orderWith>) {
  // Replies for two loads. A test that sets another order after this has to use up the second one
  // first.
  await answer('GET buy/car', 200, orderWith(...order), 2);
  await answer('GET payments/status/car', 200, {}, 3);
  await signIn('seller@example.com');
  renderScreen(NewOrder, { orderId: 'o1', orderDate: 1 });
  await screen.findByText('Next Steps');
}

/**
 * Makes the screen load its order again, as when news of it arrives.
 */
const serverHasNews = () => act(async () => void store.dispatch(refreshOrderAction()));

test('an order or a payment status that can’t be had is asked for again', async () => {
  // The order fails once and then loads, and so does the payment status below. Each failure has
  // its own "Try again", hence the two presses.
  await answer('GET buy/car', 500, {});
  await answer('GET buy/car', 200, orderWith(signed));
  await answer('GET payments/status/car', 500, {});
  await answer('GET payments/status/car', 200, { bankStatus: { merchant: 'success' } });
  await signIn('seller@example.com');
  renderScreen(NewOrder, { orderId: 'o1', orderDate: 1 });
  await press('Try again');
  await screen.findByText('Payment Status');
  expect(screen.queryByText('Vantrel')).toBeNull();
  await press('Try again');
  await screen.findByText('Vantrel');
  expect(screen.getAllByText('Transferred')).toHaveLength(2);
});

test('a failed answer leaves the proposal, unless the server has taken it all the same', async () => {
  await openAsSeller(proposed);
  // Both confirmations fail. After the first, the order is loaded again and still holds the
  // proposal, so the error shows. After the second, the loaded order is already confirmed, and the
  // failure counts as success.
  await answer('POST buy/schedule/pickup', 500, {}, 2);
  await press('Confirm');
  await screen.findByText('Something went wrong');
  await answer('GET buy/car', 200, orderWith({ ...proposed, isDateConfirmed: true }, 'SCHEDULED'));
  await press('Confirm');
  await screen.findByText('Successfully Generated Schedule');
  await screen.findByRole('button', { name: 'Generate Verification Code' });
});

test('the order as it was before an answer doesn’t come back', async () => {
  await openAsSeller(proposed);
  const { fetch } = global;
  // Replaced by the resolver of the promise below once the old reply is being held back.
  let releaseOld = () => {};
  // Holds back just one reply: the first request for the order restores the real fetch, so later
  // ones pass at once. The reply is fetched before the wait, so it carries the order as it was
  // before the confirmation.
  global.fetch = async (...request) => {
    const reply = await fetch(...request);
    if (!String(request[0]).includes('buy/car?')) return reply;
    global.fetch = fetch;
    await new Promise<void>((release) => (releaseOld = release));
    return reply;
  };
  // Starts the load whose reply is held back.
  await serverHasNews();
  await answer('POST buy/schedule/pickup', 200, { carStatus: `${PICKUP}SCHEDULED` });
  await answer('GET buy/car', 200, orderWith({ ...proposed, isDateConfirmed: true }, 'SCHEDULED'));
  await press('Confirm');
  await screen.findByRole('button', { name: 'Generate Verification Code' });
  // The old reply arrives after the newer one. The button must still be there, or the stale order
  // has overwritten the confirmed one.
  await act(async () => releaseOld());
  screen.getByRole('button', { name: 'Generate Verification Code' });
});

test('a code is six digits, and stays when the server refuses it', async () => {
  await openAsSeller({ ...proposed, isDateConfirmed: true }, 'OTP_GENERATED');
  const field = screen.getByLabelText('Verification Code:');
  const verify = screen.getByRole('button', { name: 'Verify Code' });
  // Five digits give a message at once and keep the button disabled.
  fireEvent.changeText(field, '12345');
  screen.getByText('OTP must be 6 characters');
  expect(verify).toBeDisabled();
  fireEvent.changeText(field, '123456');
  // The letter makes this text unacceptable, so the field keeps 123456, as the check after the
  // refusal shows.
  fireEvent.changeText(field, '12345x');

  await answer('POST buy/schedule/pickup/otp', 400, {});
  await press('Verify Code');
  await screen.findByText("Couldn't verify OTP");
  expect(field).toHaveProp('value', '123456');
  // The same code is sent again without retyping, this time with success.
  await answer('POST buy/schedule/pickup/otp', 200, { status: `${PICKUP}OTP_VERIFIED` });
  await press('Verify Code');
  await screen.findByText(/hand your phone over to the buyer/);
});

test('neither news of an order nor a look back at the account takes the seller’s reading away', async () => {
  await openAsSeller({});
  await press('Priya Nair', 'checkbox');
  await press('Receive Payment');
  fireEvent.changeText(await screen.findByPlaceholderText('Enter Current Mileage'), '42000');
  // Reloads the order while the reading is typed but not yet sent.
  await serverHasNews();
  // Looks the field up anew each time, since going back to the account removes it from the screen.
  const reading = () => screen.findByPlaceholderText('Enter Current Mileage');
  expect(await reading()).toHaveProp('value', '42000');
  await press('Back');
  await screen.findByRole('checkbox', { name: 'Priya Nair', checked: true });
  await press('Receive Payment');
  expect(await reading()).toHaveProp('value', '42000');
});

test('the handover goes on where the order and its car leave out what names them', async () => {
  // Neither the order nor, below, its car names itself, so the handover has only the route's
  // orderId and orderDate to go by.
  const unnamed = { orderId: undefined, date: undefined };
  const { Item } = orderWith({ ...unnamed, ...signed, sellerSignUrl: '', buyerSignUrl: '' });
  const { carId: _none, ...car } = Item.car.Item;
  await answer('GET buy/car', 200, {
    Item: { ...Item, car: { Item: { ...car, status: 'CAR_SALE_PENDING' } } },
  });
  // The money has arrived on both sides and both signatures are empty, so the screen must ask for
  // one.
  await answer('GET payments/status/car', 200, { bankStatus: { merchant: 'success', seller: 'success' } });
  await signIn('seller@example.com');
  renderScreen(NewOrder, { orderId: 'o1', orderDate: 1 });
  await screen.findByText('Please sign using your finger:');
});

test('a time of 0 is none: no money counts as transferred', async () => {
  // A 0 must be treated like a missing date and not like a moment in 1970.
  await openAsSeller({ odometerDate: 0 });
  await screen.findAllByText('Pending');
  expect(screen.queryByText('Transferred')).toBeNull();
});
