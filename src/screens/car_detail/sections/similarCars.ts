import type { CarAttributes } from '@/api/records';
import type { CarFilterState } from '@/store/carFilter';

type Change = (filters: CarFilterState) => Partial<CarFilterState>;

const selectWhere = <Entry extends { selected: boolean }>(
  entries: Entry[],
  isIt: (entry: Entry) => boolean,
) => entries.map((entry) => (isIt(entry) ? { ...entry, selected: true } : entry));

/** From 30 % below a price up to it. */
export const priceBand = (price: number): [low: number, high: number] => [price - 0.3 * price, price];

/** Each narrows the car filter to cars that share something with this one, and leaves the rest as it is. */
export const similarTo = ({ fuel_type: fuel = '', type: body, make = '' }: CarAttributes) => {
  const key = make.toLowerCase();
  const ofFuel: Change = ({ fuelTypes }) => ({
    fuelTypes: fuelTypes.length
      ? selectWhere(fuelTypes, ({ item }) => item.key === fuel)
      : [{ item: { key: fuel, doc_count: 0 }, selected: true }],
  });
  const ofBody: Change = ({ body_type }) => ({
    body_type: selectWhere(body_type, ({ name }) => name === body),
  });
  const ofMake: Change = ({ make_and_models: makes }) => ({
    make_and_models: makes.length
      ? selectWhere(makes, ({ item }) => item.key === key)
      : [{ item: { key, doc_count: 0 }, models: [], selected: true, visible: false }],
  });
  return { ofFuel, ofBody, ofMake };
};
