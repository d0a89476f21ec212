interface PricedCar {
  /** A search hit holds the bare buy-now price. */
  price?: number | { buy_now_price?: string | number };
  bidsEnabled?: boolean;
  bidsStartingPrice?: string | number;
  highestBid?: { amount: number };
}

/** What a car costs now. Falsy when the record doesn't say. */
export function carPrice(car: PricedCar, { skipHighestBid = false } = {}) {
  const { price, highestBid } = car;
  if (!car.bidsEnabled) return Number(typeof price === 'object' ? price.buy_now_price : price);
  return highestBid && !skipHighestBid ? highestBid.amount : Number(car.bidsStartingPrice);
}

/** The monthly instalment of a loan. */
export function emi(principal: number, yearlyPercent: number, months: number) {
  const rate = yearlyPercent / 1200;
  const growth = (1 + rate) ** months;
  return (principal * rate * growth) / (growth - 1);
}
