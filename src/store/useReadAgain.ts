import { useEffect, useEffectEvent } from 'react';

import { action } from './action';
import { taskRunner } from './tasks';

/**
 * The app is back after a time in which it heard nothing from the server: it was in the background, without a network or
 * without the order-event socket.
 */
export const backInTouch = action('BACK_IN_TOUCH');

/** For what a screen shows and the server may have changed unheard: reads it again after each such time. */
export function useReadAgain(read: () => void) {
  const readAgain = useEffectEvent(read);
  useEffect(() => taskRunner.startListening({ predicate: backInTouch.match, effect: () => readAgain() }), []);
}
