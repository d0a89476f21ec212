import { useDeferredValue, useState } from 'react';

import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore } from '@/store';
import type { CarSearchQuery } from '@/store/buildCarSearchQuery';
import type { CarFilterState } from '@/store/carFilter';
import { hasNextPage, searchFirstPage, searchNextPage, searchWithFilter } from '@/store/carSearch';
import { search } from '@/store/search';

import { checkAutoSelection } from './checkAutoSelection';

const lastQuery = () => store.getState().search.query;

/** Asks anew for the cars that the filter names, with these changes to it. */
export function startCarSearch(event: string, changes?: Partial<CarFilterState>) {
  const { filters, searchTerm } = store.getState().search;
  searchWithFilter({ ...checkAutoSelection(filters, searchTerm), ...changes });
  logEvent(event, ScreenNames.HOME_BUY_SCREEN, { query: lastQuery() });
}

/** What a screen shows before its own search has begun, whatever another one left in the store. */
const opening = { ...search.getInitialState(), loading: true };

export type CarSearch = ReturnType<typeof useCarSearch>;

/** The car list that all screens share, for `CarList` to draw. The events name its further pages and its refresh. */
export function useCarSearch(events: { more: string; refresh?: string }) {
  // Typing in the search box comes first: the list follows when the keys leave time for it.
  const shared = useDeferredValue(
    useStore((state) => state.search),
    opening,
  );
  const { list, counts, from, query, loading, loadingMore, failed } = shared;
  const [pulled, setPulled] = useState<CarSearchQuery>();
  const isRefresh = query === pulled;
  /** The cars at hand answer another question than the one that was asked last. */
  const unanswered = from === 0 && !isRefresh && (loading || failed);
  const log = (event: string) => logEvent(event, ScreenNames.CAR_SEARCH_LIST, { ...lastQuery() });

  const loadMore = () => {
    if (searchNextPage()) log(events.more);
  };
  return {
    count: unanswered ? undefined : counts,
    data: unanswered ? undefined : list,
    isError: failed,
    refetch: loadMore,
    hasMore: hasNextPage(shared),
    loadingMore,
    moreFailed: failed,
    loadMore,
    refreshing: isRefresh && loading,
    refresh: () => {
      searchFirstPage();
      setPulled(lastQuery());
      if (events.refresh) log(events.refresh);
    },
  };
}
