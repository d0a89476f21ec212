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

/** The monthly instalment of a loan. */
export function emi(principal: number, yearlyPercent: number, months: number) {
  const rate = yearlyPercent / 1200;
  const growth = (1 + rate) ** months;
  return (principal * rate * growth) / (growth - 1);
}
