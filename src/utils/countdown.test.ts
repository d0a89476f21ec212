/*
 * Runs the countdown hooks on a fake clock and checks the texts made from their parts. The clock
 * stands at START before each test and moves only through `pass`, so the expected numbers are
 * exact. The hook tests render, let time pass and read `result.current` again, while the tables
 * hand fixed parts straight to the text functions.
 */
import { act, renderHook } from '@testing-library/react-native';

import { countdownText, offerTimeText, timeFormat, useCountdown, useSaleCountdown } from './countdown';

const START = Date.UTC(2026, 0, 1);
/**
 * 86,400,000 + 3,600,000 + 60,000 + 1,000 ms: a day, an hour, a minute and a second.
 */
const ONE_OF_EACH = 90_061_000;

beforeEach(() => jest.useFakeTimers({ now: START }));
afterEach(() => jest.useRealTimers());

/**
 * `act` finishes the renders that a timer sets off before the next line reads the result.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('counts down, and below zero after the end', () => {
  const { result } = renderHook(() => useCountdown(START + ONE_OF_EACH + 500));
  expect(result.current).toEqual([1, 1, 1, 1]);
  pass(1000);
  expect(result.current).toEqual([1, 1, 1, 0]);
  pass(ONE_OF_EACH + 1000);
  // Now 1500 ms past the target. `Math.floor` rounds down, so -1.5 seconds become -2 and each
  // larger part -1.
  expect(result.current).toEqual([-1, -1, -1, -2]);
});

test('has no numbers without a target', () => {
  const { result } = renderHook(() => useCountdown());
  expect(result.current).toEqual([NaN, NaN, NaN, NaN]);
  // NaN is falsy, so such parts count as nothing, just like four zeros.
  expect([timeFormat, countdownText, offerTimeText].map((text) => text(result.current))).toEqual([
    '',
    '',
    '',
  ]);
});

test('all countdowns share one timer, which stops with the last of them', () => {
  const first = renderHook(() => useCountdown(START + 10_000));
  pass(700);
  const second = renderHook(() => useCountdown(START + 20_000));
  expect(jest.getTimerCount()).toBe(1);
  // The timer has to outlive the hook that came first, as the second still needs it.
  first.unmount();
  pass(300);
  expect(second.result.current).toEqual([0, 0, 0, 19]);
  second.unmount();
  expect(jest.getTimerCount()).toBe(0);
});

test('a sale counts to its opening first, then to its end', () => {
  const { result } = renderHook(() => useSaleCountdown(START + 2000, START + 60_000));
  expect(result.current).toEqual({ ahead: true, left: [0, 0, 0, 2] });
  // At the very moment of opening `opens > now` is false, so the end counts: 60 - 2 = 58 seconds.
  pass(2000);
  expect(result.current).toEqual({ ahead: false, left: [0, 0, 0, 58] });
});

const expiring = { prefix: 'Expires:', expired: 'Offer Expired' };

test.each([
  [[2, 1, 0, 0], '2 Days', '2 Days', '2 Days'],
  [[1, 5, 0, 0], '1 Day', '1 Day', '1 day'],
  [[0, 3, 4, 5], '03:04:05', '03:04:05', '3h: 4m 5s'],
  [[0, 0, 12, 5], '00:12:05', 'Expires: 12m: 5s', ' 12m 5s'],
  [[0, 0, 0, 5], '00:00:05', 'Expires:  5s', ' 0m 5s'],
  [[0, 0, 0, 0], '', 'Expires:', ''],
  [[-1, -1, -1, -2], 'Expired', 'Expires:Offer Expired', 'Offer Expired'],
  [[-1, 0, 0, 0], 'Expired', 'Expires:Offer Expired', 'Offer Expired'],
] as const)('%j reads "%s", "%s" and "%s"', (parts, clock, inLastHour, offer) => {
  expect(timeFormat([...parts])).toBe(clock);
  expect(countdownText([...parts], expiring)).toBe(inLastHour);
  expect(offerTimeText([...parts])).toBe(offer);
});

// With colons, zero minutes drop out but the blanks on both sides of them stay.
test.each([
  [[0, 5, 12, 40], '5h: 12m: 40s'],
  [[0, 5, 0, 40], '5h:  40s'],
  [[3, 5, 0, 40], '3 Days'],
] as const)('%j reads "%s" where colons part the time', (parts, text) => {
  expect(offerTimeText([...parts], true)).toBe(text);
});
