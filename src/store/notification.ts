import { createReducer } from '@reduxjs/toolkit';

import { required } from '@/api/errors';
import { sendAgain } from '@/api/lostAnswer';
import type { NotificationItem, NotificationPage } from '@/api/records';
import { notificationPage } from '@/api/records/notifications';
import { api } from '@/api/request';

import { action, type Done } from './action';
import { withPage } from './hits';
import { every, newest } from './tasks';

const PAGE_SIZE = 10;

interface NotificationState {
  loading: boolean;
  /** What loads is a page after those in `list`. */
  loadingMore: boolean;
  /** The last fetch brought no answer, so an empty list says nothing. */
  failed: boolean;
  list: NotificationItem[];
  /** Offset of the page to fetch after those in `list`. */
  from: number;
  totalCounts: number;
  unreadCounts: number;
}

const initialState: NotificationState = {
  loading: false,
  loadingMore: false,
  failed: false,
  list: [],
  from: 0,
  totalCounts: 0,
  unreadCounts: 0,
};

type PageDone = (page?: NotificationPage) => void;

export const getNotificationRequest = action('GET_NOTIFICATION_REQUEST', (from: number, cb?: PageDone) => ({
  from,
  cb,
}));
export const getNotificationResponse = action(
  'GET_NOTIFICATION_RESPONSE',
  (response: NotificationPage, from: number) => ({ response, from }),
);
export const getNotificationFailed = action('GET_NOTIFICATION_FAILED', (error?: unknown) => ({ error }));
export const markSingleNotificationRequest = action(
  'MARK_SINGLE_NOTIFICATION_REQUEST',
  (id: string, cb?: Done) => ({ id, cb }),
);
export const markSingleNotificationResponse = action('MARK_SINGLE_NOTIFICATION_RESPONSE', (id: string) => ({
  id,
}));
export const markSingleNotificationFailed = action('MARK_SINGLE_NOTIFICATION_FAILED', (error?: unknown) => ({
  error,
}));
export const markAllNotificationRequest = action('MARKALL_NOTIFICATION_REQUEST');
export const markAllNotificationResponse = action('MARKALL_NOTIFICATION_RESPONSE');
export const markAllNotificationFailed = action('MARKALL_NOTIFICATION_FAILED', (error?: unknown) => ({
  error,
}));

const running = (state: NotificationState) => {
  state.loading = true;
};
const ended = (state: NotificationState) => {
  state.loading = false;
  state.loadingMore = false;
};

export const notification = createReducer(initialState, (builder) =>
  builder
    .addCase(getNotificationRequest, (state, { from }) => {
      state.loading = true;
      state.loadingMore = from > 0;
    })
    .addCase(getNotificationResponse, (state, { response, from }) => {
      ended(state);
      state.failed = false;
      state.list = withPage(state.list, response.list, from);
      state.totalCounts = response.totalCounts;
      state.unreadCounts = response.unreadCounts;
      state.from = from + PAGE_SIZE;
    })
    .addCase(getNotificationFailed, (state) => {
      ended(state);
      state.failed = true;
    })
    .addCase(markSingleNotificationResponse, (state, { id }) => {
      const entry = state.list.find(({ _source }) => _source.id === id && !_source.read);
      // It may have been marked twice, or the list is a newer one and counts it as read already.
      if (!entry) return;
      entry._source.read = true;
      state.unreadCounts -= 1;
    })
    .addCase(markAllNotificationRequest, running)
    .addCase(markAllNotificationResponse, (state) => {
      state.loading = false;
      state.unreadCounts = 0;
      for (const { _source } of state.list) _source.read = true;
    })
    .addCase(markAllNotificationFailed, ended),
);

newest(getNotificationRequest, {
  run: async ({ from, cb }, { dispatch, wait }) => {
    const page = required(notificationPage(await wait(api.get('notifications', { size: PAGE_SIZE, from }))));
    dispatch(getNotificationResponse(page, from));
    cb?.(page);
  },
  failed: ({ cb }, { dispatch }, error) => {
    dispatch(getNotificationFailed(error));
    cb?.();
  },
});

every(markSingleNotificationRequest, {
  run: async ({ id, cb }, { dispatch, wait }) => {
    await wait(sendAgain(() => api.patch('notifications/mark', { id })));
    dispatch(markSingleNotificationResponse(id));
    cb?.();
  },
  failed: ({ cb }, { dispatch }, error) => {
    dispatch(markSingleNotificationFailed(error));
    cb?.();
  },
});

newest(markAllNotificationRequest, {
  run: async (_, { dispatch, wait }) => {
    await wait(sendAgain(() => api.post('notifications/mark')));
    dispatch(markAllNotificationResponse());
  },
  failed: (_, { dispatch }, error) => {
    dispatch(markAllNotificationFailed(error));
  },
});
