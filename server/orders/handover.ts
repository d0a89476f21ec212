import { refuse } from '../http/refusal';
import type { Car, CarOrder } from '../records';

const PICKUP = 'CAR_PICKUP_BY_BUYER_';

/** The car's status tells how far the pickup has come. */
export const pickupStatus = {
  scheduled: `${PICKUP}SCHEDULED`,
  codeMade: `${PICKUP}OTP_GENERATED`,
  codeChecked: `${PICKUP}OTP_VERIFIED`,
  confirmed: `${PICKUP}SIGN_ADDED`,
  completed: `${PICKUP}COMPLETED`,
};
const pickupStatuses = Object.values(pickupStatus);

const reached = (car: Car, status: string) =>
  pickupStatuses.indexOf(car.status) >= pickupStatuses.indexOf(status);

/** What has to happen until the buyer has the car, in its order: whether each step is done. */
const steps = {
  odometer: ({ odometer }: CarOrder) => odometer !== undefined,
  payment: ({ sellerTransferDate }: CarOrder) => sellerTransferDate !== undefined,
  sellerSign: ({ sellerSignUrl }: CarOrder) => sellerSignUrl !== '',
  buyerSign: ({ buyerSignUrl }: CarOrder) => buyerSignUrl !== '',
  pickupDate: ({ isDateConfirmed }: CarOrder) => isDateConfirmed,
  code: (_order: CarOrder, car: Car) => reached(car, pickupStatus.codeMade),
  codeCheck: (_order: CarOrder, car: Car) => reached(car, pickupStatus.codeChecked),
  confirmation: (_order: CarOrder, car: Car) => reached(car, pickupStatus.confirmed),
};
type Step = keyof typeof steps;

/** Each step waits for the one before, and is taken once: money and signatures hang on it. */
export function requireStep(order: CarOrder, car: Car, step: Step) {
  if (order.type === 'auction' || steps[step](order, car)) refuse(409, 'This step is done already');
  const names = Object.keys(steps) as Step[];
  const earlier = names.slice(0, names.indexOf(step));
  if (!earlier.every((name) => steps[name](order, car))) refuse(409, 'Another step comes first');
}
