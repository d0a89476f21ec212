import { Linking } from 'react-native';

/**
 * Pages of the web name Android's apps by `intent:` addresses, which only browsers understand: the address behind it has
 * the scheme of the app, and there may be a page for those who haven't got it.
 */
function readIntent(url: string) {
  const [, address = '', details = ''] = /^intent:(.*?)#Intent;(.*)/.exec(url) ?? [];
  const detail = (name: string) =>
    details
      .split(';')
      .find((entry) => entry.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const page = decodeURIComponent(detail('S.browser_fallback_url') ?? '');
  return [`${detail('scheme')}:${address}`, ...(/^https?:/.test(page) ? [page] : [])];
}

/** Opens an address outside the app, `tel:` and `mailto:` too. Tells whether anything on the device took it. */
export async function openLink(url: string) {
  for (const address of url.startsWith('intent:') ? readIntent(url) : [url]) {
    try {
      await Linking.openURL(address);
      return true;
    } catch {
      // What follows may hold a phone number or a message.
      console.warn(`Can't handle url: ${address.split(':', 1)}:`);
    }
  }
  return false;
}
