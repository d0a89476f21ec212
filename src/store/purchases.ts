import { createReducer } from '@reduxjs/toolkit';

import { record } from '@/api/fields';
import type { UserAccount } from '@/api/records';
import { listing } from '@/api/records/car';
import { publicApi, queryText, type Query } from '@/api/request';

import { action } from './action';
import { every } from './tasks';
import { backInTouch } from './useReadAgain';

/** What is paid for: the kind of payment or the plan, and what belongs to it. */
export type Purchase = Query & { type: string };

/** A plan that was paid for one car, or the certifier whom a paid certification has brought. */
export type CarGrant = { carId: string } & ({ badge: string } | { certifier: string });

interface PaidPlan {
  badge?: string;
  certifier?: string;
  carId?: string;
}

/** What of a user's record a payment can change. */
export type PayingAccount = Pick<UserAccount, 'subscriptionType' | 'wallet_balance'>;

/**
 * A payment from its start until its end is known, whether it was started here, in another tab or by an earlier run of the
 * app. What may happen to it:
 *
 * 1. It is begun (`paymentStarted`): the gateway is open. Whoever leaves it and presses again gets the same page once more,
 *    and is asked where there is none. A card for the wallet is charged at once, and so is pending from the start.
 * 2. It is pending (`paymentReported`): money is on its way. Until the end is known, nobody pays for the same thing again.
 * 3. It has ended, well or badly, and leaves the list: the server reports it, or the app finds what it has brought
 *    (`purchaseDelivered`). The server's word on a car's plan doesn't name the car: the payment stays pending until one of
 *    the cars has the plan (`carPlanPaid`), which is then noted for all screens (`carPlanGranted`).
 *
 * An end may also go unheard. So after ten minutes without a word, a payment keeps nobody from another one.
 */
export interface Payment {
  /** No more of it than tells two apart: anybody with the device can read it. */
  purchase: Purchase;
  /** By this device's clock. */
  begun: number;
  /** As it was then. */
  account: PayingAccount;
  /** The gateway's page. It takes the payment once, so it can be opened again. */
  url?: string;
  /** When money was last said to be on its way. */
  pending?: number;
  /** The server has been asked for this lookup again, which may cost each time. */
  asked?: boolean;
}

interface PurchasesState {
  payments: Payment[];
  /** What cars were given since the user signed in, the newest last: listings read before don't tell of it. */
  grants: CarGrant[];
  /** The gateway's page that lies over the app. */
  page: { purchase: Purchase; url: string } | null;
}

const initialState: PurchasesState = { payments: [], grants: [], page: null };

/** The wallet is topped up by a card, which the request itself charges (`kits/payments/topUp`). */
export const isCharge = ({ type }: Purchase) => type === 'card_top_up';

/** The order event that tells what became of a purchase: some kinds have their own, all others are plans. */
export function eventOf({ type, subType = 'car', amount }: Purchase): string {
  if (type === 'dealer_wallet') return 'dealer';
  // No event tells of a charged card, so each stands for itself.
  if (isCharge({ type })) return `${type} ${amount}`;
  if (['bid_token', 'bids_increment', 'auctionEvent', 'test_drive', 'rc_amount'].includes(type)) return type;
  if (subType === 'dealer') return 'dealer_subscribe';
  if (subType === 'service') return 'serviceProvider';
  return type === 'certified' ? 'certifier' : 'paymentCar';
}

/** Of a car there is one test drive and one slot to collect it, whatever the hour and the place. */
const isBooking = ({ type }: Purchase) => type === 'test_drive' || type === 'bid_token';

/** What one payment is enough for. That a plan is a car's goes without saying. */
function subjectOf(purchase: Purchase): Purchase {
  const { type, carId, subType, ...rest } = purchase;
  if (isBooking(purchase)) return { type, carId };
  return { type, carId, subType: subType === 'car' ? undefined : subType, ...rest };
}

const isFor = (wanted: Purchase) => {
  const subject = queryText(subjectOf(wanted));
  return ({ purchase }: Payment) => queryText(purchase) === subject;
};

export const paymentStarted = action(
  'PAYMENT_STARTED',
  (purchase: Purchase, url?: string, { subscriptionType, wallet_balance }: PayingAccount = {}) => {
    const account = { subscriptionType, wallet_balance };
    const begun = Date.now();
    const pending = isCharge(purchase) ? begun : undefined;
    const payment: Payment = { purchase: subjectOf(purchase), begun, account, pending };
    // The page of a booking is for its hour and place only.
    return { payment: isBooking(purchase) ? payment : { ...payment, url } };
  },
);
export const paymentPageShown = action('PAYMENT_PAGE_SHOWN', (page: PurchasesState['page']) => ({ page }));
/** As they were kept on the device. */
export const paymentsRead = action('PAYMENTS_READ', (payments: Payment[]) => ({ payments }));
export const lookupAsked = action('LOOKUP_ASKED', (purchase: Purchase) => ({ purchase }));
/** The server has told something of the payments with this order event; `about` is what it says of the purchase. */
export const paymentReported = action(
  'PAYMENT_REPORTED',
  (event: string, outcome: 'pending' | 'success' | 'failed', about?: Query) => ({ event, outcome, about }),
);
/** The server's own report doesn't say for which car. */
export const carPlanPaid = action('CAR_PLAN_PAID', (plan: PaidPlan) => ({ plan }));
export const carPlanGranted = action('CAR_PLAN_GRANTED', (grant: CarGrant) => ({ grant }));
/** What was paid for is there, whoever has found that out. */
export const purchaseDelivered = (purchase: Purchase) =>
  paymentReported(eventOf(purchase), 'success', purchase);

export const isStarted = ({ payments }: PurchasesState, purchase: Purchase) => payments.some(isFor(purchase));

/** So long a payment counts without another word of it. */
const BENEFIT_OF_DOUBT = 10 * 60_000;

/** The payment for the same thing that is begun or pending. */
export const paymentFor = ({ payments }: PurchasesState, purchase: Purchase) =>
  payments
    .filter(({ begun, pending = begun }) => pending > Date.now() - BENEFIT_OF_DOUBT)
    .find(isFor(purchase));

/** Another payment for it would come on top. */
export const isOnItsWay = (state: PurchasesState, purchase: Purchase) =>
  Boolean(paymentFor(state, purchase)?.pending);

const isCarPlan = (event: string) => event === 'paymentCar' || event === 'certifier';

const plain = (text: unknown) => String(text).toUpperCase().replace(/\W/g, '');

/** Which of the payments with this event have ended, by what is said of the purchase. Sometimes that is nothing. */
function endedBy(event: string, about: Query | undefined, told: Payment[]) {
  if (!about) return (isCarPlan(event) || event === 'rc_amount') && told.length > 1 ? [] : told;
  const names = Object.keys(about);
  return told.filter(({ purchase }) => names.every((name) => plain(purchase[name]) === plain(about[name])));
}

export const purchases = createReducer(initialState, (builder) =>
  builder
    .addCase(paymentStarted, (state, { payment }) => {
      const earlier = state.payments.find(isFor(payment.purchase));
      // A page that was opened twice may be over without a word of it: who presses once more is asked.
      const url = earlier?.url === payment.url ? undefined : payment.url;
      state.payments = [...state.payments.filter((other) => other !== earlier), { ...payment, url }];
      // That of an earlier payment for the same would come up again.
      state.page = null;
    })
    .addCase(paymentPageShown, (state, { page }) => {
      state.page = page;
    })
    .addCase(paymentsRead, (state, { payments }) => {
      state.payments = payments;
    })
    .addCase(lookupAsked, (state, { purchase }) => {
      state.payments.filter(isFor(purchase)).forEach((payment) => (payment.asked = true));
    })
    .addCase(paymentReported, (state, { event, outcome, about }) => {
      const told = state.payments.filter(({ purchase }) => eventOf(purchase) === event);
      // Which car has got its plan is still to be found out.
      const isPending = outcome === 'pending' || (outcome === 'success' && isCarPlan(event) && !about);
      const ended = isPending ? [] : endedBy(event, about, told);
      state.payments = state.payments.filter((payment) => !ended.includes(payment));
      // What one top-up has brought is no sign of another.
      const added = outcome === 'success' ? ended.map(({ purchase }) => Number(purchase.amount ?? 0)) : [];
      for (const { account } of state.payments) {
        account.wallet_balance = added.reduce((sum, amount) => sum + amount, account.wallet_balance ?? 0);
      }
      // Of the others, better a button that can be pressed than one locked for nothing.
      for (const payment of told) payment.pending = isPending ? Date.now() : undefined;
    })
    .addCase(carPlanGranted, (state, { grant }) => {
      state.grants.push(grant);
    }),
);

const paidCar = record({ badges: listing.badges, certifier: listing.certifier });

/** Whether the car has the plan by now, and the certifier who may have come with it. */
export async function readPaidPlan({ type, carId }: Purchase) {
  const reply = await publicApi.get('car', { id: carId, fields: 'badges,certifier' });
  const { badges = [], certifier } = paidCar(reply.Item) ?? {};
  if (type === 'certified') return { isPaid: Boolean(certifier), certifier };
  return { isPaid: badges.includes(type) };
}

/** Even a single one may have been given up, and the same plan been paid for another car on another device. */
async function findPaid(candidates: Purchase[]) {
  const plans = await Promise.all(
    candidates.map((purchase) => readPaidPlan(purchase).catch(() => undefined)),
  );
  return candidates[plans.findIndex((plan) => plan?.isPaid)];
}

every(carPlanPaid, {
  run: async ({ plan: { badge = '', certifier, carId: known } }, { dispatch, getState, wait }) => {
    const candidates = () =>
      getState()
        .purchases.payments.map(({ purchase }) => purchase)
        .filter(({ type, carId }) => type === badge && carId);
    let purchase = known ? { type: badge, carId: known } : await wait(findPaid(candidates()));
    // It was started elsewhere, so whatever shows a car has to look, or the server shows it late.
    if (!purchase) dispatch(backInTouch());
    for (let pause = 5000; !purchase && candidates().length > 0 && pause < BENEFIT_OF_DOUBT; pause *= 2) {
      await wait(new Promise((resolve) => setTimeout(resolve, pause)));
      purchase = await wait(findPaid(candidates()));
    }
    if (!purchase) return;
    const carId = String(purchase.carId);
    dispatch(purchaseDelivered(purchase));
    dispatch(carPlanGranted(certifier ? { carId, certifier } : { carId, badge }));
  },
});
