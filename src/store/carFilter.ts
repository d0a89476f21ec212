/** What a car search can be narrowed to, with the scales and choices it starts from. */
export type Pair = [low: number, high: number];
type SortField = 'price' | 'year' | 'odometer';
type SortType = 'asc' | 'desc';

interface Corner {
  lat: number;
  lon: number;
}
export interface SearchRegionBox {
  topLeft: Corner;
  topRight: Corner;
  bottomRight: Corner;
  bottomLeft: Corner;
}

/** One value of the server's aggregations and how many listings carry it. */
export interface Bucket {
  key: string;
  doc_count: number;
}
export interface BucketEntry {
  item: Bucket;
  selected: boolean;
}
export interface MakeEntry extends BucketEntry {
  /** Its models are expanded on the filter screen. */
  visible: boolean;
  models: BucketEntry[];
}
export interface ColorEntry {
  color: string;
  hex?: string;
  gradient?: string;
  selected: boolean;
}

export const filter_constants = {
  price: { min: 0, max: 10000, step: 1000 },
  year: { min: 2000, max: new Date().getFullYear(), step: 1 },
  miles: { min: 0, max: 10000, step: 500 },
  doors: { min: 0, max: 10, step: 1 },
};

/** `image` names a drawing of src/assets, so that the store stays free of components. */
export const body_type_constants = [
  { name: 'Convertible', image: 'CAR_MODEL_CONVERTIBLE', selected: false },
  { name: 'Coupe', image: 'CAR_MODEL_COUPE', selected: false },
  { name: 'Hatchback', image: 'CAR_MODEL_HATCHBACK', selected: false },
  { name: 'Jeep', image: 'CAR_MODEL_JEEP', selected: false },
  { name: 'Limousine', image: 'CAR_MODEL_LIMOUSINE', selected: false },
  { name: 'Pickup', image: 'CAR_MODEL_PICKUP', selected: false },
  { name: 'Roadster', image: 'CAR_MODEL_ROADSTER', selected: false },
  { name: 'Sedan', image: 'CAR_MODEL_SEDAN', selected: false },
  { name: 'SUV', image: 'CAR_MODEL_SUV', selected: false },
  { name: 'Truck', image: 'CAR_MODEL_TRUCK', selected: false },
  { name: 'Van', image: 'CAR_MODEL_VAN', selected: false },
  { name: 'Wagon', image: 'CAR_MODEL_WAGON', selected: false },
];

/** Sellers choose finer body types than buyers: a "Compact SUV" is among the filter's "SUV"s. */
export const filteredBodyType = (type = '') =>
  body_type_constants.find(({ name }) => type.toLowerCase().includes(name.toLowerCase()))?.name;

export const exterior_list_constants = ['Red', 'Blue', 'Green', 'Yellow'].map((name) => ({
  name,
  selected: false,
}));
export const interior_list_constants = exterior_list_constants;

const SILVER = 'linear-gradient(329.91deg,#D4E3F0 22.21%,#f9fafb 92.15%)';
const RAINBOW = 'linear-gradient(335.64deg,#1a2a6c 10.84%,#b21f1f 56.16%,#fdbb2d 92.13%)';

export const exteriorColors: ColorEntry[] = [
  { color: 'Black', hex: '#000', selected: false },
  { color: 'Blue', hex: '#009ddb', selected: false },
  { color: 'Brown', hex: '#b35c00', selected: false },
  { color: 'Gold', gradient: 'linear-gradient(329.91deg,#f0cd42 22.21%,#fff1d1 96.11%)', selected: false },
  { color: 'Gray', hex: '#c3cdd5', selected: false },
  { color: 'Green', hex: '#00b34a', selected: false },
  { color: 'Orange', hex: '#ff8400', selected: false },
  { color: 'Pink', hex: '#fa3889', selected: false },
  { color: 'Purple', hex: '#c139ef', selected: false },
  { color: 'Red', hex: '#ef3945', selected: false },
  { color: 'Silver', gradient: SILVER, selected: false },
  { color: 'Teal', hex: '#319aaa', selected: false },
  { color: 'White', hex: '#ffffff', selected: false },
  { color: 'Yellow', hex: '#ffd400', selected: false },
  { color: 'Unknown', gradient: RAINBOW, selected: false },
];

export const interiorColors: ColorEntry[] = [
  { color: 'Gray', hex: '#c3cdd5', selected: false },
  { color: 'Black', hex: '#000', selected: false },
  { color: 'Silver', gradient: SILVER, selected: false },
  { color: 'White', hex: '#ffffff', selected: false },
  { color: 'Beige', hex: '#F5F5DC', selected: false },
  { color: 'Unknown', gradient: RAINBOW, selected: false },
];

const scale = ({ min, max }: { min: number; max: number }): Pair => [min, max];

export const initialCarFilter = {
  city: '',
  body_type: body_type_constants,
  price: scale(filter_constants.price),
  priceLabels: scale(filter_constants.price),
  year: scale(filter_constants.year),
  yearLabels: scale(filter_constants.year),
  odometer: scale(filter_constants.miles),
  odometerLabels: scale(filter_constants.miles),
  door: scale(filter_constants.doors),
  doorLabels: scale(filter_constants.doors),
  sort_by: { type: '' as SortType | '', field: '' as SortField | '', error: false },
  make_and_models: [] as MakeEntry[],
  fuelTypes: [] as BucketEntry[],
  exteriorColors,
  interiorColors,
  exterior_list: exterior_list_constants,
  interior_list: interior_list_constants,
  distance: { latitude: null as number | null, longitude: null as number | null, km: 0, zipCode: '' },
  excludeSold: true,
  location: null as SearchRegionBox | null,
  showServices: false,
  bids: false,
  vehicleTypes: [] as string[],
  badges: '',
  ownerType: '' as 'user' | 'dealer' | '',
  transmission: '',
};

export type CarFilterState = typeof initialCarFilter;
