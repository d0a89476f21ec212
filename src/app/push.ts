import { clearNotifications, showNotification, startPush, type IncomingNotification } from '@/platform/push';
import { moveWhen } from '@/shell/moveWhen';
import { store } from '@/store';
import { updateOffers } from '@/store/offer';
import { isSignedOut } from '@/store/user';

import { openNotification } from './notificationPanel/destinations';
import { readNotifications } from './notificationPanel/readNotifications';

/** A tap that brings the app to the front comes before its screens are ready. */
const SETTLING_TIME = 1500;

/** A tap may have started the app: it waits until it's known whose app it is. */
const follow = ({ foreground, data }: IncomingNotification) =>
  moveWhen(
    ({ user }) => !user.restoring,
    () => {
      // Opened from the background, a listing may be shown to anybody.
      const mayOpen = store.getState().user.user !== null || (!foreground && data.type === 'CarUpload');
      if (mayOpen) openNotification('push', data);
    },
  );

async function notificationHandler(notification: IncomingNotification) {
  const { foreground, userInteraction, data } = notification;
  if (foreground && data.type === 'Offer') store.dispatch(updateOffers());
  if (!userInteraction) {
    // It may be for somebody who has signed out here.
    if (isSignedOut(store.getState())) return;
    readNotifications();
    await showNotification(notification);
    return;
  }
  if (!foreground) await new Promise((resolve) => setTimeout(resolve, SETTLING_TIME));
  follow(notification);
  await clearNotifications();
}

export const startNotifications = () =>
  startPush((notification) => {
    notificationHandler(notification).catch(console.warn);
  }).catch(console.warn);
