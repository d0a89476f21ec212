import { TurboModuleRegistry } from 'react-native';

import { localServerHost } from './localServer';

const mockConfig: { hostUri?: string } = {};
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: {
    get expoConfig() {
      return mockConfig;
    },
  },
}));

const PATH = '/.expo/.virtual-metro-entry.bundle?platform=android';

test.each([
  ['Expo Go', '192.168.1.5:4000', 'file:///cache/app.js', '192.168.1.5:4001'],
  ['an emulator', undefined, `http://10.0.2.2:4000${PATH}`, '10.0.2.2:4001'],
  ['a phone on a cable', undefined, `http://localhost:5000${PATH}`, 'localhost:5001'],
  ['an iPhone', undefined, `http://192.168.1.5:4000${PATH}`, '192.168.1.5:4001'],
  ['a build that holds its own code', undefined, 'assets://index.android.bundle', 'localhost:4001'],
])('%s finds the local server', (_, hostUri, scriptURL, host) => {
  mockConfig.hostUri = hostUri;
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ getConstants: () => ({ scriptURL }) });
  expect(localServerHost()).toBe(host);
});
