import { fireEvent, screen } from '@testing-library/react-native';

import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { press } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { ChangePassword } from './ChangePassword';

const { network } = useLocalServer();
beforeEach(async () => {
  await signIn();
  renderScreen(ChangePassword);
});
afterEach(() => signOut());

const labels = ['Enter Current Password', 'Enter New Password', 'Confirm New Password'] as const;
const fields = () => labels.map((label) => screen.getByLabelText(label).props.value);
const fill = (...texts: string[]) =>
  texts.forEach((text, index) => fireEvent.changeText(screen.getByLabelText(labels[index]!), text));

test('the two new passwords settle their messages together', () => {
  fill('Vantrel@123', 'Changed@123', 'Changed@124');
  screen.getByText('Passwords do not match');
  press('Change Password');
  screen.getByText('Password Doesnt Match');
  expect(network.requests).not.toContain('POST user/pass');

  fill('Vantrel@123', 'Changed@124');
  expect(screen.queryByText(/match/i)).toBeNull();
});

test('a refusal keeps what was typed, a change empties the form', async () => {
  const wrong = ['Vantrel@124', 'Changed@123', 'Changed@123'];
  fill(...wrong);
  press('Change Password');
  await screen.findByText('The current password is wrong');
  expect(fields()).toEqual(wrong);

  fill('Vantrel@123');
  press('Change Password');
  await screen.findByText('Password Successfully Changed');
  expect(fields()).toEqual(['', '', '']);
});
