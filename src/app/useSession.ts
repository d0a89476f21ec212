import { useEffect } from 'react';

import { getAuthToken, onRefusedToken } from '@/api/authToken';
import { errorToast } from '@/components/overlays/toasts';
import { followOtherTabs } from '@/platform/otherTabs';
import { leaveAccount } from '@/screens/account/logout';
import { navigationRef, resetTab, type Screen } from '@/shell/navigation';
import { store } from '@/store';
import { useReadAgain } from '@/store/useReadAgain';
import { signOut } from '@/store/session';
import { getUserRequest, isSigningIn, nobodyToRestore } from '@/store/user';

import { routes } from './navigation/routes';
import { firstScreens } from './navigation/ScreenFrame';

async function restoreUser() {
  const token = await getAuthToken().catch(console.warn);
  store.dispatch(token ? getUserRequest() : nobodyToRestore());
}

/** The page on view, if visitors may see it too. */
function pageForVisitors() {
  const { name, params } = (navigationRef.getCurrentRoute() ?? {}) as Partial<Screen>;
  const isKept = name && !firstScreens.includes(name) && routes[name].exists === 'always';
  return isKept ? ({ name, params } as Screen) : undefined;
}

/** Whoever signs in again is back on the page that the server has refused to serve. */
async function endSession() {
  const page = pageForVisitors();
  if (page) {
    await signOut();
    resetTab('Home', { name: 'Home' }, page, { name: 'Login', params: { onBack: true } });
  } else {
    await leaveAccount();
  }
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
