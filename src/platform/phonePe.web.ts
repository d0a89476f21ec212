import { BASE_URL } from '@/config';

/** The gateway's SDK has no browser form: the local server's payment page stands in for it, in a tab of its own. */
export async function phonePe(base64Encoded: string, _checksum: string) {
  const { id } = JSON.parse(atob(base64Encoded)) as { id: string };
  const page = new URL(`../ext/pay?id=${encodeURIComponent(id)}`, BASE_URL);
  // By its name, another payment takes the place of one that is still open: nobody pays on both.
  if (!window.open(page, 'payment')) throw new Error('The browser has blocked the payment page');
}
