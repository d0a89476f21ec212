import { getToken } from '@react-native-firebase/messaging';
import { AppState } from 'react-native';

import { hasFirebase } from './firebase';
import { getPushToken, giveUpPushToken, startPush } from './push';

const mockKnown = new Set<string>();
const mockReceived = jest.fn<void, [(notification: object) => void]>();
const mockTapped = jest.fn<void, [(response: object) => void]>();
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationHandler: () => {},
  addNotificationReceivedListener: (listener: (notification: object) => void) => mockReceived(listener),
  addNotificationResponseReceivedListener: (listener: (response: object) => void) => mockTapped(listener),
  getLastNotificationResponse: () => null,
  setNotificationChannelAsync: async () => {},
  requestPermissionsAsync: async () => {},
  getDevicePushTokenAsync: async () => {
    mockKnown.add('Apple');
    return { type: 'ios', data: 'the token of Apple' };
  },
  unregisterForNotificationsAsync: async () => {},
}));
jest.mock('./firebase', () => ({ hasFirebase: jest.fn(async () => true) }));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: jest.fn(async () => {
    if (!mockKnown.has('Apple')) throw new Error('Firebase has to know the token of Apple first');
    mockKnown.add('Firebase');
    return 'the token of Firebase';
  }),
  deleteToken: async () => void mockKnown.delete('Firebase'),
}));

test('the server reaches an iPhone through Firebase, until the user signs out', async () => {
  expect(await getPushToken()).toBe('the token of Firebase');
  giveUpPushToken();
  await new Promise(setImmediate);
  expect(mockKnown).not.toContain('Firebase');
  expect(await getPushToken()).toBe('the token of Firebase');
});

test('a build without the settings of the operator for iPhones has no token to send', async () => {
  jest.mocked(hasFirebase).mockResolvedValueOnce(false);
  jest.mocked(getToken).mockClear();
  expect(await getPushToken()).toBeUndefined();
  expect(getToken).not.toHaveBeenCalled();
});

test('what comes beneath the payment page has found the app open', async () => {
  const handle = jest.fn();
  await startPush(handle);
  // As React Native calls the app there; the package knows better.
  AppState.currentState = 'background';
  const [receive] = mockReceived.mock.calls[0]!;
  receive({ request: { content: { title: 'New offer', data: {} }, trigger: { type: 'push' } } });
  expect(handle).toHaveBeenCalledWith(expect.objectContaining({ foreground: true, title: 'New offer' }));
});

test('a tap that is reported twice is followed once', async () => {
  const handle = jest.fn();
  await startPush(handle);
  const tap = mockTapped.mock.lastCall![0];
  const response = (identifier: string) => ({
    notification: { request: { identifier, content: { data: { identifier } }, trigger: { type: 'push' } } },
  });
  ['one', 'one', 'two'].forEach((identifier) => tap(response(identifier)));
  expect(handle.mock.calls).toMatchObject([
    [{ data: { identifier: 'one' } }],
    [{ data: { identifier: 'two' } }],
  ]);
});
