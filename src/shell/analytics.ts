import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { CURRENT_ENV } from '@/config';
import { sendEvent } from '@/platform/analytics';
import { getIpAddress } from '@/platform/network';
import { store } from '@/store';

export { ScreenNames, SellEvents } from './screenNames';

const platformLetter = Platform.OS === 'android' ? 'A' : 'I';
const reports = CURRENT_ENV === 'prod';

/** Reports what the user did, or what a screen loaded. It never fails towards the caller. */
export async function logEvent(event: string, screen = '', extra: Record<string, unknown> = {}) {
  if (!reports) return;
  const { user } = store.getState().user;
  try {
    await sendEvent(event, {
      user: user?.email ?? '',
      phone: user?.number ?? '',
      date: Date.now(),
      ip: await getIpAddress(),
      screenName: platformLetter + screen,
      ...extra,
    });
  } catch (error) {
    console.warn(error);
  }
}

/** Reports what a screen has loaded: once a visit, however often it's read again. */
export function useLoadEvent(isLoaded: boolean, ...event: Parameters<typeof logEvent>) {
  const report = useEffectEvent(() => void logEvent(...event));
  useEffect(() => {
    if (isLoaded) report();
  }, [isLoaded]);
}

async function registerScreen(name: string) {
  if (!reports) return;
  const { user } = store.getState().user;
  try {
    await sendEvent('register_screen', {
      screen_name: platformLetter + name,
      ...(user && { userId: user.userId }),
      date: Date.now(),
      ip: await getIpAddress(),
    });
  } catch (error) {
    console.warn('initScreen error: ', error);
  }
}

/** Reports that a screen was opened: once, when it's first shown and has a name. */
export function useRegisterScreen(name?: string) {
  useEffect(() => {
    if (name) void registerScreen(name);
  }, [name]);
}
