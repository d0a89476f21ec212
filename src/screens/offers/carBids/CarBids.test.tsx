import { screen } from '@testing-library/react-native';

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
