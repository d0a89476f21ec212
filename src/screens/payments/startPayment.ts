import { required } from '@/api/errors';
import { api } from '@/api/request';
import { phonePe } from '@/platform/phonePe';
import { store } from '@/store';
import { paymentStarted, type Purchase } from '@/store/purchases';

interface PaymentKeyResponse {
  success?: boolean;
  base64Encoded?: string;
  checksum?: string;
  url?: string;
}

/**
 * Opens the payment gateway on a request that the server makes. Whether the user has paid isn't known when this ends:
 * the server reports it later, as an order event.
 */
export async function startPayment(purchase: Purchase) {
  const { success, base64Encoded, checksum } = await api.get<PaymentKeyResponse>('payments/key', {
    ...purchase,
    mobile: true,
  });
  if (!success) return;
  store.dispatch(paymentStarted(purchase));
  await phonePe(required(base64Encoded), required(checksum));
}

/** The address of a page to pay on, for screens that show one in place of the gateway's own app. */
export async function askPaymentPage(purchase: Purchase) {
  const { success, url } = await api.get<PaymentKeyResponse>('payments/key', purchase);
  if (!success) return '';
  store.dispatch(paymentStarted(purchase));
  return required(url);
}
