import { logEvent, ScreenNames } from '@/shell/analytics';

/** Both ways to sign in report themselves as one screen. */
export const logSignIn = (event: string, extra?: Record<string, unknown>) =>
  logEvent(event, ScreenNames.LOGIN_SCREEN, extra);
