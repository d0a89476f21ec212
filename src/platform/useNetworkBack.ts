import { useEffect, useEffectEvent } from 'react';

import { onNetworkBack } from './network';

/** Calls back whenever the device is online again, as long as somebody waits for that. */
export function useNetworkBack(back: () => void, waits = true) {
  const tell = useEffectEvent(back);
  useEffect(() => (waits ? onNetworkBack(() => tell()) : undefined), [waits]);
}
