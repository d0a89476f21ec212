import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { Socket } from '@/api/socket';
import { keepSocketOpen } from '@/api/steadySocket';
import { BIDS_SOCKET_URL } from '@/config';

/**
 * Calls back whenever the bidding on a car has changed, or may have while nobody listened. It listens only while the
 * screen is on view.
 */
export function useBidsSocket(carId: string, isNeeded: boolean, onNews: () => void) {
  const socket = useRef<Socket>(undefined);
  const onView = useIsFocused();
  const tell = useEffectEvent(onNews);

  useEffect(() => {
    if (!onView || !isNeeded) return;
    const connection = keepSocketOpen(BIDS_SOCKET_URL, {
      query: { carId },
      pingEvery: 240_000,
      bearer: false,
      onOpen: () => tell(),
      // What it says doesn't matter.
      onFrame: () => tell(),
    });
    socket.current = connection;
    return () => connection.close();
  }, [carId, isNeeded, onView]);

  /** Lets everybody else who looks at the car know of a bid. */
  return () => socket.current?.send(JSON.stringify({ type: 'add', carId }));
}
