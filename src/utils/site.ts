import { WEB_APP_URL } from '@/config';
import { siteHosts } from '@/config/siteHosts';

/** An address of the operator's site, read; of any other, undefined. */
export function readSiteAddress(address: string) {
  try {
    const url = new URL(address);
    const isOurs =
      url.protocol === new URL(WEB_APP_URL).protocol && siteHosts(WEB_APP_URL).includes(url.host);
    return isOurs ? url : undefined;
  } catch {
    return undefined;
  }
}
