import { logEvent, ScreenNames } from '@/shell/analytics';
import { store } from '@/store';
import { changeFilter, searchIfChanged, searchWithFilter } from '@/store/askForCars';
import type { SearchRegionBox } from '@/store/carFilter';

/** "Kompally" of "Kompally, Hyderabad, Telangana, India". */
export const cityOf = (address: string) => address.split(',')[0] ?? '';

/** Fills the shared car list with what lies in a part of the map. */
export function searchRegion(location: SearchRegionBox, address: string | undefined) {
  searchWithFilter({ location, excludeSold: true, ...(address !== undefined && { city: cityOf(address) }) });
}

/** Gives the shared list back to the screens that show it as a list. */
export function leaveRegion() {
  changeFilter({ location: null, excludeSold: true });
  searchIfChanged();
  logEvent('search_cars_maps', ScreenNames.CAR_SEARCH_MAP, { ...store.getState().search.query });
}
