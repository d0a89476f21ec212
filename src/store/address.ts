import { createReducer } from '@reduxjs/toolkit';

import { required } from '@/api/errors';
import { listOf } from '@/api/fields';
import type { SavedAddress } from '@/api/records';
import { savedAddress } from '@/api/records/purchase';
import { api } from '@/api/request';
import { errorToast } from '@/utils/toasts';

import { action } from './action';
import { newest } from './tasks';

interface AddressState {
  loading: boolean;
  addresses: SavedAddress[];
}

const initialState: AddressState = { loading: false, addresses: [] };

export const getAddressRequest = action('GET_ADDRESS_REQUEST');
export const getAddressResponse = action('GET_ADDRESS_RESPONSE', (data: SavedAddress[]) => ({ data }));
export const getAddressFailed = action('GET_ADDRESS_FAILED', (error?: unknown) => ({ error }));

export const address = createReducer(initialState, (builder) =>
  builder
    .addCase(getAddressRequest, (state) => {
      state.loading = true;
    })
    .addCase(getAddressResponse, (_, { data }) => ({ loading: false, addresses: data }))
    .addCase(getAddressFailed, (state) => {
      state.loading = false;
    }),
);

newest(getAddressRequest, {
  run: async (_, { dispatch, wait }) => {
    dispatch(getAddressResponse(required(listOf(savedAddress)(await wait(api.get('address'))))));
  },
  failed: (_, { dispatch }, error) => {
    dispatch(getAddressFailed(error));
    errorToast("Couldn't Get Address Try Again");
  },
});
