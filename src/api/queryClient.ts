import { QueryCache, QueryClient, type QueryKey } from '@tanstack/react-query';

import { errorToast } from '@/utils/toasts';

import { isGone } from './errors';

declare module '@tanstack/react-query' {
  interface Register {
    /** `errorToast`: what the user is told when a load fails, beside what its screen shows. */
    queryMeta: { errorToast?: string };
  }
}

/**
 * For what a single screen shows. The server is asked anew each time it opens. After a failure the user decides about
 * another try, or the network's return does (`retryFailed`).
 */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onError: (_, { meta }) => meta?.errorToast && errorToast(meta.errorToast),
  }),
  defaultOptions: {
    queries: {
      retry: false,
      refetchOnWindowFocus: false,
      refetchOnReconnect: false,
      gcTime: 0,
      // Offline, a request would otherwise wait without an end instead of failing.
      networkMode: 'always',
    },
  },
});

/** Asks once more for all that the open screens couldn't get, unless it doesn't exist. */
export const retryFailed = () =>
  queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error' && !isGone(state.error),
  });

/** Shows what the server has just taken. An answer that is on its way may be older than that: it's asked for anew. */
export async function showTaken<Data>(queryKey: QueryKey, withChange: (data: Data) => Data) {
  const query = { queryKey, exact: true };
  const reading = queryClient.isFetching(query) > 0;
  await queryClient.cancelQueries(query);
  queryClient.setQueryData<Data>(queryKey, (data) => data && withChange(data));
  if (reading) void queryClient.invalidateQueries({ queryKey });
}
