import { clearAuthToken } from '@/api/authToken';
import type { UserAccount } from '@/api/records';
import { giveUpPushToken } from '@/platform/push';

import { store } from './index';
import { forgetUser, setUser } from './user';

export async function signOut() {
  // First: the sign-in screen that follows asks for a new one.
  giveUpPushToken();
  forgetUser(store.dispatch);
  await clearAuthToken();
}

export const isSignedIn = (email: string) => store.getState().user.user?.email === email;

/** For answers that take their time: they may not reach the record of whoever signed in meanwhile. */
export function mergeUser(email: string, fields: Partial<UserAccount>) {
  if (isSignedIn(email)) store.dispatch(setUser(fields));
}
