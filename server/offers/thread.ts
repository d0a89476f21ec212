import { randomUUID } from 'node:crypto';

import { refuse } from '../http/refusal';
import type { OfferThread, Schedule, Side, ThreadEntry, User } from '../records';
import { DAY, iso } from '../time';

/** How long an offer stands, and a price once it's agreed. */
export const OFFER_HOLDS = 2 * DAY;

export const newThread = (itemId: string, buyerId: string, sellerId: string, now: number): OfferThread => ({
  id: randomUUID(),
  itemId,
  buyerId,
  sellerId,
  openedAt: now,
  expiresAt: now + OFFER_HOLDS,
  status: 3,
  amount: 0,
  offered: 0,
  buyerSchedule: null,
  sellerSchedule: null,
  isDateConfirmed: false,
  list: [],
});

/** Whoever isn't the buyer speaks for the seller: the owner, or staff who look after a dealer. */
export const sideOf = (thread: OfferThread, user: User): Side =>
  thread.buyerId === user.email ? 'Buyer' : 'Seller';

export const takesPart = ({ buyerId, sellerId }: OfferThread, user: User) =>
  [buyerId, sellerId].includes(user.email);

export const otherSide = (side: Side): Side => (side === 'Buyer' ? 'Seller' : 'Buyer');

/** The price as one side means it: the agreed one, else what this side offers. */
export const priceFor = (side: Side, { status, amount, offered }: OfferThread) =>
  side === 'Buyer' && status === 3 ? offered : amount || offered;

const scheduleOf = { Buyer: 'buyerSchedule', Seller: 'sellerSchedule' } as const;

/** What a buyer begins a talk with. */
export interface TalkStart {
  text: string;
  /** In rupees. */
  price?: number;
  schedule?: Schedule;
}

type Content = Partial<ThreadEntry> & Pick<ThreadEntry, 'type'>;

/** Whatever one side says leaves the other side's open proposals behind: chats on both sides go by the last entry. */
export function say(thread: OfferThread, user: User, now: number, content: Content): ThreadEntry {
  const userType = sideOf(thread, user);
  if (!thread.isDateConfirmed) thread[scheduleOf[otherSide(userType)]] = null;
  if (content.type !== 'propose' && thread.status !== 1) thread.amount = 0;
  const entry = { text: '', url: '', ...content, user: user.email, userType, date: now };
  thread.list.unshift(entry);
  return entry;
}

export function proposePrice(thread: OfferThread, user: User, now: number, amount: number) {
  if (sideOf(thread, user) === 'Buyer') refuse(403, 'Only the seller names a price here');
  if (!Number.isInteger(amount) || amount <= 0) refuse(400, 'Enter a price in whole rupees');
  if (thread.status === 1 || thread.status === 4) refuse(409, 'A price has been agreed already');
  Object.assign(thread, { amount, status: 3 });
  return say(thread, user, now, { type: 'propose', text: String(amount) });
}

/** `amount` is the price that the buyer was looking at: nobody agrees to a sum never seen. */
export function answerPrice(
  thread: OfferThread,
  user: User,
  now: number,
  subType: 'accept' | 'reject',
  amount: number,
) {
  if (sideOf(thread, user) === 'Seller') refuse(403, 'Only the buyer can answer this price');
  const stands = thread.status === 3 && thread.amount > 0;
  if (!stands || thread.amount !== amount) refuse(409, 'This price no longer stands');

  const answer = { type: 'propose', text: String(amount), subType } as const;
  if (subType === 'reject') {
    Object.assign(thread, { status: 2, amount: 0 });
    return say(thread, user, now, answer);
  }
  thread.status = 1;
  thread.expiresAt = now + OFFER_HOLDS;
  return say(thread, user, now, { ...answer, timestamp: iso(thread.expiresAt) });
}

const isSameTime = (one: Schedule | null | undefined, other: Schedule) =>
  one?.date === other.date && one.time === other.time;

const verbs = { propose: 'requested', accept: 'confirmed', reject: 'rejected' };

/**
 * One side proposes a date for a test drive, or answers the other side's proposal. Nothing new is said by a proposal that
 * stands already: browsers repeat a request whose connection breaks.
 */
export function arrange(
  thread: OfferThread,
  user: User,
  now: number,
  methodType: keyof typeof verbs,
  schedule: Schedule,
) {
  const side = sideOf(thread, user);
  const pending = (of: Side) => (thread.isDateConfirmed ? null : thread[scheduleOf[of]]);
  const proposed = pending(otherSide(side));
  if (methodType === 'propose') {
    if (isSameTime(pending(side), schedule)) return undefined;
    thread.isDateConfirmed = false;
    thread[scheduleOf[side]] = schedule;
  } else {
    if (!isSameTime(proposed, schedule)) refuse(409, 'This date is no longer proposed');
    thread.isDateConfirmed = methodType === 'accept';
    // An agreed date stands on the buyer's side, whoever proposed it.
    Object.assign(thread, { buyerSchedule: thread.isDateConfirmed ? proposed : null, sellerSchedule: null });
  }
  return say(thread, user, now, {
    type: 'schedule',
    text: `${side} has ${verbs[methodType]} ${methodType === 'propose' ? 'a' : 'the'} schedule`,
    scheduleDate: schedule.date,
    scheduleTime: schedule.time,
    methodType,
    isDateConfirmed: thread.isDateConfirmed,
  });
}
