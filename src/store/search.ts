import { createReducer } from '@reduxjs/toolkit';

import { required } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import type { CarSearchHit, SavedMark } from '@/api/records';
import { carHit } from '@/api/records/car';
import { publicApi } from '@/api/request';

import { action, type Done } from './action';
import type { CarSearchQuery } from './buildCarSearchQuery';
import { initialCarFilter, type CarFilterState } from './carFilter';
import { markHit, unmarkHit, withPage } from './hits';
import { searches, searching, stores, suggesting, type Searching } from './searchSteps';

interface SearchState extends Searching<CarSearchQuery> {
  list: CarSearchHit[];
  filters: CarFilterState;
  searchTerm: string;
  query: CarSearchQuery;
  counts: number;
  suggestions: CarSearchHit[];
  suggest_loading: boolean;
}

const initialState: SearchState = {
  loading: false,
  loadingMore: false,
  failed: false,
  list: [],
  filters: initialCarFilter,
  searchTerm: '',
  from: 0,
  query: {},
  size: 10,
  counts: 0,
  suggestions: [],
  suggest_loading: false,
};

type Mark = SavedMark & { itemId: string };
type Unmark = SavedMark & { car_id: string };

export const searchRequest = action('SEARCH_REQUEST', (data: CarSearchQuery, cb?: Done) => ({ data, cb }));
export const searchResponse = action(
  'SEARCH_RESPONSE',
  (data: CarSearchHit[], from?: number, counts?: number) => ({
    data,
    from,
    counts,
  }),
);
export const searchFailed = action('SEARCH_FAILED', (error?: unknown) => ({ error }));
export const updateSearchTermReq = action('UPDATE_SEARCH_TERM_REQ', (data: string, cb?: Done) => ({
  data,
  cb,
}));
export const updateSearchTermRes = action('UPDATE_SEARCH_TERM_RES', (data: string) => ({ data }));
export const updateFilterReq = action('UPDATE_FILTER_REQ', (data: CarFilterState, cb?: Done) => ({
  data,
  cb,
}));
export const updateFilterRes = action('UPDATE_FILTER_RES', (data: CarFilterState) => ({ data }));
export const suggestionRequest = action('AUTO_COMPLETE_REQUEST', (data: CarSearchQuery) => ({ data }));
export const suggestionResponse = action('AUTO_COMPLETE_RESPONSE', (data: CarSearchHit[]) => ({ data }));
export const suggestionFailed = action('AUTO_COMPLETE_FAILED', (error?: unknown) => ({ error }));
export const suggestionReset = action('AUTO_COMPLETE_RESET');
export const clearFilters = action('CLEAR_FILTERS');
export const addSearchWishlistItem = action('ADD_SEARCH_WISHLIST_ITEM', (data: Mark) => ({ data }));
export const removeSearchWishlistItem = action('REMOVE_SEARCH_WISHLIST_ITEM', (data: Unmark) => ({ data }));
export const addSearchCartItem = action('ADD_SEARCH_CART_ITEM', (data: Mark) => ({ data }));
export const removeSearchCartItem = action('REMOVE_SEARCH_CART_ITEM', (data: Unmark) => ({ data }));

const isCar = (id: string) => (hit: CarSearchHit) => (hit._source.car_id ?? hit._id) === id;

export const search = createReducer(initialState, (builder) =>
  builder
    .addCase(searchRequest, searching.begun)
    .addCase(searchResponse, (state, { data, from, counts }) => {
      searching.ended(state);
      state.list = withPage(state.list, data, from);
      state.counts = counts ?? 0;
    })
    .addCase(searchFailed, searching.failed)
    .addCase(updateSearchTermRes, (state, { data }) => {
      // A body type that the old term names has no chip of its own: it goes with the term.
      const old = state.searchTerm.toLowerCase();
      for (const entry of state.filters.body_type) {
        if (old !== data.toLowerCase() && entry.name.toLowerCase() === old) entry.selected = false;
      }
      state.searchTerm = data;
    })
    // `loading` stays as it is: a first page may be on its way.
    .addCase(updateFilterRes, (state, { data }) => {
      state.filters = data;
    })
    .addCase(suggestionRequest, suggesting.begun)
    .addCase(suggestionResponse, suggesting.done)
    .addCase(suggestionFailed, suggesting.failed)
    .addCase(suggestionReset, suggesting.reset)
    .addCase(clearFilters, (state) => {
      state.filters = initialCarFilter;
    })
    .addCase(addSearchWishlistItem, (state, { data }) => {
      state.list = state.list.map(markHit('wishlist', isCar(data.itemId), data));
    })
    .addCase(removeSearchWishlistItem, (state, { data }) => {
      state.list = state.list.map(unmarkHit('wishlist', isCar(data.car_id), data));
    })
    .addCase(addSearchCartItem, (state, { data }) => {
      state.list = state.list.map(markHit('cart', isCar(data.itemId), data));
    })
    .addCase(removeSearchCartItem, (state, { data }) => {
      state.list = state.list.map(unmarkHit('cart', isCar(data.car_id), data));
    }),
);

export async function searchCars(query: CarSearchQuery) {
  const reply = await publicApi.post('cars/search/doc', query);
  return { hits: required(listOf(carHit)(reply.body?.hits?.hits)), count: number(reply.body?.count) };
}

searches(searchRequest, {
  search: searchCars,
  done: ({ hits, count }, { from }) => searchResponse(hits, from, count),
  failed: searchFailed,
});
searches(suggestionRequest, {
  search: searchCars,
  done: ({ hits }) => suggestionResponse(hits),
  failed: suggestionFailed,
});
stores(updateSearchTermReq, updateSearchTermRes);
stores(updateFilterReq, updateFilterRes);
