import type { ServiceOrderRecord } from '@/api/records';

interface Viewer {
  email: string;
  userId: string;
}

/** Who somebody is in an order. The service is for the car's seller, unless it comes after the sale. */
export function rolesOf({ orderItem }: ServiceOrderRecord, { email, userId }: Viewer) {
  const { serviceTime, serviceOwnerId, owner, user_email } = orderItem;
  const carSeller = owner === userId;
  const buyer = user_email === email;
  return {
    provider: serviceOwnerId === email,
    carSeller,
    buyer,
    customer: serviceTime === 3 ? buyer : carSeller,
  };
}

interface Rule {
  by: 'provider' | 'customer' | 'anyone';
  isDue: (record: ServiceOrderRecord) => unknown;
}

const at =
  (status: string) =>
  ({ orderItem }: ServiceOrderRecord) =>
    orderItem.status === status;

const isTransport = ({ serviceItem }: ServiceOrderRecord) =>
  serviceItem?.serviceType?.includes('Transport') ?? false;

/** Services before the sale can get their date at any time, all others once the odometer has been read. */
const mayBegin = ({ orderItem: { serviceTime }, carOrder }: ServiceOrderRecord) =>
  serviceTime === 1 || (carOrder?.odometer && (serviceTime !== 3 || carOrder.status === 'Completed'));

/** In the order in which the page shows them. */
const rules = {
  proposal: {
    by: 'customer',
    isDue: (record) =>
      mayBegin(record) && !record.orderItem.isDateConfirmed && !record.orderItem.userSchedule,
  },
  answer: {
    by: 'provider',
    isDue: ({ orderItem: { isDateConfirmed, userSchedule, ownerSchedule, processingAccount } }) =>
      !isDateConfirmed && userSchedule && !ownerSchedule && processingAccount,
  },
  delivery: { by: 'provider', isDue: at('SERVICE_TRANSPORTATION_DELIVERY_PENDING') },
  account: { by: 'provider', isDue: ({ orderItem }) => !orderItem.processingAccount },
  code: { by: 'customer', isDue: at('ORDER_SCHEDULED') },
  codeEntry: { by: 'provider', isDue: at('OTP_GENERATED') },
  carImages: {
    by: 'provider',
    isDue: (record) => isTransport(record) && at('OTP_VERIFIED')(record) && !record.orderItem.carImages,
  },
  sign: {
    by: 'provider',
    isDue: (record) => {
      if (!isTransport(record)) return at('OTP_VERIFIED')(record);
      const due = at('OTP_VERIFIED')(record) || at('SERVICE_TRANSPORTATION_CAR_IMAGES_ADDED')(record);
      return due && record.orderItem.carImages;
    },
  },
  shownCode: { by: 'customer', isDue: at('OTP_GENERATED') },
  report: {
    by: 'provider',
    isDue: (record) => at('SERVICE_COMPLETED')(record) && !record.orderItem.reportDocUrl,
  },
  invoiceFile: { by: 'anyone', isDue: at('SERVICE_COMPLETED') },
  reportFile: {
    by: 'anyone',
    isDue: (record) => at('SERVICE_COMPLETED')(record) && record.orderItem.reportDocUrl,
  },
} satisfies Record<string, Rule>;

export type Step = keyof typeof rules;

/** What the order offers to this user now. Several steps can be due at once. */
export function stepsOf(record: ServiceOrderRecord, user: Viewer): Step[] {
  const roles = { ...rolesOf(record, user), anyone: true };
  return (Object.keys(rules) as Step[]).filter((step) => {
    const { by, isDue }: Rule = rules[step];
    return roles[by] && isDue(record);
  });
}

/** Whether a step that was due is done. */
export const isTaken = (step: Step, record: ServiceOrderRecord, user: Viewer) =>
  !stepsOf(record, user).includes(step);
