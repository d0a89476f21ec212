import { systemAlert } from './systemAlert';

/** The gateway's SDK has no browser form: everything is paid on its page. */
export const isForSdk = () => false;

export async function phonePe() {
  throw new Error('Browsers have no payment SDK');
}

// By its name, another payment takes the place of one that is still open: nobody pays on both.
const openTab = (url: string) => window.open(url, 'payment') !== null;

const GO_ON = 'Go on to the payment';

/** Opens the gateway's page. Some browsers allow a tab within a press only, which is over once the server has answered. */
export async function payInTab(url: string) {
  if (openTab(url)) return true;
  if ((await systemAlert('Payment', 'It opens in a tab of its own.', ['Cancel', GO_ON])) !== GO_ON)
    return false;
  if (!openTab(url)) throw new Error('The browser has blocked the payment page');
  return true;
}
