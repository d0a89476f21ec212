import { logEvent, ScreenNames } from '@/shell/analytics';
import { startOver } from '@/shell/navigation';
import { signOut } from '@/store/session';

/** Signs out and leads to the sign-in. The other tabs start anew, for their screens may still show what was the user's. */
export async function leaveAccount() {
  await signOut();
  startOver('Sign In');
}

export async function logout() {
  await leaveAccount();
  logEvent('logout', ScreenNames.GENERAL_MENU);
}
