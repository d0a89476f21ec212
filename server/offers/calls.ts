/*
 * Registers the calls through which a buyer and whoever answers for an item talk about it, for one
 * kind of talk at a time. A TalkKind supplies what differs, such as where threads are kept and how
 * one is shown, while the rules on prices and dates lie in ./thread, whose functions change the
 * thread in place. A request first gets its thread, from startTalk for an opening and from
 * ownThread otherwise; a change is then made, and notify comes last, so a refused change notifies
 * nobody.
 */
import type { Routes, SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import { isStaff } from '../http/rules';
import type { OfferThread, User } from '../records';
import { scheduleIn } from '../schedule';
import type { World } from '../world';
import { tellSide } from './news';
import {
  answerPrice,
  arrange,
  newThread,
  otherSide,
  proposePrice,
  say,
  sideOf,
  takesPart,
  type TalkStart,
} from './thread';

/** What differs between talks about cars and those about services. */
export interface TalkKind {
  path: 'offer' | 'servicesoffer';
  /**
   * Has to return the stored array itself, not a copy, because startTalk puts new threads into it.
   */
  threads: (world: World) => OfferThread[];
  /** The e-mail of whoever answers for the item; refuses one that this user can't talk about. */
  sellerOf: (world: World, itemId: string, user: User) => string;
  /**
   * If false, a propose falls through to the 400 for unknown changes.
   */
  sellerProposes: boolean;
  shown: (world: World, thread: OfferThread) => object;
  /** Tells whoever isn't in the chat. */
  notify?: (world: World, thread: OfferThread, sender: User, title: string) => void;
}

/** The calls that both kinds have: to begin a talk, read it, answer in it and arrange a date. */
export function talkCalls(signedIn: Routes<SignedCall>, kind: TalkKind) {
  const { path, threads, notify } = kind;

  // An unknown id gives 404 before anybody's right to it is looked at. Staff get in without taking
  // part, and sideOf then counts them on the seller's side.
  function ownThread({ world, user, query, body }: SignedCall): OfferThread {
    // The id in the address wins over one in the body, where a schedule call may put it.
    const id = query.text('id') || body.text('id');
    const thread = threads(world).find((entry) => entry.id === id) ?? refuse(404, 'Offer not found');
    if (!takesPart(thread, user) && !isStaff(user)) refuse(403, 'Only buyer and seller may see this offer');
    return thread;
  }

  signedIn.post(path, (call) => {
    const { world, user, body } = call;
    // The id in this body is the item's; the one in the reply is the talk's, which the other calls
    // need.
    const thread = startTalk(world, kind, user, body.text('id'), openingWords(call));
    notify?.(world, thread, user, body.text('type') === 'message' ? 'New question' : 'New offer');
    return { id: thread.id };
  });

  signedIn.get(path, (call) => ({ Item: kind.shown(call.world, ownThread(call)) }));

  signedIn.patch(path, (call) => {
    const { world, user, body } = call;
    const thread = ownThread(call);
    const now = world.now();
    const type = body.text('type');
    if (type === 'add') {
      if (!body.text('text') && !body.text('url')) refuse(400, 'Text Required');
      say(thread, user, now, { type: 'message', text: body.text('text'), url: body.text('url') });
      notify?.(world, thread, user, 'New message');
      return {};
    }
    if (type === 'propose' && kind.sellerProposes) {
      proposePrice(thread, user, now, body.number('amount'));
      notify?.(world, thread, user, 'New price for your offer');
      return {};
    }
    if (type === 'accept' || type === 'reject') {
      // On accept, the timestamp says until when the agreed price holds. A rejection has none, so
      // the field drops out of the JSON.
      const { timestamp } = answerPrice(thread, user, now, type, body.number('amount'));
      notify?.(world, thread, user, `Your price was ${type}ed`);
      return { status: thread.status, timestamp };
    }
    return refuse(400, 'Unknown kind of change');
  });

  signedIn.post(`${path}/schedule`, (call) => {
    const { world, user, body } = call;
    const thread = ownThread(call);
    const method =
      (['propose', 'accept', 'reject'] as const).find((name) => name === body.text('methodType')) ??
      refuse(400, 'Unknown kind of answer');
    arrange(thread, user, world.now(), method, scheduleIn(body));
    notify?.(world, thread, user, 'Test drive');
    // Read after arrange has changed the thread, so the reply shows the new state. A repeated
    // proposal gets the same reply as the first.
    const { buyerSchedule, sellerSchedule, isDateConfirmed } = thread;
    return { buyerSchedule, sellerSchedule, isDateConfirmed };
  });
}

/** Goes on with the buyer's talk about the item, or opens one: there's never a second. */
export function startTalk(
  world: World,
  { threads, sellerOf }: TalkKind,
  buyer: User,
  itemId: string,
  { text, price, schedule }: TalkStart,
): OfferThread {
  // Comes before anything is stored, so a refusal leaves no empty talk behind.
  const sellerId = sellerOf(world, itemId, buyer);
  const now = world.now();
  const known = threads(world).find((entry) => entry.itemId === itemId && entry.buyerId === buyer.email);
  const thread = known ?? newThread(itemId, buyer.email, sellerId, now);
  if (!known) threads(world).unshift(thread);
  // The check is against undefined because 0 counts as a price too. The buyer's sum goes into
  // offered; amount belongs to the price that the seller names.
  if (price !== undefined) thread.offered = price;

  // The message goes in first, so a date sent along with it ends up as the newest entry. For a
  // date that this buyer has pending already, arrange returns undefined, which the loop below
  // skips.
  const entries = [
    ...(text ? [say(thread, buyer, now, { type: 'message', text })] : []),
    ...(schedule ? [arrange(thread, buyer, now, 'propose', schedule)] : []),
  ];
  for (const entry of entries) if (entry) tellSide(world, thread, otherSide(sideOf(thread, buyer)), entry);
  return thread;
}

/** A question, a price in a fixed sentence, or a date, which may have a question with it. */
function openingWords({ body }: SignedCall): TalkStart {
  const text = body.text('text') || body.text('message');
  // Without a type, "₹2,00,000" yields "2,00,000", then "200000" and the price 200000. Something
  // like "₹1.2.3" is no number and becomes 0; with no match the price is left out altogether.
  const price = body.text('type') === '' && /₹\s*([\d,.]+)/.exec(text)?.[1]?.replaceAll(',', '');
  return {
    text,
    ...(price && { price: Number(price) || 0 }),
    ...(body.text('type') === 'schedule' && { schedule: scheduleIn(body) }),
  };
}
