import { useQueryClient, type InfiniteData, type Query, type QueryKey } from '@tanstack/react-query';

import type { Page } from './usePagedList';

/** First pages that were asked for before a change may not tell of it. Later ones bring other rows. */
const isStartingAnew = ({ state }: Query) =>
  state.fetchStatus === 'fetching' && !(state.fetchMeta as { fetchMore?: object } | null)?.fetchMore;

/**
 * Shows a change that the server has taken in every paged list whose key begins so: behind other tabs too, and
 * whatever is being searched for by now.
 */
export function useRowChange<Row>(queryKey: QueryKey, idOf: (row: Row) => string | number) {
  const client = useQueryClient();
  return (id: string | number, change: (row: Row) => Row) => {
    client.setQueriesData<InfiniteData<Page<Row>>>(
      { queryKey },
      (held) =>
        held && {
          ...held,
          pages: held.pages.map((page) => ({
            ...page,
            rows: page.rows.map((row) => (idOf(row) === id ? change(row) : row)),
          })),
        },
    );
    for (const query of client.getQueryCache().findAll({ queryKey, predicate: isStartingAnew })) {
      const list = { queryKey: query.queryKey, exact: true };
      void client.cancelQueries(list).then(() => client.refetchQueries(list));
    }
  };
}
