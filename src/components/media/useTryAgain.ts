import { useEffect, useEffectEvent, useState } from 'react';

import { onNetworkBack } from '@/platform/network';

/** Gives a function for failures: after one, `again` is called as soon as the network is back. */
export function useTryAgain(again: () => void) {
  const [failed, setFailed] = useState(false);
  const retry = useEffectEvent(() => {
    setFailed(false);
    again();
  });
  useEffect(() => (failed ? onNetworkBack(() => retry()) : undefined), [failed]);
  return () => setFailed(true);
}
