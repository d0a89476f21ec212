import {
  hashKey,
  keepPreviousData,
  useInfiniteQuery,
  useQueryClient,
  type QueryKey,
} from '@tanstack/react-query';

export interface Page<Row> {
  rows: Row[];
  /** All rows that the server has. Without it, the first page that brings none is the end. */
  total?: number;
  /** How many entries came, where some may be of no use: a page without rows isn't the end then. */
  came?: number;
}

interface Place {
  from: number;
  /** How many rows the list had when the page before was loaded. */
  total?: number;
}

/** A page knows its list: with `keepsRows`, the rows on view may still be those of the former one. */
type LoadedPage<Row> = Page<Row> & { list: string; from: number };

export interface PagedListOptions<Row> {
  /** All that the rows depend on, such as a tab or a search text: another key is another list. */
  key: QueryKey;
  load: (from: number, size: number, signal: AbortSignal) => Promise<Page<Row>>;
  idOf: (row: Row) => string | number;
  size?: number;
  enabled?: boolean;
  /** Told when a page fails, beside what the list shows. */
  errorToast?: string;
  /** The rows of the former key stay until those of a new one are here: for lists that follow what is being typed. */
  keepsRows?: boolean;
  /** Infinity for lists behind tabs: shown again, they don't load every page anew. */
  staleTime?: number;
}

export type PagedRows<Row> = Omit<ReturnType<typeof usePagedList<Row>>, 'error' | 'renew'> & {
  error?: unknown;
};

/** Rows can move to a later page while the user reads the first ones. */
function withoutDoubles<Row>(rows: Row[], idOf: (row: Row) => string | number) {
  const seen = new Set<string | number>();
  return rows.filter((row) => !seen.has(idOf(row)) && seen.add(idOf(row)));
}

/** Rows that have left the list since the last page was loaded let others move up: the page begins with those. */
async function loadPage<Row>(
  load: (from: number) => Promise<Page<Row>>,
  size: number,
  { from, total = 0 }: Place,
): Promise<Page<Row> & { from: number }> {
  const page = await load(from);
  if (page.rows.length === 0 && page.came) return loadPage(load, size, { from: from + size, total });
  const left = Math.min(from, total - (page.total ?? total));
  return left > 0 ? loadPage(load, size, { from: from - left, total: page.total }) : { ...page, from };
}

/** A list that the server gives page by page; `PagedList` draws it. */
export function usePagedList<Row>(options: PagedListOptions<Row>) {
  const { key, load, idOf, size = 5, enabled, errorToast, keepsRows, staleTime } = options;
  const client = useQueryClient();

  const pages = {
    queryKey: key,
    // Taking the signal also makes the query drop a page that is on its way when the screen closes.
    queryFn: async ({ pageParam, signal }: { pageParam: Place; signal: AbortSignal }) => ({
      ...(await loadPage((from) => load(from, size, signal), size, pageParam)),
      list: hashKey(key),
    }),
    initialPageParam: { from: 0 },
    getNextPageParam: ({ rows, total, from }: LoadedPage<Row>) => {
      const more = total === undefined ? rows.length > 0 : from + size < total;
      return more ? { from: from + size, total } : undefined;
    },
    meta: { errorToast },
  };
  const query = useInfiniteQuery({
    ...pages,
    enabled,
    staleTime,
    placeholderData: keepsRows ? keepPreviousData : undefined,
  });
  // The query's record is another one each time, and what holds it would have the whole list drawn again.
  const { fetchNextPage, refetch, isFetchingNextPage } = query;
  const loaded = query.data?.pages;
  const loading = query.isFetching && !isFetchingNextPage;
  /** While another request is on its way, this only waits for it. */
  const nextPage = () => fetchNextPage({ cancelRefetch: false });

  return {
    data:
      loaded &&
      withoutDoubles(
        loaded.flatMap(({ rows }) => rows),
        idOf,
      ),
    total: loaded?.at(-1)?.total,
    /** Of which list the rows are. */
    shown: loaded?.[0]?.list,
    idOf,
    isError: query.isError,
    error: query.error,
    /** The first page is on its way, also beneath rows that are shown. */
    loading,
    hasMore: query.hasNextPage,
    loadingMore: isFetchingNextPage,
    moreFailed: query.isFetchNextPageError,
    loadMore: async () => {
      // A list tells only once that its end is reached.
      if (loading) await nextPage();
      await nextPage();
    },
    /** Reads all pages again that are there, so that the user stays where they are. */
    renew: async () => {
      await refetch();
      // That has dropped a page which was on its way, and the list doesn't ask for it twice.
      if (isFetchingNextPage) await nextPage();
    },
    /** Starts again with the first page, which replaces all rows once it is here. */
    refetch: async () => {
      await client.cancelQueries({ queryKey: key, exact: true });
      // A failure shows in the query's state.
      await client.infiniteQuery({ ...pages, pages: 1 }).catch(() => undefined);
    },
  };
}
