import { screen } from '@testing-library/react-native';

import { useLocalServer } from '@/testing/localServer';
import { useLocalSockets } from '@/testing/localSockets';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { ServiceChat } from './ServiceChat';

const { server, answer } = useLocalServer();
useLocalSockets(server);

test('whoever talks about a service that was sold has bought it', async () => {
  const thread = { buyerId: 'buyer@example.com', serviceId: 's1', status: 1 };
  await answer('GET servicesoffer', 200, { Item: { ...thread, list: [{ date: 1, type: 'sold' }] } }, 2);
  await signIn('buyer@example.com');
  renderScreen(ServiceChat, { id: 't1' });
  await screen.findByText('You have purchased this vehicle successfully.');
});
