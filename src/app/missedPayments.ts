import { useEffect } from 'react';

import type { UserAccount } from '@/api/records';
import { bookedTestDrive } from '@/kits/cars/bookedTestDrive';
import { askRegistration } from '@/kits/cars/registration';
import { store } from '@/store';
import type { OrderSocketMessage } from '@/store/orders';
import { getMoreBidsAction, updateBookNowAction } from '@/store/payments';
import { eventOf, readPaidPlan, type Purchase } from '@/store/purchases';
import { isSignedIn } from '@/store/session';
import { taskRunner } from '@/store/tasks';
import { toggleAuctionEvent } from '@/store/ui';
import { useReadAgain } from '@/store/useReadAgain';

import { handleMessage } from './orderEvents';

type Account = Pick<UserAccount, 'email' | 'subscriptionType' | 'wallet_balance'>;

/** Whether the change of the user's record is what was paid for. */
function shows({ type, subType }: Purchase, before: Account, now: Account) {
  if (type === 'dealer_wallet') return (now.wallet_balance ?? 0) > (before.wallet_balance ?? 0);
  const isOwnPlan = subType === 'dealer' || subType === 'service';
  return isOwnPlan && now.subscriptionType === type && before.subscriptionType !== type;
}

/** What the screens that sell these show is theirs to read again. */
const rereads: Record<string, () => void> = {
  bid_token: () => store.dispatch(updateBookNowAction()),
  bids_increment: () => store.dispatch(getMoreBidsAction()),
  auctionEvent: () => store.dispatch(toggleAuctionEvent()),
};

/** What the server has said of a purchase while nobody listened, as far as its effects tell. */
async function missedMessage(purchase: Purchase): Promise<OrderSocketMessage | undefined> {
  const type = eventOf(purchase);
  rereads[type]?.();
  if (type === 'test_drive') {
    const id = await bookedTestDrive(String(purchase.carId));
    return id ? { type, status: 'success', id } : undefined;
  }
  if (type === 'rc_amount') {
    const rcData = await askRegistration(String(purchase.vin));
    return rcData.kycResult ? { type, status: 'success', rcData } : undefined;
  }
  if (type !== 'paymentCar' && type !== 'certifier') return undefined;
  const { isPaid, certifier } = await readPaidPlan(purchase);
  const carId = String(purchase.carId);
  return isPaid ? { type, status: 'success', badge: purchase.type, certifier, carId } : undefined;
}

async function readMissed() {
  const email = store.getState().user.user?.email;
  if (!email) return;
  for (const purchase of store.getState().purchases.open) {
    const message = await missedMessage(purchase).catch(() => undefined);
    // The event itself may have come meanwhile.
    const isOpen = store.getState().purchases.open.includes(purchase);
    if (message && isOpen && isSignedIn(email)) handleMessage(message, email);
  }
}

/**
 * On a phone the gateway's app is in front when a payment ends, and this one hears nothing. Afterwards it looks at what
 * the open payments change, and treats a change as the event it has missed. The user's record is read again anyway.
 */
export function useMissedPayments() {
  useReadAgain(() => void readMissed());
  useEffect(
    () =>
      taskRunner.startListening({
        predicate: (_, { user }, before) => user.user !== before.user.user,
        effect: (_, listener) => {
          const before = listener.getOriginalState().user.user;
          const { user, purchases } = listener.getState();
          const now = user.user;
          if (!before || before.email !== now?.email) return;
          const paid = purchases.open.filter((purchase) => shows(purchase, before, now));
          paid.forEach((purchase) =>
            handleMessage({ type: eventOf(purchase), status: 'success', badge: purchase.type }, now.email),
          );
        },
      }),
    [],
  );
}
