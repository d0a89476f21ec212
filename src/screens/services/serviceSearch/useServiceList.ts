import type { ServiceSearchHit } from '@/api/records';
import type { PagedRows } from '@/components/lists/usePagedList';
import { store, useStore } from '@/store';
import { answerOf, searchNextServices, searchServices } from '@/store/askForServices';
import { isThereMore } from '@/store/searchSteps';
import { useReadAgain } from '@/store/useReadAgain';

const search = () => store.getState().servicesSearch;

/** Asks anew for the first services. Another search may take this one's place: then its end counts. */
const refresh = () =>
  new Promise<void>((done) => {
    searchServices('list');
    const stop = store.subscribe(() => {
      if (search().loading) return;
      stop();
      done();
    });
  });

/** The service list that all screens share, for `PagedList` to draw. */
export function useServiceList(): PagedRows<ServiceSearchHit> {
  const shared = useStore((state) => state.servicesSearch);
  const { list, count, loading, loadingMore, failed, from } = shared;
  useReadAgain(() => void (search().failed && searchNextServices()));
  const data = answerOf(shared, list);
  return {
    data,
    total: count,
    shown: JSON.stringify({ ...shared.answered, from: 0 }),
    idOf: ({ _id }) => _id,
    isError: failed,
    loading,
    hasMore: isThereMore(shared, count),
    loadingMore,
    moreFailed: failed && from > 0,
    loadMore: async () => void searchNextServices(),
    refetch: async () => {
      // What has failed is asked for again as it was.
      if (data === undefined && failed) searchNextServices();
      else await refresh();
    },
  };
}
