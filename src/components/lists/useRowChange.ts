import { useQueryClient, type InfiniteData, type Query, type QueryKey } from '@tanstack/react-query';

import type { Page } from './usePagedList';

const isLoading = ({ state }: Query) => state.fetchStatus === 'fetching';
const isGoingOn = ({ state }: Query) =>
  Boolean((state.fetchMeta as { fetchMore?: object } | null)?.fetchMore);

/**
 * Shows a change that the server has taken in every paged list whose key begins so: behind other tabs too, and
 * whatever is being searched for by now.
 */
export function useRowChange<Row>(queryKey: QueryKey, idOf: (row: Row) => string | number) {
  const client = useQueryClient();
  return (id: string | number, change: (row: Row) => Row) => {
    const show = () =>
      client.setQueriesData<InfiniteData<Page<Row>>>(
        { queryKey },
        (held) =>
          // Other queries may have a key that begins the same.
          held?.pages && {
            ...held,
            pages: held.pages.map((page) => ({
              ...page,
              rows: page.rows.map((row) => (idOf(row) === id ? change(row) : row)),
            })),
          },
      );
    show();
    for (const query of client.getQueryCache().findAll({ queryKey, predicate: isLoading })) {
      const list = { queryKey: query.queryKey, exact: true };
      // A further page arrives together with the rows as they were when it was asked for.
      if (isGoingOn(query)) void query.fetch().then(show, () => undefined);
      // A first page that was asked for before the change may not tell of it.
      else void client.cancelQueries(list).then(() => client.refetchQueries(list));
    }
  };
}
