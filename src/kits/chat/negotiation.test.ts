import type { ChatMessage, OfferListEntry, OfferSide, OfferThread } from '@/api/records';

import {
  canAnswerPrice,
  canAnswerSchedule,
  endsWithNotice,
  openTalk,
  priceStep,
  scheduleStep,
  withMessage,
} from './negotiation';

const date = { date: '5/9/2024', time: '17:30' };
const sent = (userType: OfferSide | undefined, content: Partial<ChatMessage>): ChatMessage => ({
  type: 'message',
  author: { id: 'somebody@example.com' },
  id: 1,
  createdAt: 1,
  userType,
  ...content,
});
const schedule = (side: OfferSide, methodType: ChatMessage['methodType'], { date: day, time } = date) =>
  sent(side, { type: 'schedule', methodType, scheduleDate: day, scheduleTime: time });

const text = (side: OfferSide) => sent(side, { text: 'hello' });
const price = (amount = '500000') => sent('Seller', { type: 'propose', text: amount });
const priceAnswer = (subType: 'accept' | 'reject') =>
  sent('Buyer', { type: 'propose', text: '500000', subType });
const sold = sent(undefined, { type: 'sold' });

const thread = (fields: Partial<OfferThread> = {}): OfferThread => ({
  id: 't1',
  carId: 'c1',
  buyerId: 'buyer@example.com',
  list: [],
  ...fields,
});
const talk = (...messages: ChatMessage[]) => messages.reduce(withMessage, openTalk(thread({ status: 3 })));

/** What both sides can do next: the buttons of the buyer's and the seller's bar, and the standing price. */
const situation = (state: ReturnType<typeof talk>) => {
  const step = ({ state: name, open }: { state?: string; open: boolean }) => name ?? (open ? 'free' : 'shut');
  return [
    step(scheduleStep(state, 'Buyer')),
    step(scheduleStep(state, 'Seller')),
    step(priceStep(state)),
    state.sellerProposeAmount,
  ].join(' ');
};

test.each([
  ['buyer@example.com', false, 'Waiting shut free '],
  ['agent@example.com', false, 'shut Waiting free '],
  ['agent@example.com', true, 'Scheduled Scheduled free '],
])('an entry of %s that says little more than a date, confirmed: %s', (user, isDateConfirmed, expected) => {
  const entry = { user, type: 'schedule', scheduleDate: date.date, scheduleTime: date.time, isDateConfirmed };
  expect(situation(openTalk(thread({ list: [entry as OfferListEntry] })))).toBe(expected);
});

test.each<[string, ChatMessage[], string]>([
  ['nothing said', [], 'free free free '],
  ['a date proposed by the buyer', [schedule('Buyer', 'propose')], 'Waiting shut free '],
  ['a date proposed by the seller', [schedule('Seller', 'propose')], 'shut Waiting free '],
  [
    'answered by another date',
    [schedule('Buyer', 'propose'), schedule('Seller', 'propose')],
    'shut Waiting free ',
  ],
  ['let pass by a text', [schedule('Buyer', 'propose'), text('Seller')], 'free free free '],
  ['followed by a text of its own side', [schedule('Buyer', 'propose'), text('Buyer')], 'Waiting shut free '],
  ['declined', [schedule('Buyer', 'propose'), schedule('Seller', 'reject')], 'free free free '],
  ['agreed', [schedule('Seller', 'propose'), schedule('Buyer', 'accept')], 'Scheduled Scheduled free '],
  ['a price', [price()], 'free free Made Offer 500000'],
  ['a price in answer to a date', [schedule('Buyer', 'propose'), price()], 'free free Made Offer 500000'],
  ['a price that was talked over', [price(), text('Buyer')], 'free free free '],
  ['a price refused', [price(), priceAnswer('reject')], 'free free free '],
  ['a price accepted', [price(), priceAnswer('accept')], 'free free Accepted 500000'],
  ['… and talked about', [price(), priceAnswer('accept'), text('Seller')], 'free free Accepted 500000'],
  ['the car sold', [schedule('Buyer', 'propose'), sold], 'Waiting shut free '],
  ['the car sold after a price', [price(), sold], 'free free Made Offer 500000'],
])('%s', (_, messages, expected) => {
  expect(situation(talk(...messages))).toBe(expected);
});

test.each<[string, Partial<OfferThread>, string]>([
  [
    'a price under a text no longer stands',
    { amount: 500000, status: 3, list: [entry('Buyer')] },
    'free free free ',
  ],
  [
    'a standing price',
    { amount: 500000, status: 3, list: [entry('Seller', price())] },
    'free free Made Offer 500000',
  ],
  [
    'an accepted price stays',
    { amount: 500000, status: '1', list: [entry('Buyer')] },
    'free free Accepted 500000',
  ],
  ['a sale is no longer bargained about', { amount: 500000, status: 4 }, 'free free Accepted 500000'],
  [
    'an open date',
    { buyerSchedule: date, list: [entry('Buyer', schedule('Buyer', 'propose'))] },
    'Waiting shut free ',
  ],
  ['an agreed date', { buyerSchedule: date, isDateConfirmed: true }, 'Scheduled Scheduled free '],
])('loaded: %s', (_, fields, expected) => {
  expect(situation(openTalk(thread(fields)))).toBe(expected);
});

function entry(userType: OfferSide, { author: _, ...content } = text(userType)) {
  return { ...content, user: 'somebody@example.com', userType, date: 1 };
}

test('a loaded talk runs from the oldest message to the newest', () => {
  const list = [3, 2, 1].map((day) => ({ ...entry('Buyer'), date: day }));
  expect(openTalk(thread({ list })).messages.map(({ createdAt }) => createdAt)).toEqual([1, 2, 3]);
});

test('a price can be answered while it is the last word and nothing is agreed', () => {
  expect(canAnswerPrice(talk(price()), 0)).toBe(true);
  expect(canAnswerPrice(talk(price(), text('Buyer')), 0)).toBe(false);
  expect(canAnswerPrice(openTalk(thread({ status: 1, list: [entry('Seller', price())] })), 0)).toBe(false);
});

test('of several dates only the one that waits can be answered, by the side that it waits for', () => {
  const later = { date: '6/9/2024', time: '09:00' };
  const first = schedule('Seller', 'propose');
  const second = schedule('Seller', 'propose', later);
  const state = talk(first, second);
  expect(canAnswerSchedule(state, 'Buyer', first)).toBe(false);
  expect(canAnswerSchedule(state, 'Buyer', second)).toBe(true);
  expect(canAnswerSchedule(state, 'Seller', second)).toBe(false);
  expect(canAnswerSchedule(withMessage(state, schedule('Buyer', 'accept', later)), 'Buyer', second)).toBe(
    false,
  );
});

test('the notice of an accepted price stands at the end only where no message tells of it', () => {
  expect(endsWithNotice(openTalk(thread({ status: 1, list: [entry('Buyer')] })))).toBe(true);
  expect(endsWithNotice(talk(price(), priceAnswer('accept')))).toBe(false);
  expect(endsWithNotice(talk(price()))).toBe(false);
});
