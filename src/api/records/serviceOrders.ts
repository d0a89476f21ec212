import { asIs, figure, flag, knowing, label, number, record, text, type Found } from '../fields';
import { contactFields, schedule } from './common';
import { serviceListing } from './services';

const fields = {
  /** Names the order together with `date`. */
  orderId: text,
  date: label,
  status: text,
  amount: number,
  serviceId: text,
  /** When the service takes place, 1 to 4, counted along the sale. */
  serviceTime: number,
  /** `userId` of the car's seller. */
  owner: text,
  /** The car's buyer. */
  user_email: text,
  firstName: text,
  lastName: text,
  phone: text,
  /** The provider's e-mail. */
  serviceOwnerId: text,
  userSchedule: schedule,
  ownerSchedule: schedule,
  isDateConfirmed: flag,
  // Only whether they are there counts.
  processingAccount: asIs,
  /** There once the pictures have been taken. */
  carImages: asIs,
  /** Reaches the customer only. */
  otp: label,
  reportDocUrl: text,
};

/** One service that was bought with a car. */
const item = record(fields, 'orderId', 'date');
export interface ServiceOrderItem extends Found<typeof item> {}

/** What a step has changed. */
export const serviceOrderChange = record(fields);

const person = record({ ...contactFields, email: text });

/** Named by what it was asked for with: any of its own fields may be absent. */
export const serviceOrderOf = (name: Pick<ServiceOrderItem, 'orderId' | 'date'>) =>
  record(
    {
      orderItem: knowing(name, item),
      serviceItem: serviceListing,
      sellerData: person,
      serviceOwnerData: person,
      /** How far the sale of the car has come. */
      carOrder: record({ carId: text, odometer: figure, status: text }),
    },
    'orderItem',
  );
export interface ServiceOrderRecord extends Found<ReturnType<typeof serviceOrderOf>> {}
