import * as Linking from 'expo-linking';

/** The link that launched the app. */
export const getLaunchLink = () => Linking.getInitialURL();

/** Links that arrive while the app runs; gives back how to stop listening. */
export function onLink(handle: (url: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => handle(url));
  return () => subscription.remove();
}
