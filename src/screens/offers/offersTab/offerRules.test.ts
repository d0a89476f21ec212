import { isHighest, lastMessage, testDriveStates } from './offerRules';

const offer = { id: 'o1' };
const message = { type: 'message' as const, date: 1 };

test.each([
  ['no message', undefined, ''],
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

test.each([
  ['nothing proposed', undefined, false, []],
  ['proposed by the buyer', { date: '5/3/2026', time: '10:00' }, false, ['Change Time Requests']],
  ['agreed and ahead', { date: '5/3/2026', time: '10:00' }, true, ['Test Drive Scheduled']],
  [
    'agreed and over',
    { date: '4/3/2026', time: '9:59' },
    true,
    ['Test Drive Scheduled', 'Meeting Completed'],
  ],
])('test drive: %s', (_, buyerSchedule, isDateConfirmed, states) =>
  expect(testDriveStates({ ...offer, buyerSchedule, isDateConfirmed }, new Date(2026, 2, 4, 10))).toEqual(
    states,
  ),
);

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
