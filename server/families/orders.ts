/*
 * Shows orders to the people involved: one order in full, a user's own list, the finished deals,
 * the state of the payment, and documents. Single orders are found with findOrder and passed to
 * mayRead before anything is shown. The lists start from ownOrders, which keeps the orders where
 * sideOf finds a side for the user. Cars, accounts and people are looked up by id for each answer.
 */
import { nameOrPhone } from '../../src/utils/names';
import { family } from '../http/family';
import { orderDocument } from '../orders/documents';
import { findOrder, mayRead, sideOf } from '../orders/parties';
import type { CarOrder, User } from '../records';
import { findCar, publicProfile, shownCar, titleOf } from '../views/cars';
import type { World } from '../world';
import { withoutOwner } from './payments';

export const orderFamily = family('error', (_anyone, signedIn) => {
  signedIn.get('buy/car', ({ world, user, query }) => {
    const order = findOrder(world, query);
    mayRead(order, user);
    const car = findCar(world, order.carId);
    const account = (accountId?: string) => {
      // An order without an account id matches none, and the account is then left undefined.
      const kept = world.bankAccounts.find(({ id }) => id === accountId);
      return kept && withoutOwner(kept);
    };
    return {
      Item: {
        order: { Item: shownOrder(world, order, user) },
        ...(car && { car: { Item: shownCar(world, car) }, seller: contactOf(world, order.seller_id) }),
        buyerAccount: account(order.buyerAccountId),
        sellerAccount: account(order.sellerAccountId),
        services: world.serviceOrders
          .filter(({ carOrderId }) => carOrderId === order.orderId)
          .map(({ serviceId, serviceTime }) => ({
            serviceType: world.services.find(({ id }) => id === serviceId)?.serviceType,
            serviceTime,
          })),
      },
    };
  });
});

export const ordersFamily = family('Error', (_anyone, signedIn) => {
  signedIn.get('buy/user', ({ world, user }) =>
    ownOrders(world, user).map(({ orderId, date, amount, status, carId }) => {
      const car = findCar(world, carId);
      // A car that is gone leaves these fields undefined, and the order is still listed.
      const { year, make, model, trim } = car?.attributes ?? {};
      const item = { year, make, model, trim, thumbnail: car?.thumbnail };
      return { orderId, date, amount, status, carId, item };
    }),
  );

  signedIn.get('payments/activity', ({ world, user }) =>
    finished(ownOrders(world, user)).map((order) => {
      const car = findCar(world, order.carId);
      const selling = sideOf(order, user) === 'seller';
      const seller = world.users.find(({ userId }) => userId === order.seller_id);
      // Each side sees the other's name and its own sum: the seller gets carAmount, the buyer the
      // order's amount. The buyer's name comes from the order itself, the seller's from the user
      // record.
      return {
        orderId: order.orderId,
        orderDate: order.date,
        type: selling ? 'selling' : 'buying',
        itemName: car && titleOf(car),
        name: selling ? nameOrPhone(order, order.phone) : nameOrPhone(seller, seller?.number),
        amount: selling ? order.carAmount : order.amount,
        thumbnail: car?.thumbnail,
      };
    }),
  );

  signedIn.get('payments/status/car', ({ world, user, query }) => {
    const order = findOrder(world, query);
    mayRead(order, user);
    // The app knows the end of a bank transfer by another word than that of a purchase with a card.
    const bankOnly = order.bankPaymentAmount > 0 && order.cardPaymentAmount === 0;
    // With 50000 by bank and 0 by card, this goes from "pending" to "success" once
    // sellerTransferDate is set; with any part paid by card it ends as "completed".
    const status = !order.sellerTransferDate ? 'pending' : bankOnly ? 'success' : 'completed';
    // A car from an auction has no handover here that its payment would wait for.
    const cardStatus = order.cardTransferStatus === 'succeeded' ? 'completed' : status;
    // One status serves both, as transferMoney sets the merchant's and the seller's date together.
    return { cardStatus, bankStatus: { merchant: status, seller: status } };
  });

  signedIn.get('download/docs/order', ({ world, user, query }) =>
    orderDocument(world, user, query.text('type')),
  );
});

const ownOrders = (world: World, user: User) =>
  world.orders.filter((order) => sideOf(order, user)).sort((one, other) => other.date - one.date);

const finished = (orders: CarOrder[]) => orders.filter(({ status }) => status === 'Completed');

/** The pickup's code is for the two sides only. */
function shownOrder(world: World, order: CarOrder, viewer: User) {
  const buyer = world.users.find(({ email }) => email === order.user_email);
  // The code is taken out first and put back only for a viewer with a side; otherwise it is
  // undefined, which JSON leaves out.
  const { otp, ...pickupData } = order.pickupData ?? {};
  // The fields after the spread replace those of the order, so pickupData has to stay below it:
  // the spread copy still contains the code.
  return {
    ...order,
    orderDate: order.date,
    image: buyer?.image,
    verified: buyer?.userVerified ?? false,
    pickupData: order.pickupData && { ...pickupData, otp: sideOf(order, viewer) ? otp : undefined },
  };
}

function contactOf(world: World, userId: string) {
  const user = world.users.find((entry) => entry.userId === userId);
  if (!user) return {};
  const { email, address, city, state, zipCode } = user;
  return { ...publicProfile(user), email, address, city, state, zipCode };
}
