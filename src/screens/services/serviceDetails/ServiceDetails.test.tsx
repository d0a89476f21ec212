/*
 * Drives the service page as a user would, against a local server: sending a message, claiming a
 * listing, retrying a failed load and reporting a visit. The network object records the requests
 * and can be taken down, and answer sets up the reply to a call. The tests look both at the screen
 * and at what was sent.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { navigate } from '@/shell/navigation';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, findAndType, press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { serviceId } from '../../../../server/seeds/ids';
import { ServiceDetails } from './ServiceDetails';

// Only navigate is replaced, so calls to it can be checked; everything else in the module stays
// real.
jest.mock('@/shell/navigation', () => ({
  ...jest.requireActual('@/shell/navigation'),
  navigate: jest.fn(),
}));

const { network, answer } = useLocalServer();
// The session would otherwise reach the next test, and the one about a failed load expects a user
// who is signed out.
afterEach(() => signOut());

const open = (no: number) => renderScreen(ServiceDetails, { id: serviceId(no) });
/**
 * Compares only the beginning, so a call counts whatever follows its path.
 */
const sent = (call: string) => network.requests.filter((request) => request.startsWith(call));

/** Listings that nobody has claimed; the second one has no number. */
const [BATTERIES, TYRES] = [6, 7];

test('a message whose answer was lost has arrived, and is not sent twice', async () => {
  await signIn();
  await answer('POST servicesoffer', 0, {}, 1, true);
  open(BATTERIES);
  await findAndPress('Message');
  await findAndType('Type Message...', 'Do you come to Kompally?');
  press('Send');
  // The second press comes straight after the first, like a double tap; the exact count below
  // fails if it sends another request.
  press('Send');
  await screen.findByText('Continue Chat');
  expect(sent('POST servicesoffer')).toHaveLength(1);
  expect(navigate).toHaveBeenCalledWith('ServiceChat', { id: expect.any(String), userType: 'Buyer' });
});

test('a claim proves a number with a code; with its answer lost it counts too, and a plan is offered', async () => {
  await signIn('provider@example.com');
  open(TYRES);
  await findAndPress('Claim Here', 'link');
  await findAndType('Phone Number', '09100000007');
  press('Get OTP');
  await findAndType('OTP', '999');
  screen.getByText('OTP should be more than 4 digits');
  await findAndPress('Confirm');
  await screen.findByText('Invalid OTP');

  await answer('POST service/claim', 0, {}, 1, true);
  await findAndType('OTP', '1234');
  press('Confirm');
  press('Confirm');
  await screen.findByText('Claimed Successfully');
  await screen.findByText('Subscribe For vantrel');
  // An exact count, so a request added by the second press on Confirm would fail here.
  expect(sent('POST service/claim')).toHaveLength(2);
  // The bar shows this button only if the user's email equals the ownerId, so it proves that the
  // page has taken over the new owner.
  await screen.findByText('Edit Service');
  expect(screen.queryByText('Claim Here')).toBeNull();
});

test('a service that can’t be had can be asked for again', async () => {
  // Has to be set before the screen opens, so that the first read fails, and undone before the
  // retry.
  network.down = true;
  open(BATTERIES);
  await screen.findByText('Something went wrong');
  network.down = false;
  await findAndPress('Try again');
  await screen.findByText('Sri Balaji Batteries');
  await waitFor(() => screen.getByText('Login To Continue'));
});

test('a visit is told without a body', async () => {
  open(1);
  const call = `POST service/views?id=${serviceId(1)}`;
  await waitFor(() => expect(network.requests).toContain(call));
  // Requests and bodies run in step, so the position of a call in one finds its body in the other.
  expect(network.bodies[network.requests.indexOf(call)]).toBeUndefined();
});
