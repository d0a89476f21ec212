import { isStaff } from '../http/rules';
import { refuse } from '../http/refusal';
import type { Fields } from '../http/fields';
import type { CarOrder, User } from '../records';
import { findCar, titleOf } from '../views/cars';
import { notify, sendFrame, type World } from '../world';

export type Side = 'buyer' | 'seller';

export const sideOf = (order: CarOrder, user: User): Side | undefined =>
  order.user_email === user.email ? 'buyer' : order.seller_id === user.userId ? 'seller' : undefined;

/** An id and a date name an order together; requests call the id by one of two names. */
export function findOrder(world: World, request: Fields): CarOrder {
  const id = request.text('orderId') || request.text('id');
  const order = world.orders.find((entry) => entry.orderId === id && entry.date === request.number('date'));
  return order ?? refuse(404, 'Order not found');
}

export function mayRead(order: CarOrder, user: User) {
  if (!sideOf(order, user) && !isStaff(user)) refuse(403, 'This order belongs to somebody else');
}

/** The buyer's and the seller's e-mails; an account may have been deleted since. */
export const partiesOf = (world: World, { user_email, seller_id }: CarOrder) =>
  world.users
    .filter(({ email, userId }) => email === user_email || userId === seller_id)
    .map(({ email }) => email);

/** To be called once the order has changed: both sides fetch it at once. */
export function orderChanged(world: World, order: CarOrder, by?: User) {
  const { orderId, date, carId } = order;
  const car = findCar(world, carId);
  const parties = partiesOf(world, order);
  for (const email of parties) {
    if (!by || email === by.email) continue;
    notify(world, email, 'Your order moved on', car ? titleOf(car) : '', {
      type: 'Order',
      orderId,
      orderDate: date,
    });
  }
  for (const email of parties) sendFrame(world, email, { type: 'carOrder', orderId, date });
}
