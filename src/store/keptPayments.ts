import { getText, setText } from '@/platform/keyValueStore';

import { store } from './index';
import { paymentsRead, type Payment } from './purchases';
import { taskRunner } from './tasks';

/** Nobody waits longer for the news of a payment. */
const DAY = 24 * 60 * 60_000;

/** Not by an address: anybody with the device can read it. */
const entry = () => `payments ${store.getState().user.user?.userId}`;

/** Goes on with the user's payments that the last run of the app, or the last sign-in, has left open. */
export async function restorePayments() {
  const name = entry();
  const payments = JSON.parse((await getText(name)) ?? '[]') as Payment[];
  if (name !== entry()) return;
  store.dispatch(paymentsRead(payments.filter(({ begun }) => begun > Date.now() - DAY)));
}

/** Keeps the payments on the device for the next run of the app and the next sign-in, until the returned function ends it. */
export const keepPayments = () =>
  taskRunner.startListening({
    predicate: (received, { purchases, user }, before) =>
      purchases.payments !== before.purchases.payments &&
      user.user?.userId === before.user.user?.userId &&
      !paymentsRead.match(received),
    effect: () => {
      setText(entry(), JSON.stringify(store.getState().purchases.payments)).catch(console.warn);
    },
  });
