import { createReducer } from '@reduxjs/toolkit';

import { action } from './action';

/** Event counter: an offer notification arrived while the app was open. */
const initialState = { update: false };

export const updateOffers = action('UPDATE_OFFERS');

export const offer = createReducer(initialState, (builder) =>
  builder.addCase(updateOffers, ({ update }) => ({ update: !update })),
);
