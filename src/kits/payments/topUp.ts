import type { CardDetails } from '@/api/cardToken';
import { number } from '@/api/fields';
import { isRefusal, mayBeDone } from '@/api/lostAnswer';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { successToast } from '@/utils/toasts';
import { store } from '@/store';
import {
  eventOf,
  isOnItsWay,
  isStarted,
  paymentReported,
  paymentStarted,
  purchaseDelivered,
  type PayingAccount,
  type Payment,
  type Purchase,
} from '@/store/purchases';
import { isSignedIn, mergeUser } from '@/store/session';
import { readAccount } from '@/store/user';

export interface TopUp {
  cardDetails: CardDetails;
  cardName: string;
  /** The amount as typed. */
  cardMoney: string;
}

/** The card may have been charged, or be so yet. */
export class UnknownOutcome extends Error {}

/** Sums of rupees aren't exact. */
const inPaise = (rupees: unknown = 0) => Math.round(Number(rupees) * 100);

const isOpen = (purchase: Purchase) => isStarted(store.getState().purchases, purchase);

/**
 * Ends a top-up that the balance shows, and tells the user. Browsers send a request again whose connection breaks, which
 * the server can't tell from a second wish: the money may be there several times.
 */
export function settleTopUp(
  { purchase, account }: Pick<Payment, 'purchase' | 'account'>,
  now: PayingAccount,
  isDone = false,
) {
  const wanted = inPaise(purchase.amount);
  const added = inPaise(now.wallet_balance) - inPaise(account.wallet_balance);
  // Anything else has come or gone by other ways.
  const isArrived = added > 0 && added % wanted === 0;
  if (!(isArrived || isDone) || !isOpen(purchase)) return;
  store.dispatch(purchaseDelivered(purchase));
  successToast(
    isArrived && added > wanted
      ? `₹${added / 100} was added. If you wanted ₹${wanted / 100}, ask the support for the rest.`
      : 'Balance Added Successfully',
  );
}

/**
 * Charges a card for the wallet. No event tells how that ends: without an answer only the balance does, perhaps much
 * later (`app/missedPayments`), and until then the same isn't sent again.
 */
export async function topUp({ userId, email }: UserAccount, order: TopUp) {
  const purchase: Purchase = { type: 'card_top_up', amount: Number(order.cardMoney) };
  if (isOnItsWay(store.getState().purchases, purchase)) throw new UnknownOutcome();
  const account = await readAccount();
  store.dispatch(paymentStarted(purchase, undefined, account));
  try {
    const { WalletBalance } = await api.post<{ WalletBalance?: unknown }>('buy/balance', {
      ...order,
      userId,
    });
    if (!isSignedIn(email)) return;
    const now = { wallet_balance: number(WalletBalance) };
    settleTopUp({ purchase, account }, now, true);
    if (now.wallet_balance !== undefined) mergeUser(email, now);
  } catch (error) {
    const now = mayBeDone(error) && (await readAccount().catch(() => undefined));
    if (!isSignedIn(email)) return;
    if (now) settleTopUp({ purchase, account }, now);
    if (!isOpen(purchase)) return;
    if (!isRefusal(error)) throw new UnknownOutcome();
    store.dispatch(paymentReported(eventOf(purchase), 'failed'));
    throw error;
  }
}
