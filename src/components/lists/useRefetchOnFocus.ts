import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useReadAgain } from '@/store/useReadAgain';

/**
 * Loads anew what the server may have changed unheard: whenever the user comes back to the screen, and when the app is
 * back in touch while the screen is on view. The first showing is the query's own, except for a screen that was made
 * beneath another one: its query ran long before.
 */
export function useRefetchOnFocus(refetch: () => unknown) {
  const focused = useIsFocused();
  const wasShown = useRef(!focused);

  const comeIntoView = useEffectEvent(() => {
    if (wasShown.current) refetch();
    wasShown.current = true;
  });
  useEffect(() => {
    if (focused) comeIntoView();
  }, [focused]);
  useReadAgain(() => {
    if (focused) refetch();
  });
}
