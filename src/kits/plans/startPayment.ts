import { required } from '@/api/errors';
import { api, type Query } from '@/api/request';
import { successToast } from '@/components/overlays/toasts';
import { phonePe } from '@/platform/phonePe';
import { store } from '@/store';
import { isOnItsWay, paymentStarted, type Purchase } from '@/store/purchases';

interface PaymentKeyResponse {
  success?: boolean;
  base64Encoded?: string;
  checksum?: string;
  url?: string;
}

async function askPayment(purchase: Purchase, query: Query): Promise<PaymentKeyResponse> {
  if (isOnItsWay(store.getState().purchases, purchase)) {
    successToast('Processing');
    return {};
  }
  const reply = await api.get<PaymentKeyResponse>('payments/key', query);
  if (reply.success) store.dispatch(paymentStarted(purchase));
  return reply;
}

/**
 * Opens the payment gateway on a request that the server makes. Whether the user has paid isn't known when this ends:
 * the server reports it later, as an order event.
 */
export async function startPayment(purchase: Purchase) {
  const { success, base64Encoded, checksum } = await askPayment(purchase, { ...purchase, mobile: true });
  if (success) await phonePe(required(base64Encoded), required(checksum));
}

/** The address of a page to pay on, for screens that show one in place of the gateway's own app. */
export async function askPaymentPage(purchase: Purchase) {
  const { success, url } = await askPayment(purchase, purchase);
  return success ? required(url) : '';
}
