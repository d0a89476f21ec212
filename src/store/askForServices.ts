import type { Done } from './action';
import {
  buildServiceSearchQuery,
  SERVICE_HIT_FIELDS,
  type ServiceFilterState,
  type ServiceSearchInput,
  type ServiceSearchQuery,
} from './buildServiceSearchQuery';
import { store, type StoreState } from './index';
import { nextPage } from './searchSteps';
import { searchServicesRequest, updateFilterServicesReq } from './servicesSearch';

/** What lies around a place, with what else may help there. */
const nearby = ({ filters: { location, city } }: StoreState['servicesSearch']) => ({
  size: 100,
  excludeServices: [],
  location,
  city,
  similar: true,
});

/** The screens share one list. What each of them asks for beside the stored term and categories: */
const questions = {
  /** The home hides its categories while services are looked for by a word, so they mustn't narrow them either. */
  around: (search) => ({ ...nearby(search), ...(search.searchTerm && { serviceTypes: [] }) }),
  /** A word typed above the list, which keeps the categories of its filter. */
  typed: nearby,
  list: () => ({ size: 10, excludeServices: [] }),
  /** The list on view, narrowed to the place that the home shows. */
  narrowed: ({ filters: { location }, size }) => ({ size, location }),
  /** The same for whoever comes from the map. */
  narrowedByMap: ({ filters: { location, excludeSold }, size }) => ({ size, location, excludeSold }),
  /** The same services again, while the map that is to show them opens. */
  toMap: ({ filters: { location, excludeSold } }) => ({ size: 10, location, excludeSold, visible: false }),
  map: ({ filters: { location, excludeSold } }) => ({ size: 10_000, location, excludeSold }),
  /** For the list again, once the map has been left. */
  fromMap: () => ({ size: 10 }),
} satisfies Record<string, (search: StoreState['servicesSearch']) => ServiceSearchInput>;

export type ServiceQuestion = keyof typeof questions;

function queryFor({ servicesSearch, user }: StoreState, question: ServiceQuestion) {
  const { searchTerm, filters } = servicesSearch;
  return buildServiceSearchQuery({
    searchTerm,
    seller_id: user.user?.email,
    excludeSold: true,
    visible: true,
    serviceTypes: filters.serviceTypes,
    source: SERVICE_HIT_FIELDS,
    ...questions[question](servicesSearch),
  });
}

/** Starts the shared service list anew. It reads the store at the time of the call, not what a screen last drew. */
export function searchServices(question: ServiceQuestion, cb?: Done) {
  const query = queryFor(store.getState(), question);
  store.dispatch(searchServicesRequest(query, cb));
  return query;
}

/** Changes the stored filter; the list stays as it is. */
export const changeServiceFilter = (changes: Partial<ServiceFilterState>) =>
  store.dispatch(updateFilterServicesReq({ ...store.getState().servicesSearch.filters, ...changes }));

/** What a query asks for, whoever asks. */
const wishes = (query?: ServiceSearchQuery) => JSON.stringify({ ...query, seller_id: '', from: 0 });

/** Whether the list answers something else, or nothing at all. */
export function isOutdated(question: ServiceQuestion) {
  const state = store.getState();
  const { query, failed } = state.servicesSearch;
  return failed || wishes(query) !== wishes(queryFor(state, question));
}

/**
 * What the list brought, for `Loaded`. Until another question is answered there is nothing to show; the same one about
 * another place leaves the list on view.
 */
export function answerOf<Data>({ query, answered, failed, from }: StoreState['servicesSearch'], data: Data) {
  const anywhere = { location: undefined, city: undefined };
  const fits = answered && wishes({ ...answered, ...anywhere }) === wishes({ ...query, ...anywhere });
  return fits && (!failed || from > 0) ? data : undefined;
}

/** Asks for the next page, or again for the one that failed; false when there is none, or another is on its way. */
export function searchNextServices(cb?: Done): boolean {
  const { servicesSearch } = store.getState();
  const query = nextPage(servicesSearch, servicesSearch.count);
  if (query) store.dispatch(searchServicesRequest(query, cb));
  return query !== undefined;
}
