import { required, SOMETHING_WENT_WRONG } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import { sellerCar } from '@/api/records/car';
import { api } from '@/api/request';
import { usePagedList } from '@/components/lists/usePagedList';

interface Shown {
  /** Whose cars; without it, those that the signed-in certifier inspects. */
  sellerId?: string;
  /** The tab on view; the other list waits as it is. */
  completed: boolean;
}

function useTab(completed: boolean, shown: Shown) {
  const { sellerId } = shown;
  return usePagedList({
    // Among the lists of an inventory, so that a change to a car shows here too.
    key: ['inventory', sellerId, 'inspected', completed],
    load: async (from, size) => {
      const type = completed ? 'completed' : undefined;
      const query = { id: sellerId, size, from, version: 'certifier', type };
      const { Item, total } = await api.get('seller/cars', query);
      return { rows: required(listOf(sellerCar)(Item)), total: number(total) };
    },
    idOf: ({ carId }) => carId,
    enabled: completed === shown.completed,
    errorToast: SOMETHING_WENT_WRONG,
    staleTime: Infinity,
  });
}

/** Cars that a certifier has yet to inspect, and those that are certified. */
export const useInspectedCars = (shown: Shown) => ({
  pending: useTab(false, shown),
  completed: useTab(true, shown),
});
