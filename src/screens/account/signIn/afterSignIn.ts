import { StackActions } from '@react-navigation/native';

import { moveWhen } from '@/shell/moveWhen';
import { navigateDispatch, openTab } from '@/shell/navigation';
import type { TabName } from '@/shell/routeParams';

/** Where the user lands after a sign-in that no other screen has asked for. */
export function openStartTab(tab: TabName) {
  if (tab !== 'MyVehiclesStack') return openTab(tab);
  // It comes with the user record, which is still on its way.
  moveWhen(
    ({ user }) => user.user !== null,
    () => openTab(tab),
  );
}

/** Back to the phone sign-in, which lies beneath all the others and remembers who has asked for it. */
export const backToPhoneSignIn = () => navigateDispatch(StackActions.popTo('Login', {}, { merge: true }));
