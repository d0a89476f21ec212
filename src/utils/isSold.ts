export interface CarState {
  visible?: boolean;
  status?: string;
  attributes?: { sold?: boolean };
  /** Where a talk or an order tells it of its car. */
  sold?: boolean;
}

/** Somebody has the car, or is about to: between the purchase and the end of its handover only the status tells. */
export const isSold = ({ status = '', attributes, sold = attributes?.sold }: CarState) =>
  sold === true || /^CAR_(SALE_PENDING|PICKUP_BY_BUYER)/.test(status);

/** One that was taken off the market, or isn't approved yet, can still be reached by its link. */
export const isForSale = (car: CarState) => car.visible !== false && !isSold(car);
