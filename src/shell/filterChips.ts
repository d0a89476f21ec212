import type { SubscriptionPlan } from '@/api/records';
import type { CarFilterState, ColorEntry, MakeEntry, Pair } from '@/store/carFilter';
import { capitalize, formatCurrency } from '@/utils/format';

export interface FilterChip {
  text: string;
  /** What a press stores: a changed filter, an emptied term, or both. */
  filters?: Partial<CarFilterState>;
  term?: '';
  /** Names the analytics event; the changed fields go along. */
  event: string;
  payload?: object;
  closeMark?: false;
}

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();
const isActive = ([low, high]: Pair, [min, max]: Pair) => low !== min || high !== max;

/** The list with one entry changed. */
const withEntry = <Entry>(list: Entry[], entry: Entry, change: Partial<Entry>) =>
  list.map((other) => (other === entry ? { ...other, ...change } : other));

const chipsOfSelected = <Entry extends { selected: boolean }>(
  list: Entry[],
  chip: (entry: Entry) => FilterChip,
) => list.filter(({ selected }) => selected).map(chip);

const selectedModels = ({ models }: MakeEntry) => models.filter(({ selected }) => selected);

/** A make chosen as a whole: with all its models, or without a single one. */
function isWholeMake(make: MakeEntry) {
  const chosen = selectedModels(make).length;
  return chosen === 0 ? make.selected : chosen === make.models.length;
}

/** A make or a model that is chosen already stands for the typed term. */
const standsForTerm = (term: string) => (make: MakeEntry) =>
  (isSame(make.item.key, term) && isWholeMake(make)) ||
  selectedModels(make).some(({ item }) => isSame(`${make.item.key} ${item.key}`, term));

function makeChips(filters: CarFilterState, term: string): FilterChip[] {
  const makes = filters.make_and_models;
  return makes.flatMap((make) => {
    if (isWholeMake(make)) {
      const models = make.models.map((model) => ({ ...model, selected: false }));
      return {
        text: capitalize(make.item.key),
        filters: { make_and_models: withEntry(makes, make, { selected: false, models }) },
        ...(isSame(make.item.key, term) && { term: '' as const }),
        event: 'make_and_model',
      };
    }
    return selectedModels(make).map((model) => ({
      text: `${capitalize(make.item.key)} ${capitalize(model.item.key)}`,
      filters: {
        make_and_models: withEntry(makes, make, {
          models: withEntry(make.models, model, { selected: false }),
        }),
      },
      ...(isSame(`${make.item.key} ${model.item.key}`, term) && { term: '' as const }),
      event: 'models',
      payload: { make_and_models: makes },
    }));
  });
}

function colorChips(field: 'exteriorColors' | 'interiorColors', filters: CarFilterState) {
  const list: ColorEntry[] = filters[field];
  return chipsOfSelected(list, (entry) => ({
    text: `${field === 'exteriorColors' ? 'Exterior' : 'Interior'} Color: ${entry.color}`,
    filters: { [field]: withEntry(list, entry, { selected: false }) },
    event: field === 'exteriorColors' ? field : 'interiorColor',
    ...(field === 'interiorColors' && { closeMark: false as const }),
  }));
}

/** One chip for each active part of the car search, in the order in which the row shows them. */
export function filterChips(filters: CarFilterState, term: string, plans: SubscriptionPlan[]): FilterChip[] {
  const { distance, price, odometer, year, badges, ownerType, transmission, sort_by: sort } = filters;
  const chip = (shown: boolean, one: () => FilterChip) => (shown ? [one()] : []);
  return [
    ...chip(term !== '' && !filters.make_and_models.some(standsForTerm(term)), () => ({
      text: term,
      term: '',
      event: 'searchTerm',
      payload: { searchTerm: '' },
    })),
    ...chip(distance.km !== 0, () => ({
      text: `${distance.km} km of ${distance.zipCode} `,
      filters: { distance: { ...distance, km: 0 } },
      event: 'distance',
    })),
    ...chip(isActive(price, filters.priceLabels), () => ({
      text: `Price: ${formatCurrency(price[0])} - ${formatCurrency(price[1])}`,
      filters: { price: filters.priceLabels },
      event: 'price',
    })),
    ...chip(isActive(odometer, filters.odometerLabels), () => ({
      text: `Odometer: ${odometer[0]}- ${odometer[1]}`,
      filters: { odometer: filters.odometerLabels },
      event: 'odometer',
    })),
    ...chip(isActive(year, filters.yearLabels), () => ({
      text: `Year: ${year[0]}-${year[1]}`,
      filters: { year: filters.yearLabels },
      event: 'year',
    })),
    ...chipsOfSelected(filters.body_type, (entry) => ({
      text: `Body Type: ${entry.name}`,
      filters: { body_type: withEntry(filters.body_type, entry, { selected: false }) },
      event: 'bodyType',
    })).filter(({ text }) => !isSame(text, `Body Type: ${term}`)),
    ...chip(badges !== '', () => ({
      text: plans.find(({ type }) => type === badges)?.name ?? '',
      filters: { badges: '' },
      event: 'badges',
    })),
    ...chip(ownerType !== '', () => ({
      text: `Owner Type: ${ownerType === 'dealer' ? 'Partner' : 'Direct Owner'}`,
      filters: { ownerType: '' },
      event: 'ownerType',
    })),
    ...chip(transmission !== '', () => ({
      text: `Transmission Type: ${isSame(transmission, 'manual') ? 'Manual' : 'Automatic'}`,
      filters: { transmission: '' },
      event: 'transmission',
    })),
    ...colorChips('exteriorColors', filters),
    ...colorChips('interiorColors', filters),
    ...chipsOfSelected(filters.fuelTypes, (entry) => ({
      text: `Fuel Type: ${capitalize(entry.item.key)}`,
      filters: { fuelTypes: withEntry(filters.fuelTypes, entry, { selected: false }) },
      event: 'fuelTypes',
    })),
    ...chip(sort.field !== '' && sort.type !== '', () => ({
      text: `${capitalize(sort.field)} - ${sort.type === 'asc' ? 'Low to High' : 'High To Low'}`,
      filters: { sort_by: { type: '', field: '', error: false } },
      event: 'sortBy',
    })),
    ...makeChips(filters, term),
    ...filters.vehicleTypes.map((type) => ({
      text: `Vehicle Type: ${capitalize(type)}`,
      filters: { vehicleTypes: filters.vehicleTypes.filter((other) => other !== type) },
      event: 'vehicleTypes',
    })),
  ];
}
