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
  const price = { ...message, type: 'propose' as const };
  const offers = [
    { ...offer, amount: 500_000, status: 3, list: [message] },
    { ...offer, amount: 700_000, status: 3, list: [price, message] },
    { ...offer, amount: 700_000, status: 3, list: [{ ...message, type: 'sold' as const }, price] },
    { ...offer, amount: 500_000, status: 1, list: [{ ...price, subType: 'accept' as const }, price] },
    { ...offer, amount: 400_000, status: 2 },
    { ...offer, status: 3 },
  ];
  expect(offers.map((one) => isHighest(one, offers))).toEqual([true, false, false, true, false, false]);
});
