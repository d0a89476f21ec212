import { store } from '@/store';
import { getNotificationRequest } from '@/store/notification';

/** Reads the newest entries and the counts, whenever something may have come. */
export function readNotifications() {
  if (store.getState().user.user) store.dispatch(getNotificationRequest(0));
}
