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

test('the highest amount carries the mark in every row that has it, whoever has named it', () => {
  const price = { ...message, type: 'propose' as const };
  const offers = [
    { ...offer, amount: 500_000, status: 2, list: [message] },
    { ...offer, amount: 700_000, status: 3, list: [price, message] },
    { ...offer, amount: 700_000, status: 3, list: [message] },
    { ...offer, status: 3 },
  ];
  expect(offers.map((one) => isHighest(one, offers))).toEqual([false, true, true, false]);
});
