import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, type StoreState } from '@/store';
import { searchWithFilter } from '@/store/askForCars';
import { queryFromFilter, type CarSearchQuery } from '@/store/buildCarSearchQuery';
import type { SearchRegionBox } from '@/store/carFilter';
import { searchRequest, updateFilterReq } from '@/store/search';

/** What markers and cards draw of a car. */
const HIT_FIELDS = [
  'make',
  'model',
  'trim',
  'year',
  'bids',
  'bidsDate',
  'bidsStartingPrice',
  'bidsTime',
  'bidsTimeStamp',
  'bidsEnabled',
  'fuel_type',
  'price',
  'odometerRange.min',
  'image',
  'carId',
  'highestBid',
  'location',
  'locationData',
  'vehicle_type',
  'badges',
  'seller',
];

/** "Kompally" of "Kompally, Hyderabad, Telangana, India". */
export const cityOf = (address: string) => address.split(',')[0] ?? '';

const regionQuery = (
  { search, user }: Pick<StoreState, 'search' | 'user'>,
  location: SearchRegionBox,
  city: string,
): CarSearchQuery =>
  queryFromFilter(search.filters, {
    searchTerm: search.searchTerm,
    seller_id: user.user?.userId,
    excludeSold: true,
    distance: null,
    size: 100,
    location,
    city,
    source: HIT_FIELDS,
  });

/** Fills the shared car list with what lies in a part of the map. */
export function searchRegion(location: SearchRegionBox, address: string | undefined) {
  const { filters } = store.getState().search;
  const city = address === undefined ? filters.city : cityOf(address);
  store.dispatch(searchRequest(regionQuery(store.getState(), location, city)));
  store.dispatch(updateFilterReq({ ...filters, location, excludeSold: true, city }));
}

/** Gives the shared list back to the screens that show it as a list. */
export function leaveRegion() {
  searchWithFilter({ location: null, excludeSold: true });
  logEvent('search_cars_maps', ScreenNames.CAR_SEARCH_MAP, { ...store.getState().search.query });
}
