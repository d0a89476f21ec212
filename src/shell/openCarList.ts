import { store } from '@/store';
import { changeFilter, searchFirstPage } from '@/store/askForCars';
import { initialCarFilter, type CarFilterState } from '@/store/carFilter';
import { updateSearchTermReq } from '@/store/search';

import { navigate, openInTab } from './navigation';

export interface CarWishes extends Partial<CarFilterState> {
  term?: string;
}

/**
 * Shows the cars that somebody asks for, or all. What was looked for before would hide most of them, so nothing of it
 * stays. A `list` opens on top of the present screen, or is gone back to.
 */
export function openCarList({ term = '', ...wishes }: CarWishes = {}, list?: 'SearchScreen' | 'Search') {
  store.dispatch(updateSearchTermReq(term));
  changeFilter({ ...initialCarFilter, ...wishes });
  // It searches by itself as it comes on view; the tab may be on view already.
  if (list) return navigate(list);
  searchFirstPage({ near: true });
  openInTab('Browse', 'Browse');
}
