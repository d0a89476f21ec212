import { PHONEPE_ENV, PHONEPE_MERCHANT_ID } from '@/config';

/** The app's own scheme, by which the gateway's app brings the user back. */
const APP_SCHEME = 'vantrel';

/**
 * The gateway knows two kinds of requests. The SDK takes the newer one alone, an order with a token; what is of the older
 * kind, or can't be read, has to be paid on the gateway's page.
 */
export function isForSdk(base64Encoded = '') {
  try {
    const { orderId, token, paymentMode } = JSON.parse(atob(base64Encoded)) as Record<string, unknown>;
    return Boolean(orderId && token && paymentMode);
  } catch {
    return false;
  }
}

/**
 * Opens the payment gateway on a request that the server has made. It ends when the user comes back; whether they
 * have paid is told by the server alone. The SDK checks the request by the token in it, so the checksum stays here.
 */
export async function phonePe(base64Encoded: string, _checksum?: string) {
  const { default: sdk } = await import('react-native-phonepe-pg');
  const isReady = await sdk.init(PHONEPE_ENV, PHONEPE_MERCHANT_ID, 'vantrel', false);
  // On iOS a refusal is no failure yet.
  if (!isReady) throw new Error('The payment SDK refuses its settings');
  await sdk.startTransaction(atob(base64Encoded), APP_SCHEME);
}

/** Only browsers have tabs: phones show the page over the app. */
export const payInTab: ((url: string) => Promise<boolean>) | undefined = undefined;
