import { useEffect, useEffectEvent, useRef } from 'react';

import { useStore, type StoreState } from './index';

/**
 * Acts on each change of a value in the store. Of an event counter only the change tells something, and it comes with
 * pending and failed outcomes too.
 */
export function useFlip<Value>(select: (state: StoreState) => Value, act: (value: Value) => void) {
  const value = useStore(select);
  const seen = useRef(value);
  const changed = useEffectEvent(act);
  useEffect(() => {
    if (seen.current === value) return;
    seen.current = value;
    changed(value);
  }, [value]);
}
