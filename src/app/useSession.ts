import { useEffect } from 'react';

import { clearAuthToken, followStoredToken, getAuthToken, onRefusedToken } from '@/api/authToken';
import { followOtherTabs, type SignInNews } from '@/platform/otherTabs';
import { leaveAccount } from '@/screens/account/logout';
import { askSignIn, navigationRef, stackOnView, startOver } from '@/shell/navigation';
import { store, useStore } from '@/store';
import { signOut } from '@/store/session';
import { getUserRequest, isSigningIn, nobodyToRestore, signInEnded } from '@/store/user';
import { backInTouch, useReadAgain } from '@/store/useReadAgain';
import { errorToast } from '@/utils/toasts';

async function restoreUser() {
  const token = await getAuthToken().catch(console.warn);
  store.dispatch(token ? getUserRequest() : nobodyToRestore());
}

export const tellEnd = () => errorToast('Your sign-in has ended. Please sign in again.');

/** The page on view keeps what was typed into it until the user is back. */
async function endSession() {
  if (store.getState().user.user) {
    store.dispatch(signInEnded());
    await clearAuthToken('ended');
  } else {
    await leaveAccount();
  }
  tellEnd();
}

/** What was typed here outlasts the end of the sign-in, and a new one, in other tabs as well. */
function goOnWith(news: SignInNews) {
  const { user, ended } = store.getState().user;
  if (!user || (!ended && news !== 'ended')) return false;
  followStoredToken();
  if (news === 'signed in') {
    store.dispatch(getUserRequest());
  } else if (!ended) {
    store.dispatch(signInEnded());
    tellEnd();
  }
  return true;
}

/** Whoever leaves the sign-in has given up on it. "Help" and the terms, to which it leads, lie over it. */
function giveUpSignIn() {
  const asked = stackOnView().some(({ name }) => name === 'Login');
  if (store.getState().user.ended && !asked) void signOut();
}

function useEndedSignIn() {
  const ended = useStore(({ user }) => user.ended);
  const newcomer = useStore(({ user }) => user.newcomer);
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
  // Only once the last user's pages are gone do they hold nobody back.
  useEffect(() => {
    if (newcomer) startOver('Home');
  }, [newcomer]);
}

/** Reads the record again, also one that couldn't be had so far. */
function renewUser() {
  const { user, ended, failed, loading } = store.getState().user;
  if (!isSigningIn(store.getState()) && ((user && !ended) || failed || loading)) {
    store.dispatch(getUserRequest(undefined, user !== null));
  }
}

/** Signs the user of the last time in again, and keeps up with what becomes of the sign-in elsewhere. */
export function useSession() {
  useEffect(() => {
    restoreUser();
    onRefusedToken(() => void endSession().catch(console.warn));
    return followOtherTabs(goOnWith);
  }, []);
  useEndedSignIn();
  useReadAgain(renewUser);
}
