import { act, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { requestBody } from '@/kits/contact/sendRequest';
import { EventDetails } from '@/screens/auctions/eventDetails/EventDetails';
import { Car } from '@/screens/car_detail/car/Car';
import { lead } from '@/screens/dealer_crm/leads/records';
import { CarSubmitModal } from '@/screens/listing_wizard/submitted/CarSubmitModal';
import { ServiceDetails } from '@/screens/services/serviceDetails/ServiceDetails';
import { isSent } from '@/screens/value_added/insurance/useApplication';
import { store } from '@/store';
import { getCombinedListRequest } from '@/store/subscriptions';
import { signOut } from '@/store/session';
import { toggleAuctionEvent } from '@/store/ui';
import { useLocalServer } from '@/testing/localServer';
import { useLocalSockets } from '@/testing/localSockets';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId, eventId, serviceId } from '../../server/seeds/ids';

/** What the operator's server is asked and answers, to the letter, where the local one would take another form, too. */
const { server, network, answer } = useLocalServer();
useLocalSockets(server);
afterEach(() => signOut());

const sent = (call: string) => network.requests.filter((request) => request.startsWith(call));

test.each<[string, ComponentType<any>, object]>([
  [`POST cars/views?id=${carId(1)}`, Car, { carId: carId(1) }],
  [`POST service/views?id=${serviceId(1)}`, ServiceDetails, { id: serviceId(1) }],
])('%s tells of a visit, without a body', async (call, page, params) => {
  await signIn();
  renderScreen(page, params);
  await waitFor(() => expect(network.requests).toContain(call));
  expect(network.bodies[network.requests.indexOf(call)]).toBeUndefined();
});

test("an event's page counts as visited once, however often it is read", async () => {
  renderScreen(EventDetails, { id: eventId(1) });
  const read = `GET events/single?id=${eventId(1)}`;
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  act(() => void store.dispatch(toggleAuctionEvent()));
  await waitFor(() => expect(sent(read)).toHaveLength(2));
  expect(sent(read)).toEqual([`${read}&type=views`, read]);
});

test.each([
  ['car', '17:30'],
  ['service', '5:30 PM'],
] as const)('a visit to a %s is asked for at %s', (listing, scheduleTime) => {
  const time = new Date(2026, 8, 5, 17, 30);
  const body = { type: 'schedule', scheduleDate: '5/9/2026', scheduleTime };
  expect(requestBody({ date: time, time }, listing)).toEqual(body);
});

test.each([
  ['seller', false],
  ['buyer', true],
])("whether a %s is told that a car's bidding can't be read: %s", async (account, isTold) => {
  await signIn(`${account}@example.com`);
  await answer('GET car/bid', 403, { error: 'Not for you' }, 2);
  renderScreen(Car, { carId: carId(11) });
  await waitFor(() => expect(sent('GET car/bid')).toHaveLength(2));
  await act(async () => {});
  expect(screen.queryByText("Couldn't get bid") !== null).toBe(isTold);
});

test("a lead's car may leave out its id", () => {
  const lists = { notes: [], callList: [], whatsappList: [] };
  expect(lead({ carId: 'c1', car: { vin: 'TS08' }, ...lists })?.car).toEqual({ carId: 'c1', vin: 'TS08' });
});

test.each([
  ['by its picture', { rc: 'a.png' }, true],
  ['not by an older one of the same vehicle', { rc: 'b.png', numberPlate: 'TS08AB1234', date: 9 }, false],
  ['by vehicle and time, where the list names no picture', { numberPlate: 'TS08AB1234', date: 9 }, true],
  ['not by an older time', { numberPlate: 'TS08AB1234', date: 4 }, false],
])('an application for insurance is found again %s', (_, request, found) =>
  expect(isSent('a.png', 'TS08AB1234', 5)(request)).toBe(found),
);

test('a badge for a car that was just submitted is asked for by its name alone', async () => {
  await signIn('seller@example.com');
  await answer('GET payments/key', 200, { success: false });
  const user = store.getState().user.user!;
  renderScreen(() => (
    <CarSubmitModal visible product={{ carId: 'c1' }} user={user} onClose={jest.fn()} onLeave={jest.fn()} />
  ));
  await findAndPress('Pay Now');
  expect(sent('GET payments/key')).toEqual(['GET payments/key?type=boost&carId=c1&mobile=true']);
});

test('the list of all plans may be the whole answer', async () => {
  await answer('GET subscriptions/combined', 200, [{ type: 'boost', subType: 'car', name: 'Featured' }]);
  store.dispatch(getCombinedListRequest());
  await waitFor(() => expect(store.getState().subscriptions.combinedList).toMatchObject([{ type: 'boost' }]));
});
