/*
 * Serves the bargaining over cars. The calls of the conversation itself come from talkCalls, which
 * learns from carTalks where the threads are, who sells and how to show and report them. The calls
 * added here set how long an offer runs and list offers for the buyer or the seller, newest first.
 */
import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import { dataOwner, mayChange, page } from '../http/rules';
import { talkCalls, type TalkKind } from '../offers/calls';
import { notifyOther } from '../offers/news';
import { takesPart } from '../offers/thread';
import { requireForSale } from '../orders/checkout';
import { HOUR, iso } from '../time';
import { findCar } from '../views/cars';
import { carTalk, newestFirst, offerOnCar, ownOffer, receivedOffer } from '../views/offers';

const carTalks: TalkKind = {
  path: 'offer',
  threads: ({ offers }) => offers,
  sellerOf(world, carId, user) {
    const car = findCar(world, carId) ?? refuse(404, 'Car not found');
    requireForSale(world, car, user);
    // This is the seller's email, not the userId; received compares a thread's sellerId with an
    // email as well.
    return world.users.find(({ userId }) => userId === car.seller_id)?.email ?? '';
  },
  sellerProposes: true,
  shown: carTalk,
  notify(world, thread, sender, title) {
    const car = findCar(world, thread.itemId);
    if (car) notifyOther(world, thread, sender, car, title);
  },
};

export const offersFamily = family('message', (_anyone, signedIn) => {
  talkCalls(signedIn, carTalks);

  signedIn.patch('offer/time', (call) => {
    const thread =
      call.world.offers.find(({ id }) => id === call.query.text('id')) ?? refuse(404, 'Offer not found');
    mayChange(call.user, thread.sellerId);
    // Accepts "12 hours" or "1 day", but not "1 hour" or "2 days". Without a match, count is
    // undefined and the call is refused.
    const [, count, unit] = /^(\d+) (hours|day)$/i.exec(call.body.text('time')) ?? [];
    if (!count) refuse(400, 'Unknown time period');
    // Counted from now, not from the previous end: "12 hours" adds 12 × 1 × HOUR, "1 day" adds 1 ×
    // 24 × HOUR.
    thread.expiresAt = call.world.now() + Number(count) * (unit?.toLowerCase() === 'day' ? 24 : 1) * HOUR;
    return { timestamp: iso(thread.expiresAt) };
  });

  signedIn.get('offer/buyer', ({ world, user, query }) => {
    const own = newestFirst(world.offers).filter((thread) => takesPart(thread, user));
    return { Item: page(own, query).map((thread) => ownOffer(world, thread, user)) };
  });

  signedIn.get('offer/seller', (call) =>
    call.query.text('type') === 'v2' ? received(call) : onOneCar(call),
  );
});

function onOneCar(call: SignedCall) {
  const { world, user, query } = call;
  const car = findCar(world, query.text('carId')) ?? refuse(404, 'Car not found');
  mayChange(user, car.seller_id);
  const threads = world.offers.filter(({ itemId }) => itemId === car.carId);
  return { Item: newestFirst(threads).map((thread) => offerOnCar(world, thread)) };
}

function received(call: SignedCall) {
  const { world, query } = call;
  const seller = dataOwner(call, query.text('userId'));
  const status = query.number('status');
  // Both ends are inclusive, and a toDate of 0 leaves the range open. In the same way a status of
  // 0 matches every status.
  const [from, to] = [query.number('fromDate'), query.number('toDate') || Infinity];
  const threads = newestFirst(world.offers).filter(
    (thread) =>
      thread.sellerId === seller.email &&
      (!status || thread.status === status) &&
      thread.openedAt >= from &&
      thread.openedAt <= to,
  );
  // The count is taken before paging.
  return { Item: page(threads, query).map((thread) => receivedOffer(world, thread)), count: threads.length };
}
