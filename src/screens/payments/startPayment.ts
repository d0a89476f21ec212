import { required } from '@/api/errors';
import { api, type Query } from '@/api/request';
import { phonePe } from '@/platform/phonePe';

/** What is paid for: the kind of payment or the plan, and what belongs to it. */
type Purchase = Query & { type: string };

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
  if (success) await phonePe(required(base64Encoded), required(checksum));
}

/** The address of a page to pay on, for screens that show one in place of the gateway's own app. */
export async function askPaymentPage(purchase: Purchase) {
  const { success, url } = await api.get<PaymentKeyResponse>('payments/key', purchase);
  return success ? required(url) : '';
}
