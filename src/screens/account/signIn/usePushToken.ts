import { useEffect, useState } from 'react';

import { getPushToken } from '@/platform/push';

/** Where messages for the user reach this device, as sign-in sends it: an empty list until that is known. */
export function usePushToken() {
  const [deviceTokens, setDeviceTokens] = useState<string[]>([]);
  useEffect(() => {
    getPushToken()
      .then((token) => token && setDeviceTokens([token]))
      .catch(console.warn);
  }, []);
  return deviceTokens;
}
