import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { getAuthToken } from '@/api/authToken';
import { requiredList } from '@/api/errors';
import type { SubscriptionPlan } from '@/api/records';
import { publicApi } from '@/api/request';
import { appVersion } from '@/platform/appVersion';
import { getLaunchLink, onLink } from '@/platform/arrivingLinks';
import { PermissionServiceHandler } from '@/platform/permissions';
import { updateFromStore } from '@/platform/storeUpdate';
import { store, useStore } from '@/store';
import { addCombinedList } from '@/store/subscriptions';
import { getResumeBuyRequest } from '@/store/ui';
import { getUserRequest } from '@/store/user';

import { handleDeepLink } from './incomingLinks';

/** One question after the other; a refusal stops nothing. */
export async function askPermissions() {
  const { AndroidPermissionHandler: android, IOSPermissionHandler: ios } = PermissionServiceHandler;
  if (Platform.OS === 'ios') return ios.ACCESS_LOCATION();
  if (Platform.OS !== 'android') return;
  await android.CAMERA();
  await android.READ_STORAGE_PERMISSION();
  await android.WRITE_STORAGE_PERMISSION();
  await android.ACCESS_FINE_LOCATION();
  // Asking for notifications came with Android 13, API level 33.
  if (Platform.Version >= 33) await android.POST_NOTIFICATION_PERMISSION();
}

/** The link that launched the app waits until the navigator is surely there. */
export function useIncomingLinks() {
  useEffect(() => {
    const stopListening = onLink((url) => handleDeepLink({ url }));
    let timer: ReturnType<typeof setTimeout>;
    let gone = false;
    getLaunchLink()
      .then((url) => {
        if (url && !gone) timer = setTimeout(() => handleDeepLink({ url }), 2000);
      })
      .catch(console.warn);
    return () => {
      gone = true;
      clearTimeout(timer);
      stopListening();
    };
  }, []);
}

export function useStoreUpdate() {
  useEffect(() => {
    updateFromStore().catch(console.warn);
  }, []);
}

interface AppVersionRecord {
  ios?: string;
  android?: string;
  updateRequired?: boolean;
}

/** Whether another version is due, and whether it may be put off. */
export function useAppVersion() {
  const [update, setUpdate] = useState<{ hardUpdate: boolean } | null>(null);
  useEffect(() => {
    publicApi
      .get<AppVersionRecord>('common/app-version')
      .then((record) => {
        const current = Platform.OS === 'ios' ? record.ios : record.android;
        if (current !== appVersion) setUpdate({ hardUpdate: Boolean(record.updateRequired) });
      })
      .catch(() => undefined);
  }, []);
  return { update, putOff: () => setUpdate(null) };
}

/** Signs the user of the last time in again. */
export function useRestoredUser() {
  useEffect(() => {
    getAuthToken()
      .then((token) => token && store.dispatch(getUserRequest()))
      .catch(console.warn);
  }, []);
}

/** What depends on the user: the unfinished checkout and the plans. */
export function useUserData() {
  const user = useStore((state) => state.user.user);
  useEffect(() => {
    if (user) store.dispatch(getResumeBuyRequest());
    publicApi
      .get<{ data: SubscriptionPlan[] }>('subscriptions/combined')
      .then(({ data }) => store.dispatch(addCombinedList(requiredList(data))))
      .catch(() => undefined);
  }, [user]);
}
