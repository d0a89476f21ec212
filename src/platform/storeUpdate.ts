import { Platform } from 'react-native';

/** Starts the app store's update when one is due. */
export async function updateFromStore() {
  const { checkAndStartUpdate } = await import('expo-in-app-updates');
  await checkAndStartUpdate(Platform.OS === 'android');
}
