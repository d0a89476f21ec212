import { PHONEPE_ENV, PHONEPE_MERCHANT_ID } from '@/config';

/** The app's own scheme, by which the gateway's app brings the user back. */
const APP_SCHEME = 'vantrel';

/**
 * Opens the payment gateway on a request that the server has made. It ends when the user comes back; whether they
 * have paid is told by the server alone. The SDK checks the request by the token in it, so the checksum stays here.
 */
export async function phonePe(base64Encoded: string, _checksum: string) {
  const { default: sdk } = await import('react-native-phonepe-pg');
  const isReady = await sdk.init(PHONEPE_ENV, PHONEPE_MERCHANT_ID, 'vantrel', false);
  // On iOS a refusal is no failure yet.
  if (!isReady) throw new Error('The payment SDK refuses its settings');
  await sdk.startTransaction(atob(base64Encoded), APP_SCHEME);
}
