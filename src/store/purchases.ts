import { createReducer } from '@reduxjs/toolkit';

import type { CarListing } from '@/api/records';
import { publicApi, queryText, type Query } from '@/api/request';

import { action } from './action';
import { every } from './tasks';

/** What is paid for: the kind of payment or the plan, and what belongs to it. */
export type Purchase = Query & { type: string };

/** A plan that was paid for one car, or the certifier whom a paid certification has brought. */
export type CarGrant = { carId: string } & ({ badge: string } | { certifier: string });

interface PurchasesState {
  /** Payments that were started and whose outcome isn't known yet. */
  open: Purchase[];
  /** What cars were given since the user signed in, the newest last: listings read before don't tell of it. */
  grants: CarGrant[];
}

const initialState: PurchasesState = { open: [], grants: [] };

export const paymentStarted = action('PAYMENT_STARTED', (purchase: Purchase) => ({ purchase }));
export const paymentEnded = action('PAYMENT_ENDED', (purchase: Purchase) => ({ purchase }));
/** The server reports a plan paid for a car, but not for which one. */
export const carPlanPaid = action('CAR_PLAN_PAID', (badge: string, certifier?: string) => ({
  badge,
  certifier,
}));
export const carPlanGranted = action('CAR_PLAN_GRANTED', (grant: CarGrant) => ({ grant }));

const without = (purchases: Purchase[], purchase: Purchase) =>
  purchases.filter((other) => queryText(other) !== queryText(purchase));

export const purchases = createReducer(initialState, (builder) =>
  builder
    .addCase(paymentStarted, (state, { purchase }) => {
      state.open = [...without(state.open, purchase), purchase];
    })
    .addCase(paymentEnded, (state, { purchase }) => {
      state.open = without(state.open, purchase);
    })
    .addCase(carPlanGranted, (state, { grant }) => {
      state.grants.push(grant);
    }),
);

type PaidCar = Pick<CarListing, 'badges' | 'certifier'>;

async function isPaid({ type, carId }: Purchase) {
  const { Item } = await publicApi.get<{ Item?: PaidCar }>('car', { id: carId, fields: 'badges,certifier' });
  return type === 'certified' ? Boolean(Item?.certifier) : Boolean(Item?.badges?.includes(type));
}

/** Only when the same plan is being bought for several cars do they have to be looked at. */
async function findPaid(candidates: Purchase[]) {
  if (candidates.length < 2) return candidates[0];
  const paid = await Promise.all(candidates.map(isPaid));
  return candidates[paid.indexOf(true)];
}

every(carPlanPaid, {
  run: async ({ badge, certifier }, { dispatch, getState, wait }) => {
    const candidates = getState().purchases.open.filter(({ type, carId }) => type === badge && carId);
    const purchase = await wait(findPaid(candidates));
    if (!purchase) return;
    dispatch(paymentEnded(purchase));
    const carId = String(purchase.carId);
    dispatch(carPlanGranted(certifier ? { carId, certifier } : { carId, badge }));
  },
});
