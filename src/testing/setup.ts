/** What a quiet machine draws at once may take a busy one seconds. */
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 10_000 });
  return library;
});

/** The native modules whose answers tests rely on: stores that keep what they get, and a device at a known place. */
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('expo-secure-store', () => {
  const kept = new Map<string, string>();
  return {
    setItemAsync: async (key: string, text: string) => void kept.set(key, text),
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    deleteItemAsync: async (key: string) => void kept.delete(key),
  };
});

jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: async () => ({ data: 'this device' }),
  unregisterForNotificationsAsync: async () => {},
}));

jest.mock('expo-location', () => {
  const granted = async () => ({ granted: true });
  return {
    Accuracy: { High: 4 },
    getForegroundPermissionsAsync: jest.fn(granted),
    requestForegroundPermissionsAsync: jest.fn(granted),
    getLastKnownPositionAsync: jest.fn(async () => null),
    getCurrentPositionAsync: jest.fn(async () => ({
      coords: { latitude: 17.54, longitude: 78.49, heading: null },
    })),
  };
});

jest.mock('expo-network', () => ({
  getIpAddressAsync: async () => '',
  getNetworkStateAsync: async () => ({ isConnected: true }),
  addNetworkStateListener: () => ({ remove: () => {} }),
}));

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/** The tests run as an iPhone, where it would get in the way of the system's own pages: `platform/Layer` is what to use. */
jest.mock('react-native/Libraries/Modal/Modal', () => {
  const Modal = () => {
    throw new Error("No iPhone may see React Native's Modal");
  };
  return { __esModule: true, default: Object.assign(Modal, { Context: 'Lists' }) };
});

// The real one loads its font after the test has drawn it.
jest.mock('@expo/vector-icons/Ionicons', () => 'Ionicons');

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

/** Node has none. Uploads go through it, and on to `fetch`, where the tests answer them. */
global.XMLHttpRequest = class {
  private request = { method: '', url: '', headers: {} as Record<string, string> };
  upload = {};
  status = 0;
  onload?: () => void;
  onerror?: () => void;
  open(method: string, url: string) {
    Object.assign(this.request, { method, url });
  }
  setRequestHeader(name: string, value: string) {
    this.request.headers[name] = value;
  }
  abort() {}
  send(body: BodyInit) {
    const { url, ...init } = this.request;
    fetch(url, { ...init, body }).then(
      ({ status }) => {
        this.status = status;
        this.onload?.();
      },
      () => this.onerror?.(),
    );
  }
} as unknown as typeof XMLHttpRequest;
