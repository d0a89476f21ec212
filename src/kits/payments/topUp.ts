import type { CardDetails } from '@/api/cardToken';
import { number } from '@/api/fields';
import { isRefusal, mayBeDone } from '@/api/lostAnswer';
import type { UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { store } from '@/store';
import { addedDealerWalletAction } from '@/store/payments';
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

const isOpen = (purchase: Purchase) => isStarted(store.getState().purchases, purchase);

type Begun = Pick<Payment, 'purchase' | 'account'>;

/**
 * How often the balance has grown by a top-up; never, if by anything else. Browsers send a request again whose connection
 * breaks, which the server can't tell from a second wish.
 */
function arrivals({ purchase, account }: Begun, { wallet_balance }: PayingAccount) {
  const times = (inPaise(wallet_balance) - inPaise(account.wallet_balance)) / inPaise(purchase.amount);
  return times > 0 && Number.isInteger(times) ? times : 0;
}

/** Ends a top-up, and tells the user if that is still news. */
function end(purchase: Purchase, times = 1) {
  if (!isOpen(purchase)) return;
  store.dispatch(purchaseDelivered(purchase));
  store.dispatch(addedDealerWalletAction());
  const amount = Number(purchase.amount);
  successToast(
    times > 1
      ? `₹${(times * inPaise(amount)) / 100} was added. If you wanted ₹${amount}, ask the support for the rest.`
      : 'Balance Added Successfully',
  );
}

/** Ends a top-up of which nobody knew, if the user's record shows it by now. */
export function settleTopUp(payment: Payment, now: PayingAccount) {
  if (arrivals(payment, now) === 1) end(payment.purchase);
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
    const { WalletBalance } = await api.post('buy/balance', {
      ...order,
      userId,
    });
    if (!isSignedIn(email)) return;
    const now = { wallet_balance: number(WalletBalance) };
    end(purchase, arrivals({ purchase, account }, now));
    if (now.wallet_balance !== undefined) mergeUser(email, now);
  } catch (error) {
    const now = mayBeDone(error) && (await readAccount().catch(() => undefined));
    if (!isSignedIn(email)) return;
    const times = now ? arrivals({ purchase, account }, now) : 0;
    if (times) end(purchase, times);
    if (!isOpen(purchase)) return;
    if (!isRefusal(error)) throw new UnknownOutcome();
    store.dispatch(paymentReported(eventOf(purchase), 'failed'));
    throw error;
  }
}
