import { clearAuthToken } from '@/api/authToken';
import { queryClient } from '@/api/queryClient';
import type { UserAccount } from '@/api/records';
import { giveUpPushToken } from '@/platform/push';
import { forgetActions } from '@/utils/useAction';

import { store } from './index';
import { logOut, setUser } from './user';

export async function signOut() {
  // First: the sign-in screen that follows asks for a new one.
  giveUpPushToken();
  forgetActions();
  store.dispatch(logOut());
  queryClient.clear();
  await clearAuthToken();
}

export const isSignedIn = (email: string) => store.getState().user.user?.email === email;

/** For answers that take their time: they may not reach the record of whoever signed in meanwhile. */
export function mergeUser(email: string, fields: Partial<UserAccount>) {
  if (isSignedIn(email)) store.dispatch(setUser(fields));
}
