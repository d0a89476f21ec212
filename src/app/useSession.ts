import { useEffect, useRef } from 'react';

import { clearAuthToken, getAuthToken, onRefusedToken } from '@/api/authToken';
import { errorToast } from '@/utils/toasts';
import { followOtherTabs } from '@/platform/otherTabs';
import { leaveAccount } from '@/screens/account/logout';
import { askSignIn, navigationRef, startOver, type Screen } from '@/shell/navigation';
import { store, useStore } from '@/store';
import { signOut } from '@/store/session';
import { getUserRequest, isSigningIn, nobodyToRestore, signInEnded } from '@/store/user';
import { backInTouch, useReadAgain } from '@/store/useReadAgain';

import { routes } from './navigation/routes';

async function restoreUser() {
  const token = await getAuthToken().catch(console.warn);
  store.dispatch(token ? getUserRequest() : nobodyToRestore());
}

/** The page on view keeps what was typed into it until the user is back. */
async function endSession() {
  if (store.getState().user.user) {
    store.dispatch(signInEnded());
    await clearAuthToken();
  } else {
    await leaveAccount();
  }
  errorToast('Your sign-in has ended. Please sign in again.');
}

/** Whoever leaves the sign-in for another page has given up on it. */
function giveUpSignIn() {
  const { name } = (navigationRef.getCurrentRoute() ?? {}) as Partial<Screen>;
  if (store.getState().user.ended && name && routes[name].exists !== 'signedOut') void signOut();
}

function useEndedSignIn() {
  const ended = useStore(({ user }) => user.ended);
  const userId = useStore(({ user }) => user.user?.userId);
  const lastUser = useRef(userId);
  useEffect(() => {
    if (!ended) return;
    askSignIn();
    const stopListening = navigationRef.addListener('state', giveUpSignIn);
    return () => {
      stopListening();
      // Meanwhile the server has answered none of the page's questions.
      store.dispatch(backInTouch());
    };
  }, [ended]);
  useEffect(() => {
    // Somebody else has signed in over the page.
    if (userId && lastUser.current && userId !== lastUser.current) startOver('Home');
    lastUser.current = userId;
  }, [userId]);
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
  useEndedSignIn();
  useReadAgain(renewUser);
}
