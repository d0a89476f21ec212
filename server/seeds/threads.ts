/*
 * Plays out short chats between buyers and sellers to produce offer threads for cars and services.
 * A row names the thread, the item, both parties and a list of steps; build opens the thread and
 * runs the steps in order, each as the account that acts and at its own time in the past. Most
 * step makers hand over to the chat functions of the offers module, so the seeded records follow
 * the same rules as live ones. The helpers return a step and do nothing until build calls it.
 */
import { answerPrice, arrange, newThread, OFFER_HOLDS, proposePrice, say } from '../offers/thread';
import type { OfferThread, Schedule, User } from '../records';
import { clockDate, DAY, HOUR } from '../time';
import { carId, email, serviceId, threadId } from './ids';

/** What happens in a talk, oldest first; the rules of the chat make the records of it. */
type Step = [hoursAgo: number, who: string, act: (thread: OfferThread, user: User, now: number) => unknown];

const says =
  (text: string): Step[2] =>
  (thread, user, now) =>
    say(thread, user, now, { type: 'message', text });

/**
 * Keeps the sum on the thread as well as in the message, since the text alone would leave offered
 * unset.
 */
const offers =
  (rupees: number): Step[2] =>
  (thread, user, now) => {
    thread.offered = rupees;
    say(thread, user, now, { type: 'message', text: `I'd like to offer ₹${rupees} for this vehical.` });
  };

const asks =
  (rupees: number): Step[2] =>
  (thread, user, now) =>
    proposePrice(thread, user, now, rupees);

/**
 * thread.amount is read when the step runs, not when the row is written, so the answer is about
 * the amount that the steps before it left on the thread. It therefore belongs after an asks step.
 */
const answers =
  (answer: 'accept' | 'reject'): Step[2] =>
  (thread, user, now) =>
    answerPrice(thread, user, now, answer, thread.amount);

const dates =
  (method: 'propose' | 'accept', schedule: Schedule): Step[2] =>
  (thread, user, now) =>
    arrange(thread, user, now, method, schedule);

/**
 * Writes the record straight into the list. It goes to the front, where build looks for it to
 * decide whether the offer may lapse.
 */
const sold: Step[2] = (thread, user, now) =>
  thread.list.unshift({ user: user.email, date: now, type: 'sold', text: '', url: '' });

/**
 * Number drops leading zeros, so 2024-03-05 becomes 5/3/2024. Passing the same arguments twice
 * gives the same schedule, which lets an accept step repeat exactly what was proposed.
 */
function inDays(now: number, days: number, time: string): Schedule {
  const [year, month, day] = clockDate(now + days * DAY)
    .split('-')
    .map(Number);
  return { date: [day, month, year].join('/'), time };
}

type Row = [no: number, item: string, buyer: string, seller: string, ...steps: Step[]];

/**
 * Steps must be listed oldest first, because the thread opens at the time of the first one;
 * without steps it opens now. Unless the newest record is a sale, the expiry is raised to at least
 * half of OFFER_HOLDS from now, so that old talks are still open, and a later expiry is left
 * alone.
 */
const build = (now: number, users: User[], rows: Row[]): OfferThread[] =>
  rows.map(([no, item, buyer, seller, ...steps]) => {
    const openedAt = now - (steps[0]?.[0] ?? 0) * HOUR;
    const thread = { ...newThread(item, email(buyer), email(seller), openedAt), id: threadId(no) };
    for (const [hoursAgo, who, act] of steps) {
      // A step whose account is not among the users is skipped, and the thread goes on with the
      // next one.
      const user = users.find((entry) => entry.email === email(who));
      if (user) act(thread, user, now - hoursAgo * HOUR);
    }
    // Only the sold car's offer has lapsed.
    if (thread.list[0]?.type !== 'sold') thread.expiresAt = Math.max(thread.expiresAt, now + OFFER_HOLDS / 2);
    return thread;
  });

/**
 * Car 2 has three threads with different buyers, numbers 2, 6 and 7, so its seller sees several
 * talks about one item.
 */
export const carThreads = (now: number, users: User[]): OfferThread[] =>
  build(now, users, [
    [1, carId(1), 'buyer', 'seller', [6, 'buyer', says('Are both keys there, and who serviced it?')]],
    [
      2,
      carId(2),
      'buyer',
      'seller',
      [30, 'buyer', offers(930000)],
      [28, 'seller', says('Thank you! The tyres are new, so I had a little more in mind.')],
      [2, 'seller', asks(960000)],
    ],
    [3, carId(3), 'buyer', 'seller', [4, 'buyer', dates('propose', inDays(now, 2, '17:30'))]],
    [
      4,
      carId(4),
      'buyer',
      'dealer',
      [40, 'buyer', offers(1100000)],
      [38, 'dealer', asks(1120000)],
      [20, 'buyer', answers('accept')],
      [19, 'buyer', dates('propose', inDays(now, 1, '11:00'))],
      [18, 'dealer', dates('accept', inDays(now, 1, '11:00'))],
    ],
    [
      5,
      carId(5),
      'buyer',
      'seller',
      [200, 'buyer', says('Is it still for sale?')],
      [198, 'seller', says('Yes, but somebody comes to see it tonight.')],
      [190, 'seller', sold],
    ],
    [6, carId(2), 'guest9000000002', 'seller', [12, 'guest9000000002', says('Is the price negotiable?')]],
    [
      7,
      carId(2),
      'dealer',
      'seller',
      [60, 'dealer', offers(820000)],
      [58, 'seller', asks(975000)],
      [50, 'dealer', answers('reject')],
    ],
  ]);

/**
 * Numbers start at 11 to stay clear of the car threads, which use 1 to 7 with the same threadId.
 */
export const serviceThreads = (now: number, users: User[]): OfferThread[] =>
  build(now, users, [
    [11, serviceId(1), 'buyer', 'provider', [9, 'buyer', says('Do you also wash at the office?')]],
    [
      12,
      serviceId(2),
      'buyer',
      'provider',
      [50, 'buyer', dates('propose', inDays(now, 3, '10:00'))],
      [48, 'provider', dates('accept', inDays(now, 3, '10:00'))],
    ],
    [
      13,
      serviceId(3),
      'buyer',
      'provider',
      [26, 'buyer', says('How much for all four wheels?')],
      [25, 'provider', asks(1800)],
    ],
  ]);
