import { lastPosition } from '@/platform/position';

import type { Done } from './action';
import { queryFromFilter, type CarSearchQuery } from './buildCarSearchQuery';
import { initialCarFilter, type CarFilterState } from './carFilter';
import { store, type StoreState } from './index';
import { searchRequest, updateFilterReq } from './search';
import { isThereMore, nextPage } from './searchSteps';

const CAR_PAGE_SIZE = 6;

/** What markers and cards draw of a car. */
const MAP_FIELDS = [
  'make',
  'model',
  'trim',
  'year',
  'bids',
  'bidsDate',
  'bidsStartingPrice',
  'bidsTime',
  'bidsTimeStamp',
  'bidsEnabled',
  'fuel_type',
  'price',
  'odometerRange.min',
  'image',
  'carId',
  'highestBid',
  'location',
  'locationData',
  'vehicle_type',
  'badges',
  'seller',
];

export interface Asker {
  /** Begins with the cars around the device, wherever that is. */
  near?: boolean;
  /** Wants cars like those named, too. */
  similar?: boolean;
}

/** A map shows all the cars of its region at once. */
const onMap = ({ search: { filters, searchTerm }, user }: StoreState) =>
  queryFromFilter(filters, {
    searchTerm,
    seller_id: user.user?.userId,
    excludeSold: true,
    distance: null,
    size: 100,
    location: filters.location,
    city: filters.city,
    source: MAP_FIELDS,
  });

/** The one question that every car list and the map ask: what the stored term and filter say. */
function firstPage(state: StoreState, { near, similar }: Asker = {}): CarSearchQuery {
  const { filters, searchTerm } = state.search;
  if (filters.location) return { ...onMap(state), ...(similar && { similar }) };
  const { km } = filters.distance;
  const latitude = filters.distance.latitude ?? lastPosition()?.latitude ?? null;
  const longitude = filters.distance.longitude ?? lastPosition()?.longitude ?? null;
  const isFrom = (km > 0 || near) && latitude !== null;
  const query = queryFromFilter(filters, {
    size: CAR_PAGE_SIZE,
    excludeSold: true,
    distance: isFrom ? { latitude, longitude, km: km || undefined } : null,
  });
  return {
    ...query,
    searchTerm,
    from: 0,
    seller_id: state.user.user?.userId ?? '',
    bids: Boolean(query.bids),
    ...(similar && { similar }),
  };
}

/** Starts the shared car list anew. It reads the store at the time of the call, not what a screen last drew. */
export const searchFirstPage = (asker?: Asker, cb?: Done) =>
  store.dispatch(searchRequest(firstPage(store.getState(), asker), cb));

/** Changes the stored filter; the list stays as it is. */
export const changeFilter = (changes: Partial<CarFilterState>) =>
  store.dispatch(updateFilterReq({ ...store.getState().search.filters, ...changes }));

/** Forgets every wish. Whether it's about auctions is no wish: the list itself says so. */
export const clearFilter = () =>
  changeFilter({ ...initialCarFilter, bids: store.getState().search.filters.bids });

/** Changes the stored filter and starts the list anew with it. */
export function searchWithFilter(changes: Partial<CarFilterState> = {}) {
  changeFilter(changes);
  searchFirstPage();
}

/** What a query asks for, whoever asks and wherever they are. */
const wishes = ({ from, size, seller_id, distance, similar, ...rest }: CarSearchQuery) =>
  JSON.stringify({ ...rest, km: distance?.km });

/** Whether the last question is what the term and the filter say. A later page that failed can still be had. */
function isAsked(state: StoreState) {
  const { failed, from, query } = state.search;
  return !(failed && from === 0) && wishes(query) === wishes(firstPage(state));
}

/** Starts the list anew, unless it already answers what the term and the filter say. */
export function searchIfChanged(asker?: Asker) {
  if (!isAsked(store.getState())) searchFirstPage(asker);
}

/** Starts the list anew, unless that very answer is on its way. */
export function searchUnlessAsked(asker?: Asker) {
  const state = store.getState();
  if (!state.search.loading || !isAsked(state)) searchFirstPage(asker);
}

export const hasNextPage = (search: StoreState['search']) => isThereMore(search, search.counts);

/** Asks for the next page, or again for the one that failed; false when there is none, or another is on its way. */
export function searchNextPage(cb?: Done): boolean {
  const { search } = store.getState();
  const query = nextPage(search, search.counts);
  if (query) store.dispatch(searchRequest(query, cb));
  return query !== undefined;
}
