interface CarState {
  status?: string;
  attributes?: { sold?: boolean };
  /** Where a talk or an order tells it of its car. */
  sold?: boolean;
}

/** Somebody has the car, or is about to: between the purchase and the end of its handover only the status tells. */
export const isSold = ({ status = '', attributes, sold = attributes?.sold }: CarState) =>
  sold === true || /^CAR_(SALE_PENDING|PICKUP_BY_BUYER)/.test(status);
