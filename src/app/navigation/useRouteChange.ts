import { useEffect, useEffectEvent } from 'react';

import { navigationRef } from '@/shell/navigation';

/** For what lies over all screens: calls back when another one comes on view, as by a link or a tapped notification. */
export function useRouteChange(changed: () => void) {
  const onChange = useEffectEvent(changed);
  useEffect(() => {
    const shownKey = () => navigationRef.getCurrentRoute()?.key;
    let shown = shownKey();
    return navigationRef.addListener('state', () => {
      if (shownKey() === shown) return;
      shown = shownKey();
      onChange();
    });
  }, []);
}
