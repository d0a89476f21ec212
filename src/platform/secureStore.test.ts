import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

/** The app is started anew; what the device holds stays. */
async function tokenAfterStart() {
  let found: string | null = null;
  await jest.isolateModulesAsync(async () => {
    jest.doMock('expo-secure-store', () => SecureStore);
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    const { getSecret } = await import('./secureStore');
    found = await getSecret('auth_token');
  });
  return found;
}

test('a new installation forgets the sign-in of the removed one, later starts keep theirs', async () => {
  await AsyncStorage.clear();
  await SecureStore.setItemAsync('auth_token', 'old');
  expect(await tokenAfterStart()).toBeNull();

  await SecureStore.setItemAsync('auth_token', 'new');
  expect(await tokenAfterStart()).toBe('new');
});

test('an update that starts for the first time keeps the sign-in', async () => {
  await AsyncStorage.clear();
  await AsyncStorage.setItem('recentlyViewed', '[]');
  await SecureStore.setItemAsync('auth_token', 'old');
  expect(await tokenAfterStart()).toBe('old');
});
