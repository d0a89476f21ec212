/*
 * Checks isSold with the flag in either of its places and with statuses that mean sold even where
 * the flag is false.
 */
import { isSold } from './isSold';

test.each([
  [false, {}],
  [false, { status: 'CAR_ONLINE', attributes: { sold: false } }],
  [false, { status: 'CAR_NOT_SOLD' }],
  [true, { sold: true }],
  [true, { attributes: { sold: true } }],
  [true, { status: 'CAR_SALE_PENDING', attributes: { sold: false } }],
  [true, { status: 'CAR_SALE_PENDING_ODOMETER' }],
  [true, { status: 'CAR_PICKUP_BY_BUYER_OTP_GENERATED' }],
])('sold: %s, with %j', (sold, car) => expect(isSold(car)).toBe(sold));
