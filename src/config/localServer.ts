import Constants from 'expo-constants';
import { TurboModuleRegistry, type TurboModule } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL?: string | null };
}

/** The machine and the port that serve the app's code; none for a build that holds its own. */
function codeServer() {
  const { hostUri } = Constants.expoConfig ?? {};
  // Only Expo Go tells it.
  if (hostUri) return hostUri;
  const address = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
  return address?.match(/^https?:\/\/([^/]+)/)?.[1];
}

/** Where a phone reaches the local server: on the machine that serves the app to it, one port further. */
export function localServerHost() {
  const [host = 'localhost', port = '4000'] = codeServer()?.split(':') ?? [];
  return `${host}:${parseInt(port, 10) + 1}`;
}
