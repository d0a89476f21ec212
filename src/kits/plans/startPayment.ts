import { required } from '@/api/errors';
import { api, type Query } from '@/api/request';
import { successToast } from '@/components/overlays/toasts';
import { phonePe } from '@/platform/phonePe';
import { store } from '@/store';
import { isOnItsWay, paymentStarted, type Purchase } from '@/store/purchases';

/** What the gateway is opened with. */
interface PaymentRequest {
  base64Encoded?: string;
  checksum?: string;
}

interface PaymentKeyResponse extends PaymentRequest {
  success?: boolean;
  url?: string;
}

/** Money for the same thing is on its way already, and the user is told so. */
export function isBeingPaid(purchase: Purchase) {
  const isPending = isOnItsWay(store.getState().purchases, purchase);
  if (isPending) successToast('Processing');
  return isPending;
}

async function askPayment(purchase: Purchase, query: Query): Promise<PaymentKeyResponse> {
  if (isBeingPaid(purchase)) return {};
  const reply = await api.get<PaymentKeyResponse>('payments/key', query);
  if (reply.success) store.dispatch(paymentStarted(purchase));
  return reply;
}

const openGateway = ({ base64Encoded, checksum }: PaymentRequest) =>
  phonePe(required(base64Encoded), required(checksum));

/**
 * Opens the payment gateway on a request that the server makes. Whether the user has paid isn't known when this ends:
 * the server reports it later, as an order event.
 */
export async function startPayment(purchase: Purchase) {
  const reply = await askPayment(purchase, { ...purchase, mobile: true });
  if (reply.success) await openGateway(reply);
}

/** The same for what the server wants to be paid for before it answers: the request has come in place of the answer. */
export async function payFor(purchase: Purchase, request: PaymentRequest) {
  store.dispatch(paymentStarted(purchase));
  await openGateway(request);
}

/** The address of a page to pay on, for screens that show one in place of the gateway's own app. */
export async function askPaymentPage(purchase: Purchase) {
  const { success, url } = await askPayment(purchase, purchase);
  return success ? required(url) : '';
}
