import { act, screen, waitFor } from '@testing-library/react-native';

import { store } from '@/store';
import { getUserRequest } from '@/store/user';
import { useLocalServer } from '@/testing/localServer';
import { findAndPress, findAndType } from '@/testing/press';
import { renderScreen } from '@/testing/renderScreen';
import { signIn } from '@/testing/signIn';

import { IPL } from './IPL';

const { network, answer } = useLocalServer();

test('a code is asked for once, and only a real one is taken; a count that can’t be read, again', async () => {
  await signIn('seller@example.com');
  await answer('PATCH user', 200, { promotionCode: '' });
  const asked = () => network.requests.filter((request) => request === 'PATCH user');
  const { unmount } = renderScreen(IPL);
  await waitFor(() => expect(asked()).toHaveLength(1));
  await act(() => new Promise<void>((done) => store.dispatch(getUserRequest(() => done()))));
  expect(asked()).toHaveLength(1);
  unmount();

  await answer('GET cars/iplPromo', 500, {});
  renderScreen(IPL);
  expect(await screen.findByText(/Promo Code: VTL\w+/)).toBeOnTheScreen();
  expect(asked()).toHaveLength(2);
  await findAndPress('Try again');
  expect(await screen.findByText('No. Of Cars Uploaded')).toBeOnTheScreen();
});

test('a reward that went to a mistyped id isn’t told as claimed for the right one, but shows as claimed', async () => {
  await signIn();
  renderScreen(IPL);
  await findAndPress('Claim');
  await answer('PATCH user', 504, {}, 1, true);
  await answer('GET user', 500, {});
  await findAndType('UPI', 'arav@bank');
  await findAndPress('Add');
  await screen.findByText('Error adding UPI');
  expect(screen.queryByText('Claimed')).toBeNull();

  await answer('PATCH user', 409, {});
  await findAndType('UPI', 'aarav@bank');
  await findAndPress('Add');
  await screen.findByText('Claimed');
  expect(store.getState().user.user?.upiId).toBe('arav@bank');
});
