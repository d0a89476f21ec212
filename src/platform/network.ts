import * as Network from 'expo-network';

export async function getNetworkState() {
  const { isConnected, type } = await Network.getNetworkStateAsync();
  return { connected: Boolean(isConnected), onWifi: type === Network.NetworkStateType.WIFI };
}

/** The device's IPv4 address. */
export const getIpAddress = () => Network.getIpAddressAsync();

/** Calls back whenever the device is online again; gives the way to stop that. */
export function onNetworkBack(back: () => void) {
  // The app may have been started so. The first report is no news: phones send it to whoever begins to listen.
  let offline: boolean | undefined;
  Network.getNetworkStateAsync().then(({ isConnected }) => {
    offline ??= isConnected === false;
  }, console.warn);
  const listener = Network.addNetworkStateListener(({ isConnected }) => {
    if (offline && isConnected) back();
    offline = isConnected === false;
  });
  return () => listener.remove();
}
