import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { api } from '@/api/request';
import { store } from '@/store';
import { carPlanPaid, paymentStarted } from '@/store/purchases';
import { signOut } from '@/store/session';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { Selling } from './Selling';

jest.mock('@/shell/navigation', () => ({
  ...jest.requireActual('@/shell/navigation'),
  navigate: jest.fn(),
}));

const { network, answer } = useLocalServer();
afterEach(() => signOut());

const changes = () => network.requests.filter((request) => request.startsWith('PATCH'));
const buttons = (name: string) => screen.findAllByRole('button', { name });
const pressNth = async (name: string, index: number) => {
  const found = await buttons(name);
  await act(async () => fireEvent.press(found[index]!));
};

async function openAs(account: string, params: object = {}) {
  await signIn(`${account}@example.com`);
  renderScreen(Selling, params);
  await buttons('QR code');
}

/** Leaves three cars on view, two of them without a plan. */
async function findHondas() {
  press('Show search');
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'Honda');
  await screen.findByText(/Dhara/);
}

test('a car marked as sold shows so at once, and the next one starts with an empty form', async () => {
  await openAs('dealer', { index: 1 });
  const count = (await buttons('Sold')).length;
  await pressNth('Sold', 0);
  press('Save');
  expect(screen.getByText('Required Field.')).toBeTruthy();
  type('Reason', 'Twenty-one characters');
  expect(screen.getByText('Must be 20 characters or fewer')).toBeTruthy();
  press('Save');
  expect(changes()).toHaveLength(0);

  type('Reason', 'To a neighbour');
  press('Sold On Vantrel?', 'radio');
  press('Save');
  expect(await screen.findByText('Car Unlisted Successfully')).toBeTruthy();
  expect(screen.queryByLabelText('Reason')).toBeNull();
  expect(await buttons('Sold')).toHaveLength(count - 1);

  await pressNth('Sold', 0);
  expect(screen.getByLabelText('Reason').props.value).toBe('');
});

test('an agent takes a car offline once, however often the button is pressed, and others meanwhile', async () => {
  await openAs('agent', { index: 1, dealerId: '1004' });
  const [one, other] = await buttons('Deactivate');
  fireEvent.press(one!);
  fireEvent.press(one!);
  fireEvent.press(other!);
  expect(await buttons('Activate')).toHaveLength(2);
  expect(changes()).toHaveLength(2);
});

test('a failed change leaves the row as it was and can be tried again', async () => {
  await openAs('agent', { index: 1, dealerId: '1004' });
  await answer('PATCH car', 0, {});
  await pressNth('Deactivate', 0);
  expect(await screen.findByText("Couldn't update status")).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Activate' })).toBeNull();
  await pressNth('Deactivate', 0);
  expect(await buttons('Activate')).toHaveLength(1);
});

test('a plan paid for one car changes its row only, and leaves the sheet for another one open', async () => {
  await openAs('seller', { index: 1 });
  await findHondas();
  // The third one has a plan.
  expect(await buttons('Upgrade')).toHaveLength(2);
  await pressNth('Upgrade', 1);
  const paid = { type: 'diamond', carId: carId(21), subType: 'car' };
  act(() => void store.dispatch(paymentStarted(paid)));
  act(() => void store.dispatch(carPlanPaid({ badge: 'diamond', carId: paid.carId })));
  await waitFor(() => expect(store.getState().purchases.grants).toHaveLength(1));
  expect(screen.getByText('Upgrade Your Car')).toBeTruthy();
  await findAndPress('Close');
  expect(await buttons('Upgrade')).toHaveLength(1);
});

test('the plan chosen for one car is no choice for the next', async () => {
  await openAs('seller', { index: 1 });
  await findHondas();
  const chosen = async (name: string) => screen.findByRole('radio', { name, checked: true });
  await pressNth('Upgrade', 0);
  await chosen('Featured');
  press('Certified', 'radio');
  await chosen('Certified');
  await findAndPress('Close');
  await pressNth('Upgrade', 1);
  await chosen('Featured');
});

test('a certified car joins an event, after all that is missing was told at once', async () => {
  await openAs('agent', { index: 1, dealerId: '1004' });
  await pressNth('Auctions', 0);
  await screen.findByText('Weekend Car Carnival');
  press('Save');
  expect(await screen.findByText('Please Select A Event.')).toBeTruthy();
  expect(screen.getByText('Enter a bid value.')).toBeTruthy();
  expect(screen.getByText('Required Field')).toBeTruthy();

  type('Starting Bid Price:', '500000');
  type('Ending Bid Price:', '500000');
  expect(screen.getByText('Ending bid price should be greater than starting bid price.')).toBeTruthy();
  type('Ending Bid Price:', '600000');
  fireEvent.press(screen.getByText('Weekend Car Carnival'));
  press('Save');
  expect(await screen.findByText('Added To Event!')).toBeTruthy();
  expect(await screen.findByText('Bid Price: ₹5.00 Lakh')).toBeTruthy();
});

test('a car whose bids number "0" can be edited', async () => {
  await signIn('dealer@example.com');
  const car = { carId: 'a', thumbnail: 'front.jpg', bidsEnabled: true, bidsCounts: '0' };
  await answer('GET seller/cars', 200, { Item: [car], total: 1 });
  renderScreen(Selling);
  await buttons('Edit');
});

test('nobody is sold a plan for a car that a buyer has paid for', async () => {
  await signIn('seller@example.com');
  const car = { thumbnail: 'front.jpg', seller_id: store.getState().user.user?.userId, visible: true };
  const Item = [
    { ...car, carId: 'a', status: 'CAR_SALE_PENDING' },
    { ...car, carId: 'b' },
  ];
  await answer('GET seller/cars', 200, { Item, total: 2 });
  renderScreen(Selling);
  expect(await buttons('Upgrade')).toHaveLength(1);
});

test('a new round of bids, seen on the way back from the car, begins without the old ones', async () => {
  await openAs('seller', { index: 2 });
  await screen.findByText('Highest Bid: ₹5.38 Lakh');
  const ends = new Date(Date.now() + 7 * 86_400_000).toISOString();
  const expiry = { eventId: '', bidsDate: ends.slice(0, 10), bidsTime: '10:00', bidsTimeStamp: ends };
  const bids = { bidsEnabled: true, bidsStartingPrice: '123000', bidsEndingPrice: '999000' };
  await api.patch('car', { operation: 5, ...bids, ...expiry }, { id: carId(13) });
  for (const button of await buttons('Bids')) {
    fireEvent.press(button);
    await act(async () => void store.dispatch(backInTouch()));
  }
  await screen.findByText('Bid Price: ₹1.23 Lakh');
  expect(screen.queryByText('Highest Bid: ₹5.38 Lakh')).toBeNull();
});

test('a car that has left its event can join another one, though its record says nothing of that', async () => {
  const car = { carId: carId(20), thumbnail: 'front.jpg', badges: ['certified'], bidsEnabled: true };
  await signIn('agent@example.com');
  await answer('GET seller/cars', 200, { Item: [{ ...car, auctionEvent: 'e' }], total: 1 });
  renderScreen(Selling, { dealerId: '1004' });
  await answer('GET car', 200, { Item: car });
  await findAndPress('Auction');
  await act(async () => void store.dispatch(backInTouch()));
  await findAndPress('Auctions');
});

test('an empty answer about a car that is gone leaves its row as it was', async () => {
  await openAs('seller', { index: 2 });
  await answer('GET car', 200, { Item: {} });
  await pressNth('Bids', 0);
  const prices = () => screen.getAllByText(/^(Highest Bid|Bid Price|Price): ₹/).length;
  const before = prices();
  await act(async () => void store.dispatch(backInTouch()));
  await waitFor(() => expect(network.requests.some((request) => request.startsWith('GET car?'))).toBe(true));
  await act(async () => {});
  expect(prices()).toBe(before);
});
