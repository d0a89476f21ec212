import { screen } from '@testing-library/react-native';

import { api } from '@/api/request';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { getCombinedListRequest } from '@/store/subscriptions';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { CarBids } from './CarBids';

const { answer } = useLocalServer();
afterEach(() => signOut());

test('a decision whose answer was lost shows, and can’t be taken anew', async () => {
  await signIn('seller@example.com');
  store.dispatch(getCombinedListRequest());
  renderScreen(CarBids, { carId: carId(13) });
  await answer('PATCH car/bid', 502, {}, 1, true);
  await findAndPress('Accept Bid');
  await screen.findByText('Waiting On Buyer');
  expect(screen.queryByText('Reject Bid')).toBeNull();
});

test('the bids show where the car’s record leaves out its id', async () => {
  await signIn('seller@example.com');
  store.dispatch(getCombinedListRequest());
  const query = { carId: carId(13), type: 'details', user: 'seller@example.com' };
  const reply = await api.get('car/bid', query);
  const withoutId = (record?: object) => ({ ...record, carId: null });
  const { carItem, bidDetails } = reply;
  await answer('GET car/bid', 200, { carItem: withoutId(carItem), bidDetails: withoutId(bidDetails) });
  renderScreen(CarBids, { carId: carId(13) });
  await screen.findByText('Accept Bid');
});
