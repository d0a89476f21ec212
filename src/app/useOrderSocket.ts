import { useEffect } from 'react';
import { AppState } from 'react-native';

import { getApiHeaders, getAuthToken } from '@/api/authToken';
import { openSocket, type Socket } from '@/api/socket';
import { errorToast } from '@/components/overlays/toasts';
import { ORDER_SOCKET_URL } from '@/config';
import { store, useStore } from '@/store';
import { refreshOrderAction } from '@/store/orders';
import { backInTouch, useReadAgain } from '@/store/useReadAgain';

import { handleOrderEvent } from './orderEvents';

const LONGEST_WAIT = 30_000;

/** Keeps one connection open for this user until the returned function ends it. */
export function followOrderEvents(email: string) {
  let ended = false;
  let socket: Socket | undefined;
  let connecting = false;
  let failures = 0;
  let away = false;
  let retry: ReturnType<typeof setTimeout> | undefined;

  /** After a connection that held, at once; after one that never came about or broke right away, ever later. */
  function connectAgain(held: boolean) {
    socket = undefined;
    if (ended) return;
    away = true;
    failures = held ? 0 : failures + 1;
    retry = setTimeout(connect, held ? 0 : Math.min(LONGEST_WAIT, 1000 * 2 ** failures));
  }

  async function connect() {
    clearTimeout(retry);
    if (ended || connecting || socket) return;
    connecting = true;
    const token = await getAuthToken().catch(() => null);
    connecting = false;
    if (ended) return;
    let openedAt = Infinity;
    try {
      socket = openSocket(ORDER_SOCKET_URL, {
        query: { userId: email },
        headers: getApiHeaders(token),
        pingEvery: 6000,
        onOpen: () => {
          openedAt = Date.now();
          // The server doesn't repeat what it had to say meanwhile.
          if (away) store.dispatch(backInTouch());
          away = false;
        },
        onFrame: (frame) => !ended && handleOrderEvent(frame, email),
        onClose: () => connectAgain(Date.now() - openedAt >= 1000),
      });
    } catch {
      if (failures === 0) errorToast('Connection Lost. Please Refresh');
      connectAgain(false);
    }
  }

  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'active') connect();
  });
  connect();

  return () => {
    ended = true;
    clearTimeout(retry);
    appState.remove();
    socket?.close();
  };
}

export function useOrderSocket() {
  useReadAgain(() => void store.dispatch(refreshOrderAction()));
  const email = useStore((state) => state.user.user?.email);
  useEffect(() => (email ? followOrderEvents(email) : undefined), [email]);
}
