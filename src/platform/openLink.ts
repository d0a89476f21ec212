import { Linking } from 'react-native';

/** Opens an address outside the app, `tel:` and `mailto:` too. Tells whether anything on the device took it. */
export async function openLink(url: string) {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    // What follows may hold a phone number or a message.
    console.warn(`Can't handle url: ${url.split(':', 1)}:`);
    return false;
  }
}
