import { openInTab } from '@/shell/navigation';
import { store } from '@/store';
import { changeFilter } from '@/store/askForCars';
import { initialCarFilter } from '@/store/carFilter';
import { updateSearchTermReq } from '@/store/search';
import { capitalize } from '@/utils/format';

/** Opens Browse with the cars of a make or of a plan, or with all. What was looked at before would hide most of them. */
export function openCarList({ homeMake, badges = '' }: { homeMake?: string; badges?: string } = {}) {
  changeFilter({ ...((homeMake || badges) && initialCarFilter), badges });
  const showCars = () => openInTab('Browse', 'Browse', { homeMake, badges });
  store.dispatch(updateSearchTermReq(capitalize(homeMake ?? ''), showCars));
}
