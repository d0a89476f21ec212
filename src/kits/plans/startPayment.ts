import { required } from '@/api/errors';
import { flag, record, text, type Found } from '@/api/fields';
import { api, type Query } from '@/api/request';
import { successToast } from '@/components/overlays/toasts';
import { isForSdk, payInTab, phonePe } from '@/platform/phonePe';
import { store } from '@/store';
import { readKeptPayments } from '@/store/keptPayments';
import { isOnItsWay, paymentsRestored, paymentStarted, purchases, type Purchase } from '@/store/purchases';

/** What the gateway is opened with: a request for its SDK, or the address of its page. */
const paymentRequest = record({ success: flag, base64Encoded: text, checksum: text, url: text });
interface PaymentRequest extends Found<typeof paymentRequest> {}

/** Money for the same thing is on its way already, be it from another tab, and the user is told so. */
export async function isBeingPaid(purchase: Purchase) {
  const userId = store.getState().user.user?.userId ?? '';
  const kept = await readKeptPayments(userId).catch(() => []);
  // This tab goes on with its own only: of another's, both would ask for what was paid.
  const known = purchases(store.getState().purchases, paymentsRestored(kept));
  const isPending = isOnItsWay(known, purchase);
  if (isPending) successToast('Processing');
  return isPending;
}

async function askRequest(query: Query): Promise<PaymentRequest | undefined> {
  const request = paymentRequest(await api.get('payments/key', query));
  return request?.success ? request : undefined;
}

async function openSdk(purchase: Purchase, { base64Encoded, checksum }: PaymentRequest) {
  store.dispatch(paymentStarted(purchase));
  await phonePe(required(base64Encoded), checksum);
}

async function openPage(purchase: Purchase, url: string) {
  if (!payInTab) store.dispatch(paymentStarted(purchase, url));
  else if (await payInTab(url)) store.dispatch(paymentStarted(purchase));
}

/**
 * Opens the payment gateway on a request that the server makes. Whether the user has paid isn't known when this ends:
 * the server reports it later, as an order event.
 */
export async function startPayment(purchase: Purchase) {
  if (await isBeingPaid(purchase)) return;
  if (!payInTab) {
    const request = await askRequest({ ...purchase, mobile: true });
    if (!request) return;
    if (isForSdk(request.base64Encoded)) return openSdk(purchase, request);
  }
  const page = await askRequest(purchase);
  if (page) await openPage(purchase, required(page.url));
}

/**
 * The same for what the server wants to be paid for before it answers: the request has come in place of the answer. False
 * when it can't be paid for here.
 */
export async function payFor(purchase: Purchase, request: PaymentRequest) {
  if (isForSdk(request.base64Encoded)) await openSdk(purchase, request);
  else if (request.url) await openPage(purchase, request.url);
  else return false;
  return true;
}

/** The address of a page to pay on, for screens that show one themselves. */
export async function askPaymentPage(purchase: Purchase) {
  if (await isBeingPaid(purchase)) return '';
  const page = await askRequest(purchase);
  if (!page) return '';
  const url = required(page.url);
  store.dispatch(paymentStarted(purchase));
  return url;
}
