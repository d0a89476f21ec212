/*
 * Shows, edits and searches service listings, hands them to new owners and collects leads for
 * them. Handlers that need one listing get it from serviceIn or, for claims, from unclaimed; both
 * refuse an unknown id. Edits are picked by number from serviceOperations and written into the
 * stored listing. A claim takes two calls, tied together by the service id that was kept with the
 * code.
 */
import { redeemCode, sendCode } from '../codes';
import { family, type SignedCall } from '../http/family';
import { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { mayChange, project } from '../http/rules';
import { takesPart } from '../offers/thread';
import type { ServiceListing } from '../records';
import { pointOf } from '../search/geo';
import { serviceFilter } from '../search/services';
import { GUEST_OWNER } from '../seeds/ids';
import { booking, byAppointment } from '../views/offers';
import { findService, serviceHit } from '../views/services';
import type { World } from '../world';
import { mediaItems, placeIn } from './carOperations';
import { searchReply } from './cars';
import { updateProfile } from './user';

export const servicesFamily = family('Error', (anyone, signedIn) => {
  anyone.get('vendor', ({ world, user, query }) => {
    const service = serviceIn(world, query);
    // A guest has no email, so no thread matches and the reply has no offer key at all.
    const offer = world.serviceOffers.find(
      ({ itemId, buyerId }) => itemId === service.id && buyerId === user?.email,
    );
    return { Item: service, ...(offer && { offer: { id: offer.id } }) };
  });

  signedIn.patch('vendor', (call) => {
    const service = serviceIn(call.world, call.query);
    mayChange(call.user, service.ownerId);
    // The numbers 3, 4 and 5 are known, any other is refused. By then mayChange has already run.
    const change = serviceOperations[call.body.number('operation')] ?? refuse(400, 'Unknown operation');
    // Object.assign writes into the stored listing and returns it, so Item is the whole listing,
    // not just the change.
    return { Item: Object.assign(service, change(call)) };
  });

  signedIn.get('services/user', ({ world, user }) => ({
    Items: world.services.filter(({ ownerId }) => ownerId === user.email),
  }));

  anyone.get('services/categories', ({ world }) => ({ Items: world.categories }));

  anyone.post('services/search/doc', ({ world, user, body }) => {
    const found = world.services
      .filter(serviceFilter(body))
      .map((service) => serviceHit(world, service, user));
    // This second filter knows only visibility and the chosen types. The extra lists below may
    // therefore hold services that the full search left out.
    const ofTypes = serviceFilter(new Fields({ visible: true, ...body.pick('serviceTypes') }));
    // A new array, which is why the sort by views further down can't disturb world.services.
    const visible = world.services.filter(ofTypes);
    // The request itself names the fields it wants, in source.
    const cut = (services: ServiceListing[]) =>
      services.map((service) => ({ _id: service.id, _source: project(service, body.list('source')) }));

    // The whole name has to match, whatever its case; part of a name isn't enough. With no city
    // the reply has no cityResults key.
    const city = body.text('city').toLowerCase();
    return {
      ...searchReply(found, body),
      ...(city && { cityResults: cut(visible.filter((service) => service.city.toLowerCase() === city)) }),
      ...(body.flag('similar') && { similar: cut(visible.sort((one, other) => other.views - one.views)) }),
    };
  });

  // Reviews have no screen yet, so there are none.
  anyone.get('service/reviews', () => ({ list: [], count: 0 }));

  signedIn.get('service/claim', ({ world, query }) => {
    const service = unclaimed(world, query.text('serviceId'));
    // One leading 0 is dropped here and from the stored number below, so the two compare equal
    // whichever of them was written with it.
    const number = query.text('phone').replace(/^0/, '');
    // Ten digits, the first of them 6 to 9.
    if (!/^[6-9]\d{9}$/.test(number)) refuse(400, 'Enter a phone number');
    if (service.phoneNumber && service.phoneNumber.replace(/^0/, '') !== number) {
      refuse(403, 'The code goes to the number of the service only');
    }
    // The service id goes in with the code and comes back from redeemCode, so the second call
    // can't switch to another service.
    return { otpId: sendCode(world, 'claim', service.id) };
  });

  signedIn.post('service/claim', ({ world, user, body }) => {
    // Checked once more, because somebody else may have claimed the service between the sending of
    // the code and its use.
    const service = unclaimed(world, redeemCode(world, 'claim', body.text('otpId'), body.text('code')));
    Object.assign(service, { ownerId: user.email, email: user.email });
    // Each thread holds the seller's email itself. Without this step, talks begun before the claim
    // would still name the former owner.
    for (const thread of world.serviceOffers) {
      if (thread.itemId === service.id) thread.sellerId = user.email;
    }
  });

  signedIn.post('service/direct-deal', ({ world, user, body }) => {
    const { id: serviceId, ownerId } = serviceIn(world, body, 'serviceId');
    const { email, firstName, lastName, number } = user;
    const known = world.serviceLeads.some((lead) => lead.serviceId === serviceId && lead.number === number);
    // A repeated request with the same number, or one from the owner, ends quietly: no second lead
    // and no error.
    if (known || ownerId === email) return;
    // Put in front, so the owner reads the newest lead first.
    world.serviceLeads.unshift({ serviceId, date: world.now(), firstName, lastName, number });
  });

  signedIn.get('service/direct-deal', ({ world, user, query }) => {
    const service = serviceIn(world, query, 'serviceId');
    mayChange(user, service.ownerId);
    const leads = world.serviceLeads.filter(({ serviceId }) => serviceId === service.id);
    return { list: leads.map(({ serviceId: _serviceId, ...lead }) => lead) };
  });

  // Also those for cars: the agenda shows both.
  signedIn.get('services/schedule', ({ world, user }) => ({
    Items: byAppointment([...world.offers, ...world.serviceOffers])
      .filter((thread) => takesPart(thread, user))
      .flatMap((thread) => booking(world, thread) ?? []),
  }));

  anyone.post('service/views', ({ world, query }) => {
    serviceIn(world, query).views += 1;
  });
});

/**
 * The name of the id differs by call: 'id' for the listing and its views, 'serviceId' for leads.
 */
const serviceIn = (world: World, request: Fields, name = 'id') =>
  findService(world, request.text(name)) ?? refuse(404, 'Service not found');

function unclaimed(world: World, id: string) {
  const service = findService(world, id) ?? refuse(404, 'Service not found');
  // A listing is free as long as GUEST_OWNER owns it. A claim overwrites that owner, so the next
  // attempt ends in a 409.
  if (service.ownerId !== GUEST_OWNER) refuse(409, 'This service has an owner already');
  return service;
}

/** What each kind of change stores; the numbers differ from those of cars. */
const serviceOperations: Record<number, (call: SignedCall) => Partial<ServiceListing>> = {
  // Photos are replaced only when the request has them; the status is set in either case.
  3: ({ body }) => ({
    ...(body.has('photos') && { photos: mediaItems(body, 'photos') }),
    ...body.texts(['image']),
    status: 'SERVICE_IMAGES_UPLOADED',
  }),
  // There is no such condition here: what mediaItems returns replaces the stored videos.
  4: ({ body }) => ({ videos: mediaItems(body, 'videos'), status: 'SERVICE_VIDEOS_UPLOADED' }),
  // The contact data goes to the user's profile first. If updateProfile refuses, say because the
  // number is taken, the listing is still unchanged, since its fields are stored only after this
  // function returns.
  5: ({ world, user, body }) => {
    updateProfile(world, user, body.record('user'));
    const { locationData } = placeIn(body);
    // A location that was sent but gives no point becomes null, while one that wasn't sent leaves
    // the stored one alone. The parts of locationData are stored twice: on the listing itself and
    // together under their own key.
    return {
      ...(body.has('location') && { location: pointOf(body.record('location')) ?? null }),
      ...(locationData && { ...locationData, locationData }),
      ...body.texts(['additionalInfo']),
      status: 'SERVICE_REVIEW_SUBMIT',
    };
  },
};
