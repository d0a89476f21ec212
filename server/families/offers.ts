import { family, type SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { dataOwner, isStaff, mayChange, page } from '../http/rules';
import { notifyOther, tellSide } from '../offers/news';
import {
  answerPrice,
  arrange,
  newThread,
  otherSide,
  proposePrice,
  readSchedule,
  say,
  sideOf,
} from '../offers/thread';
import { requireUnsold } from '../orders/checkout';
import type { Car, OfferThread } from '../records';
import { HOUR, iso } from '../time';
import { findCar } from '../views/cars';
import { offerOnCar, ownOffer, receivedOffer, shownThread } from '../views/offers';
import type { World } from '../world';

export const offersFamily = family('message', (_anyone, signedIn) => {
  signedIn.post('offer', (call) => {
    const { world, user, body } = call;
    const car = findCar(world, body.text('id')) ?? refuse(404, 'Car not found');
    requireUnsold(world, car);
    const thread = threadOn(call, car);
    const entries = openingWords(call, thread);
    if (!world.offers.includes(thread)) world.offers.unshift(thread);
    for (const entry of entries) tellSide(world, thread, otherSide(sideOf(thread, user)), entry);
    notifyOther(world, thread, user, car, body.text('type') === 'message' ? 'New question' : 'New offer');
    return { id: thread.id };
  });

  signedIn.get('offer', (call) => ({ Item: shownThread(call.world, ownThread(call), 'carId') }));

  signedIn.patch('offer', (call) => {
    const { world, user, body } = call;
    const thread = ownThread(call);
    const now = world.now();
    switch (body.text('type')) {
      case 'add':
        if (!body.text('text') && !body.text('url')) refuse(400, 'Text Required');
        say(thread, user, now, { type: 'message', text: body.text('text'), url: body.text('url') });
        tell(call, thread, 'New message');
        return {};
      case 'propose':
        proposePrice(thread, user, now, body.number('amount'));
        tell(call, thread, 'New price for your offer');
        return {};
      case 'accept':
      case 'reject': {
        const answer = body.text('type') === 'accept' ? 'accept' : 'reject';
        const { timestamp } = answerPrice(thread, user, now, answer, body.number('amount'));
        tell(call, thread, `Your price was ${answer}ed`);
        return { status: thread.status, timestamp };
      }
      default:
        return refuse(400, 'Unknown kind of change');
    }
  });

  signedIn.post('offer/schedule', (call) => {
    const { world, user, body } = call;
    const thread = ownThread(call);
    const method =
      (['propose', 'accept', 'reject'] as const).find((name) => name === body.text('methodType')) ??
      refuse(400, 'Unknown kind of answer');
    arrange(thread, user, world.now(), method, scheduleIn(body));
    tell(call, thread, 'Test drive');
    const { buyerSchedule, sellerSchedule, isDateConfirmed } = thread;
    return { buyerSchedule, sellerSchedule, isDateConfirmed };
  });

  signedIn.patch('offer/time', (call) => {
    const thread = ownThread(call);
    mayChange(call.user, thread.sellerId);
    const [, count, unit] = /^(\d+) (hours|day)$/i.exec(call.body.text('time')) ?? [];
    if (!count) refuse(400, 'Unknown time period');
    thread.expiresAt = call.world.now() + Number(count) * (unit?.toLowerCase() === 'day' ? 24 : 1) * HOUR;
    return { timestamp: iso(thread.expiresAt) };
  });

  signedIn.get('offer/buyer', ({ world, user, query }) => {
    const own = newestFirst(world.offers).filter(({ buyerId, sellerId }) =>
      [buyerId, sellerId].includes(user.email),
    );
    return { Item: page(own, query).map((thread) => ownOffer(world, thread, user)) };
  });

  signedIn.get('offer/seller', (call) =>
    call.query.text('type') === 'v2' ? received(call) : onOneCar(call),
  );

  signedIn.get('servicesoffer/buyer', ({ world, user }) => ({
    Item: newestFirst(world.serviceOffers)
      .filter(({ buyerId }) => buyerId === user.email)
      .flatMap(({ id, itemId, openedAt: date }) => {
        const service = world.services.find((entry) => entry.id === itemId);
        if (!service) return [];
        const { name, image, serviceType, price } = service;
        return [{ id, date, name, image, serviceType, price }];
      }),
  }));
});

const newestFirst = (threads: OfferThread[]) =>
  [...threads].sort((one, other) => other.openedAt - one.openedAt);

/** One talk per car and buyer, however often the car page is used. */
function threadOn({ world, user }: SignedCall, car: Car): OfferThread {
  const known = world.offers.find(({ itemId, buyerId }) => itemId === car.carId && buyerId === user.email);
  return known ?? newThread(car.carId, user.email, sellerOf(world, car), world.now());
}

const sellerOf = (world: World, car: Car) =>
  world.users.find(({ userId }) => userId === car.seller_id)?.email ?? '';

const scheduleIn = (body: Fields) => readSchedule(body.text('scheduleDate'), body.text('scheduleTime'));

/** A question, a price in a fixed sentence, or a date for a test drive, which may have a question with it. */
function openingWords({ world, user, body }: SignedCall, thread: OfferThread) {
  const now = world.now();
  const text = body.text('text') || body.text('message');
  const schedule = body.text('type') === 'schedule' && scheduleIn(body);
  const price = body.text('type') === '' && /₹\s*([\d,.]+)/.exec(text)?.[1]?.replaceAll(',', '');
  if (price) thread.offered = Number(price) || 0;
  return [
    ...(text ? [say(thread, user, now, { type: 'message', text })] : []),
    ...(schedule ? [arrange(thread, user, now, 'propose', schedule)] : []),
  ];
}

function ownThread({ world, user, query, body }: SignedCall): OfferThread {
  const id = query.text('id') || body.text('id');
  const thread = world.offers.find((entry) => entry.id === id) ?? refuse(404, 'Offer not found');
  if (![thread.buyerId, thread.sellerId].includes(user.email) && !isStaff(user)) {
    refuse(403, 'Only buyer and seller may see this offer');
  }
  return thread;
}

function tell({ world, user }: SignedCall, thread: OfferThread, title: string) {
  const car = findCar(world, thread.itemId);
  if (car) notifyOther(world, thread, user, car, title);
}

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
  const [from, to] = [query.number('fromDate'), query.number('toDate') || Infinity];
  const threads = newestFirst(world.offers).filter(
    (thread) =>
      thread.sellerId === seller.email &&
      (!status || thread.status === status) &&
      thread.openedAt >= from &&
      thread.openedAt <= to,
  );
  return { Item: page(threads, query).map((thread) => receivedOffer(world, thread)), count: threads.length };
}
