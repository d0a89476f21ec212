import { act, waitFor } from '@testing-library/react-native';

import { moment } from '@/api/fields';
import { useLocalServer } from '@/testing/localServer';
import { useLocalSockets } from '@/testing/localSockets';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { callerOf } from '../../../../server/testing';
import { bidError, bidPhase } from './bidding';
import { useBidding, type Bidding } from './useBidding';

const { server, network, answer } = useLocalServer();
useLocalSockets(server);
const { respond, signIn: tokenOf } = callerOf(server);

const NOW = Date.parse('2026-03-04T10:00:00.000Z');

test.each([
  ['ahead', '2026-03-04T10:00:01.000Z', '2026-03-05T10:00:00.000Z'],
  ['open', '2026-03-04T09:00:00.000Z', '2026-03-04T10:00:01.000Z'],
  ['over', '2026-03-04T09:00:00.000Z', '2026-03-04T09:59:59.000Z'],
  ['open', undefined, ''],
])('bidding is %s from %s to %s', (phase, opens, closes) => {
  const bidding = { bidsStartingTimeStamp: moment(opens), bidsTimeStamp: moment(closes) };
  expect(bidPhase(bidding, NOW)).toBe(phase);
});

test.each([
  ['', 'Required Field.'],
  ['00', 'Invalid Field'],
  ['500', 'Amount should be more than current bid'],
  ['1e', 'Amount should be more than current bid'],
  ['501', ''],
])('a bid of "%s" gives "%s"', (amount, error) => {
  expect(bidError(amount, { highestBid: 500, startingPrice: 400 })).toBe(error);
  expect(bidError(amount, { highestBid: 0, startingPrice: 500 })).toBe(error);
});

/** Follows the bidding on a car as its page does. */
async function follow(number: number) {
  await signIn();
  let bidding!: Bidding;
  renderScreen(function Host() {
    bidding = useBidding(carId(number), true);
    return null;
  });
  await waitFor(() => expect(bidding.status).toBeDefined());
  return () => bidding;
}

test.each([
  ['counts', true, 1200000],
  ['counts, though somebody has gone higher at once', true, 1300000],
  ['is none, though an earlier one leads', false, 1100000],
])('a bid whose answer got lost %s', async (_, arrives, highest) => {
  const bidding = await follow(11);
  await act(() => bidding().placeBid('1100000'));
  await answer('POST car/bid', 504, {}, 1, arrives);
  if (highest === 1300000) {
    const { fetch } = global;
    global.fetch = async (address, init) => {
      const reply = await fetch(address, init);
      const token = init?.method === 'POST' && (await tokenOf('dealer'));
      if (token) await respond('POST', 'car/bid', { token, body: { carId: carId(11), amount: '1300000' } });
      return reply;
    };
  }
  const outcome = act(() =>
    bidding()
      .placeBid('1200000')
      .then(
        () => true,
        () => false,
      ),
  );
  expect(await outcome).toBe(arrives);
  await waitFor(() => expect(bidding().status?.highestBid).toBe(highest));
});

test('a rejected bidder who stays on the page learns that the seller begins another round', async () => {
  jest.useFakeTimers();
  const bidding = await follow(16);
  expect(bidding().status?.buyEnabled).toBe('No');
  const round = { bidsEnabled: true, bidsStartingPrice: '500000', bidsTimeStamp: new Date(Date.now() + 9e7) };
  const body = { operation: 5, ...round };
  await respond('PATCH', `car?id=${carId(16)}`, { token: await tokenOf('seller'), body });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(bidding().status).toMatchObject({ buyEnabled: '', bidExists: false, startingPrice: 500000 });
  jest.useRealTimers();
});

test('the bidding is read once, and again with each bid of somebody else', async () => {
  const reads = () => network.requests.filter((request) => request.startsWith('GET car/bid')).length;
  await follow(11);
  expect(reads()).toBe(1);

  const other = server.connect(`ws://localhost:4001/ws/bids?carId=${carId(11)}`, {
    receive() {},
    close() {},
  });
  act(() => other?.send(JSON.stringify({ type: 'add' })));
  await waitFor(() => expect(reads()).toBe(2));
});
