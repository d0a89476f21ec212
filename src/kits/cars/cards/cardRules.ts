import type { CarSearchHit, WishlistEntry } from '@/api/records';
import type { GeoPoint } from '@/platform/position';
import { haversineDistance } from '@/utils/distance';
import { formatCurrency, fullCarTitle, generateShortDescription } from '@/utils/format';
import { carPrice, emi } from '@/utils/prices';

type Car = CarSearchHit['_source'];

/** Free of charge means within 7 km, to the nearest whole one. */
export const hasFreeTestDrive = ({ location }: Car, position?: GeoPoint | null) =>
  Boolean(
    position &&
    location &&
    Math.round(haversineDistance(position.latitude, position.longitude, location.lat, location.lon)) <= 7,
  );

/** The price, or what is bid now. */
export function priceText(...car: Parameters<typeof carPrice>) {
  const price = carPrice(...car);
  return price ? formatCurrency(price) : 'N/A';
}

/** What a loan over the whole price would cost: 12 % a year over six years. */
export function emiText(car: Car) {
  const price = carPrice(car);
  return price ? `EMI: ${formatCurrency(emi(price, 12, 72))}/month` : 'EMI: N/A';
}

export const kilometres = ({ odometerRange }: Pick<Car, 'odometerRange'>, unit: string) =>
  odometerRange?.min === undefined ? 'N/A' : `${odometerRange.min}${unit}`;

/** What is gone from the market has a name all the same. A car's is cut to fit a card, or else told to the last detail. */
export function savedTitle({ itemType, item }: WishlistEntry, whole = false) {
  if (itemType === 'service') return item?.name ?? 'Service Has Been Removed';
  const { year, make = 'Car Has Been Removed', model, trim } = item?.attributes ?? {};
  if (whole) return fullCarTitle({ year, make, model, trim });
  return generateShortDescription({ _source: { year, make, model } }, 17);
}

/** For an `Amount` that counts the end of the bidding only, not its opening. */
export const untilTheEnd = <Bidding extends object>(car: Bidding) => ({
  car: { ...car, bidsStartingTimeStamp: undefined },
  auction: true,
  texts: { prefix: 'Expires:', expired: 'Offer Expired' },
});
