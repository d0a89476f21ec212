import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';

import type { ApiError } from '@/api/errors';
import { findKept, isRefusal } from '@/api/lostAnswer';
import type { OrderSocketMessage, UserAccount } from '@/api/records';
import { fetchBidStatus } from '@/kits/auction/bidding/bidding';
import { getEvent } from '@/kits/auction/events/getEvents';
import { bookedTestDrive } from '@/kits/cars/bookedTestDrive';
import { askRegistration } from '@/kits/cars/registration';
import { findPurchase } from '@/kits/orders/purchase/buyOnce';
import { settleTopUp } from '@/kits/payments/topUp';
import { moveWhen } from '@/shell/moveWhen';
import { navigate, navigateDispatch, navigationRef } from '@/shell/navigation';
import { store, type StoreState } from '@/store';
import { keepPayments, restorePayments } from '@/store/keptPayments';
import {
  eventOf,
  isCharge,
  lookupAsked,
  mayArrive,
  readPaidPlan,
  type Payment,
  type Purchase,
} from '@/store/purchases';
import { isSignedIn } from '@/store/session';
import { taskRunner } from '@/store/tasks';
import { getResumeBuyRequest } from '@/store/ui';
import { getUserRequest } from '@/store/user';
import { useReadAgain } from '@/store/useReadAgain';
import { errorToast, successToast } from '@/utils/toasts';

import { tellPaid } from './orderEvents';

/** Whether the change of the user's record is what was paid for. */
function isInRecord({ purchase: { type, subType, amount }, account: before }: Payment, now: UserAccount) {
  // A card, too, may have added something.
  if (type === 'dealer_wallet')
    return Math.round((now.wallet_balance ?? 0) - (before.wallet_balance ?? 0)) === Number(amount);
  const isOwnPlan = subType === 'dealer' || subType === 'service';
  return isOwnPlan && now.subscriptionType === type && before.subscriptionType !== type;
}

/** What the registration office says, if that has been paid for by now. Asking may cost each time: once has to do. */
async function missedLookup(purchase: Purchase) {
  store.dispatch(lookupAsked(purchase, true));
  try {
    const rcData = await askRegistration(String(purchase.vin));
    return rcData.kycResult && { rcData };
  } catch (error) {
    const hasAnswered = isRefusal(error) && ![401, 429].includes((error as ApiError).status ?? 0);
    if (hasAnswered) {
      errorToast(
        `Couldn't get the details of ${purchase.vin}`,
        'If you have paid for them, ask the support.',
      );
    } else store.dispatch(lookupAsked(purchase, false));
    throw error;
  }
}

/** What a purchase has brought, as far as its effects tell; nothing as long as it isn't paid. */
async function broughtBy(payment: Payment, email: string): Promise<Partial<OrderSocketMessage> | undefined> {
  const { purchase, pending, asked } = payment;
  const type = eventOf(purchase);
  const carId = String(purchase.carId);
  if (type === 'auctionEvent') {
    const { users } = await getEvent(String(purchase.eventId));
    return users?.includes(email) ? {} : undefined;
  }
  if (type === 'rc_amount') {
    // Who has heard that money is on its way will hear the end, too.
    return asked || (pending && mayArrive(payment)) ? undefined : missedLookup(purchase);
  }
  if (type === 'test_drive') {
    const id = await bookedTestDrive(carId);
    return id ? { id } : undefined;
  }
  if (type === 'bid_token' || type === 'bids_increment') {
    const { invoiceId, bidsLeft } = await fetchBidStatus(carId, email);
    // More bids are sold to those only who have none left.
    return (type === 'bid_token' ? invoiceId : bidsLeft) ? {} : undefined;
  }
  if (type !== 'paymentCar' && type !== 'certifier') return undefined;
  const { isPaid, certifier } = await readPaidPlan(purchase);
  return isPaid ? { certifier } : undefined;
}

/** A car that was bought while nobody got the answer. Its own page says no more than that it's sold. */
async function leadToPurchase(email: string) {
  const [found] = await findKept(findPurchase);
  if (!found || !isSignedIn(email)) return;
  const { carId, ...order } = found;
  successToast('Car Purchased!');
  store.dispatch(getResumeBuyRequest());
  moveWhen(
    () => true,
    () => {
      const { name = '', params = {} } = navigationRef.getCurrentRoute() ?? {};
      const isItsCheckout = ['Buy', 'DirectDeal'].includes(name) && Object.values(params).includes(carId);
      // Nothing leads back to a checkout that is done.
      if (isItsCheckout) navigateDispatch(StackActions.replace('NewOrder', order));
      else navigate('NewOrder', order);
    },
  );
}

async function readMissed() {
  const email = store.getState().user.user?.email;
  if (!email) return;
  await leadToPurchase(email).catch(console.warn);
  for (const payment of store.getState().purchases.payments) {
    const brought = await broughtBy(payment, email).catch(() => undefined);
    if (brought && isSignedIn(email)) tellPaid(payment, brought, email);
  }
}

let last = Promise.resolve();
/** The front, the network and the socket come back one after another, and each time this is called. */
const lookForMissed = () => {
  last = last.then(readMissed).catch(console.warn);
};

async function readRecord(account: UserAccount, isNew: boolean) {
  if (isNew) {
    await restorePayments();
    lookForMissed();
  }
  settleTopUp(account);
  const paid = store.getState().purchases.payments.filter((payment) => isInRecord(payment, account));
  paid.forEach((payment) => tellPaid(payment, {}, account.email));
}

const isCharging = ({ purchases }: StoreState) =>
  purchases.payments.some((payment) => isCharge(payment.purchase) && mayArrive(payment));

/** What a charged card has brought is never reported: the balance is read until it's there, or doubt has lasted too long. */
const followCharges = () =>
  taskRunner.startListening({
    predicate: (_, { purchases }, before) => purchases.payments !== before.purchases.payments,
    effect: async (_, { cancelActiveListeners, delay, getState }) => {
      cancelActiveListeners();
      while (isCharging(getState())) {
        await delay(15_000);
        // Once the sign-in has ended, nobody is told before there is a new one, which reads the record itself.
        if (!getState().user.ended) store.dispatch(getUserRequest(undefined, true));
      }
    },
  });

/**
 * On a phone the gateway's app is in front when a payment ends, and this one hears nothing, or is closed meanwhile.
 * Afterwards it looks at what the open payments change. The user's record is read again anyway.
 */
export function useMissedPayments() {
  useReadAgain(lookForMissed);
  useEffect(keepPayments, []);
  useEffect(followCharges, []);
  useEffect(
    () =>
      taskRunner.startListening({
        predicate: (_, { user }, before) => user.user !== before.user.user,
        effect: (_, listener) => {
          const before = listener.getOriginalState().user.user;
          const { user } = listener.getState().user;
          if (user) readRecord(user, user.userId !== before?.userId).catch(console.warn);
        },
      }),
    [],
  );
}
