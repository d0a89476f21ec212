import type { Done } from './action';
import { queryFromFilter, type CarSearchQuery } from './buildCarSearchQuery';
import { store, type StoreState } from './index';
import { searchRequest } from './search';

export const CAR_PAGE_SIZE = 6;

interface Surroundings {
  /** The list shows only what is open for bids. */
  auctions?: boolean;
  /** The device's position, where it is known. */
  position?: { latitude: number; longitude: number } | null;
}

/** The one question that every car list asks: what the stored term and filter say. */
export function firstPage(
  { search, user }: StoreState,
  { auctions, position }: Surroundings = {},
): CarSearchQuery {
  const { filters, searchTerm } = search;
  const latitude = filters.distance.latitude ?? position?.latitude ?? null;
  const longitude = filters.distance.longitude ?? position?.longitude ?? null;
  const query = queryFromFilter(filters, {
    searchTerm,
    size: CAR_PAGE_SIZE,
    seller_id: user.user?.userId,
    excludeSold: true,
    bids: auctions || filters.bids,
    distance: latitude === null ? null : { latitude, longitude, km: filters.distance.km || undefined },
  });
  return { ...query, from: 0 };
}

/** Starts the shared car list anew. It reads the store at the time of the call, not what a screen last drew. */
export function searchFirstPage(surroundings?: Surroundings, cb?: Done) {
  store.dispatch(searchRequest(firstPage(store.getState(), surroundings), cb));
}

/** Asks for the page after the last one that was asked for; false when there is none. */
export function searchNextPage(cb?: Done): boolean {
  const { from, counts, query } = store.getState().search;
  const next = from + CAR_PAGE_SIZE;
  if (next >= counts) return false;
  store.dispatch(searchRequest({ ...query, from: next }, cb));
  return true;
}
