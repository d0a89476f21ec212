import { fireEvent, screen } from '@testing-library/react-native';

import { signOut } from '@/store/session';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { MyCars } from './MyCars';

const { network, answer } = useLocalServer();
afterEach(() => signOut());

const deletions = () => network.requests.filter((request) => request.startsWith('DELETE'));

test('a car is deleted only after a question, and stays when the server refuses', async () => {
  await signIn('smalldealer@example.com');
  renderScreen(MyCars);
  await findAndPress('Delete');
  expect(await screen.findByText('Delete this car?')).toBeTruthy();
  expect(deletions()).toHaveLength(0);

  const confirm = () => fireEvent.press(screen.getAllByRole('button', { name: 'Delete' }).at(-1)!);
  await answer('DELETE car', 500, {});
  confirm();
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(screen.getByText(/Nissan/)).toBeTruthy();
  confirm();
  expect(await screen.findByText('Oops! Car List Is Empty')).toBeTruthy();
  expect(deletions()).toHaveLength(2);
});

test('a list that could not be had is no empty one', async () => {
  await signIn('smalldealer@example.com');
  await answer('GET seller/cars', 500, {});
  renderScreen(MyCars);
  await findAndPress('Try again');
  expect(await screen.findByText(/Nissan/)).toBeTruthy();
});
