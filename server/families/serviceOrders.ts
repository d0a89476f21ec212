import { family } from '../http/family';
import { refuse } from '../http/refusal';
import { findUser, isStaff } from '../http/rules';
import type { ServiceOrder, User } from '../records';
import type { World } from '../world';

export const serviceOrdersFamily = family('Error', (_anyone, signedIn) => {
  signedIn.get('service/orders/user', ({ world, user }) =>
    world.serviceOrders
      .filter((order) => takesPart(order, user))
      .sort((one, other) => other.date - one.date)
      .map(({ orderId, date, amount, status, serviceId }) => {
        const service = world.services.find(({ id }) => id === serviceId);
        return { orderId, date, amount, status, name: service?.name, image: service?.image };
      }),
  );

  signedIn.get('service/order', ({ world, user, query }) => {
    const order = world.serviceOrders.find(
      ({ orderId, date }) => orderId === query.text('orderId') && date === query.number('date'),
    );
    if (!order) return refuse(404, 'Order not found');
    if (!takesPart(order, user) && !isStaff(user)) refuse(403, 'This order belongs to somebody else');
    const { otp, ...orderItem } = order;
    return {
      orderItem: { ...orderItem, ...(isCustomer(order, user) && { otp }) },
      serviceItem: world.services.find(({ id }) => id === order.serviceId),
      sellerData: personOf(world, order.owner),
      serviceOwnerData: personOf(world, order.serviceOwnerId),
      carOrder: carOrderOf(world, order),
    };
  });
});

/** The provider, the car's seller and its buyer. */
const takesPart = ({ serviceOwnerId, owner, user_email }: ServiceOrder, user: User) =>
  [serviceOwnerId, user_email].includes(user.email) || owner === user.userId;

/** Before and during the sale the service is for the seller, after it for the buyer. */
const isCustomer = ({ serviceTime, owner, user_email }: ServiceOrder, user: User) =>
  serviceTime === 3 ? user_email === user.email : owner === user.userId;

function personOf(world: World, name: string) {
  const { firstName, lastName, email, number } = findUser(world, name) ?? {};
  return { firstName, lastName, email, number };
}

/** Only how far the sale has come: its money and codes are none of the provider's business. */
function carOrderOf(world: World, { carOrderId }: ServiceOrder) {
  const order = world.orders.find(({ orderId }) => orderId === carOrderId);
  if (!order) return undefined;
  const { orderId, date, carId, odometer, status } = order;
  return { orderId, date, carId, odometer, status };
}
