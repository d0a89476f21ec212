import type { UnknownAction } from '@reduxjs/toolkit';

import {
  eventOf,
  isOnItsWay,
  paymentReported,
  paymentSettled,
  paymentStarted,
  purchases,
  type Purchase,
} from './purchases';
import { backInTouch } from './useReadAgain';

const drive = { type: 'test_drive', carId: 'one', scheduled: 1000 };

test.each<[string, Purchase, Purchase, boolean]>([
  ['the same drive', drive, drive, true],
  ['the car at another hour', drive, { ...drive, scheduled: 9000 }, true],
  [
    'the slot at another hour',
    { ...drive, type: 'bid_token' },
    { ...drive, type: 'bid_token', scheduled: 9000 },
    true,
  ],
  ['another car', drive, { ...drive, carId: 'two' }, false],
  [
    'the same plan, said to be a car’s',
    { type: 'boost', carId: 'one' },
    { type: 'boost', carId: 'one', subType: 'car' },
    true,
  ],
  ['another amount', { type: 'dealer_wallet', amount: 5 }, { type: 'dealer_wallet', amount: 9 }, false],
])('money on its way is enough for %s: %j, %j', (_, started, wanted, isEnough) => {
  const event = eventOf(started);
  const state = [paymentStarted(started), paymentReported(event, 'pending')].reduce(purchases, undefined)!;
  expect(isOnItsWay(state, wanted)).toBe(isEnough);
});

test('money on its way still is when the user comes back from paying, until its end or for ten minutes', () => {
  jest.useFakeTimers();
  const other = { type: 'bid_token', carId: 'two' };
  const after = (...actions: UnknownAction[]) =>
    [paymentStarted(drive), paymentReported('test_drive', 'pending'), backInTouch(), ...actions].reduce(
      purchases,
      undefined,
    )!;
  expect(isOnItsWay(after(), drive)).toBe(true);
  // One that is opened later and given up can be tried again.
  expect(isOnItsWay(after(paymentStarted({ ...drive, carId: 'two' })), { ...drive, carId: 'two' })).toBe(
    false,
  );
  expect(isOnItsWay(after(paymentSettled('bid_token', true), paymentStarted(other)), drive)).toBe(true);
  expect(
    isOnItsWay(after(paymentReported('test_drive', 'failed'), paymentSettled('test_drive', false)), drive),
  ).toBe(false);
  const pending = after();
  jest.advanceTimersByTime(10 * 60_000);
  expect(isOnItsWay(pending, drive)).toBe(false);
  jest.useRealTimers();
});
