import { createReducer } from '@reduxjs/toolkit';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { SubscriptionPlan } from '@/api/records';
import { plan } from '@/api/records/plans';
import { publicApi } from '@/api/request';

import { action } from './action';
import { newest } from './tasks';

interface SubscriptionsState {
  /** The plans of every kind; none until the first answer. */
  combinedList: SubscriptionPlan[];
  /** The last request has failed. */
  failed: boolean;
}

const initialState: SubscriptionsState = { combinedList: [], failed: false };

export const getCombinedListRequest = action('GET_COMBINED_SUBSCRIPTIONS');
export const getCombinedListFailed = action('GET_COMBINED_SUBSCRIPTIONS_FAILED');
export const addCombinedList = action('ADD_COMBINED_SUBSCRIPTIONS', (combinedList: SubscriptionPlan[]) => ({
  combinedList,
}));

export const subscriptions = createReducer(initialState, (builder) =>
  builder
    .addCase(getCombinedListRequest, (state) => {
      state.failed = false;
    })
    .addCase(getCombinedListFailed, (state) => {
      state.failed = true;
    })
    .addCase(addCombinedList, (_, { combinedList }) => ({ combinedList, failed: false })),
);

newest(getCombinedListRequest, {
  run: async (_, { dispatch, wait }) => {
    const reply = await wait(publicApi.get('subscriptions/combined'));
    const plans = Array.isArray(reply) ? reply : reply.data;
    dispatch(addCombinedList(required(listOf(plan)(plans))));
  },
  failed: (_, { dispatch }) => dispatch(getCombinedListFailed()),
});
