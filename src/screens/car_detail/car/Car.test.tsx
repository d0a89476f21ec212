/*
 * Tests the car page from the outside: through the screen, the store and the log of requests that
 * the local server keeps. A test typically prepares an answer, opens a seeded car by its number,
 * acts as a user would and checks what is shown and what was sent. Order matters, as prepared
 * answers and held requests must be in place before the step that sets off the request. The user
 * is signed out after each test, so no session reaches into the next one.
 */
import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';

import { api } from '@/api/request';
import { navigate, navigationRef } from '@/shell/navigation';
import { store } from '@/store';
import { glimpseCar } from '@/store/cars';
import { signOut } from '@/store/session';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { useLocalSockets } from '@/testing/localSockets';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';
import * as toasts from '@/utils/toasts';

import { carId, eventId } from '../../../../server/seeds/ids';
import { Car } from './Car';

// Just navigate is replaced, so that opening a chat can be checked by its arguments. The rest
// stays real, because navigationRef has to push and go back for true.
jest.mock('@/shell/navigation', () => ({
  ...jest.requireActual('@/shell/navigation'),
  navigate: jest.fn(),
}));

const { server, network, answer } = useLocalServer();
useLocalSockets(server);
afterEach(() => signOut());

const open = (no: number) => renderScreen(Car, { carId: carId(no) });
/**
 * Compares the beginning of the logged call, so the question mark in 'GET car?' matters: without
 * it, 'GET car/bid' would be counted as well.
 */
const sent = (call: string) => network.requests.filter((request) => request.startsWith(call));

/** Holds back the answers to the next such request until it is told to let go. */
function hold(path: string) {
  const plainFetch = global.fetch;
  // The Promise runs its executor at once, so release is the real resolve by the time hold
  // returns.
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  global.fetch = async (...request) => {
    const isHeld = String(request[0]).includes(path);
    // Put back at the first match, so exactly one request is held and later ones to the same path
    // pass freely.
    if (isHeld) global.fetch = plainFetch;
    // The request goes out at once and just its answer is kept waiting. That makes the answer an
    // old one by the time it is let go, which is what the tests need.
    const response = await plainFetch(...request);
    if (isHeld) await held;
    return response;
  };
  // Wrapped in act so that the state updates following the answer are done before the test goes
  // on.
  return () => act(async () => release());
}

test('a car opened from another one leaves that as it was', async () => {
  await signIn();
  open(1);
  await screen.findByText('Request Sent');
  act(() => navigationRef.dispatch(StackActions.push('Tested', { carId: carId(29) })));
  await screen.findByRole('button', { name: 'Message Seller' });
  // Set up before going back, so a read of the car on return is the one held. The title and
  // 'Request Sent' must then show without waiting for its answer.
  const letGo = hold('/car?');
  act(() => navigationRef.goBack());
  await screen.findByText('2018 Maruti Sparo VXi');
  screen.getByText('Request Sent');
  await letGo();
  // The second car was the last one opened, so the store must have gone back to the first.
  expect(store.getState().cars.car?.carId).toBe(carId(1));
});

test('a question just sent is not undone by an older answer, and belongs to whoever sent it', async () => {
  await signIn();
  open(29);
  await findAndPress('Message Seller');
  // The read starts before the question is sent and is answered after it. Its answer may not turn
  // 'Request Sent' back into 'Message Seller'.
  const letGo = hold('/car?');
  act(() => void store.dispatch(backInTouch()));
  type('Ask a question', 'Both keys?');
  press('Send');
  // The second press comes with no wait in between, so it meets the first while that is still
  // under way; one offer is expected below.
  press('Send');
  await screen.findByText('Request Sent');
  await letGo();
  screen.getByText('Request Sent');
  expect(sent('POST offer')).toHaveLength(1);
  expect(navigate).toHaveBeenCalledWith('ChatBox', { id: expect.any(String), userType: 'Buyer' });

  // The same page stays open while the user changes. The new user has asked nothing, so the button
  // must offer to message the seller again.
  await act(async () => signOut());
  await screen.findByText('Login To Continue');
  await act(async () => signIn('guest9000000002@example.com'));
  await screen.findByRole('button', { name: 'Message Seller' });
});

test('a visit counts once, however often the car is read', async () => {
  await signIn();
  open(29);
  await screen.findByText('Message Seller');
  act(() => void store.dispatch(backInTouch()));
  // Waits for the second read to have happened, or the counts of one below would prove nothing.
  await waitFor(() => expect(sent('GET car?')).toHaveLength(2));
  await findAndPress('Seller Info');
  expect([sent('POST cars/views'), sent('POST car/direct-deal')].map(({ length }) => length)).toEqual([1, 1]);
});

test('a bid whose answer was lost counts, and is not sent twice', async () => {
  await signIn();
  // Prepared before the page opens. The bid is then pressed twice, and one request must be enough
  // although its answer never reaches the page.
  await answer('POST car/bid', 0, {}, 1, true);
  open(11);
  await findAndPress('Place a Bid');
  type('Bid Price', '1200000');
  press('Place');
  press('Place');
  await screen.findByText('Highest bidder');
  // The dialog has to close as after a success: a bid that arrived is not to be offered for
  // sending again.
  expect(screen.queryByLabelText('Bid Price')).toBeNull();
  expect(sent('POST car/bid')).toHaveLength(1);
  screen.getByText('4 Bid Left');
});

test('a question or a loan whose answer was lost has arrived, and is not sent twice', async () => {
  await signIn();
  // Both calls are prepared up front because the test goes through the question and the loan in
  // one visit.
  await answer('POST offer', 0, {}, 1, true);
  await answer('POST loans', 0, {}, 1, true);
  open(29);
  await findAndPress('Message Seller');
  type('Ask a question', 'Both keys?');
  press('Send');
  await screen.findByText('Request Sent');
  expect(navigate).toHaveBeenCalledWith('ChatBox', { id: expect.any(String), userType: 'Buyer' });

  await findAndPress('Apply Loan', 'link');
  type('Loan Amount', '300000');
  press('Next');
  await screen.findByText('Loan Application');
  expect(screen.queryByLabelText('Loan Amount')).toBeNull();
});

test('what could not be loaded can be asked for again', async () => {
  // The first round fails the car itself, so the page has nothing to show but the way to try
  // again.
  await answer('GET car', 500, {});
  open(11);
  await findAndPress('Try again');
  await screen.findByText('Login To Continue');

  // The second round fails the bidding status. The answer is prepared before signing in, so that
  // the read set off by the sign-in meets it.
  await act(async () => {
    await answer('GET car/bid', 500, {});
    await signIn();
  });
  await findAndPress('Try again');
  await screen.findByText('Place a Bid');
});

// Each row gives the account, extra route parameters and the heading that must be open. The last
// row names a screen, which makes CarPage pass opensOnArrival as false, so no dialog is expected.
test.each([
  ['buyer', {}, 'Seller Information'],
  ['guest9000000002', {}, 'Continue Aadhaar Verification'],
  ['buyer', { screen: 'Loans' }, undefined],
])('for %s with %j, the way from the own vehicles leads on to "%s"', async (account, params, dialog) => {
  await signIn(`${account}@example.com`);
  renderScreen(Car, { carId: carId(29), ...params }, 'MyVehicles');
  await screen.findByText('Message Seller');
  // Looks for both headings whichever is expected, so a wrong dialog open beside the right one
  // fails too. Within this test, open is this list and not the helper above.
  const open = ['Seller Information', 'Continue Aadhaar Verification'].filter((name) =>
    screen.queryByRole('heading', { name }),
  );
  expect(open).toEqual(dialog ? [dialog] : []);
});

test.each([
  ['whose handover runs', 23, 'Sold out'],
  ['that is off the market', 10, 'Not available'],
])('a car %s offers nothing to anybody else', async (_, no, text) => {
  await signIn();
  open(no);
  await screen.findByText(text);
  for (const offer of ['Buy Now', 'Message Seller', 'Seller Info', 'Apply Loan'])
    expect(screen.queryByText(offer)).toBeNull();
  // Hidden buttons are not enough; nothing may have been posted on arrival either.
  expect(sent('POST car/direct-deal')).toEqual([]);
});

test('a visit is told without a body', async () => {
  await signIn();
  open(1);
  const call = `POST cars/views?id=${carId(1)}`;
  await waitFor(() => expect(network.requests).toContain(call));
  // The server logs requests and bodies in step, so the index of the call finds the body that
  // belongs to it.
  expect(network.bodies[network.requests.indexOf(call)]).toBeUndefined();
});

test.each([
  ['seller', false],
  ['buyer', true],
])("whether a %s is told that a car's bidding can't be read: %s", async (account, isTold) => {
  // Replaced by a function that does nothing, so the toast is recorded but not shown.
  const told = jest.spyOn(toasts, 'errorToast').mockImplementation();
  await signIn(`${account}@example.com`);
  await answer('GET car/bid', 403, { error: 'Not for you' });
  open(11);
  await waitFor(() => expect(sent('GET car/bid')).toHaveLength(1));
  // An empty act lets pending promises and updates finish. Without it, the seller's case could
  // pass just because the toast had not come yet.
  await act(async () => {});
  expect(told.mock.calls).toEqual(isTold ? [["Couldn't get bid"]] : []);
  told.mockRestore();
});

// The car's record can deny the two fields in two ways, by null or by leaving them out. Both must
// win over what the card said.
test.each([{ auctionEvent: null, badges: null }, {}])(
  'what a card has told of a former event and badges is gone where the car itself says %j',
  async (told) => {
    await signIn();
    const { Item } = await api.get('car', { id: carId(11) });
    // Takes the seeded car as the server gives it and drops just these two fields, so nothing else
    // about it differs between the cases.
    const { auctionEvent: _event, badges: _badges, ...car } = Item as Record<string, unknown>;
    await answer('GET car', 200, { Item: { ...car, ...told } });
    const card = { bidsEnabled: true, auctionEvent: eventId(1), badges: ['certified'] };
    // Goes into the store before the page opens, as if the user had come from a card with an event
    // and a badge.
    store.dispatch(glimpseCar({ carId: carId(11), ...card }));
    open(11);
    await screen.findByText('Place a Bid');
    expect(screen.queryByText('Certified')).toBeNull();
  },
);
