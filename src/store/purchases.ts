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

/** A payment that was started in another tab, or before this run of the app. */
export interface KeptPayment {
  purchase: Purchase;
  /** By this device's clock. */
  begun: number;
  /** As it was then. */
  account: PayingAccount;
  /** The server has been asked for this lookup again. */
  asked?: boolean;
}

interface PurchasesState {
  /** Payments that were started and whose outcome isn't known yet. */
  open: Purchase[];
  /** Money for these may be on its way, by what was last heard of them. */
  underway: { purchase: Purchase; heard: number }[];
  /** Lookups that the server has been asked for again, which may cost each time. */
  asked: Purchase[];
  /** What cars were given since the user signed in, the newest last: listings read before don't tell of it. */
  grants: CarGrant[];
  /** The gateway's page, on which one of the open payments is being made. */
  page: { purchase: Purchase; url: string } | null;
}

const initialState: PurchasesState = {
  open: [],
  underway: [],
  asked: [],
  grants: [],
  page: null,
};

/** With the address of a page, that opens over whatever is on view. */
export const paymentStarted = action('PAYMENT_STARTED', (purchase: Purchase, url?: string) => ({
  purchase,
  url,
}));
export const paymentPageLeft = action('PAYMENT_PAGE_LEFT');
export const paymentsRestored = action('PAYMENTS_RESTORED', (payments: KeptPayment[]) => ({ payments }));
export const lookupAsked = action('LOOKUP_ASKED', (purchase: Purchase) => ({ purchase }));
/** The server has told something of the payments with this order event; `about` is what it says of the purchase. */
export const paymentReported = action(
  'PAYMENT_REPORTED',
  (event: string, outcome: 'pending' | 'success' | 'failed', about?: Query) => ({ event, outcome, about }),
);
/** What the last report has changed is in the store, but for cars: which one has got its plan is still to be found out. */
export const paymentSettled = action('PAYMENT_SETTLED', (event: string, isPaid: boolean) => ({
  event,
  isPaid,
}));
/** The server's own report doesn't say for which car. */
export const carPlanPaid = action('CAR_PLAN_PAID', (plan: PaidPlan) => ({ plan }));
/** What was paid for has been brought by another way than the event, which then has nothing more to tell. */
export const purchaseDelivered = action('PURCHASE_DELIVERED', (purchase: Purchase) => ({ purchase }));
export const carPlanGranted = action('CAR_PLAN_GRANTED', (purchase: Purchase, grant: CarGrant) => ({
  purchase,
  grant,
}));

/** The order event that tells what became of a purchase: some kinds have their own, all others are plans. */
export function eventOf({ type, subType = 'car' }: Purchase): string {
  if (type === 'dealer_wallet') return 'dealer';
  if (['bid_token', 'bids_increment', 'auctionEvent', 'test_drive', 'rc_amount'].includes(type)) return type;
  if (subType === 'dealer') return 'dealer_subscribe';
  if (subType === 'service') return 'serviceProvider';
  return type === 'certified' ? 'certifier' : 'paymentCar';
}

/**
 * What one payment is enough for: of a car there is one test drive and one slot to collect it, whatever the hour and the
 * place. That a plan is a car's goes without saying.
 */
export const subjectOf = ({ type, carId, subType, ...rest }: Purchase): Purchase =>
  type === 'test_drive' || type === 'bid_token'
    ? { type, carId }
    : { type, carId, subType: subType === 'car' ? undefined : subType, ...rest };
const isSame = (one: Purchase, other: Purchase) => queryText(subjectOf(one)) === queryText(subjectOf(other));
export const includes = (purchases: Purchase[], purchase: Purchase) =>
  purchases.some((other) => isSame(other, purchase));
const without = (purchases: Purchase[], purchase: Purchase) =>
  purchases.filter((other) => !isSame(other, purchase));

/** So long a payment counts as on its way. Its end may have gone unheard, and its button mustn't be locked for good. */
const BENEFIT_OF_DOUBT = 10 * 60_000;

/** Another payment for it would come on top. */
export const isOnItsWay = ({ underway }: PurchasesState, purchase: Purchase) =>
  underway.some(
    (payment) => payment.heard > Date.now() - BENEFIT_OF_DOUBT && isSame(payment.purchase, purchase),
  );

type Underway = PurchasesState['underway'];
const noLonger = (underway: Underway, ended: Purchase) =>
  underway.filter(({ purchase }) => !isSame(purchase, ended));
/** Whichever the report was about: better a button that can be pressed than one locked for nothing. */
const noneOf = (underway: Underway, event: string) =>
  underway.filter(({ purchase }) => eventOf(purchase) !== event);

const isCarPlan = (event: string) => event === 'paymentCar' || event === 'certifier';

const plain = (text: unknown) => String(text).toUpperCase().replace(/\W/g, '');

/** Those of the open payments that a report has ended. Of some it doesn't say which. */
function endedBy({ event, outcome, about }: ReturnType<typeof paymentReported>, open: Purchase[]) {
  const told = open.filter((purchase) => eventOf(purchase) === event);
  if (about) {
    const names = Object.keys(about);
    return told.filter((purchase) => names.every((name) => plain(purchase[name]) === plain(about[name])));
  }
  // `carPlanPaid` finds out which car has got it.
  if (isCarPlan(event) && outcome === 'success') return [];
  return (isCarPlan(event) || event === 'rc_amount') && told.length > 1 ? [] : told;
}

export const purchases = createReducer(initialState, (builder) =>
  builder
    .addCase(paymentStarted, (state, { purchase, url }) => {
      state.open = [...without(state.open, purchase), purchase];
      state.underway = noLonger(state.underway, purchase);
      state.asked = without(state.asked, purchase);
      state.page = url ? { purchase, url } : null;
    })
    .addCase(paymentPageLeft, (state) => {
      state.page = null;
    })
    .addCase(paymentsRestored, (state, { payments }) => {
      const unknown = payments.filter(({ purchase }) => !includes(state.open, purchase));
      state.open.unshift(...unknown.map(({ purchase }) => purchase));
      state.underway.push(...unknown.map(({ purchase, begun }) => ({ purchase, heard: begun })));
      state.asked.push(...unknown.filter(({ asked }) => asked).map(({ purchase }) => purchase));
    })
    .addCase(lookupAsked, (state, { purchase }) => {
      state.asked.push(purchase);
    })
    .addCase(paymentReported, (state, report) => {
      if (report.outcome === 'pending') {
        const told = state.open.filter((purchase) => eventOf(purchase) === report.event);
        state.underway = told.reduce(noLonger, state.underway);
        state.underway.push(...told.map((purchase) => ({ purchase, heard: Date.now() })));
        return;
      }
      const ended = endedBy(report, state.open);
      state.open = state.open.filter((purchase) => !includes(ended, purchase));
    })
    .addCase(paymentSettled, (state, { event, isPaid }) => {
      if (!isPaid || !isCarPlan(event)) state.underway = noneOf(state.underway, event);
    })
    .addCase(purchaseDelivered, (state, { purchase }) => {
      state.open = without(state.open, purchase);
      state.underway = noLonger(state.underway, purchase);
    })
    .addCase(carPlanGranted, (state, { purchase, grant }) => {
      state.open = without(state.open, purchase);
      state.underway = noneOf(state.underway, eventOf(purchase));
      state.grants.push(grant);
    })
    // Once the payment has ended, its page has nothing more to do.
    .addMatcher(
      () => true,
      (state) => {
        const { open, page } = state;
        if (page && !open.some((purchase) => isSame(purchase, page.purchase))) state.page = null;
      },
    ),
);

const paidCar = record({ badges: listing.badges, certifier: listing.certifier });

/** Whether the car has the plan by now, and the certifier who may have come with it. */
export async function readPaidPlan({ type, carId }: Purchase) {
  const reply = await publicApi.get<{ Item?: unknown }>('car', { id: carId, fields: 'badges,certifier' });
  const { badges = [], certifier } = paidCar(reply.Item) ?? {};
  if (type === 'certified') return { isPaid: Boolean(certifier), certifier };
  return { isPaid: badges.includes(type) };
}

/** Even a single one may have been given up, and the same plan been paid for another car in another tab or on a phone. */
async function findPaid(candidates: Purchase[]) {
  const plans = await Promise.all(
    candidates.map((purchase) => readPaidPlan(purchase).catch(() => undefined)),
  );
  return candidates[plans.findIndex((plan) => plan?.isPaid)];
}

/** A reading right after the report may not know of it yet. */
const LATE = 5000;

every(carPlanPaid, {
  run: async ({ plan: { badge = '', certifier, carId: known } }, { dispatch, getState, wait }) => {
    const candidates = getState().purchases.open.filter(({ type, carId }) => type === badge && carId);
    let purchase = known ? { type: badge, carId: known } : await wait(findPaid(candidates));
    if (!purchase && candidates.length > 0) {
      await wait(new Promise((resolve) => setTimeout(resolve, LATE)));
      purchase = await wait(findPaid(candidates));
    }
    // It was started elsewhere, so whatever shows a car has to look.
    if (!purchase) {
      dispatch(paymentSettled(eventOf({ type: badge }), false));
      return void dispatch(backInTouch());
    }
    const carId = String(purchase.carId);
    dispatch(carPlanGranted(purchase, certifier ? { carId, certifier } : { carId, badge }));
  },
});
