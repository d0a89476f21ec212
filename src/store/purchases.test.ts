import type { UnknownAction } from '@reduxjs/toolkit';

import {
  paymentFor,
  paymentPageShown,
  paymentReported,
  paymentStarted,
  purchases,
  type Purchase,
} from './purchases';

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
])('one payment is enough for %s: %j, %j', (_, started, wanted, isEnough) => {
  const state = purchases(undefined, paymentStarted(started));
  expect(paymentFor(state, wanted) !== undefined).toBe(isEnough);
});

test('a page that was left unpaid is there for the same thing, once', () => {
  const after = (...started: Purchase[]) =>
    started.map((purchase) => paymentStarted(purchase, 'page')).reduce(purchases, undefined)!;
  const plan = { type: 'boost', carId: 'one' };
  expect(paymentFor(after(plan), plan)?.url).toBe('page');
  expect(paymentFor(after(plan, plan), plan)).toMatchObject({ purchase: plan, url: undefined });
});

test('an event that names no car is taken for the page that was opened last, until there is an end', () => {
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
    plans: cars.map((plan) => (paymentFor(state, plan)?.pending ? 'pending' : paymentFor(state, plan)?.url)),
  });
  expect(seen(after('pending'))).toEqual({ page, plans: ['one', 'pending'] });
  expect(seen(after('pending', 'success'))).toEqual({ page, plans: ['one', 'two'] });
  // Any of them may be over.
  expect(seen(after('pending', 'failed'))).toEqual({ page: null, plans: [undefined, undefined] });
});

test('a payment counts until its end, or for ten minutes after the last word of it', () => {
  jest.useFakeTimers();
  const other = { ...drive, carId: 'two' };
  const after = (...actions: UnknownAction[]) =>
    [paymentStarted(drive), paymentStarted(other), ...actions].reduce(purchases, undefined)!;
  const counting = (state: ReturnType<typeof purchases>) =>
    [drive, other].filter((purchase) => paymentFor(state, purchase)).map(({ carId }) => carId);
  expect(counting(after(paymentReported('bid_token', 'success')))).toEqual(['one', 'two']);
  expect(counting(after(paymentReported('test_drive', 'success')))).toEqual([]);
  // Either of them may have: nobody is asked about it right afterwards.
  expect(counting(after(paymentReported('test_drive', 'failed')))).toEqual([]);

  const begun = after();
  jest.advanceTimersByTime(5 * 60_000);
  const pending = purchases(begun, paymentReported('test_drive', 'pending'));
  jest.advanceTimersByTime(5 * 60_000);
  expect(counting(pending)).toEqual(['two']);
  jest.advanceTimersByTime(5 * 60_000);
  expect(counting(pending)).toEqual([]);
  jest.useRealTimers();
});
