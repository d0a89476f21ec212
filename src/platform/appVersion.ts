import { isRunningInExpoGo } from 'expo';
import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

const ownVersion = isRunningInExpoGo() ? null : nativeApplicationVersion;

/** The installed version. In the browser and inside Expo Go only the project's settings know it. */
export const appVersion = ownVersion ?? Constants.expoConfig?.version ?? '';
