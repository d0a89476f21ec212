import { createReducer } from '@reduxjs/toolkit';

import type { SubscriptionPlan } from '@/api/records';

import { action } from './action';

const initialState = { combinedList: [] as SubscriptionPlan[] };

export const addCombinedList = action('ADD_COMBINED_SUBSCRIPTIONS', (combinedList: SubscriptionPlan[]) => ({
  combinedList,
}));

export const subscriptions = createReducer(initialState, (builder) =>
  builder.addCase(addCombinedList, (_, { combinedList }) => ({ combinedList })),
);
