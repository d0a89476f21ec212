import { formatCurrency } from './format';

type Figure = number | string;

interface PricedCar {
  /** A search hit holds the bare buy-now price. */
  price?: Figure | { buy_now_price?: Figure };
  bidsEnabled?: boolean;
  bidsStartingPrice?: Figure;
  highestBid?: { amount: Figure };
}

/** What a car costs now. Falsy when the record doesn't say. */
export function carPrice(car: PricedCar, { skipHighestBid = false } = {}) {
  const { price, highestBid } = car;
  if (!car.bidsEnabled) return Number(typeof price === 'object' ? price.buy_now_price : price);
  return Number(highestBid && !skipHighestBid ? highestBid.amount : car.bidsStartingPrice);
}

interface PricedService {
  priceType?: string;
  price?: Figure;
  priceList?: { price: Figure }[];
  priceTime?: unknown;
}

/** What a service costs, or the least that it can. Nothing where the price goes by time or isn't known. */
export function servicePrice({ priceType, price, priceList = [], priceTime }: PricedService) {
  if (priceTime) return undefined;
  if (priceType === 'Single' && price !== undefined) return formatCurrency(price);
  if (priceType !== 'Multi' || priceList.length === 0) return undefined;
  return `From ${formatCurrency(Math.min(...priceList.map((entry) => Number(entry.price))))}`;
}

/** The monthly instalment of a loan. */
export function emi(principal: number, yearlyPercent: number, months: number) {
  const rate = yearlyPercent / 1200;
  const growth = (1 + rate) ** months;
  return (principal * rate * growth) / (growth - 1);
}
