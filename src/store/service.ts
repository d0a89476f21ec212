import { createReducer } from '@reduxjs/toolkit';

import { ApiError, required } from '@/api/errors';
import type { ServiceListing } from '@/api/records';
import { serviceListing } from '@/api/records/services';
import { api, publicApi } from '@/api/request';
import { errorToast, successToast } from '@/utils/toasts';

import { action, type Done, type Read } from './action';
import { newest } from './tasks';

interface ServiceReply {
  Item: ServiceListing;
  /** The viewer's own open thread on this listing. */
  offer: ServiceListing['offer'];
}

interface ServiceState {
  loading: boolean;
  service: ServiceReply | null;
  updateLoading: boolean;
}

const initialState: ServiceState = { loading: false, service: null, updateLoading: false };

export const getServiceByIdRequest = action(
  'GET_SERVICE_REQUEST',
  (id: string, email?: string, cb?: Read) => ({
    id,
    email,
    cb,
  }),
);
export const getServiceByIdResponse = action('GET_SERVICE_RESPONSE', (data: ServiceReply) => ({ data }));
export const getServiceByIdFailed = action('GET_SERVICE_FAILED', (data?: unknown) => ({ data }));
export const updateServiceByIdRequest = action(
  'UPDATE_SERVICE_REQUEST',
  (id: string, data: Partial<ServiceListing>, cb?: Done) => ({ id, data, cb }),
);
export const updateServiceByIdResponse = action('UPDATE_SERVICE_RESPONSE', (data?: ServiceListing) => ({
  data,
}));
export const updateServiceByIdFailed = action('UPDATE_SERVICE_FAILED', (data?: unknown) => ({ data }));

export const service = createReducer(initialState, (builder) =>
  builder
    .addCase(getServiceByIdRequest, (state) => {
      state.loading = true;
    })
    .addCase(getServiceByIdResponse, (state, { data }) => {
      state.loading = false;
      state.service = data;
    })
    .addCase(getServiceByIdFailed, (state) => {
      state.loading = false;
      state.service = null;
    })
    .addCase(updateServiceByIdRequest, (state) => {
      state.updateLoading = true;
    })
    .addCase(updateServiceByIdResponse, (state) => {
      state.updateLoading = false;
    })
    .addCase(updateServiceByIdFailed, (state) => {
      state.updateLoading = false;
      state.service = null;
    }),
);

newest(getServiceByIdRequest, {
  run: async ({ id, email, cb }, { dispatch, wait }) => {
    const reply = await wait((email ? api : publicApi).get('vendor', { id, email: email ?? '' }));
    const Item = required(serviceListing({ ...reply.Item, offer: reply.offer }));
    if (Item.id !== id) throw new ApiError('The answer is about another service');
    dispatch(getServiceByIdResponse({ Item, offer: Item.offer }));
    cb?.();
  },
  failed: ({ cb }, { dispatch }, error) => {
    dispatch(getServiceByIdFailed(error));
    cb?.(error);
  },
});

newest(updateServiceByIdRequest, {
  run: async ({ id, data, cb }, { dispatch, wait }) => {
    const { Item } = await wait(api.patch('vendor', data, { id }));
    dispatch(updateServiceByIdResponse(serviceListing(Item)));
    successToast('Service Updated');
    cb?.();
  },
  failed: ({ cb }, { dispatch }, error) => {
    dispatch(updateServiceByIdFailed(error));
    errorToast("Couldn't Update Service");
    cb?.();
  },
});
