import { createReducer } from '@reduxjs/toolkit';

import { required } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import type { SavedMark, ServiceSearchHit } from '@/api/records';
import { serviceHit } from '@/api/records/services';
import { publicApi } from '@/api/request';

import { action, type Done } from './action';
import type { ServiceFilterState, ServiceSearchQuery } from './buildServiceSearchQuery';
import { markHit, unmarkHit, withPage } from './hits';
import { searches, searching, stores, suggesting, type Searching } from './searchSteps';

interface ServicesSearchState extends Searching<ServiceSearchQuery> {
  list: ServiceSearchHit[];
  cityList: ServiceSearchHit[];
  similarList: ServiceSearchHit[];
  filters: ServiceFilterState;
  searchTerm: string;
  /** Whose answer the list is: while another search runs, that of the one before. */
  answered: ServiceSearchQuery | undefined;
  suggestions: ServiceSearchHit[];
  suggest_loading: boolean;
  count: number;
}

const initialState: ServicesSearchState = {
  loading: false,
  list: [],
  cityList: [],
  similarList: [],
  filters: {
    serviceTypes: [],
    distance: { latitude: null, longitude: null, km: '' },
    excludeSold: true,
    location: null,
  },
  searchTerm: '',
  loadingMore: false,
  failed: false,
  from: 0,
  query: undefined,
  answered: undefined,
  size: 10,
  suggestions: [],
  suggest_loading: false,
  count: 0,
};

type Mark = SavedMark & { itemId: string };

export const searchServicesRequest = action(
  'SEARCH_SERVICES_REQUEST',
  (data: ServiceSearchQuery, cb?: Done) => ({ data, cb }),
);
export const searchServiceResponse = action(
  'SEARCH_SERVICES_RESPONSE',
  (
    data: ServiceSearchHit[],
    from?: number,
    count?: number,
    cityList?: ServiceSearchHit[],
    similarList?: ServiceSearchHit[],
  ) => ({ data, from, count, cityList, similarList }),
);
export const searchServiceFailed = action('SEARCH_SERVICES_FAILED', (error?: unknown) => ({ error }));
export const updateFilterServicesReq = action(
  'UPDATE_FILTER_SERVICES_REQ',
  (data: ServiceFilterState, cb?: Done) => ({ data, cb }),
);
export const updateFilterServicesRes = action('UPDATE_FILTER_SERVICES_RES', (data: ServiceFilterState) => ({
  data,
}));
export const updateServiceSearchTermReq = action(
  'UPDATE_SEARCH_SERVICES_TERM_REQ',
  (data: string, cb?: Done) => ({ data, cb }),
);
export const updateServiceSearchTermRes = action('UPDATE_SEARCH_SERVICES_TERM_RES', (data: string) => ({
  data,
}));
export const suggestionServiceRequest = action(
  'AUTO_COMPLETE_SERVICES_REQUEST',
  (data: ServiceSearchQuery) => ({
    data,
  }),
);
export const suggestionServiceResponse = action(
  'AUTO_COMPLETE_SERVICES_RESPONSE',
  (data: ServiceSearchHit[]) => ({
    data,
  }),
);
export const suggestionServiceFailed = action('AUTO_COMPLETE_SERVICES_FAILED', (error?: unknown) => ({
  error,
}));
export const suggestionServicesReset = action('AUTO_COMPLETE_SERVICES_RESET');
export const clearServiceFilters = action('CLEAR_SERVICES_FILTERS');
export const addServiceSearchCartItem = action('ADD_SEARCH_SERVICES_CART_ITEM', (data: Mark) => ({ data }));
export const removeServiceSearchCartItem = action('REMOVE_SEARCH_SERVICES_CART_ITEM', (data: Mark) => ({
  data,
}));
export const addServiceSearchWishlistItem = action('ADD_SEARCH_SERVICES_WISHLIST_ITEM', (data: Mark) => ({
  data,
}));
export const removeServiceSearchWishlistItem = action(
  'REMOVE_SEARCH_SERVICES_WISHLIST_ITEM',
  (data: Mark) => ({
    data,
  }),
);

const isService = (id: string) => (hit: ServiceSearchHit) => (hit._source.id ?? hit._id) === id;

export const servicesSearch = createReducer(initialState, (builder) =>
  builder
    // `loading` stays as it is: a first page may be on its way.
    .addCase(updateFilterServicesRes, (state, { data }) => {
      state.filters = data;
    })
    .addCase(searchServicesRequest, searching.begun)
    .addCase(searchServiceResponse, (state, { data, from, count, cityList, similarList }) => {
      searching.ended(state);
      state.list = withPage(state.list, data, from);
      state.answered = state.query;
      state.count = count ?? 0;
      state.cityList = cityList ?? [];
      state.similarList = similarList ?? [];
    })
    .addCase(searchServiceFailed, searching.failed)
    .addCase(suggestionServiceRequest, suggesting.begun)
    .addCase(suggestionServiceResponse, suggesting.done)
    .addCase(suggestionServiceFailed, suggesting.failed)
    .addCase(suggestionServicesReset, suggesting.reset)
    .addCase(clearServiceFilters, (state) => {
      for (const type of state.filters.serviceTypes) type.isSelected = false;
    })
    .addCase(updateServiceSearchTermRes, (state, { data }) => {
      state.searchTerm = data;
    })
    .addCase(addServiceSearchCartItem, (state, { data }) => {
      state.list = state.list.map(markHit('cart', isService(data.itemId), data));
    })
    .addCase(removeServiceSearchCartItem, (state, { data }) => {
      state.list = state.list.map(unmarkHit('cart', isService(data.itemId), data));
    })
    .addCase(addServiceSearchWishlistItem, (state, { data }) => {
      state.list = state.list.map(markHit('wishlist', isService(data.itemId), data));
    })
    .addCase(removeServiceSearchWishlistItem, (state, { data }) => {
      state.list = state.list.map(unmarkHit('wishlist', isService(data.itemId), data));
    }),
);

async function searchServices(query: ServiceSearchQuery) {
  const reply = await publicApi.post('services/search/doc', query);
  const hitsOf = listOf(serviceHit);
  return {
    hits: required(hitsOf(reply.body?.hits?.hits)),
    count: number(reply.body?.count),
    cityHits: hitsOf(reply.cityResults),
    similarHits: hitsOf(reply.similar),
  };
}

searches(searchServicesRequest, {
  search: searchServices,
  done: ({ hits, count, cityHits, similarHits }, { from }) =>
    searchServiceResponse(hits, from, count, cityHits, similarHits),
  failed: searchServiceFailed,
});
searches(suggestionServiceRequest, {
  search: searchServices,
  done: ({ hits }) => suggestionServiceResponse(hits),
  failed: suggestionServiceFailed,
});
stores(updateServiceSearchTermReq, updateServiceSearchTermRes);
stores(updateFilterServicesReq, updateFilterServicesRes);
