import { useEffect } from 'react';

import { getAuthToken, onRefusedToken } from '@/api/authToken';
import { errorToast } from '@/components/overlays/toasts';
import { followOtherTabs } from '@/platform/otherTabs';
import { leaveAccount } from '@/screens/account/logout';
import { store } from '@/store';
import { useReadAgain } from '@/store/useReadAgain';
import { getUserRequest, isSigningIn, nobodyToRestore } from '@/store/user';

async function restoreUser() {
  const token = await getAuthToken().catch(console.warn);
  store.dispatch(token ? getUserRequest() : nobodyToRestore());
}

async function endSession() {
  await leaveAccount();
  errorToast('Your sign-in has ended. Please sign in again.');
}

/** Reads the record again, also one that couldn't be had so far. */
function renewUser() {
  const { user, failed, loading } = store.getState().user;
  if (!isSigningIn(store.getState()) && (user || failed || loading)) {
    store.dispatch(getUserRequest(undefined, user !== null));
  }
}

/** Signs the user of the last time in again, and keeps up with what becomes of the sign-in elsewhere. */
export function useSession() {
  useEffect(() => {
    restoreUser();
    onRefusedToken(() => void endSession().catch(console.warn));
    return followOtherTabs();
  }, []);
  useReadAgain(renewUser);
}
