import { useNavigation } from '@react-navigation/native';

import type { TabName } from '@/shell/routeParams';
import { store, useStore, useStoreDispatch } from '@/store';
import { isSigningIn, loginRequest, type Credentials } from '@/store/user';

import { openStartTab } from './afterSignIn';
import { usePushToken } from './usePushToken';

interface SignInSteps {
  /** Where those land whom no other screen has sent here. */
  startTab: TabName;
  /** Comes before they are moved on. */
  signedIn?: () => void;
  onLostAnswer?: () => void;
}

/** Signs in, by whatever proof. With `onBack` another screen has asked for it, and moves the user on itself. */
export function useSignIn(onBack = false) {
  const navigation = useNavigation();
  const dispatch = useStoreDispatch();
  const deviceTokens = usePushToken();
  const busy = useStore(isSigningIn);

  function signIn(credentials: Credentials, { startTab, signedIn, onLostAnswer }: SignInSteps) {
    // Two presses can come before the button is drawn again, and the second would use up a code.
    if (isSigningIn(store.getState())) return;
    const done = () => {
      signedIn?.();
      if (!onBack && navigation.isFocused()) openStartTab(startTab);
    };
    dispatch(loginRequest({ ...credentials, deviceTokens }, done, onLostAnswer));
  }
  return { signIn, busy };
}
