import { required } from '@/api/errors';
import { listOf, number } from '@/api/fields';
import type { SellerCar } from '@/api/records';
import { sellerCar } from '@/api/records/car';
import { api } from '@/api/request';
import type { Changes } from '@/api/updateListing';
import { usePagedList } from '@/components/lists/usePagedList';
import { useRowChange } from '@/components/lists/useRowChange';

import { withNews } from './withNews';

/** What the server is asked for. */
const views = {
  notLive: { visible: false, sold: false, version: 'v2' },
  live: { visible: true, sold: false, version: 'v2' },
  auction: { sold: false, version: 'v2', bidsEnabled: true },
  sold: { visible: false, sold: true, version: 'v2' },
};
type InventoryView = keyof typeof views;

interface Shown {
  sellerId: string;
  searchText: string;
  /** The list on view; the others wait as they are. */
  view: InventoryView;
}

const idOf = ({ carId }: SellerCar) => carId;

function useView(name: InventoryView, { sellerId, searchText, view }: Shown) {
  return usePagedList({
    key: ['inventory', sellerId, name, searchText],
    load: async (from) => {
      const query = { from, ...views[name], searchText: searchText || undefined, id: sellerId };
      const { Item, total } = await api.get('seller/cars', query);
      return { rows: required(listOf(sellerCar)(Item)), total: number(total) };
    },
    idOf,
    enabled: name === view,
    keepsRows: true,
    staleTime: Infinity,
  });
}

/** Shows what has changed in a car in every list that holds it. */
export function useCarChange() {
  const changeRow = useRowChange<SellerCar>(['inventory'], idOf);
  return (changes: Changes['car']) => changeRow(changes.carId, (row) => withNews(row, changes));
}

/** All lists of one seller's cars. Each keeps its rows while another is on view. */
export function useInventory(shown: Shown) {
  const lists = {
    notLive: useView('notLive', shown),
    live: useView('live', shown),
    auction: useView('auction', shown),
    sold: useView('sold', shown),
  };
  return { lists, change: useCarChange() };
}
