import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { text } from '@/api/fields';
import { publicApi } from '@/api/request';
import { appVersion } from '@/platform/appVersion';
import { getLaunchLink, onLink } from '@/platform/arrivingLinks';
import { PermissionServiceHandler } from '@/platform/permissions';
import { updateFromStore } from '@/platform/storeUpdate';
import { moveWhen } from '@/shell/moveWhen';
import { store, useStore } from '@/store';
import { getCombinedListRequest } from '@/store/subscriptions';
import { getResumeBuyRequest } from '@/store/ui';
import { useReadAgain } from '@/store/useReadAgain';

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

/** The link that launched the app waits until it's known whose app it is: many screens are for some users only. */
export function useIncomingLinks() {
  useEffect(() => {
    getLaunchLink()
      .then((url) => {
        if (!url) return;
        moveWhen(
          ({ user }) => !user.restoring,
          () => handleDeepLink({ url }),
        );
      })
      .catch(console.warn);
    return onLink((url) => handleDeepLink({ url }));
  }, []);
}

export function useStoreUpdate() {
  useEffect(() => {
    updateFromStore().catch(console.warn);
  }, []);
}

/** Whether another version is due, and whether it may be put off. */
export function useAppVersion() {
  const [update, setUpdate] = useState<{ hardUpdate: boolean } | null>(null);
  useEffect(() => {
    publicApi
      .get('common/app-version')
      .then((record) => {
        const current = text(Platform.OS === 'ios' ? record.ios : record.android);
        // A record without a version announces nothing.
        if (current && current !== appVersion) setUpdate({ hardUpdate: Boolean(record.updateRequired) });
      })
      .catch(() => undefined);
  }, []);
  return { update, putOff: () => setUpdate(null) };
}

/** What depends on the user: the unfinished checkout and the plans. */
export function useUserData() {
  const user = useStore((state) => state.user.user);
  useEffect(() => {
    if (user) store.dispatch(getResumeBuyRequest());
    store.dispatch(getCombinedListRequest());
  }, [user]);
  useReadAgain(() => {
    if (store.getState().subscriptions.failed) store.dispatch(getCombinedListRequest());
  });
}
