import Constants from 'expo-constants';

/** Where a phone reaches the local server: on the machine that serves the app to it, one port further. */
export function localServerHost() {
  const [host = 'localhost', port = '4000'] = Constants.expoConfig?.hostUri?.split(':') ?? [];
  return `${host}:${parseInt(port, 10) + 1}`;
}
