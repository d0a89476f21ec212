import { act, waitFor } from '@testing-library/react-native';

import { moment } from '@/api/fields';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { bidError, bidPhase } from './bidding';
import { useBidding, type Bidding } from './useBidding';

const { answer } = useLocalServer();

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

test.each([
  ['counts', true],
  ['is none, though an earlier one leads', false],
])('a bid whose answer got lost %s', async (_, arrives) => {
  await signIn();
  const id = carId(11);
  let bidding!: Bidding;
  renderScreen(function Host() {
    bidding = useBidding(id, true);
    return null;
  });
  await waitFor(() => expect(bidding.status).toBeDefined());
  await act(() => bidding.placeBid('1100000'));
  await answer('POST car/bid', 504, {}, 1, arrives);
  const outcome = act(() =>
    bidding.placeBid('1200000').then(
      () => true,
      () => false,
    ),
  );
  expect(await outcome).toBe(arrives);
  await waitFor(() => expect(bidding.status?.highestBid).toBe(arrives ? 1200000 : 1100000));
});
