import type { CarAttributes } from '@/api/records';
import { filteredBodyType, type CarFilterState } from '@/store/carFilter';
import { formatCurrency } from '@/utils/format';

type Change = (filters: CarFilterState) => Partial<CarFilterState>;

const selectWhere = <Entry extends { selected: boolean }>(
  entries: Entry[],
  isIt: (entry: Entry) => boolean,
) => entries.map((entry) => (isIt(entry) ? { ...entry, selected: true } : entry));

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
export const similarTo = ({ fuel_type: fuel = '', type: body, make = '' }: CarAttributes) => {
  const key = make.toLowerCase();
  const ofFuel: Change = ({ fuelTypes }) => ({
    fuelTypes: fuelTypes.length
      ? selectWhere(fuelTypes, ({ item }) => item.key === fuel)
      : [{ item: { key: fuel, doc_count: 0 }, selected: true }],
  });
  const ofBody: Change = ({ body_type }) => ({
    body_type: selectWhere(body_type, ({ name }) => name === filteredBodyType(body)),
  });
  const ofMake: Change = ({ make_and_models: makes }) => ({
    make_and_models: makes.length
      ? selectWhere(makes, ({ item }) => item.key === key)
      : [{ item: { key, doc_count: 0 }, models: [], selected: true, visible: false }],
  });
  return { ofFuel, ofBody, ofMake };
};
