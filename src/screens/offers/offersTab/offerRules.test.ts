import { isHighest, lastMessage } from './offerRules';

const offer = { id: 'o1', list: [] };
const message = { type: 'message' as const, date: 1 };

test.each([
  ['no message', [], ''],
  [
    'the newest first',
    [
      { ...message, text: 'Yes' },
      { ...message, text: 'No' },
    ],
    'Yes',
  ],
  ['25 characters', [{ ...message, text: 'a'.repeat(25) }], 'a'.repeat(25)],
  ['26 characters', [{ ...message, text: 'a'.repeat(26) }], `${'a'.repeat(25)}...`],
  ['a picture with a text', [{ ...message, text: 'Look', url: 'a.png' }], 'Attachment'],
])('last message: %s', (_, list, shown) => expect(lastMessage({ ...offer, list })).toBe(shown));

test('the highest offer is a buyer’s, not the price that the seller has named', () => {
  const offers = [
    { ...offer, amount: 500_000, status: 0 },
    { ...offer, amount: 700_000, status: 3 },
    { ...offer, amount: 500_000, status: 1 },
    { ...offer, amount: 400_000, status: 2 },
    { ...offer, status: 0 },
  ];
  expect(offers.map((one) => isHighest(one, offers))).toEqual([true, false, true, false, false]);
});
