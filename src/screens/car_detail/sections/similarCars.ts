import type { CarAttributes } from '@/api/records';
import { store } from '@/store';
import { searchWithFilter } from '@/store/askForCars';
import { filteredBodyType, type CarFilterState, type MakeEntry } from '@/store/carFilter';
import { formatCurrency } from '@/utils/format';

/** Narrows the car filter in one respect, or takes that back. */
type Narrowing = (filters: CarFilterState, chosen?: boolean) => Partial<CarFilterState>;

const selectWhere = <Entry extends { selected: boolean }>(
  entries: Entry[],
  isIt: (entry: Entry) => boolean,
  selected: boolean,
) => entries.map((entry) => (isIt(entry) ? { ...entry, selected } : entry));

/** With a make its models go, too. */
const pickMake = (make: MakeEntry, selected: boolean): MakeEntry => ({
  ...make,
  selected,
  models: selected ? make.models : make.models.map((model) => ({ ...model, selected })),
});

/** From 30 % below a price up to it. */
export const priceBand = (price: number): [low: number, high: number] => [price - 0.3 * price, price];

/** In whole lakhs, unless both ends would then read the same. */
export function bandText(price: number) {
  const written = (decimals: boolean) =>
    priceBand(price).map((amount) => formatCurrency(amount, false, '', decimals));
  const [low, high] = written(false);
  return (low === high ? written(true) : [low, high]).join(' to ');
}

/** Each narrows the car filter to cars that share something with this one, and leaves the rest as it is. */
export const similarTo = ({ fuel_type: fuel = '', type: body, make = '' }: CarAttributes, price = 0) => {
  const key = make.toLowerCase();
  const [low, high] = priceBand(price);
  const ofPrice: Narrowing = (filters, chosen = true) => {
    const isIn = filters.price[0] === low && filters.price[1] === high;
    return { price: chosen ? [low, high] : isIn ? filters.priceLabels : filters.price };
  };
  const ofFuel: Narrowing = ({ fuelTypes }, chosen = true) => ({
    fuelTypes:
      fuelTypes.length || !chosen
        ? selectWhere(fuelTypes, ({ item }) => item.key === fuel, chosen)
        : [{ item: { key: fuel, doc_count: 0 }, selected: true }],
  });
  const ofBody: Narrowing = ({ body_type }, chosen = true) => ({
    body_type: selectWhere(body_type, ({ name }) => name === filteredBodyType(body), chosen),
  });
  const ofMake: Narrowing = ({ make_and_models: makes }, chosen = true) => ({
    make_and_models:
      makes.length || !chosen
        ? makes.map((entry) => (entry.item.key === key ? pickMake(entry, chosen) : entry))
        : [{ item: { key, doc_count: 0 }, models: [], selected: true, visible: false }],
  });
  return { ofPrice, ofFuel, ofBody, ofMake };
};

/** What the last link has narrowed. With the next one's on top, hardly a car would be left. */
let last: Narrowing | undefined;

/** Starts the search that a link names. What the user has chosen by hand stays. */
export function searchSimilar(narrow: Narrowing) {
  const { filters } = store.getState().search;
  const free = { ...filters, ...last?.(filters, false) };
  const narrowed = { ...free, ...narrow(free) };
  last = JSON.stringify(narrowed) === JSON.stringify(free) ? undefined : narrow;
  searchWithFilter(narrowed);
}
