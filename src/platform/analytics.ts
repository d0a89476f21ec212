import { hasFirebase } from './firebase';

/** The service takes up to 40 letters, digits and "_"; some names are made of what users see. */
export const eventName = (name: string) => name.replace(/\W/g, '_').slice(0, 40);

/** Nothing is sent from a build without Firebase. */
export async function sendEvent(name: string, fields: Record<string, unknown>) {
  if (!(await hasFirebase())) return;
  const { getAnalytics, logEvent } = await import('@react-native-firebase/analytics');
  await logEvent(getAnalytics(), eventName(name), fields);
}
