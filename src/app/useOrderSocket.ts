import { useEffect } from 'react';

import { keepSocketOpen } from '@/api/steadySocket';
import { ORDER_SOCKET_URL } from '@/config';
import { store, useStore } from '@/store';
import { refreshOrderAction } from '@/store/orders';
import { useReadAgain } from '@/store/useReadAgain';
import { errorToast } from '@/utils/toasts';

import { handleOrderEvent } from './orderEvents';
import { tellReturn } from './useReturns';

/** Keeps one connection open for this user until the returned function ends it. */
export function followOrderEvents(email: string) {
  const socket = keepSocketOpen(ORDER_SOCKET_URL, {
    query: { userId: email },
    pingEvery: 6000,
    onOpen: (again) => again && tellReturn(),
    onFrame: (frame) => handleOrderEvent(frame, email),
    onRefused: () => errorToast('Connection Lost. Please Refresh'),
  });
  return socket.close;
}

export function useOrderSocket() {
  useReadAgain(() => void store.dispatch(refreshOrderAction()));
  const email = useStore(({ user }) => (user.ended ? undefined : user.user?.email));
  useEffect(() => (email ? followOrderEvents(email) : undefined), [email]);
}
