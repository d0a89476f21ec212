import { screen } from '@testing-library/react-native';

import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { ServiceOrder } from './ServiceOrder';

const { answer } = useLocalServer();
afterEach(() => signOut());

test('an order opens where its record leaves out what it was asked for with', async () => {
  await signIn('seller@example.com');
  const orderItem = { status: 'ORDER_SCHEDULED', serviceTime: 1, user_email: 'buyer@example.com' };
  await answer('GET service/order', 200, { orderItem, serviceItem: { id: 's', name: 'Steam Wash' } });
  renderScreen(ServiceOrder, { orderId: 'o1', date: 1 });
  await screen.findByText(/Steam Wash/);
});
