import { mustPayEntry } from './mustPayEntry';

const me = 'me@example.com';

test.each([
  ['who has joined', { users: [me], entryAmount: '2500' }, me, false],
  ['who has not', { users: ['other@example.com'], entryAmount: '2500' }, me, true],
  ['a free event', { users: [], entryAmount: '0' }, me, false],
  ['an event without a fee', { users: [] }, me, false],
  ['a record without its users', { entryAmount: '2500' }, me, false],
  ['an event whose fee isn’t known', { users: [] }, me, false],
  ['nobody', { users: [], entryAmount: '2500' }, undefined, false],
])('%s', (_, event, email, must) => expect(mustPayEntry(event, email)).toBe(must));
