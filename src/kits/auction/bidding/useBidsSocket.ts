import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { Socket } from '@/api/socket';
import { keepSocketOpen } from '@/api/steadySocket';
import { BIDS_SOCKET_URL } from '@/config';

interface Callbacks {
  /** The bidding may have changed while nobody listened. */
  onOpen: () => void;
  onNews: () => void;
}

/** Tells of all that changes in the bidding on a car, while the screen is on view. */
export function useBidsSocket(carId: string, isNeeded: boolean, { onOpen, onNews }: Callbacks) {
  const socket = useRef<Socket>(undefined);
  const onView = useIsFocused();
  const opened = useEffectEvent(onOpen);
  const tell = useEffectEvent(onNews);

  useEffect(() => {
    if (!onView || !isNeeded) return;
    const connection = keepSocketOpen(BIDS_SOCKET_URL, {
      query: { carId },
      pingEvery: 240_000,
      bearer: false,
      onOpen: () => opened(),
      // What it says doesn't matter.
      onFrame: () => tell(),
    });
    socket.current = connection;
    return () => connection.close();
  }, [carId, isNeeded, onView]);

  /** Lets everybody else who looks at the car know of a bid. */
  return () => socket.current?.send(JSON.stringify({ type: 'add', carId }));
}
