/*
 * Checks creditOf with limits of both types: 0 is falsy, while "0" and "0.00" are truthy.
 */
import { creditOf } from './credit';

test.each([
  [undefined, 'unknown'],
  ['', 'unknown'],
  [0, 'unknown'],
  ['0', 'declined'],
  ['0.00', 'declined'],
  [250000, 'approved'],
  ['250000', 'approved'],
])('a limit of %j: %s', (creditLimit, expected) => {
  expect(creditOf({ creditLimit })).toBe(expected);
});
