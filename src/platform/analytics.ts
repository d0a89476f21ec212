import { hasFirebase } from './firebase';

/** Nothing is sent from a build without Firebase. */
export async function sendEvent(name: string, fields: Record<string, unknown>) {
  if (!(await hasFirebase())) return;
  const { getAnalytics, logEvent } = await import('@react-native-firebase/analytics');
  await logEvent(getAnalytics(), name, fields);
}
