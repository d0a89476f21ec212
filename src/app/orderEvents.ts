import type { UnknownAction } from '@reduxjs/toolkit';

import { text } from '@/api/fields';
import type { OrderSocketMessage, UserAccount } from '@/api/records';
import { planFields } from '@/api/records/account';
import { orderMessage } from '@/api/records/orderMessage';
import { readFrame } from '@/api/steadySocket';
import { store } from '@/store';
import { refreshCar } from '@/store/cars';
import { refreshAllOrdersAction, refreshOrderAction, setOrderNotificationAction } from '@/store/orders';
import {
  addedDealerWalletAction,
  dealerSubscribedAction,
  getMoreBidsAction,
  getRcDetailsAction,
  getUserPaymentCustomerAction,
  getUserPaymentsAccountAction,
  serviceSubscribedAction,
  updateBookNowAction,
  updateServiceBuyAction,
  userSubscribedAction,
} from '@/store/payments';
import { carPlanPaid, eventOf, paymentReported, purchaseDelivered, type Payment } from '@/store/purchases';
import { isSignedIn, mergeUser } from '@/store/session';
import { toggleAuctionEvent, toggleTestDriveModal } from '@/store/ui';
import { getUserRequest } from '@/store/user';
import { errorToast, successToast } from '@/utils/toasts';

import { readNotifications } from './notificationPanel/readNotifications';

type Message = OrderSocketMessage;
type Actions = (message: Message) => UnknownAction[];

interface OrderEvent {
  atOnce?: Actions;
  /** A payment: its outcome is told a little later, when the screens have fetched what it changed. */
  payment?: {
    delay?: number;
    always?: Actions;
    succeeded: string | ((message: Message) => string);
    onSuccess?: Actions;
    failed: string;
  };
}

const refreshesOrder: OrderEvent = {
  atOnce: (message) => [refreshOrderAction(), setOrderNotificationAction(message)],
};
const refreshesCar: OrderEvent = { atOnce: (message) => [refreshCar(message)] };

const carPlanActions: Actions = ({ badge, certifier, carId }) => [
  userSubscribedAction(),
  carPlanPaid({ badge, certifier, carId }),
];

/** What each kind of server event does. */
const events: Record<string, OrderEvent> = {
  customer: { atOnce: () => [getUserPaymentCustomerAction()] },
  account: { atOnce: () => [getUserPaymentsAccountAction()] },
  carOrder: refreshesOrder,
  serviceOrder: refreshesOrder,
  ALL_ORDERS: { atOnce: () => [refreshAllOrdersAction()] },
  vehicleHistory: refreshesCar,
  'car-media-edit': refreshesCar,
  serviceProvider: {
    payment: {
      delay: 3000,
      always: () => [serviceSubscribedAction()],
      succeeded: 'Subscribed Succesfully',
      onSuccess: () => [getUserRequest()],
      failed: 'Failed To Subscribe',
    },
  },
  dealer: {
    payment: {
      always: () => [addedDealerWalletAction()],
      succeeded: 'Added Money Succesfully',
      onSuccess: () => [getUserRequest()],
      failed: 'Failed To Add Money',
    },
  },
  dealer_subscribe: {
    payment: {
      always: () => [dealerSubscribedAction()],
      succeeded: ({ badge }) =>
        badge === 'dealer_free' ? 'Unsubscribed Succesfully' : 'Subscribed Succesfully',
      onSuccess: () => [getUserRequest()],
      failed: 'Failed To Subscribed',
    },
  },
  paymentCar: {
    payment: {
      succeeded: 'Car Promoted Succesfully',
      onSuccess: carPlanActions,
      failed: 'Failed To Promoted Car',
    },
  },
  certifier: {
    payment: {
      succeeded: 'Certifier Intiated Successfully',
      onSuccess: carPlanActions,
      failed: 'Failed To Promoted Car',
    },
  },
  serviceBuy: {
    atOnce: () => [updateServiceBuyAction()],
    payment: { succeeded: 'Service Purchased Succesfully', failed: 'Failed To Purchase Service' },
  },
  auctionEvent: {
    atOnce: () => [toggleAuctionEvent()],
    payment: { succeeded: 'Event Joined Successfully', failed: 'Failed To Purchase Service' },
  },
  test_drive: {
    atOnce: (message) => [toggleTestDriveModal({ ...message })],
    payment: { succeeded: 'Test Drive Booked Successfully', failed: 'Failed To Book Test Drive' },
  },
  bid_token: {
    atOnce: () => [updateBookNowAction()],
    payment: { succeeded: 'Booking Successfully', failed: 'Failed To Book' },
  },
  bids_increment: {
    atOnce: () => [getMoreBidsAction()],
    payment: { succeeded: 'You Got More Bids', failed: 'Failed To Book' },
  },
  rc_amount: {
    payment: {
      succeeded: 'Payment Done Successfully',
      onSuccess: ({ rcData }) => [getRcDetailsAction(rcData ?? null)],
      failed: 'Failed To Book',
    },
  },
};

/** Of the user's record an event may change the plan, nothing else. */
const planIn = (user: Partial<UserAccount>): Partial<UserAccount> =>
  Object.fromEntries(Object.entries(user).filter(([name]) => name in planFields));

const run = (actions: Actions | undefined, message: Message) => actions?.(message).forEach(store.dispatch);

function tellOutcome(payment: NonNullable<OrderEvent['payment']>, message: Message, email: string) {
  run(payment.always, message);
  if (message.status === 'pending') return successToast('Processing');
  if (message.status !== 'success') return errorToast(payment.failed);
  if (message.user) mergeUser(email, planIn(message.user));
  run(payment.onSuccess, message);
  successToast(typeof payment.succeeded === 'string' ? payment.succeeded : payment.succeeded(message));
}

/** Tells that something was paid for, as its event would have. `brought` is what came with it. */
export function tellPaid({ purchase, begun }: Payment, brought: Partial<Message>, email: string) {
  const { type: badge } = purchase;
  const type = eventOf(purchase);
  const message = { type, status: 'success', badge, carId: text(purchase.carId), ...brought };
  const { atOnce, payment } = events[type]!;
  setTimeout(() => {
    // Its event may have come meanwhile, and is told of first.
    const isNews = store.getState().purchases.payments.some((other) => other.begun === begun);
    if (!payment || !isNews || !isSignedIn(email)) return;
    run(atOnce, message);
    store.dispatch(purchaseDelivered(purchase));
    tellOutcome(payment, message, email);
  }, 3000);
}

/** What was paid for, as far as a message says it. */
function purchaseIn({ badge, carId, rcData }: Message) {
  const vin = rcData?.kycResult?.registrationNumber;
  if (vin) return { vin };
  return carId ? { ...(badge && { type: badge }), carId } : undefined;
}

/** Turns one frame of the order-event socket of the user with this e-mail into store changes and toasts. */
export function handleOrderEvent(frame: string, email: string) {
  const message = readFrame(frame, orderMessage);
  if (!message || message.type === 'verifyUser') return;
  const { type = '', status } = message;
  const outcome = status === 'pending' || status === 'success' ? status : 'failed';
  const report = paymentReported(type, outcome, purchaseIn(message));
  // From now on nobody gets the page again. Later, a failure would be taken for that of the next try.
  if (outcome !== 'success') store.dispatch(report);
  const { atOnce, payment }: OrderEvent = events[type] ?? {};
  run(atOnce, message);
  const tellPayment = () => {
    if (!payment || !isSignedIn(email)) return;
    if (outcome === 'success') store.dispatch(report);
    tellOutcome(payment, message, email);
  };
  setTimeout(tellPayment, payment?.delay ?? 2000);

  if (type === 'vehicleHistory' || type === 'car-media-edit') {
    if (message.paymentError) return;
    if (message.success) successToast('success', message.message);
    else errorToast('error', message.message);
  }
  setTimeout(() => {
    if (isSignedIn(email)) readNotifications();
  }, 4000);
}
