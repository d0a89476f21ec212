import { TurboModuleRegistry } from 'react-native';

/** Nothing is sent from a build without Firebase or without the operator's settings for it. */
export async function sendEvent(name: string, fields: Record<string, unknown>) {
  if (!TurboModuleRegistry.get('RNFBAppModule')) return;
  const { getApps } = await import('@react-native-firebase/app');
  if (getApps().length === 0) return;
  const { getAnalytics, logEvent } = await import('@react-native-firebase/analytics');
  await logEvent(getAnalytics(), name, fields);
}
