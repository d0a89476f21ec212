import { createReducer } from '@reduxjs/toolkit';

import type { CarListing } from '@/api/records';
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

interface PurchasesState {
  /** Payments that were started and whose outcome isn't known yet. */
  open: Purchase[];
  /** The order events that have told of money on its way, and not yet of its arrival. */
  pending: string[];
  /** What cars were given since the user signed in, the newest last: listings read before don't tell of it. */
  grants: CarGrant[];
  /** The gateway's page, on which one of the open payments is being made. */
  page: { purchase: Purchase; url: string } | null;
}

const initialState: PurchasesState = { open: [], pending: [], grants: [], page: null };

/** With the address of a page, that opens over whatever is on view. */
export const paymentStarted = action('PAYMENT_STARTED', (purchase: Purchase, url?: string) => ({
  purchase,
  url,
}));
export const paymentPageLeft = action('PAYMENT_PAGE_LEFT');
/** The server has told something of the payments with this order event. */
export const paymentReported = action('PAYMENT_REPORTED', (event: string, isPending: boolean) => ({
  event,
  isPending,
}));
/** What the last report has changed is in the store. */
export const paymentSettled = action('PAYMENT_SETTLED', (event: string) => ({ event }));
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

/** What one payment is enough for: of a car there is one test drive, whatever the hour and the place. */
const subjectOf = ({ type, carId, ...rest }: Purchase) =>
  queryText(type === 'test_drive' ? { type, carId } : { type, carId, ...rest });
const isSame = (one: Purchase, other: Purchase) => subjectOf(one) === subjectOf(other);
const without = (purchases: Purchase[], purchase: Purchase) =>
  purchases.filter((other) => !isSame(other, purchase));

/** Another payment for it would come on top. */
export const isOnItsWay = ({ open, pending }: PurchasesState, purchase: Purchase) =>
  pending.includes(eventOf(purchase)) && open.some((other) => isSame(other, purchase));

export const purchases = createReducer(initialState, (builder) =>
  builder
    .addCase(paymentStarted, (state, { purchase, url }) => {
      state.open = [...without(state.open, purchase), purchase];
      state.page = url ? { purchase, url } : null;
    })
    .addCase(paymentPageLeft, (state) => {
      state.page = null;
    })
    .addCase(paymentReported, (state, { event, isPending }) => {
      if (isPending) state.pending.push(event);
      // A car's plan stays: it isn't known yet which car has got it.
      else if (event !== 'paymentCar' && event !== 'certifier')
        state.open = state.open.filter((purchase) => eventOf(purchase) !== event);
    })
    .addCase(paymentSettled, (state, { event }) => {
      state.pending = state.pending.filter((other) => other !== event);
    })
    .addCase(purchaseDelivered, (state, { purchase }) => {
      state.open = without(state.open, purchase);
    })
    .addCase(carPlanGranted, (state, { purchase, grant }) => {
      state.open = without(state.open, purchase);
      state.grants.push(grant);
    })
    // Whatever ended meanwhile isn't told again: better a button that can be pressed than one locked for good.
    .addCase(backInTouch, (state) => {
      state.pending = [];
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

type PaidCar = Pick<CarListing, 'badges' | 'certifier'>;

/** Whether the car has the plan by now, and the certifier who may have come with it. */
export async function readPaidPlan({ type, carId }: Purchase) {
  const reply = await publicApi.get<{ Item?: PaidCar }>('car', { id: carId, fields: 'badges,certifier' });
  const { badges = [], certifier } = reply.Item ?? {};
  if (type === 'certified') return { isPaid: Boolean(certifier), certifier };
  return { isPaid: badges.includes(type) };
}

/** Only when the same plan is being bought for several cars do they have to be looked at. */
async function findPaid(candidates: Purchase[]) {
  if (candidates.length < 2) return candidates[0];
  const plans = await Promise.all(candidates.map(readPaidPlan));
  return candidates[plans.findIndex(({ isPaid }) => isPaid)];
}

every(carPlanPaid, {
  run: async ({ plan: { badge = '', certifier, carId: known } }, { dispatch, getState, wait }) => {
    const candidates = getState().purchases.open.filter(
      ({ type, carId }) => type === badge && carId && (!known || carId === known),
    );
    const purchase = await wait(findPaid(candidates));
    // It was started before this run of the app, so whatever shows a car has to look.
    if (!purchase) return void dispatch(backInTouch());
    const carId = String(purchase.carId);
    dispatch(carPlanGranted(purchase, certifier ? { carId, certifier } : { carId, badge }));
  },
});
