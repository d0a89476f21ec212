import type { CarAttributes } from '@/api/records';
import type { CarWishes } from '@/shell/openCarList';
import { body_type_constants, filteredBodyType } from '@/store/carFilter';
import { formatCurrency } from '@/utils/format';

/** From 30 % below a price up to it. */
const priceBand = (price: number): [low: number, high: number] => [price - 0.3 * price, price];

/** In whole lakhs, unless both ends would then read the same. */
export function bandText(price: number) {
  const written = (decimals: boolean) =>
    priceBand(price).map((amount) => formatCurrency(amount, false, '', decimals));
  const [low, high] = written(false);
  return (low === high ? written(true) : [low, high]).join(' to ');
}

const chosen = (key: string) => ({ item: { key, doc_count: 0 }, selected: true });

/** What to ask for to find cars that share something with this one. */
export function similarTo({ fuel_type: fuel = '', type, make = '' }: CarAttributes, price = 0) {
  const bodyType = filteredBodyType(type);
  const ofBody = {
    body_type: body_type_constants.map((entry) => ({ ...entry, selected: entry.name === bodyType })),
  };
  return {
    ofPrice: { price: priceBand(price) },
    ofFuel: { ...ofBody, fuelTypes: [chosen(fuel)] },
    ofBody,
    ofMake: { make_and_models: [{ ...chosen(make.toLowerCase()), models: [], visible: false }] },
  } satisfies Record<string, CarWishes>;
}
