import { cardRules, type CardField } from './card';

const NUMBER = '4111 1111 1111 1111';

test.each<[CardField, string, typed: string, saved: string, applied: string]>([
  ['cardName', '', 'Please enter your name', 'Name is required', 'Card name is required'],
  ['cardName', 'A', '', '', ''],
  [
    'cardNumber',
    '',
    'Please enter your credit card number',
    'Card Number is required',
    'Card number is required',
  ],
  [
    'cardNumber',
    '4111 1111 1111 111',
    'Please enter a valid credit card number',
    'Invalid Card Number',
    'Invalid card number',
  ],
  ['cardNumber', NUMBER, '', '', ''],
  ['cardNumber', NUMBER, '', '', ''], // the same again: no test remembers the one before
  [
    'cardExpirationDate',
    '',
    "Please enter your credit card's expiration date",
    'Expiration Date is required',
    'Expiry date is required',
  ],
  [
    'cardExpirationDate',
    '13/30',
    "Please enter a valid credit card's expiration date",
    'Invalid Expiration Date',
    '',
  ],
  ['cardExpirationDate', '12/30', '', '', ''],
  ['cardCVC', '', "Please enter your credit card's CVC/CVV", 'CVC is required', 'CVC/CVV is required'],
  ['cardCVC', '12', "Please enter a valid credit card's CVC/CVV", '', 'CVC/CVV is invalid'],
  ['cardCVC', '123', '', '', ''],
])('%s "%s"', (field, text, typed, saved, applied) => {
  const rules = cardRules[field];
  expect([rules.typed(text), rules.saved(text), rules.applied(text)]).toEqual([typed, saved, applied]);
});

test.each([
  ['4111111111111111', NUMBER],
  ['4111-1111 x1111.1111 99', NUMBER],
  ['41111', '4111 1'],
  ['4111 ', '4111'],
  ['abc', ''],
])('a card number typed as "%s" is kept as "%s"', (typed, kept) => {
  expect(cardRules.cardNumber.keeps(typed)).toBe(kept);
});

test('what was pasted with a card number is no fault of the number', () => {
  expect(cardRules.cardNumber.typed(` ${NUMBER} visa`)).toBe('');
});

test('an expiry may be typed without its slash, and taken back', () => {
  const { keeps, typed } = cardRules.cardExpirationDate;
  expect(['1', '12', '123', '12/30', '1230', '12/', '12'].map(keeps)).toEqual([
    '1',
    '12',
    '12/3',
    '12/30',
    '12/30',
    '12/',
    '12',
  ]);
  expect(typed('1230')).toBe('');
});
