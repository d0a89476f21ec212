import { getText, removeText, setText } from '@/platform/keyValueStore';

import {
  includes,
  lookupAsked,
  paymentStarted,
  subjectOf,
  type KeptPayment,
  type Purchase,
} from './purchases';
import { taskRunner } from './tasks';

/** Nobody waits longer for the news of a payment. */
const DAY = 24 * 60 * 60_000;

/** Not by an address: anybody with the device can read it. */
const entryOf = (userId: string) => `payments ${userId}`;

/** The user's payments that were started in the last day, here or in another tab, and of which nobody has heard since. */
export async function readKeptPayments(userId: string): Promise<KeptPayment[]> {
  const text = await getText(entryOf(userId));
  const kept = JSON.parse(text ?? '[]') as KeptPayment[];
  return kept.filter(({ begun }) => begun > Date.now() - DAY);
}

let last: Promise<unknown> = Promise.resolve();

/** One after another, or a change would take back the one before. */
function change(userId: string, withChange: (kept: KeptPayment[]) => KeptPayment[]) {
  last = last
    .then(async () => {
      const kept = withChange(await readKeptPayments(userId).catch(() => []));
      if (kept.length > 0) await setText(entryOf(userId), JSON.stringify(kept));
      else await removeText(entryOf(userId));
    })
    .catch(console.warn);
}

const without = (kept: KeptPayment[], gone: Purchase[]) =>
  kept.filter(({ purchase }) => !includes(gone, purchase));

/** Keeps the open payments on the device, for the next run of the app, until the returned function ends it. */
export const keepPayments = () =>
  taskRunner.startListening({
    predicate: (_, { purchases, user }, before) =>
      purchases !== before.purchases && user.user !== null && user.user.userId === before.user.user?.userId,
    effect: (received, listener) => {
      const state = listener.getState();
      const account = state.user.user;
      if (!account) return;
      const { userId, subscriptionType, wallet_balance } = account;
      if (paymentStarted.match(received)) {
        const payment = {
          purchase: subjectOf(received.purchase),
          begun: Date.now(),
          account: { subscriptionType, wallet_balance },
        };
        return change(userId, (kept) => [...without(kept, [payment.purchase]), payment]);
      }
      if (lookupAsked.match(received)) {
        const isAsked = ({ purchase }: KeptPayment) => includes([received.purchase], purchase);
        return change(userId, (kept) =>
          kept.map((payment) => (isAsked(payment) ? { ...payment, asked: true } : payment)),
        );
      }
      const { open } = state.purchases;
      const before = listener.getOriginalState().purchases.open;
      const gone = before.filter((purchase) => !includes(open, purchase));
      if (gone.length > 0) change(userId, (kept) => without(kept, gone));
    },
  });
