import { store } from '@/store';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { CarSubmitModal } from './CarSubmitModal';

const { network, answer } = useLocalServer();
afterEach(() => signOut());

test('a badge is asked for by its name and the car alone', async () => {
  await signIn('seller@example.com');
  await answer('GET payments/key', 200, { success: false });
  const user = store.getState().user.user!;
  renderScreen(() => (
    <CarSubmitModal visible product={{ carId: 'c1' }} user={user} onClose={jest.fn()} onLeave={jest.fn()} />
  ));
  await findAndPress('Pay Now');
  expect(network.requests).toContain('GET payments/key?type=boost&carId=c1&mobile=true');
});
