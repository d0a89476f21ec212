import { StackActions } from '@react-navigation/native';

import { navigateDispatch, openTab } from '@/shell/navigation';

/** The dealer's tab comes with the user record, which is still on its way. */
const UNTIL_RECORD_IS_THERE = 2000;

/** Where the user lands after a sign-in that no other screen has asked for. */
export function openStartTab(isDealer: boolean) {
  if (isDealer) setTimeout(() => openTab('MyVehiclesStack'), UNTIL_RECORD_IS_THERE);
  else openTab('Home');
}

/** Back to the phone sign-in, which lies beneath all the others and remembers who has asked for it. */
export const backToPhoneSignIn = () => navigateDispatch(StackActions.popTo('Login', {}, { merge: true }));
