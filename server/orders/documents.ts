/*
 * Turns an order key into a plain-text PDF of an invoice or a bill of sale. The key's shape
 * decides between a service order, looked up by its id, and a car order, looked up by the car's
 * vin. Both lookups give undefined for a missing order as well as for a stranger's, so either way
 * the caller gets the same 404.
 */
import { PROCESSING_FEE } from '../../src/config/charges';
import { nameOrPhone } from '../../src/utils/names';
import { refuse } from '../http/refusal';
import { isStaff } from '../http/rules';
import type { CarOrder, User } from '../records';
import { findCar, titleOf } from '../views/cars';
import type { World } from '../world';
import { takesPart } from './service';
import { sideOf } from './parties';
import { pdfReply } from './pdf';

/** The document behind a key like "docs/TS08EA1373/order.pdf", for those who take part in the order. */
export function orderDocument(world: World, user: User, key: string): Response {
  // A car key has three parts and a service key four: "docs/serviceOrders/17/order.pdf" gives file
  // "17" and more "order.pdf".
  const [folder, owner = '', file, more] = key.split('/');
  const known =
    folder === 'docs' && owner === 'serviceOrders' && more === 'order.pdf'
      ? serviceInvoice(world, user, file ?? '')
      : folder === 'docs' && (file === 'order.pdf' || file === 'billOfSale.pdf')
        ? carDocument(world, user, owner, file)
        : undefined;
  return pdfReply(known ?? refuse(404, 'Document not found'));
}

const rupees = (amount: number) => `Rs. ${amount.toLocaleString('en-IN')}`;
/**
 * The day is that of the server's own time zone.
 */
const day = (ms: number) => new Date(ms).toDateString();

/**
 * Access is part of the search, so a former buyer gets their own older order even if the car was
 * sold again later, while staff get the latest one.
 */
function carDocument(world: World, user: User, vin: string, file: string) {
  // A vehicle may have been sold here before.
  const order = world.orders.findLast(
    (entry) => findCar(world, entry.carId)?.vin === vin && (sideOf(entry, user) || isStaff(user)),
  );
  const car = order && findCar(world, order.carId);
  if (!order || !car) return undefined;
  const seller = world.users.find(({ userId }) => userId === order.seller_id);
  const about = [`Order ${order.orderId}`, `Date: ${day(order.date)}`, `Vehicle: ${titleOf(car)}, ${vin}`];
  const buyer = [nameOrPhone(order, order.phone), order.address, order.city].filter(Boolean);
  const parties = [`Seller: ${nameOrPhone(seller, seller?.number)}`, `Buyer: ${buyer.join(', ')}`];
  return file === 'order.pdf'
    ? ['Invoice', ...about, ...parties, ...invoiceLines(order)]
    : [
        'Bill of sale',
        ...about,
        ...parties,
        `Odometer: ${order.odometer ?? '-'} km`,
        `The seller sells this vehicle to the buyer for ${rupees(order.carAmount)}.`,
        `Signed by the seller: ${order.sellerSignUrl ? 'yes' : 'not yet'}`,
        `Signed by the buyer: ${order.buyerSignUrl ? 'yes' : 'not yet'}`,
      ];
}

/**
 * The order's amount already holds car, services and fee, so the services are what is left:
 * 503,000 plus the fee, for a car of 500,000, leaves 3,000. Card charges are kept outside that
 * amount and are added for the total.
 */
const invoiceLines = ({ amount, carAmount, stripeCharges }: CarOrder) => [
  `Vehicle: ${rupees(carAmount)}`,
  `Services: ${rupees(amount - carAmount - PROCESSING_FEE)}`,
  `Platform fee: ${rupees(PROCESSING_FEE)}`,
  `Card charges: ${rupees(stripeCharges)}`,
  `Total: ${rupees(amount + stripeCharges)}`,
];

function serviceInvoice(world: World, user: User, orderId: string) {
  const order = world.serviceOrders.find((entry) => entry.orderId === orderId);
  if (!order || !(takesPart(order, user) || isStaff(user))) return undefined;
  // A service may have gone since; its name is then left blank, while the total still comes from
  // the order.
  const service = world.services.find(({ id }) => id === order.serviceId);
  return [
    'Invoice',
    `Order ${order.orderId}`,
    `Date: ${day(order.date)}`,
    `Service: ${service?.name ?? ''}`,
    `Customer: ${nameOrPhone(order, order.phone)}`,
    `Total: ${rupees(order.amount)}`,
  ];
}
