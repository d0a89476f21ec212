import type { CarOrder } from '@/api/records';

import { isPaymentCompleted, totalsOf, transfersOf } from './payment';

const orderWith = (bankPaymentAmount: number, cardPaymentAmount: number, stripeCharges = 0) =>
  ({ amount: 1002, bankPaymentAmount, cardPaymentAmount, stripeCharges }) as CarOrder;
const byBank = orderWith(1002, 0);
const byCard = orderWith(0, 1002, 35.07);
const byBoth = orderWith(500, 502, 17.57);
const byNeither = orderWith(0, 0);

const on = 'completed';
const off = 'pending';
const nothing = { received: false, paidOut: false };

test.each([
  // order, merchant, seller, card; the seller may sign, the buyer may sign, the money's way
  ['by bank', byBank, 'success', 'success', off, true, true, { received: true, paidOut: true }],
  ['by bank, in the words of cards', byBank, on, on, on, false, false, nothing],
  ['by bank, on its way', byBank, 'success', off, off, false, false, { received: true, paidOut: false }],
  ['by card', byCard, on, on, on, true, true, { received: true, paidOut: true }],
  ['by card, in the words of banks', byCard, 'success', 'success', 'success', false, false, nothing],
  ['by card, not paid out', byCard, on, off, on, true, false, { received: true, paidOut: false }],
  ['by both, the card is missing', byBoth, on, on, off, true, false, { received: false, paidOut: true }],
  ['by both, not paid out', byBoth, on, off, on, false, true, { received: true, paidOut: false }],
  ['by neither', byNeither, on, off, off, true, false, undefined],
])('paid %s', (_, order, merchant, seller, cardStatus, sellerMay, buyerMay, way) => {
  const status = { cardStatus, bankStatus: { merchant, seller } };
  expect(isPaymentCompleted(order, true, status)).toBe(sellerMay);
  expect(isPaymentCompleted(order, false, status)).toBe(buyerMay);
  expect(transfersOf(order, status)).toEqual(way);
});

test('nothing counts as paid before the server has told', () => {
  expect(isPaymentCompleted(byBank, true)).toBe(false);
  expect(transfersOf(byBank)).toEqual(nothing);
});

test('a card’s fee comes on top', () => {
  expect(totalsOf(byBank)).toEqual({ totalAmount: '1002', paidTotal: 1002 });
  expect(totalsOf(byCard)).toEqual({ totalAmount: '1037.07', paidTotal: 1037.07 });
  expect(totalsOf(byBoth)).toEqual({ totalAmount: '1019.57', paidTotal: 519.57 });
});
