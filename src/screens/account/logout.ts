import { logEvent, ScreenNames } from '@/shell/analytics';
import { resetTab } from '@/shell/navigation';
import { signOut } from '@/store/session';

/** Signs the user out. The other tabs start anew, for their screens may still show what was the user's. */
export async function logout() {
  await signOut();
  resetTab('Sign In', { name: 'Login' });
  logEvent('logout', ScreenNames.GENERAL_MENU);
}
