import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { askSignIn } from '@/shell/navigation';
import { useStore } from '@/store';

const NOBODY = 'nobody';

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
  const [offeredTo, setOfferedTo] = useState<string>();
  const userId = useStore((state) => state.user.user?.userId);
  const onTop = useIsFocused();

  const visitor = voiceEnabled && onTop ? (userId ?? NOBODY) : offeredTo;
  const now = ready ? visitor : undefined;
  if (now !== offeredTo) {
    setOfferedTo(now);
    if (now && now !== NOBODY) setIsOpen(true);
  }
  useEffect(() => {
    if (offeredTo === NOBODY) askSignIn();
  }, [offeredTo]);

  return { isOpen, open: () => setIsOpen(true), close: () => setIsOpen(false) };
}
