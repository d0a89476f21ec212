import { refuse } from '../http/refusal';
import type { ServiceOrder, User } from '../records';
import { findService } from '../views/services';
import { sendFrame, type World } from '../world';

/** The provider, the car's seller and its buyer. */
export const takesPart = ({ serviceOwnerId, owner, user_email }: ServiceOrder, user: User) =>
  [serviceOwnerId, user_email].includes(user.email) || owner === user.userId;

/** Before and during the sale the service is for the seller, after it for the buyer. */
export const isCustomer = ({ serviceTime, owner, user_email }: ServiceOrder, user: User) =>
  serviceTime === 3 ? user_email === user.email : owner === user.userId;

interface State {
  order: ServiceOrder;
  isTransport: boolean;
  sale: { hasOdometer: boolean; isCompleted: boolean };
}
interface Step {
  by: 'customer' | 'provider';
  isDue: (state: State) => boolean;
}

const inStatus =
  (status: string) =>
  ({ order }: State) =>
    order.status === status;

/** Each step is up to one side, and in one state of the order only. */
const steps = {
  account: { by: 'provider', isDue: ({ order }) => !order.processingAccount },
  proposal: {
    by: 'customer',
    isDue: (state) => mayBegin(state) && !state.order.isDateConfirmed && !state.order.userSchedule,
  },
  appointment: {
    by: 'provider',
    isDue: ({ order: { isDateConfirmed, ownerSchedule, userSchedule, processingAccount } }) =>
      !isDateConfirmed && !ownerSchedule && userSchedule !== undefined && processingAccount !== undefined,
  },
  code: { by: 'customer', isDue: inStatus('ORDER_SCHEDULED') },
  codeCheck: { by: 'provider', isDue: inStatus('OTP_GENERATED') },
  carImages: {
    by: 'provider',
    isDue: ({ order: { status, carImages }, isTransport }) =>
      isTransport && status === 'OTP_VERIFIED' && carImages === undefined,
  },
  // Nobody signs for the transport of a car without pictures of it.
  sign: {
    by: 'provider',
    isDue: ({ order: { status, carImages }, isTransport }) =>
      isTransport
        ? carImages !== undefined &&
          ['OTP_VERIFIED', 'SERVICE_TRANSPORTATION_CAR_IMAGES_ADDED'].includes(status)
        : status === 'OTP_VERIFIED',
  },
  delivery: { by: 'provider', isDue: inStatus('SERVICE_TRANSPORTATION_DELIVERY_PENDING') },
  report: {
    by: 'provider',
    isDue: ({ order: { status, reportDocUrl } }) => status === 'SERVICE_COMPLETED' && !reportDocUrl,
  },
} satisfies Record<string, Step>;

/** What belongs before the sale can get its date at any time. */
const mayBegin = ({ order: { serviceTime }, sale }: State) =>
  serviceTime === 1 || (sale.hasOdometer && (serviceTime !== 3 || sale.isCompleted));

export const isTransport = (world: World, { serviceId }: ServiceOrder) =>
  findService(world, serviceId)?.serviceType.includes('Transport') ?? false;

export function requireServiceStep(world: World, order: ServiceOrder, user: User, name: keyof typeof steps) {
  const { by, isDue } = steps[name];
  const isTheirs = by === 'customer' ? isCustomer(order, user) : order.serviceOwnerId === user.email;
  if (!isTheirs) refuse(403, `This step is up to the ${by}`);
  const sale = world.orders.find(({ orderId }) => orderId === order.carOrderId);
  const state = {
    order,
    isTransport: isTransport(world, order),
    sale: { hasOdometer: sale?.odometer !== undefined, isCompleted: sale?.status === 'Completed' },
  };
  if (!isDue(state)) refuse(409, 'This step is done already, or another one comes first');
}

/** To be called once the order has changed: all who take part fetch it at once. */
export function serviceOrderChanged(world: World, order: ServiceOrder) {
  const { orderId, date } = order;
  for (const user of world.users) {
    if (takesPart(order, user)) sendFrame(world, user.email, { type: 'serviceOrder', orderId, date });
  }
}
