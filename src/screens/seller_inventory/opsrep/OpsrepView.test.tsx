import { fireEvent, screen } from '@testing-library/react-native';

import { ForUser } from '@/components/states/ForUser';
import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { OpsrepView } from './OpsrepView';

useLocalServer();
afterEach(() => signOut());

const Screen = () => <ForUser>{(user) => <OpsrepView user={user} />}</ForUser>;

test('a car that goes offline stays in the list of live ones, with its new state', async () => {
  await signIn('ops@example.com');
  renderScreen(Screen);
  await findAndPress('Show live cars');
  const [first] = await screen.findAllByRole('button', { name: 'Deactivate' });
  const total = screen.getByText(/vehicles$/).props.children;
  fireEvent.press(first!);
  expect(await screen.findAllByRole('button', { name: 'Activate' })).toHaveLength(1);
  expect(screen.getByText(/vehicles$/).props.children).toEqual(total);
});
