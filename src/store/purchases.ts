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
 * A payment from its start until its end is known, whether it was started here or by an earlier run of the app. Each tab
 * of a browser has its own list, and hears of all. What may happen to a payment:
 *
 * 1. It is begun (`paymentStarted`): the gateway is open, or a card is being charged. Whoever leaves the gateway's page and
 *    presses again gets the same page once more, or another if it was for one hour or amount.
 * 2. It is pending (`paymentReported`): money is on its way.
 * 3. It has ended, well or badly, and leaves the list: the server reports it, or the app finds what it has brought
 *    (`purchaseDelivered`).
 *
 * Whoever wants to pay for the same thing again meanwhile is asked first: nothing is ever locked. An end may go unheard, so
 * ten minutes without a word are enough.
 *
 * The server's word seldom tells two payments of a kind apart. "Pending" is taken for the one that was begun last. A success
 * ends all; of cars' plans only the one whose car has it (`carPlanPaid`), which is noted for all screens (`carPlanGranted`).
 * A failure ends a single one; of several, any may be over: none keeps its page, and nobody is asked. Neither leaves one
 * pending.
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
  /** When money was last said to be on its way; 0 once it may have failed. */
  pending?: number;
  /** The server has been asked for this lookup again, which may cost each time. */
  asked?: boolean;
  /** Of a card: other money has come meanwhile, so the balance no longer tells what this one has brought. */
  mixed?: boolean;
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
export function eventOf({ type, subType = 'car' }: Purchase): string {
  if (type === 'dealer_wallet') return 'dealer';
  // The server has none for a charged card.
  const own = ['bid_token', 'bids_increment', 'auctionEvent', 'test_drive', 'rc_amount', 'card_top_up'];
  if (own.includes(type)) return type;
  if (subType === 'dealer') return 'dealer_subscribe';
  if (subType === 'service') return 'serviceProvider';
  return type === 'certified' ? 'certifier' : 'paymentCar';
}

/** The balance doesn't tell one top-up from another: of these there is one at a time, by card or not, of any amount. */
const isTopUp = (purchase: Purchase) => purchase.type === 'dealer_wallet' || isCharge(purchase);

/** Of a car there is one test drive and one slot to collect it, whatever the hour and the place. */
const isBooking = ({ type }: Purchase) => type === 'test_drive' || type === 'bid_token';

/** The gateway's page is for one hour and place, or one amount: the next try needs another. */
export const isPageForOnce = (purchase: Purchase) => isBooking(purchase) || isTopUp(purchase);

/** What one payment is enough for. That a plan is a car's goes without saying. */
function subjectOf(purchase: Purchase): Purchase {
  const { type, carId, subType, ...rest } = purchase;
  if (isBooking(purchase)) return { type, carId };
  return { type, carId, subType: subType === 'car' ? undefined : subType, ...rest };
}

const isFor = (wanted: Purchase) => {
  const subject = queryText(subjectOf(wanted));
  return ({ purchase }: Payment) => (isTopUp(wanted) ? isTopUp(purchase) : queryText(purchase) === subject);
};

export const paymentStarted = action(
  'PAYMENT_STARTED',
  (purchase: Purchase, url?: string, { subscriptionType, wallet_balance }: PayingAccount = {}) => {
    const account = { subscriptionType, wallet_balance };
    const payment: Payment = { purchase: subjectOf(purchase), begun: Date.now(), account, url };
    return { payment };
  },
);
export const paymentPageShown = action('PAYMENT_PAGE_SHOWN', (page: PurchasesState['page']) => ({ page }));
/** As they were kept on the device. */
export const paymentsRead = action('PAYMENTS_READ', (payments: Payment[]) => ({ payments }));
export const lookupAsked = action('LOOKUP_ASKED', (purchase: Purchase, asked: boolean) => ({
  purchase,
  asked,
}));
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

/** So long its end is waited for without another word. */
const BENEFIT_OF_DOUBT = 10 * 60_000;

export const mayArrive = ({ begun, pending = begun }: Payment) => pending > Date.now() - BENEFIT_OF_DOUBT;

/** Another payment for the same thing would come on top of this one. */
export const paymentFor = ({ payments }: PurchasesState, purchase: Purchase) =>
  payments.filter(mayArrive).find(isFor(purchase));

const isCarPlan = (event: string) => event === 'paymentCar' || event === 'certifier';

const plain = (text: unknown) => String(text).toUpperCase().replace(/\W/g, '');

const isAbout =
  (about: Query = {}) =>
  ({ purchase }: Payment) =>
    Object.keys(about).every((name) => plain(purchase[name]) === plain(about[name]));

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
    .addCase(lookupAsked, (state, { purchase, asked }) => {
      state.payments.filter(isFor(purchase)).forEach((payment) => (payment.asked = asked));
    })
    .addCase(paymentReported, (state, { event, outcome, about }) => {
      const told = state.payments.filter(({ purchase }) => eventOf(purchase) === event);
      const meant = told.filter(isAbout(about));
      // Another tab or device tops up the same wallet.
      const charge = state.payments.find(({ purchase }) => isCharge(purchase));
      if (charge && event === 'dealer' && outcome !== 'failed') charge.mixed = true;
      if (outcome === 'pending') {
        meant.slice(-1).forEach((payment) => (payment.pending = Date.now()));
        return;
      }
      const isClear = outcome === 'success' ? about || !isCarPlan(event) : meant.length === 1;
      if (isClear) state.payments = state.payments.filter((payment) => !meant.includes(payment));
      if (outcome === 'success') {
        // Those that are left may have been taken for another one.
        for (const payment of told) payment.pending = undefined;
        return;
      }
      for (const payment of told) Object.assign(payment, { pending: 0, url: undefined });
      if (state.page && eventOf(state.page.purchase) === event) state.page = null;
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
