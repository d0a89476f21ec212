import { required } from '@/api/errors';
import { flag, record, text, type Found } from '@/api/fields';
import { holdSender } from '@/api/lostAnswer';
import { api, type Query } from '@/api/request';
import { isForSdk, payInTab, phonePe } from '@/platform/phonePe';
import { systemAlert } from '@/platform/systemAlert';
import { store } from '@/store';
import {
  isPageForOnce,
  paymentFor,
  paymentPageShown,
  paymentStarted,
  type Purchase,
} from '@/store/purchases';

/** What the gateway is opened with: a request for its SDK, or the address of its page. */
const paymentRequest = record({ success: flag, base64Encoded: text, checksum: text, url: text });
interface PaymentRequest extends Found<typeof paymentRequest> {}

async function askRequest(query: Query): Promise<PaymentRequest | undefined> {
  const request = paymentRequest(await api.get('payments/key', query));
  return request?.success ? request : undefined;
}

async function askPage(purchase: Purchase) {
  const page = await askRequest(purchase);
  return page && { url: required(page.url) };
}

async function askGateway(purchase: Purchase) {
  if (!payInTab) {
    const request = await askRequest({ ...purchase, mobile: true });
    if (!request || isForSdk(request.base64Encoded)) return request;
  }
  return askPage(purchase);
}

const PAY_AGAIN = 'Pay again';

/** Only the user can know whether an earlier payment for the same was given up. */
export async function wantsToPayAgain() {
  const checkSender = holdSender();
  const question = 'An earlier payment may still arrive. Pay again?';
  const decision = await systemAlert('Payment', question, ['Cancel', PAY_AGAIN]);
  checkSender();
  return decision === PAY_AGAIN;
}

/** What to pay with. A page that was left unpaid comes again: the gateway takes it once only. */
async function requestFor(purchase: Purchase, ask: () => Promise<PaymentRequest | undefined>) {
  const earlier = paymentFor(store.getState().purchases, purchase);
  const left = earlier?.pending ? undefined : earlier?.url;
  if (left && !isPageForOnce(purchase)) return { url: left };
  return !earlier || left || (await wantsToPayAgain()) ? ask() : undefined;
}

const begin = (purchase: Purchase, url?: string) =>
  store.dispatch(paymentStarted(purchase, url, store.getState().user.user ?? undefined));

function showPage(purchase: Purchase, url: string) {
  begin(purchase, url);
  store.dispatch(paymentPageShown({ purchase, url }));
}

/** False when the request can't be paid here. */
async function openGateway(purchase: Purchase, { base64Encoded, checksum, url }: PaymentRequest) {
  if (isForSdk(base64Encoded)) {
    begin(purchase);
    await phonePe(required(base64Encoded), checksum);
  } else if (!url) {
    return false;
  } else if (!payInTab) {
    showPage(purchase, url);
  } else if (await payInTab(url)) {
    begin(purchase, url);
  }
  return true;
}

/**
 * Opens the payment gateway on a request that the server makes. Whether the user has paid isn't known when this ends:
 * the server reports it later, as an order event.
 */
export async function startPayment(purchase: Purchase) {
  const request = await requestFor(purchase, () => askGateway(purchase));
  if (request) await openGateway(purchase, request);
}

/**
 * The same for what the server wants to be paid for before it answers: the request has come in place of the answer. False
 * when it can't be paid for here.
 */
export async function payFor(purchase: Purchase, answer: PaymentRequest) {
  const request = await requestFor(purchase, async () => answer);
  return !request || openGateway(purchase, request);
}

/** The same on the gateway's page over the app, in browsers too. */
export async function payOnPage(purchase: Purchase) {
  const { url } = (await requestFor(purchase, () => askPage(purchase))) ?? {};
  if (url) showPage(purchase, url);
}
