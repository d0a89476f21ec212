import type { CardDetails } from '@/api/cardToken';
import { number } from '@/api/fields';
import { isRefusal } from '@/api/lostAnswer';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { wantsToPayAgain } from '@/kits/plans/startPayment';
import { store } from '@/store';
import { addedDealerWalletAction } from '@/store/payments';
import {
  eventOf,
  isCharge,
  isStarted,
  paymentFor,
  paymentReported,
  paymentStarted,
  purchaseDelivered,
  type PayingAccount,
  type Payment,
  type Purchase,
} from '@/store/purchases';
import { isSignedIn, mergeUser } from '@/store/session';
import { readAccount } from '@/store/user';
import { successToast } from '@/utils/toasts';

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

/**
 * How often the balance has grown by a top-up; never, if by anything else. Twice is possible: browsers send a request again
 * whose connection breaks, which the server can't tell from a second wish.
 */
function arrivals({ purchase, account, mixed }: Payment, { wallet_balance }: PayingAccount) {
  if (mixed) return 0;
  const times = (inPaise(wallet_balance) - inPaise(account.wallet_balance)) / inPaise(purchase.amount);
  return times === 1 || times === 2 ? times : 0;
}

/** Ends the top-up that is open, and tells the user, if the balance shows it or the server has said so. */
export function settleTopUp(now: PayingAccount, isDone = false) {
  const charge = store.getState().purchases.payments.find(({ purchase }) => isCharge(purchase));
  const times = charge ? arrivals(charge, now) : 0;
  if (!charge || (times === 0 && !isDone)) return;
  store.dispatch(purchaseDelivered(charge.purchase));
  store.dispatch(addedDealerWalletAction());
  const amount = Number(charge.purchase.amount);
  const text =
    times > 1
      ? `₹${(times * inPaise(amount)) / 100} was added. If you wanted ₹${amount}, ask the support for the rest.`
      : 'Balance Added Successfully';
  // After the greeting of whoever has just signed in, which would take its place.
  setTimeout(() => successToast(text));
}

/**
 * Charges a card for the wallet. No event tells how that ends: without an answer only the balance does, perhaps much
 * later (`app/missedPayments`).
 */
export async function topUp({ userId, email }: UserAccount, order: TopUp) {
  const purchase: Purchase = { type: 'card_top_up', amount: Number(order.cardMoney) };
  if (paymentFor(store.getState().purchases, purchase) && !(await wantsToPayAgain())) return;
  const account = await readAccount();
  store.dispatch(paymentStarted(purchase, undefined, account));
  try {
    const { WalletBalance } = await api.post('buy/balance', { ...order, userId });
    const now = { wallet_balance: number(WalletBalance) };
    settleTopUp(now, true);
    if (now.wallet_balance !== undefined) mergeUser(email, now);
  } catch (error) {
    const now = isRefusal(error) ? undefined : await readAccount().catch(() => undefined);
    if (!isSignedIn(email)) return;
    if (isRefusal(error)) {
      store.dispatch(paymentReported(eventOf(purchase), 'failed'));
      throw error;
    }
    if (now) settleTopUp(now);
    if (isStarted(store.getState().purchases, purchase)) throw new UnknownOutcome();
  }
}
