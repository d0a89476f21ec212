import { useEffect } from 'react';

import { isRefusal } from '@/api/lostAnswer';
import type { OrderSocketMessage, UserAccount } from '@/api/records';
import { fetchBidStatus } from '@/kits/auction/bidding/bidding';
import { bookedTestDrive } from '@/kits/cars/bookedTestDrive';
import { askRegistration } from '@/kits/cars/registration';
import { store } from '@/store';
import { keepPayments, readKeptPayments } from '@/store/keptPayments';
import {
  eventOf,
  includes,
  lookupAsked,
  paymentsRestored,
  readPaidPlan,
  type PayingAccount,
  type Purchase,
} from '@/store/purchases';
import { isSignedIn } from '@/store/session';
import { taskRunner } from '@/store/tasks';
import { toggleAuctionEvent } from '@/store/ui';
import { useReadAgain } from '@/store/useReadAgain';

import { handleMessage } from './orderEvents';

/** Whether the change of the user's record is what was paid for. */
function shows({ type, subType, amount }: Purchase, before: PayingAccount, now: PayingAccount) {
  // A card, too, may have added something.
  if (type === 'dealer_wallet')
    return Math.round((now.wallet_balance ?? 0) - (before.wallet_balance ?? 0)) === Number(amount);
  const isOwnPlan = subType === 'dealer' || subType === 'service';
  return isOwnPlan && now.subscriptionType === type && before.subscriptionType !== type;
}

/** What the registration office says, if that has been paid for by now. Asking may cost each time: once has to do. */
async function missedLookup(purchase: Purchase) {
  if (includes(store.getState().purchases.asked, purchase)) return undefined;
  try {
    const rcData = await askRegistration(String(purchase.vin));
    store.dispatch(lookupAsked(purchase));
    return rcData.kycResult && rcData;
  } catch (error) {
    if (isRefusal(error)) store.dispatch(lookupAsked(purchase));
    throw error;
  }
}

/** What the server has said of a purchase while nobody listened, as far as its effects tell. */
async function missedMessage(purchase: Purchase, email: string): Promise<OrderSocketMessage | undefined> {
  const type = eventOf(purchase);
  // What the screens that sell this show is theirs to read again.
  if (type === 'auctionEvent') store.dispatch(toggleAuctionEvent());
  if (type === 'test_drive') {
    const id = await bookedTestDrive(String(purchase.carId));
    return id ? { type, status: 'success', id } : undefined;
  }
  if (type === 'rc_amount') {
    const rcData = await missedLookup(purchase);
    return rcData && { type, status: 'success', rcData };
  }
  const carId = String(purchase.carId);
  if (type === 'bid_token' || type === 'bids_increment') {
    const { invoiceId, bidsLeft } = await fetchBidStatus(carId, email);
    // More bids are sold to those only who have none left.
    return (type === 'bid_token' ? invoiceId : bidsLeft) ? { type, status: 'success', carId } : undefined;
  }
  if (type !== 'paymentCar' && type !== 'certifier') return undefined;
  const { isPaid, certifier } = await readPaidPlan(purchase);
  return isPaid ? { type, status: 'success', badge: purchase.type, certifier, carId } : undefined;
}

const isOpen = (purchase: Purchase) => includes(store.getState().purchases.open, purchase);

async function readMissed() {
  const email = store.getState().user.user?.email;
  if (!email) return;
  for (const purchase of store.getState().purchases.open) {
    const message = await missedMessage(purchase, email).catch(() => undefined);
    // The event itself may have come meanwhile.
    if (message && isOpen(purchase) && isSignedIn(email)) handleMessage(message, email);
  }
}

let last = Promise.resolve();
/** The front, the network and the socket come back one after another, and each time this is called. */
const lookForMissed = () => {
  last = last.then(readMissed).catch(console.warn);
};

/** Tells of what the user's record shows to be paid; `before` is the record from when the payment was open. */
function tellPaid(purchases: Purchase[], before: PayingAccount, now: UserAccount) {
  for (const purchase of purchases.filter((open) => shows(open, before, now)))
    handleMessage({ type: eventOf(purchase), status: 'success', badge: purchase.type }, now.email);
}

/** Goes on with the payments that the last run of the app, or the last sign-in, has left open. */
async function restorePayments(account: UserAccount) {
  const payments = await readKeptPayments(account.userId);
  if (payments.length === 0 || !isSignedIn(account.email)) return;
  store.dispatch(paymentsRestored(payments));
  payments.forEach(({ purchase, account: before }) => tellPaid([purchase], before, account));
  lookForMissed();
}

/**
 * On a phone the gateway's app is in front when a payment ends, and this one hears nothing, or is closed meanwhile.
 * Afterwards it looks at what the open payments change, and treats a change as the event it has missed. The user's record
 * is read again anyway.
 */
export function useMissedPayments() {
  useReadAgain(lookForMissed);
  useEffect(keepPayments, []);
  useEffect(
    () =>
      taskRunner.startListening({
        predicate: (_, { user }, before) => user.user !== before.user.user,
        effect: (_, listener) => {
          const before = listener.getOriginalState().user.user;
          const { user, purchases } = listener.getState();
          const now = user.user;
          if (!now) return;
          if (before?.email === now.email) tellPaid(purchases.open, before, now);
          else restorePayments(now).catch(console.warn);
        },
      }),
    [],
  );
}
