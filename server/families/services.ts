import { redeemCode, sendCode } from '../codes';
import { family, type SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { mayChange, project } from '../http/rules';
import type { ServiceListing, User } from '../records';
import { serviceFilter } from '../search/services';
import { GUEST_OWNER } from '../seeds/ids';
import { marks } from '../views/cars';
import type { World } from '../world';
import { searchReply } from './cars';
import { updateProfile } from './user';

export const servicesFamily = family('Error', (anyone, signedIn) => {
  anyone.get('vendor', ({ world, query }) => ({ Item: findService(world, query) }));

  signedIn.patch('vendor', (call) => {
    const service = findService(call.world, call.query);
    mayChange(call.user, service.ownerId);
    const change = serviceOperations[call.body.number('operation')] ?? refuse(400, 'Unknown operation');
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
    const visible = world.services.filter((service) => service.visible);
    const cut = (services: ServiceListing[]) =>
      services.map((service) => ({ _id: service.id, _source: project(service, body.list('source')) }));

    const city = body.text('city').toLowerCase();
    return {
      ...searchReply(found, body),
      ...(city && { cityResults: cut(visible.filter((service) => cityOf(service).toLowerCase() === city)) }),
      ...(body.flag('similar') && { similar: cut(visible.sort((one, other) => other.views - one.views)) }),
    };
  });

  // Reviews have no screen yet, so there are none.
  anyone.get('service/reviews', () => ({ list: [], count: 0 }));

  signedIn.get('service/claim', ({ world, query }) => {
    const service = unclaimed(world, query.text('serviceId'));
    if (!service.phoneNumber && !query.text('phone')) refuse(400, 'Enter a phone number');
    return { otpId: sendCode(world, 'claim', service.id) };
  });

  signedIn.post('service/claim', ({ world, user, body }) => {
    const service = unclaimed(world, redeemCode(world, 'claim', body.text('otpId'), body.text('code')));
    service.ownerId = user.email;
  });

  anyone.post('service/views', ({ world, query }) => {
    findService(world, query).views += 1;
  });
});

const findService = (world: World, query: Fields) =>
  world.services.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Service not found');

function unclaimed(world: World, id: string) {
  const service = world.services.find((entry) => entry.id === id) ?? refuse(404, 'Service not found');
  if (service.ownerId !== GUEST_OWNER) refuse(409, 'This service has an owner already');
  return service;
}

const cityOf = ({ locationData, city }: ServiceListing) => locationData.city ?? city;

const serviceHit = (world: World, service: ServiceListing, viewer?: User) => ({
  _id: service.id,
  _source: {
    ...service,
    wishlist: marks(world, 'wishlist', service.id, viewer),
    cart: marks(world, 'cart', service.id, viewer),
  },
});

/** What each kind of change stores; the numbers differ from those of cars. */
const serviceOperations: Record<number, (call: SignedCall) => Partial<ServiceListing>> = {
  3: ({ body }) => ({
    ...body.pick<ServiceListing>('photos', 'image'),
    status: 'SERVICE_IMAGES_UPLOADED',
  }),
  4: ({ body }) => ({ ...body.pick<ServiceListing>('videos'), status: 'SERVICE_VIDEOS_UPLOADED' }),
  5: ({ world, user, body }) => {
    updateProfile(world, user, body.record('user'));
    return {
      ...body.pick<ServiceListing>('location', 'locationData', 'additionalInfo'),
      status: 'SERVICE_REVIEW_SUBMIT',
    };
  },
};
