import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { addAuthToken, clearAuthToken, getAuthToken } from '@/api/authToken';
import { api } from '@/api/request';
import * as otherTabs from '@/platform/otherTabs';
import { setSecret } from '@/platform/secureStore';
import { store } from '@/store';
import { signOut } from '@/store/session';
import { logOut } from '@/store/user';
import { backInTouch } from '@/store/useReadAgain';
import { useLocalServer } from '@/testing/localServer';
import { signIn } from '@/testing/signIn';
import * as toasts from '@/utils/toasts';

import { useSession } from './useSession';

const InStore = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const { network, answer } = useLocalServer();
const user = () => store.getState().user;
const told = jest.spyOn(toasts, 'errorToast').mockImplementation(() => {});

beforeEach(() => told.mockClear());
afterEach(() => act(() => signOut()));

test('a record that can’t be had at the start is asked for again, once the app is back in touch', async () => {
  await signIn();
  store.dispatch(logOut());
  network.down = true;
  renderHook(useSession, { wrapper: InStore });
  await waitFor(() => expect(user()).toMatchObject({ failed: true, restoring: false, user: null }));

  network.down = false;
  act(() => void store.dispatch(backInTouch()));
  expect(user().restoring).toBe(true);
  await waitFor(() => expect(user().user?.email).toBe('buyer@example.com'));
  expect(user()).toMatchObject({ failed: false, restoring: false, loading: false });
});

test('a sign-in that the server no longer accepts ends, and that is said once', async () => {
  renderHook(useSession, { wrapper: InStore });
  await act(() => signIn());
  const refuseAll = async (status: number) => {
    await answer('GET wishlist', status, {}, 3);
    await Promise.allSettled([1, 2, 3].map(() => api.get('wishlist')));
  };
  const questions = () => network.requests.filter((request) => request === 'GET user').length;
  const before = questions();
  await refuseAll(403);
  await refuseAll(401);
  await answer('GET user', 504, {});
  await refuseAll(401);
  await act(async () => {});
  expect(user().user).not.toBeNull();
  // Once for each time, however many calls were refused together.
  expect(questions() - before).toBe(2);

  await answer('GET user', 404, {});
  await refuseAll(401);
  await waitFor(() => expect(told.mock.calls).toEqual([['Your sign-in has ended. Please sign in again.']]));
  // The page on view waits for the same user.
  expect([user().ended, await getAuthToken()]).toEqual([true, null]);
});

test('a late refusal of the last sign-in leaves the next one alone, here and in another tab', async () => {
  renderHook(useSession, { wrapper: InStore });
  await addAuthToken('the last one');
  const refused = api.get('user');
  await clearAuthToken();
  await signIn();
  await expect(refused).rejects.toThrow();

  const own = await getAuthToken();
  await setSecret('auth_token', 'another tab’s');
  await answer('GET wishlist', 401, {});
  await expect(api.get('wishlist')).rejects.toThrow();
  await act(async () => {});
  expect([user().user?.email, await getAuthToken()]).toEqual(['buyer@example.com', own]);
  expect(told).not.toHaveBeenCalled();
});

test('once its sign-in has ended, a tab keeps what was typed also when another one gives up', async () => {
  const follow = jest.spyOn(otherTabs, 'followOtherTabs');
  renderHook(useSession, { wrapper: InStore });
  await act(() => signIn());
  const hear = follow.mock.lastCall![0];
  expect(hear('signed out')).toBe(false);
  act(() => void hear('ended'));
  expect(hear('signed out')).toBe(true);
  expect(user()).toMatchObject({ ended: true, user: { email: 'buyer@example.com' } });
});
