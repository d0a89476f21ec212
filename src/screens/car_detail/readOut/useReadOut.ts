import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { askSignIn } from '@/shell/navigation';
import { useStore } from '@/store';

interface Arrival {
  /** The page was opened by the link on a car's poster. */
  voiceEnabled?: boolean;
  /** The car is there, and no newer answer is awaited. */
  ready: boolean;
}

/**
 * The read-out offers itself whenever the car has been loaded, after signing in where that is needed. Who comes back
 * without having signed in isn't asked again.
 */
export function useReadOut({ voiceEnabled = false, ready }: Arrival) {
  const [isOpen, setIsOpen] = useState(false);
  const userId = useStore((state) => state.user.user?.userId);
  const onTop = useIsFocused();
  const offeredTo = useRef<string>(undefined);

  const offer = useEffectEvent((person = 'nobody') => {
    if (offeredTo.current === person) return;
    offeredTo.current = person;
    if (userId) setIsOpen(true);
    else askSignIn();
  });
  useEffect(() => {
    if (!ready) offeredTo.current = undefined;
    else if (voiceEnabled && onTop) offer(userId);
  }, [ready, voiceEnabled, onTop, userId]);

  return { isOpen, open: () => setIsOpen(true), close: () => setIsOpen(false) };
}
