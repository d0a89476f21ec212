import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Loads anew whenever the user comes back to the screen; the first showing is the query's own. */
export function useRefetchOnFocus(refetch: () => unknown) {
  const focused = useIsFocused();
  const wasShown = useRef(false);

  const comeIntoView = useEffectEvent(() => {
    if (wasShown.current) refetch();
    wasShown.current = true;
  });
  useEffect(() => {
    if (focused) comeIntoView();
  }, [focused]);
}
