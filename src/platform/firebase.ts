import { APP_NATIVE_MODULE } from '@react-native-firebase/app/dist/module/internal/constants';
import { TurboModuleRegistry } from 'react-native';

/** Not in a build without the operator's settings for it, nor in Expo Go. */
export async function hasFirebase() {
  if (!TurboModuleRegistry.get(APP_NATIVE_MODULE)) return false;
  const { getApps } = await import('@react-native-firebase/app');
  return getApps().length > 0;
}
