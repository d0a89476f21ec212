import { useEffect, useEffectEvent } from 'react';

import { logOut } from './action';
import type { StoreState } from './index';
import { taskRunner } from './tasks';

/**
 * Acts on each change of a value in the store, action by action: of two within one redraw none is lost. Of an event
 * counter only the change tells something, and it comes with pending and failed outcomes too. Signing out sets the
 * values back, which is no event.
 */
export function useFlip<Value>(select: (state: StoreState) => Value, act: (value: Value) => void) {
  const read = useEffectEvent(select);
  const changed = useEffectEvent(act);
  useEffect(() => {
    let value: Value;
    return taskRunner.startListening({
      predicate: (received, state, before) => {
        value = read(state);
        return value !== read(before) && !logOut.match(received);
      },
      effect: () => changed(value),
    });
  }, []);
}
