import { screen, waitFor } from '@testing-library/react-native';

import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, press, type } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { DealerDetails } from './DealerDetails';

const NOTE = 'Showed the new poster. Wants to certify five more cars.';
const { answer } = useLocalServer();
afterEach(() => signOut());

test('with the log unread, a visit that was not saved never passes for an earlier one like it', async () => {
  await signIn('agent@example.com');
  await answer('GET sales/assignments', 500, {});
  renderScreen(DealerDetails, { email: 'dealer@example.com', visited: true });
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeTruthy();

  press('No', 'radio');
  type('Note', NOTE);
  await answer('PATCH sales', 500, {});
  press('Submit');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  expect(screen.queryByText('Visit saved')).toBeNull();
  expect(screen.getByLabelText('Note').props.value).toBe(NOTE);

  await findAndPress('Submit');
  expect(await screen.findByText('Visit saved')).toBeTruthy();
  expect(await screen.findAllByText(NOTE)).toHaveLength(2);
  expect(screen.getByRole('radio', { name: 'No' })).toBeChecked();
});
