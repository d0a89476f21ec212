import { getToken } from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';

import { hasFirebase } from './firebase';
import { getPushToken, giveUpPushToken } from './push';

const mockKnown = new Set<string>();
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

beforeEach(() => {
  jest.spyOn(Notifications, 'getDevicePushTokenAsync').mockImplementation(async () => {
    mockKnown.add('Apple');
    return { type: 'ios', data: 'the token of Apple' };
  });
});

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
