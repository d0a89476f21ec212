import Constants from 'expo-constants';

const LOCAL_SERVER_PORT = 4001;

/** Where a phone reaches the local server: on the machine that serves the app to it. */
export function localServerHost() {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `${host}:${LOCAL_SERVER_PORT}`;
}
