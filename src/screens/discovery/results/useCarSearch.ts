import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useDeferredValue, useState } from 'react';

import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore } from '@/store';
import {
  changeFilter,
  hasNextPage,
  searchFirstPage,
  searchIfChanged,
  searchNextPage,
  searchUnlessAsked,
  type Asker,
} from '@/store/askForCars';
import type { CarSearchQuery } from '@/store/buildCarSearchQuery';
import type { CarFilterState } from '@/store/carFilter';
import { search } from '@/store/search';
import { useReadAgain } from '@/store/useReadAgain';

import { checkAutoSelection } from './checkAutoSelection';

const lastQuery = () => store.getState().search.query;

/** Asks anew for the cars that the filter names, with these changes to it: a link here may have asked already. */
export function startCarSearch(event: string, changes?: Partial<CarFilterState>, asker?: Asker) {
  const { filters, searchTerm } = store.getState().search;
  changeFilter({ ...checkAutoSelection(filters, searchTerm), ...changes });
  searchUnlessAsked(asker);
  logEvent(event, ScreenNames.HOME_BUY_SCREEN, { query: lastQuery() });
}

/** Another tab may have used the search since: a map for its region, or Browse for its auctions. */
function useSearchOnView(asker?: Asker) {
  const near = asker?.near;
  const search = useCallback(() => {
    if (store.getState().search.filters.location) changeFilter({ location: null });
    searchIfChanged({ near });
  }, [near]);
  useFocusEffect(search);
}

/** What a screen shows before its own search has begun, whatever another one left in the store. */
const opening = { ...search.getInitialState(), loading: true };

export type CarSearch = ReturnType<typeof useCarSearch>;

/** The car list that all screens share, for `CarList` to draw. The events name its further pages and its refresh. */
export function useCarSearch(events: { more: string; refresh?: string }, asker?: Asker) {
  // Typing in the search box comes first: the list follows when the keys leave time for it.
  const shared = useDeferredValue(
    useStore((state) => state.search),
    opening,
  );
  const { list, counts, from, query, loading, loadingMore, failed } = shared;
  useSearchOnView(asker);

  // Until a question is answered, the store holds the answer to the one before. That stays on view only where it
  // fits: beside a further page, and while the user's pull asks the same question again.
  const [askedAgain, setAskedAgain] = useState<CarSearchQuery>();
  const isRefresh = query === askedAgain;
  const isAnswered = !loading && !failed;
  const fits = isAnswered || isRefresh || from > 0;

  const log = (event: string) => logEvent(event, ScreenNames.CAR_SEARCH_LIST, { ...lastQuery() });
  const loadMore = () => {
    if (searchNextPage()) log(events.more);
  };
  useReadAgain(() => void (store.getState().search.failed && searchNextPage()));
  const refresh = () => {
    searchFirstPage(asker);
    setAskedAgain(lastQuery());
    if (events.refresh) log(events.refresh);
  };

  return {
    count: fits ? counts : undefined,
    data: fits ? list : undefined,
    isError: failed,
    refetch: loadMore,
    hasMore: hasNextPage(shared),
    loadingMore,
    moreFailed: failed,
    loadMore,
    /** The same for all pages of a list. */
    question: JSON.stringify({ ...query, from: 0 }),
    refreshing: isRefresh && loading,
    refresh,
  };
}
