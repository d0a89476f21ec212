import { getText, setText } from '@/platform/keyValueStore';
import { followTexts } from '@/platform/otherTabs';

import { store } from './index';
import { paymentsRead, type Payment } from './purchases';
import { taskRunner } from './tasks';

/** Nobody waits longer for the news of a payment. */
const DAY = 24 * 60 * 60_000;

/** Not by an address: anybody with the device can read it. */
const entry = () => `payments ${store.getState().user.user?.userId}`;

function take(text: string | null) {
  const payments = JSON.parse(text ?? '[]') as Payment[];
  store.dispatch(paymentsRead(payments.filter(({ begun }) => begun > Date.now() - DAY)));
}

/** Goes on with the user's payments that the last run of the app, or the last sign-in, has left open. */
export async function restorePayments() {
  const name = entry();
  const text = await getText(name);
  if (name === entry()) take(text);
}

/** Keeps the payments on the device, for other tabs and the next run of the app, until the returned function ends it. */
export function keepPayments() {
  const stopKeeping = taskRunner.startListening({
    predicate: (received, { purchases, user }, before) =>
      purchases.payments !== before.purchases.payments &&
      user.user?.userId === before.user.user?.userId &&
      !paymentsRead.match(received),
    effect: () => {
      setText(entry(), JSON.stringify(store.getState().purchases.payments)).catch(console.warn);
    },
  });
  const stopFollowing = followTexts((name, text) => name === entry() && take(text));
  return () => {
    stopKeeping();
    stopFollowing();
  };
}
