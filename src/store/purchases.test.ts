import type { UnknownAction } from '@reduxjs/toolkit';

import {
  eventOf,
  isOnItsWay,
  paymentFor,
  paymentPageShown,
  paymentReported,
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
  ['money by card', { type: 'dealer_wallet', amount: 5 }, { type: 'card_top_up', amount: 9 }, true],
])('money on its way is enough for %s: %j, %j', (_, started, wanted, isEnough) => {
  const event = eventOf(started);
  const state = [paymentStarted(started), paymentReported(event, 'pending')].reduce(purchases, undefined)!;
  expect(isOnItsWay(state, wanted)).toBe(isEnough);
});

test('a page that was left unpaid is there for the same thing, once, and never for another hour', () => {
  const after = (...started: Purchase[]) =>
    started.map((purchase) => paymentStarted(purchase, 'page')).reduce(purchases, undefined)!;
  const plan = { type: 'boost', carId: 'one' };
  expect(paymentFor(after(plan), plan)?.url).toBe('page');
  expect(paymentFor(after(plan, plan), plan)).toMatchObject({ purchase: plan, url: undefined });
  expect(paymentFor(after(drive), { ...drive, scheduled: 9000 })).not.toHaveProperty('url', 'page');
});

test('an event that names no car locks the page that was opened last, and only while money is on its way', () => {
  const cars = ['one', 'two'].map((carId) => ({ type: 'boost', carId }));
  const page = { purchase: cars[1]!, url: 'two' };
  const after = (...outcomes: ('pending' | 'success' | 'failed')[]) =>
    [
      ...cars.map((plan) => paymentStarted(plan, plan.carId)),
      paymentPageShown(page),
      ...outcomes.map((outcome) => paymentReported('paymentCar', outcome)),
    ].reduce<ReturnType<typeof purchases>>(purchases, undefined!);
  const seen = (state: ReturnType<typeof purchases>) => ({
    page: state.page,
    plans: cars.map((plan) => (isOnItsWay(state, plan) ? 'locked' : paymentFor(state, plan)?.url)),
  });
  expect(seen(after('pending'))).toEqual({ page, plans: ['one', 'locked'] });
  expect(seen(after('pending', 'success'))).toEqual({ page, plans: ['one', 'two'] });
  // Any of them may be over.
  expect(seen(after('pending', 'failed'))).toEqual({ page: null, plans: [undefined, undefined] });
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
  expect(isOnItsWay(after(paymentReported('bid_token', 'success'), paymentStarted(other)), drive)).toBe(true);
  expect(isOnItsWay(after(paymentReported('test_drive', 'failed')), drive)).toBe(false);
  const pending = after();
  jest.advanceTimersByTime(10 * 60_000);
  expect(isOnItsWay(pending, drive)).toBe(false);
  jest.useRealTimers();
});
