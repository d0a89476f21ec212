import { act, fireEvent, screen } from '@testing-library/react-native';

import { store } from '@/store';
import { signOut } from '@/store/session';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { Wishlist } from './Wishlist';

const { answer } = useLocalServer();
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  return signIn();
});
afterEach(() => signOut());

test('what is gone from the market says so', async () => {
  const gone = { id: 'entry', date: 1, itemId: 'car', itemType: 'car' };
  await answer('GET wishlist', 200, [gone]);
  renderScreen(Wishlist);
  await screen.findByText('Wishlist (1)');
  screen.getByText('Car Has Been Removed');
  screen.getByText('Out of Stock');
  expect(screen.queryByText(/₹/)).toBeNull();
});

test('a list that can’t be had is no empty one, and is asked for again', async () => {
  await answer('GET wishlist', 500, {});
  const { unmount } = renderScreen(Wishlist);
  await findAndPress('Try again');
  await screen.findByText('Wishlist (3)');
  unmount();

  await answer('GET wishlist', 500, {});
  renderScreen(Wishlist);
  await screen.findByText('Try again');
  screen.getByText('Wishlist');
  act(() => store.dispatch(backInTouch()));
  await screen.findByText('Wishlist (3)');
});

test('an entry goes once that is confirmed; a failure leaves it', async () => {
  renderScreen(Wishlist);
  await screen.findByText('Wishlist (3)');
  const remove = () => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Remove from wishlist' })[0]!);
    fireEvent.press(screen.getByText('Delete'));
  };

  await answer('DELETE wishlist', 500, {});
  remove();
  await screen.findByText("Couldn't Delete Item");
  screen.getByText('Wishlist (3)');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Delete')).toBeNull();

  remove();
  await screen.findByText('Wishlist (2)');
});
