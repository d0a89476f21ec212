import * as Network from 'expo-network';

export async function getNetworkState() {
  const { isConnected, type } = await Network.getNetworkStateAsync();
  return { connected: Boolean(isConnected), onWifi: type === Network.NetworkStateType.WIFI };
}

/** The device's IPv4 address. */
export const getIpAddress = () => Network.getIpAddressAsync();
