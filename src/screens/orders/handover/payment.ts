import type { CarOrder, OrderPaymentStatus } from '@/api/records';
import { PROCESSING_FEE } from '@/config';

/** The record has no price for each of them. */
export const servicesAmount = ({ amount = 0, carAmount = 0 }: CarOrder) =>
  amount - carAmount - PROCESSING_FEE;

/** What the buyer owes in all, and what of it is paid at once: the price of an auction is due at its closing. */
export function totalsOf({ amount = 0, cardPaymentAmount, stripeCharges = 0 }: CarOrder) {
  if (!cardPaymentAmount) return { totalAmount: String(amount), paidTotal: amount };
  return {
    totalAmount: (amount + stripeCharges).toFixed(2),
    paidTotal: Number((cardPaymentAmount + stripeCharges).toFixed(2)),
  };
}

type Transfer = 'merchant' | 'seller' | 'card';

/** Bank transfers alone end with another word than those that go with a card. */
function hasArrived({ bankPaymentAmount, cardPaymentAmount }: CarOrder, status: OrderPaymentStatus = {}) {
  const end = bankPaymentAmount && !cardPaymentAmount ? 'success' : 'completed';
  const { cardStatus: card, bankStatus } = status;
  const transfers = { ...bankStatus, card };
  return (...needed: Transfer[]) => needed.every((name) => transfers[name] === end);
}

/** Whether the money has come as far as one side needs it before signing the bill of sale. */
export function isPaymentCompleted(order: CarOrder, isSeller: boolean, status?: OrderPaymentStatus) {
  const arrived = hasArrived(order, status);
  const { bankPaymentAmount: bank, cardPaymentAmount: card } = order;
  if (bank && !card) return arrived('merchant', 'seller');
  if (bank) return isSeller ? arrived('seller', 'merchant') : arrived('merchant', 'card');
  return isSeller ? arrived('merchant') : arrived('seller', 'merchant', 'card');
}

/** How far the money is on its way from the buyer over the platform to the seller; nothing where none is sent. */
export function transfersOf(order: CarOrder, status?: OrderPaymentStatus) {
  const arrived = hasArrived(order, status);
  const { bankPaymentAmount: bank, cardPaymentAmount: card } = order;
  if (!bank && !card) return undefined;
  const parts: Transfer[] = [...(bank ? (['merchant'] as const) : []), ...(card ? (['card'] as const) : [])];
  return { received: arrived(...parts), paidOut: arrived('seller') };
}
