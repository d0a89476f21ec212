import { useState } from 'react';

import { useNetworkBack } from '@/platform/useNetworkBack';

/** Gives a function for failures: after one, `again` is called as soon as the network is back. */
export function useTryAgain(again: () => void) {
  const [failed, setFailed] = useState(false);
  useNetworkBack(() => {
    setFailed(false);
    again();
  }, failed);
  return () => setFailed(true);
}
