/*
 * Lets buyers and service providers talk about a listing. The general calls come from talkCalls,
 * which is told through serviceTalks where the threads are and who sells; the handlers here add
 * the lists of both sides and a request to several providers at once. The threads are in
 * world.serviceOffers, and their itemId is the id of a service.
 */
import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { mayChange } from '../http/rules';
import { startTalk, talkCalls, type TalkKind } from '../offers/calls';
import { newestFirst, offerOnService, ownServiceOffer, serviceTalk } from '../views/offers';
import { findService } from '../views/services';

const serviceTalks: TalkKind = {
  path: 'servicesoffer',
  // Has to be read anew on each call: deleting an account puts a new array into
  // world.serviceOffers, and a kept reference would go on showing the old one.
  threads: ({ serviceOffers }) => serviceOffers,
  sellerOf: (world, serviceId) => (findService(world, serviceId) ?? refuse(404, 'Service not found')).ownerId,
  sellerProposes: false,
  shown: serviceTalk,
};

/** What several providers at once are asked. */
const REQUEST = "Hi, I'm interested in your service. Please contact me.";

export const serviceOffersFamily = family('message', (_anyone, signedIn) => {
  talkCalls(signedIn, serviceTalks);

  // A thread for which ownServiceOffer returns nothing drops out through the empty array.
  signedIn.get('servicesoffer/buyer', ({ world, user }) => ({
    Item: newestFirst(world.serviceOffers)
      .filter(({ buyerId }) => buyerId === user.email)
      .flatMap((thread) => ownServiceOffer(world, thread) ?? []),
  }));

  signedIn.get('servicesoffer/seller', ({ world, user, query }) => {
    const service = findService(world, query.text('serviceId')) ?? refuse(404, 'Service not found');
    mayChange(user, service.ownerId);
    const threads = world.serviceOffers.filter(({ itemId }) => itemId === service.id);
    return { Item: newestFirst(threads).map((thread) => offerOnService(world, thread)) };
  });

  signedIn.post('services/offer', ({ world, user, body }) => {
    // Unknown ids and the user's own services fall out silently. Of three ids, one unknown and one
    // their own, a single request remains; only when none is left does the call fail.
    const services = body
      .records('serviceIds')
      .flatMap((entry) => findService(world, entry.text('id')) ?? [])
      .filter(({ ownerId }) => ownerId !== user.email);
    if (services.length === 0) refuse(404, 'Service not found');
    for (const { id } of services) {
      // Without a thread, known is undefined, which differs from REQUEST too, so the first request
      // goes out by the same condition.
      const known = world.serviceOffers.find(
        ({ itemId, buyerId }) => itemId === id && buyerId === user.email,
      );
      // Pressed again, it says nothing new.
      if (known?.list[0]?.text !== REQUEST) startTalk(world, serviceTalks, user, id, { text: REQUEST });
    }
  });
});
