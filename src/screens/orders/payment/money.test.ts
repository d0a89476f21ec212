import { cardFee, checkoutTotal, readAmount, remainingAfter, shownAmount } from './money';

test('the total holds the car, the services and the platform fee', () => {
  expect(checkoutTotal('700000', [{ price: '1500' }, { price: 250.4 }])).toBe(701752.4);
  expect(checkoutTotal(700000, [])).toBe(700002);
});

test.each([
  { bank: '', bankApplied: false, card: '', cardApplied: false, left: 1002 },
  { bank: 1002, bankApplied: true, card: '', cardApplied: false, left: 0 },
  { bank: 0, bankApplied: false, card: 1002, cardApplied: false, left: 1002 },
  { bank: 0, bankApplied: false, card: 1002, cardApplied: true, left: 0 },
  { bank: 0, bankApplied: false, card: 400, cardApplied: true, left: 602 },
  { bank: 1002, bankApplied: true, card: 1002, cardApplied: true, left: -1002 },
  { bank: 0, bankApplied: false, card: 1.5, cardApplied: true, left: 1001 },
] as const)(
  'bank $bank (applied $bankApplied), card $card (applied $cardApplied): $left left',
  ({ bank, bankApplied, card, cardApplied, left }) => {
    const parts = {
      bankMoney: bank,
      bankMoneyApplied: bankApplied,
      cardMoney: card,
      cardMoneyApplied: cardApplied,
    };
    expect(remainingAfter(1002, parts)).toBe(left);
  },
);

test.each([
  ['', ''],
  ['abc', ''],
  ['-5', ''],
  ['0', 0],
  ['12', 12],
  [' 12x', 12],
  ['12.5', 12.5],
  ['1e2', 100],
  ['1003', 1002],
])('"%s" is read as %p', (text, amount) => expect(readAmount(text, 1002)).toBe(amount));

test('a fraction typed digit by digit stays a fraction', () => {
  let shown = '';
  for (const key of '12.05') shown = shownAmount(shown + key, readAmount(shown + key, 1002));
  expect(shown).toBe('12.05');
  expect(shownAmount('1,000', readAmount('1,000', 1002))).toBe('1');
  expect(shownAmount('12.05', 1002)).toBe('1002');
});

test.each([
  ['' as const, 0],
  [1000, 35],
  [1, 0.035],
])('a card that pays %p costs %p more', (amount, fee) => expect(cardFee(amount)).toBeCloseTo(fee, 10));
