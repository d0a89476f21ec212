import { clearNotifications, showNotification, startPush, type IncomingNotification } from '@/platform/push';
import { store } from '@/store';
import { updateOffers } from '@/store/offer';

import { openNotification } from './notificationPanel/destinations';

/** A tap that brings the app to the front comes before its screens are ready. */
const SETTLING_TIME = 1500;

async function notificationHandler(notification: IncomingNotification) {
  const { foreground, userInteraction, data } = notification;
  // Opened from the background, a listing may be shown before anybody is signed in again.
  const mayOpen = store.getState().user.user !== null || (!foreground && data.type === 'CarUpload');
  const follow = () => {
    if (userInteraction && mayOpen) openNotification('push', data);
    clearNotifications();
  };

  if (foreground && data.type === 'Offer') store.dispatch(updateOffers());
  if (!foreground) setTimeout(follow, SETTLING_TIME);
  else if (userInteraction) follow();
  else await showNotification(notification);
}

export const startNotifications = () =>
  startPush((notification) => {
    notificationHandler(notification).catch(console.warn);
  }).catch(console.warn);
