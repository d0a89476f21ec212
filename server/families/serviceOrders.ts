/*
 * Leads a service order from the proposed date to its completion. Each handler that changes an
 * order finds it with orderIn, has requireServiceStep check the named step for this user, and
 * stores the result through change. That order matters, because change writes straight into the
 * stored order. What others may see of an order is cut down by shownOrder, personOf and
 * carOrderOf.
 */
import { randomInt } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import type { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { findUser, isStaff } from '../http/rules';
import {
  isCustomer,
  isTransport,
  requireServiceStep,
  serviceOrderChanged,
  takesPart,
} from '../orders/service';
import type { ServiceOrder, User } from '../records';
import { scheduleIn, withTwoDigits } from '../schedule';
import { findService } from '../views/services';
import type { World } from '../world';
import { withoutOwner } from './payments';

export const serviceOrdersFamily = family('Error', (_anyone, signedIn) => {
  // The filter has made a new array, so sorting leaves world.serviceOrders as it is.
  signedIn.get('service/orders/user', ({ world, user }) =>
    world.serviceOrders
      .filter((order) => takesPart(order, user))
      .sort((one, other) => other.date - one.date)
      .map(({ orderId, date, amount, status, serviceId }) => {
        // The listing may be gone while the order remains; name and image are undefined then.
        const service = findService(world, serviceId);
        return { orderId, date, amount, status, name: service?.name, image: service?.image };
      }),
  );

  signedIn.get('service/order', ({ world, user, query }) => {
    const order = orderIn(world, query);
    // Staff may open an order they take no part in, but shownOrder still keeps the code from them
    // unless isCustomer holds.
    if (!takesPart(order, user) && !isStaff(user)) refuse(403, 'This order belongs to somebody else');
    return {
      orderItem: shownOrder(order, user),
      serviceItem: findService(world, order.serviceId),
      sellerData: personOf(world, order.owner),
      serviceOwnerData: personOf(world, order.serviceOwnerId),
      carOrder: carOrderOf(world, order),
    };
  });

  signedIn.post('buy/schedule', (call) => {
    const { world, user, body } = call;
    const order = orderIn(world, body);
    // Type 1 is the provider's answer: it stores ownerSchedule, confirms the date and moves the
    // status. With any other value the call is a proposal, which stores userSchedule and leaves
    // the status alone.
    const isAnswer = body.number('type') === 1;
    requireServiceStep(world, order, user, isAnswer ? 'appointment' : 'proposal');
    const schedule = withTwoDigits(scheduleIn(body));
    return change(
      world,
      order,
      isAnswer
        ? { ownerSchedule: schedule, isDateConfirmed: true, status: 'ORDER_SCHEDULED' }
        : { userSchedule: schedule },
    );
  });

  signedIn.post('service/order/bank', ({ world, user, body }) => {
    const order = orderIn(world, body);
    requireServiceStep(world, order, user, 'account');
    const chosen = body.record('processingAccount').text('id');
    // Both conditions are needed: the id of somebody else's account is refused just like an
    // unknown one.
    const account = world.bankAccounts.find(({ id, userId }) => id === chosen && userId === user.userId);
    if (!account) return refuse(400, 'Please choose one of your bank accounts');
    change(world, order, { processingAccount: withoutOwner(account) });
  });

  signedIn.get('service/order/otp', ({ world, user, query }) => {
    const order = orderIn(world, query);
    requireServiceStep(world, order, user, 'code');
    // The upper bound of randomInt is excluded, so the code lies between 100000 and 999999 and has
    // six digits. A new code overwrites the one before. As change returns the fields it was given,
    // the caller gets the code in the reply.
    return change(world, order, { otp: randomInt(100000, 1000000), status: 'OTP_GENERATED' });
  });

  signedIn.post('service/order/otp', ({ world, user, body }) => {
    const order = orderIn(world, body);
    requireServiceStep(world, order, user, 'codeCheck');
    // The code is stored as a number and compared strictly, so it has to be read as a number here;
    // a text would never match.
    if (order.otp !== body.number('otp')) refuse(400, 'Wrong verification code');
    change(world, order, { status: 'OTP_VERIFIED' });
  });

  signedIn.post('service/order/images', ({ world, user, body }) => {
    const order = orderIn(world, body);
    requireServiceStep(world, order, user, 'carImages');
    // Filtering comes before counting: [5, 'a'] is stored as ['a'], while [5] counts as no picture
    // and is refused.
    const carImages = body.list<unknown>('carImages').filter((address) => typeof address === 'string');
    if (carImages.length === 0) refuse(400, 'Please add a picture of the car');
    change(world, order, { carImages, status: 'SERVICE_TRANSPORTATION_CAR_IMAGES_ADDED' });
  });

  signedIn.post('service/order/sign', (call) => {
    const { world, user, body } = call;
    const order = orderIn(world, body);
    requireServiceStep(world, order, user, 'sign');
    // The signature completes an ordinary service, whereas a transport still waits for its
    // delivery to be confirmed. Both required calls run before change does, so a missing field
    // leaves the order untouched.
    const { status } = change(world, order, {
      signUrl: required(call, 'signUrl'),
      sellerNotes: required(call, 'sellerNotes'),
      status: isTransport(world, order) ? 'SERVICE_TRANSPORTATION_DELIVERY_PENDING' : 'SERVICE_COMPLETED',
    });
    return { status };
  });

  signedIn.post('service/order/verification', (call) => {
    const { world, user, body } = call;
    const order = orderIn(world, body);
    requireServiceStep(world, order, user, 'delivery');
    // Collected before anything is stored, so a missing part changes nothing. Inside delivery,
    // signUrl is the signature at the handover; the order's own signUrl from the sign step stays
    // beside it.
    const delivery = {
      licenseUrl: required(call, 'licenseUrl'),
      signUrl: required(call, 'deliverySignUrl'),
      imageUrl: required(call, 'deliveryImageUrl'),
    };
    change(world, order, { delivery, status: 'SERVICE_COMPLETED' });
  });

  signedIn.post('service/order/report', (call) => {
    const { world, user, body } = call;
    const order = orderIn(world, body);
    requireServiceStep(world, order, user, 'report');
    // The report only adds its document and doesn't move the status.
    change(world, order, { reportDocUrl: required(call, 'reportDoc') });
  });
});

/** An id and a date name an order together; requests call both by one of two names. */
function orderIn(world: World, request: Fields): ServiceOrder {
  // An empty text or a date of 0 falls through to the second name.
  const id = request.text('orderId') || request.text('id');
  const date = request.number('orderDate') || request.number('date');
  // Both have to match; an id with the wrong date finds nothing and ends in the same 404 as an
  // unknown id.
  const order = world.serviceOrders.find((entry) => entry.orderId === id && entry.date === date);
  return order ?? refuse(404, 'Order not found');
}

/**
 * An empty text counts as missing. Since refuse doesn't return, callers can use the result as a
 * filled text.
 */
const required = ({ body }: SignedCall, name: string) => body.text(name) || refuse(400, `Missing ${name}`);

/**
 * Stores the fields in the order itself and calls serviceOrderChanged afterwards, so that it sees
 * the new values. Only the given fields come back, not the order, which keeps the rest of it out
 * of replies that pass the result on.
 */
function change<T extends Partial<ServiceOrder>>(world: World, order: ServiceOrder, fields: T): T {
  Object.assign(order, fields);
  serviceOrderChanged(world, order);
  return fields;
}

/** The code is the customer's, and the buyer's licence nobody's who only takes part. */
function shownOrder({ otp, delivery: _delivery, ...order }: ServiceOrder, viewer: User) {
  // Spreading false adds nothing, so for other viewers the otp key is absent. The delivery is
  // taken out for everybody, the customer included.
  return { ...order, ...(isCustomer(order, viewer) && { otp }) };
}

function personOf(world: World, name: string) {
  // For an unknown person the empty object yields four undefined fields instead of an error.
  // Naming the four keeps the rest of the account out of the reply.
  const { firstName, lastName, email, number } = findUser(world, name) ?? {};
  return { firstName, lastName, email, number };
}

/** Only how far the sale has come: its money and codes are none of the provider's business. */
function carOrderOf(world: World, { carOrderId }: ServiceOrder) {
  const order = world.orders.find(({ orderId }) => orderId === carOrderId);
  // A service order without a matching car order is shown without one; that isn't an error.
  if (!order) return undefined;
  const { orderId, date, carId, odometer, status } = order;
  return { orderId, date, carId, odometer, status };
}
