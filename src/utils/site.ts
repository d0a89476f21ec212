import { WEB_APP_URL } from '@/config';

const { protocol, host } = new URL(WEB_APP_URL);
/** The same host without its first label ("www."), where it has one to spare. */
const bareHost = /^[a-z][^.]*\.[^.]+\.[a-z]/.test(host) ? host.slice(host.indexOf('.') + 1) : host;

/** An address of the operator's site, read; of any other, undefined. */
export function readSiteAddress(address: string) {
  try {
    const url = new URL(address);
    return url.protocol === protocol && [host, bareHost].includes(url.host) ? url : undefined;
  } catch {
    return undefined;
  }
}
