import { screen } from '@testing-library/react-native';

import { useLocalServer } from '@/testing/localServer';
import { useLocalSockets } from '@/testing/localSockets';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { callerOf } from '../../../../server/testing';
import { ListingBidBox } from './ListingBidBox';

const { server, network } = useLocalServer();
const { call, signIn: tokenOf } = callerOf(server);
useLocalSockets(server);

test('the preview follows the bids of others, and asks nothing for the seller', async () => {
  await signIn();
  const car = { carId: carId(11), bidsEnabled: true, bidsStartingPrice: '994000' };
  const preview = renderScreen(() => <ListingBidBox car={car} isSeller={false} />);
  await screen.findByText('Highest bid : ₹1,022,400.00');
  await call('POST', 'car/bid', {
    token: await tokenOf('dealer'),
    body: { carId: car.carId, amount: '1100000' },
  });
  await screen.findByText('Highest bid : ₹1,100,000.00');

  preview.unmount();
  network.requests = [];
  renderScreen(() => <ListingBidBox car={car} isSeller />);
  screen.getByText('₹994,000.00');
  expect(network.requests).toEqual([]);
});
