import { randomUUID } from 'node:crypto';

import { Refusal, refuse } from '../http/refusal';
import type { Payment } from '../records';
import { sendFrame, type World } from '../world';
import { offerFor, type Purchase } from './offers';

/** Remembers what is to be paid; nothing happens until the payment page reports an outcome. */
export function startPayment(purchase: Purchase): Payment {
  const { world, user, details } = purchase;
  const { frame, amount, title } = offerFor(purchase);
  const payment: Payment = {
    id: randomUUID(),
    userId: user.userId,
    frame,
    amount,
    title,
    details,
    status: 'open',
  };
  world.payments.push(payment);
  return payment;
}

export type Outcome = 'success' | 'failed' | 'pending';

/** As with a real gateway the app first hears that the payment is pending, then how it ended. */
export function endPayment(world: World, id: string, outcome: Outcome) {
  const payment = world.payments.find((entry) => entry.id === id) ?? refuse(404, 'Payment not found');
  const user = world.users.find(({ userId }) => userId === payment.userId) ?? refuse(404, 'User not found');
  if (payment.status === 'success' || payment.status === 'failed') refuse(409, 'This payment is over');
  payment.status = outcome;
  sendFrame(world, user.email, { type: payment.frame, status: 'pending' });
  if (outcome === 'pending') return;

  world.later(() => {
    const granted = outcome === 'success' && grant({ world, user, details: payment.details });
    if (!granted) payment.status = 'failed';
    sendFrame(world, user.email, { type: payment.frame, status: payment.status, ...granted });
  }, 1 / 2);
}

/** Things may have changed since the payment was started: an event over, a car gone. */
function grant(purchase: Purchase) {
  try {
    return offerFor(purchase).grant() ?? {};
  } catch (error) {
    if (error instanceof Refusal) return false;
    throw error;
  }
}
