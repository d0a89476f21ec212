/** A browser doesn't tell mobile data from Wi-Fi, so nobody is warned about the costs. */
export async function getNetworkState() {
  return { connected: navigator.onLine, onWifi: true };
}

/** Only an outside service could tell it. */
export const getIpAddress = async () => '';

export function onNetworkBack(back: () => void) {
  addEventListener('online', back);
  return () => removeEventListener('online', back);
}
