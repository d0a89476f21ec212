import { asIs, flag, label, record, text, type Found } from '../fields';
import { planFields } from './account';
import { registrationReply } from './finance';

/** What the server reports over the order-event socket. */
export const orderMessage = record({
  type: text,
  status: text,
  success: flag,
  message: text,
  paymentError: asIs,
  /** Of the user's record an event may change the plan, nothing else. */
  user: record(planFields),
  badge: text,
  certifier: text,
  rcData: registrationReply,
  /** The car of a paid plan, where the app has found out by itself. */
  carId: text,
  id: text,
  orderId: text,
  date: label,
});
export interface OrderSocketMessage extends Found<typeof orderMessage> {}
