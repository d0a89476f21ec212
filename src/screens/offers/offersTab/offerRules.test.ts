import { lastMessage } from './offerRules';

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
