/*
 * Turns a buyer's open checkout into a car order and one service order for each chosen service.
 * The price is worked out here from the records, and the request only says how it is split between
 * bank and card. Placing the order checks neither the car nor the payment again, so purchaseOf and
 * paymentOf have to come first. The new order then takes the car off the market and closes the
 * buyer's checkouts of it.
 */
import { randomUUID } from 'node:crypto';

import { CARD_CHARGES, PROCESSING_FEE } from '../../src/config/charges';
import type { SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import type { Car, CarOrder, Checkout, ServiceOrder, User } from '../records';
import { bidStatus } from '../views/bids';
import { findCar, titleOf } from '../views/cars';
import { notifySeller, sendFrame, type World } from '../world';
import { carAmount, chosenServices, openCheckout, requireForSale } from './checkout';
import { partiesOf } from './parties';

/** How the price is paid; the parts are 0 where the two sides settle it themselves. */
type Payment = Pick<
  CarOrder,
  'bankPaymentAmount' | 'cardPaymentAmount' | 'stripeCharges' | 'cardDetails' | 'buyerAccountId'
>;

/** The car that the caller is about to buy, with their checkout of it. */
export function purchaseOf({ world, user, body }: SignedCall) {
  const car = findCar(world, body.text('carId')) ?? refuse(404, 'Car not found');
  if (car.seller_id === user.userId) refuse(403, "You can't buy your own car");
  requireForSale(world, car, user);
  // A visible car passes requireForSale for everybody, so an auction needs this check too; without
  // it a loser could buy at the listed price.
  if (car.bidsEnabled && bidStatus(world, car, user).buyEnabled !== 'Yes') {
    refuse(403, 'Only the winner of the auction can buy this car');
  }
  const checkout = openCheckout(world, user, car.carId) ?? refuse(409, 'Please start the checkout again');
  return { car, checkout };
}

/**
 * Prices are read afresh at each call. A car of 500,000 with services of 2,000 and 1,000 comes to
 * 503,000 plus the fee.
 */
export function totalOf(world: World, car: Car, checkout: Checkout, buyer: User) {
  const services = chosenServices(world, checkout).map(({ price }) => price);
  return services.reduce((sum, price) => sum + price, carAmount(world, car, buyer) + PROCESSING_FEE);
}

/** Reads the account's and the card's part, which together have to pay everything. */
export function paymentOf({ world, user, body }: SignedCall, total: number): Payment {
  const bank = body.number('bankMoney');
  const card = body.number('cardMoney');
  // Spaces and dashes go first, so "1234 5678 9012" counts as 12 digits.
  const cardNumber = body.record('cardDetails').text('cardNumber').replace(/\D/g, '');
  const account = world.bankAccounts.find(
    ({ id, userId }) => id === body.text('account') && userId === user.userId,
  );
  // The app rounds what remains to whole rupees.
  if (bank < 0 || card < 0 || Math.abs(bank + card - total) > 1) {
    refuse(409, 'The payment does not match the price. Please check it again');
  }
  if (bank > 0 && !account) refuse(400, 'Please choose one of your bank accounts');
  if (card > 0 && cardNumber.length < 12) refuse(400, 'Invalid card number');
  return {
    bankPaymentAmount: bank,
    cardPaymentAmount: card,
    stripeCharges: Math.round(card * parseFloat(CARD_CHARGES)) / 100,
    cardDetails: { cardNumber: card > 0 ? cardNumber.slice(-4) : '' },
    buyerAccountId: bank > 0 ? account?.id : undefined,
  };
}

/**
 * Orders made with this share one cardDetails object, as the spread in placeOrder copies the top
 * level only; replace that object rather than change it.
 */
export const nothingPaid: Payment = {
  bankPaymentAmount: 0,
  cardPaymentAmount: 0,
  stripeCharges: 0,
  cardDetails: { cardNumber: '' },
};

/**
 * The amounts are fixed in the order here, so later changes to prices or offers leave it alone.
 */
export function placeOrder(world: World, buyer: User, car: Car, checkout: Checkout, payment: Payment) {
  const order: CarOrder = {
    orderId: randomUUID(),
    date: world.now(),
    carId: car.carId,
    type: 'sale',
    status: 'Pending',
    seller_id: car.seller_id,
    user_email: buyer.email,
    ...buyerDetails(buyer, checkout),
    amount: totalOf(world, car, checkout, buyer),
    carAmount: carAmount(world, car, buyer),
    ...payment,
    sellerSignUrl: '',
    buyerSignUrl: '',
    isDateConfirmed: false,
  };
  world.orders.push(order);
  // These amounts are already part of the car order's amount; adding both up would count the
  // services twice.
  world.serviceOrders.push(...chosenServices(world, checkout).map((chosen) => serviceOrder(order, chosen)));
  Object.assign(car, { status: 'CAR_SALE_PENDING', visible: false });
  // Every open checkout of this buyer for this car is closed, or openCheckout would find the next
  // one.
  for (const other of world.checkouts) {
    if (other.email === buyer.email && other.carId === car.carId) other.finished = true;
  }

  const { orderId, date } = order;
  const text = `${titleOf(car)}: the handover can begin.`;
  notifySeller(world, car, 'Your vehicle is bought', text, { type: 'Order', orderId, orderDate: date });
  for (const email of partiesOf(world, order)) sendFrame(world, email, { type: 'ALL_ORDERS' });
  return { orderId, orderDate: date };
}

/** As given in the checkout, and from the account where that says nothing. */
function buyerDetails(buyer: User, { billingDetails = {} }: Checkout) {
  // An empty string counts as not given, which is why this is || and not ??.
  const given = (name: string, own = '') => billingDetails[name] || own;
  return {
    firstName: given('firstName', buyer.firstName),
    lastName: given('lastName', buyer.lastName),
    phone: given('phoneNumber', buyer.number),
    address: given('address', buyer.address),
    city: given('city', buyer.city),
    state: given('state', buyer.state),
  };
}

/**
 * Seller and buyer are both recorded, because serviceTime decides later which of them is the
 * customer. The carOrderId leads back to the sale, whose progress some service steps wait for.
 */
function serviceOrder(
  car: CarOrder,
  { service, price, serviceTime }: ReturnType<typeof chosenServices>[number],
): ServiceOrder {
  const { date, user_email, firstName, lastName, phone } = car;
  return {
    orderId: randomUUID(),
    date,
    status: 'SCHEDULE_PENDING_SERVICE',
    amount: price,
    serviceId: service.id,
    serviceTime,
    owner: car.seller_id,
    user_email,
    firstName,
    lastName,
    phone,
    serviceOwnerId: service.ownerId,
    isDateConfirmed: false,
    carOrderId: car.orderId,
  };
}
