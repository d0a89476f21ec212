/*
 * Holds each pattern against texts it must accept and texts it must refuse, then checks two
 * validators. The last two tests guard what single matches don't show: that repeated calls agree,
 * and that long input is refused quickly.
 */
import * as patterns from './patterns';
import { validateCreditCard, vehicleNumberError } from './validators';

const { EMAIL_REGEX, PASSWORD_REGEX, ...rest } = patterns;

test.each<[RegExp, { passes: string[]; fails: string[] }]>([
  [
    EMAIL_REGEX,
    {
      passes: ['first.last@mail.co.in', 'a-b@c.com', 'a@b.c_1'],
      fails: ['a@b.info', 'a..b@c.com', 'a.@b.com', 'a@b', '@b.com', 'a b@c.com'],
    },
  ],
  [
    rest.EMAIL_AND_ID_REGEX,
    { passes: ['VTL1001', 'VTL', 'a+b@c.info'], fails: ['vtl1001', 'a@b', 'VTL1\n2'] },
  ],
  [
    PASSWORD_REGEX,
    { passes: ['Abcdef1!'], fails: ['Abcdef1x', 'Abcd1!x', 'abcdef1!', 'ABCDEF1!', 'Abcdefg!'] },
  ],
  [
    rest.LEAD_VEHICLE_REGEX,
    { passes: ['TS09AB1234', 'TS09A1234'], fails: ['TS09AB12345', 'XTS09A1234', 'TS9AB1234', 'ts09ab1234'] },
  ],
  [rest.NUM_REGEX, { passes: ['0'], fails: ['', '1.5', '1 '] }],
  [
    rest.PHONE_NUM_REGEX,
    {
      passes: ['9000000001', '+919000000001', '+91 9000000001', '+91-9000000001'],
      fails: ['0919000000001', '900000000'],
    },
  ],
  [rest.PHONE_NUMBER_REGEX, { passes: ['9000000001'], fails: ['5000000001', '+919000000001'] }],
  [rest.AADHAAR_REGEX, { passes: ['123412341234'], fails: ['1234 1234 1234'] }],
  [rest.PAN_REGEX, { passes: ['ABCDE1234F', 'x ABCDE1234F x'], fails: ['abcde1234f'] }],
  [rest.UPI_REGEX, { passes: ['some.one-1@okbank'], fails: ['a@bank', 'someone@bank1'] }],
  [
    rest.CREDIT_CARD_REGEX,
    {
      passes: ['4111111111111111', '4111 1111 1111 1111', '4111-1111-1111-1111'],
      fails: ['411111111111111', '41111111111111111', 'x4111111111111111'],
    },
  ],
  [
    rest.CREDIT_CARD_EXPIRY_REGEX,
    { passes: ['12/30', '01/23', '09/99'], fails: ['12/22', '13/25', '1/25', '12/2030', '00/30'] },
  ],
])('%s', (pattern, { passes, fails }) => {
  // Comparing the wrongly judged texts with an empty list makes a failure name them.
  expect(passes.filter((text) => !pattern.test(text))).toEqual([]);
  expect(fails.filter((text) => pattern.test(text))).toEqual([]);
});

// "XX12AB1234" has the right shape, so only `checkState` refuses it. That message has a capital
// "Number", the one for a wrong shape a small "number".
test.each([
  ['MH12AB1234', '', ''],
  ['DL1C1234', '', ''],
  ['XX12AB1234', '', 'Invalid Vehicle Number'],
  ['', 'Invalid Vehicle number', 'Invalid Vehicle number'],
  ['mh12ab1234', 'Invalid Vehicle number', 'Invalid Vehicle number'],
  ['MH12AB1234 ', 'Invalid Vehicle number', 'Invalid Vehicle number'],
  ['MH12ABCD1234', 'Invalid Vehicle number', 'Invalid Vehicle number'],
])('the vehicle number "%s" gets "%s", and while it is typed "%s"', (text, whole, typed) => {
  expect([vehicleNumberError(text), vehicleNumberError(text, { checkState: true })]).toEqual([whole, typed]);
});

// A pattern with the global flag would go on from `lastIndex` at the second call and miss the same
// number.
test('a text gets the same answer every time', () => {
  expect([1, 2, 3].map(() => validateCreditCard('4111111111111111'))).toEqual([true, true, true]);
});

test('long texts are refused at once', () => {
  // The closing "!" spoils a match only at the very end, when a pattern with several ways through
  // the text would go back and try them all.
  const hostile = ['a'.repeat(50_000), `a@${'a.aa'.repeat(10_000)}!`, `a.co/${'a/'.repeat(20_000)}!`];
  // The module also exports a list of passwords, which has no `test`. New patterns are included
  // without a change here.
  const all = Object.values(patterns).filter((pattern) => pattern instanceof RegExp);
  const start = performance.now();
  for (const pattern of all) hostile.forEach((text) => pattern.test(text));
  // The limit of one second is for all patterns and texts together.
  expect(performance.now() - start).toBeLessThan(1000);
});
