import { screen } from '@testing-library/react-native';

import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { carId } from '../../../../server/seeds/ids';
import { OffersScreen } from './OffersScreen';

const { answer } = useLocalServer();
afterEach(() => signOut());

test('whose car can’t be read isn’t asked to pay for its plan again', async () => {
  await signIn('seller@example.com');
  await answer('GET car', 500, {});
  renderScreen(OffersScreen, { item: { carId: carId(2) } });
  await findAndPress('Try again');
  await screen.findByText('Highest Offer');
  expect(screen.queryByText(/^Upgrade/)).toBeNull();
});

test('a car that somebody has paid for asks its seller for no plan', async () => {
  await signIn('owner@example.com');
  renderScreen(OffersScreen, { item: { carId: carId(23) } });
  await screen.findByText('No Offers');
  expect(screen.queryByText(/^Upgrade/)).toBeNull();
});
