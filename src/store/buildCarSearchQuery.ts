import type { BucketEntry, CarFilterState, ColorEntry, MakeEntry, Pair, SearchRegionBox } from './carFilter';

/** The body of a car search. What doesn't narrow or shape the search stays out of it. */
export interface CarSearchQuery {
  sort?: { type: string; field: string } | null;
  ranges?: { field: string; gte: number; lte: number }[];
  fuelTypes?: string[];
  body_style?: string[];
  exteriorColors?: string[];
  interiorColors?: string[];
  searchTerm?: string;
  from?: number;
  size?: number;
  models?: string[];
  makes?: string[];
  distance?: { km?: number; latitude: number | null; longitude: number | null; only: true };
  seller_id?: string;
  excludeSold?: boolean;
  location?: SearchRegionBox | null;
  visible?: boolean;
  bids?: boolean;
  vehicleTypes?: string[];
  badges?: string[];
  ownerType?: string;
  transmission?: string;
  city?: string;
  source?: string[];
  similar?: boolean;
}

type Ranges = Pick<
  CarFilterState,
  'price' | 'priceLabels' | 'year' | 'yearLabels' | 'odometer' | 'odometerLabels' | 'door' | 'doorLabels'
>;

interface CarSearchInput extends Ranges {
  body_type: CarFilterState['body_type'];
  exterior_list: ColorEntry[];
  interior_list: ColorEntry[];
  fuel_types?: BucketEntry[];
  make_and_models?: MakeEntry[];
  sort_by?: CarFilterState['sort_by'];
  searchTerm?: string;
  from?: number;
  size?: number;
  seller_id?: string;
  distance?: { latitude: number | null; longitude: number | null; km?: number } | null;
  excludeSold?: boolean;
  visible?: boolean;
  bids?: boolean;
  location?: SearchRegionBox | null;
  city?: string;
  vehicleTypes?: string[];
  badges?: string;
  ownerType?: string;
  transmission?: string;
  source?: string[];
}

const selected = <Entry extends { selected: boolean }>(entries: Entry[] = []) =>
  entries.filter((entry) => entry.selected);
const selectedKeys = (entries?: BucketEntry[]) => selected(entries).map(({ item }) => item.key);

const range = (field: string, [gte, lte]: Pair, [min, max]: Pair) =>
  gte === min && lte === max ? [] : [{ field, gte, lte }];

/** Leaves out empty texts and lists, zeros, false flags and absent values. */
function withoutIdle(query: CarSearchQuery): CarSearchQuery {
  const shapes = (value: unknown) => (Array.isArray(value) ? value.length > 0 : Boolean(value));
  return Object.fromEntries(Object.entries(query).filter(([, value]) => shapes(value)));
}

export function buildCarSearchQuery(input: CarSearchInput): CarSearchQuery {
  const { sort_by: sort, distance, make_and_models: makes = [], ownerType } = input;
  const sorted = sort && (sort.type !== '' || sort.field !== '');
  return {
    sort: sorted ? { type: sort.type, field: sort.field } : null,
    ...withoutIdle({
      ranges: [
        ...range('price', input.price, input.priceLabels),
        ...range('year', input.year, input.yearLabels),
        ...range('odometer', input.odometer, input.odometerLabels),
        ...range('doors', input.door, input.doorLabels),
      ],
      fuelTypes: selectedKeys(input.fuel_types),
      body_style: selected(input.body_type).map(({ name }) => name),
      exteriorColors: selected(input.exterior_list).map(({ color }) => color),
      interiorColors: selected(input.interior_list).map(({ color }) => color),
      searchTerm: input.searchTerm,
      from: input.from,
      size: input.size,
      models: makes.flatMap(({ models }) => selectedKeys(models)),
      makes: selectedKeys(makes),
      distance:
        distance && distance.km !== 0
          ? { km: distance.km, latitude: distance.latitude, longitude: distance.longitude, only: true }
          : undefined,
      seller_id: input.seller_id,
      excludeSold: input.excludeSold,
      location: input.location,
      visible: input.visible,
      // The server keeps partner cars among those open for bids.
      bids: input.bids || ownerType === 'dealer',
      vehicleTypes: input.vehicleTypes,
      badges: input.badges ? [input.badges] : [],
      ownerType,
      transmission: input.transmission,
      city: input.city,
      source: input.source,
    }),
  };
}

/** The query for what the stored filter says; `more` names the page and whatever the screen knows better. */
export const queryFromFilter = (filters: CarFilterState, more: Partial<CarSearchInput>): CarSearchQuery =>
  buildCarSearchQuery({
    ...filters,
    exterior_list: filters.exteriorColors,
    interior_list: filters.interiorColors,
    fuel_types: filters.fuelTypes,
    visible: true,
    // Only the map asks for its city and region; elsewhere left-over ones would hide the rest of the country.
    city: '',
    location: null,
    ...more,
  });
