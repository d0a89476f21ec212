import { randomUUID } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import { Fields } from '../http/fields';
import { refuse } from '../http/refusal';
import { isForSale, openCheckout, requireForSale, shownCheckout } from '../orders/checkout';
import { nothingPaid, paymentOf, placeOrder, purchaseOf, totalOf } from '../orders/purchase';
import type { Checkout } from '../records';
import { purchaseTerms } from '../seeds/terms';
import { findCar } from '../views/cars';

export const checkoutFamily = family('Error', (anyone, signedIn) => {
  signedIn.get('buy/resume', (call) => {
    const { world, user, query } = call;
    if (query.text('method') === 'latest') return { Item: latest(call) };

    const own = world.checkouts.filter(({ email }) => email === user.email);
    const checkout = own.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Checkout not found');
    const car = findCar(world, checkout.carId) ?? refuse(404, 'This car is gone');
    const { vin, attributes } = car;
    return { Item: { ...shownCheckout(world, checkout, user), car: { vin, attributes } } };
  });

  signedIn.post('buy/resume', (call) => {
    const { world, user, body } = call;
    const id = body.text('id');
    const known = world.checkouts.find((checkout) => checkout.id === id);
    if (known && known.email !== user.email) refuse(403, 'This checkout belongs to somebody else');
    // A direct deal knows no checkout and sends the car's id.
    const checkout = known ?? startCheckout(call, body.text('carId') || id);
    saveStep(checkout, call);
    return checkout.id;
  });

  signedIn.post('buy/balance', ({ user, body }) => {
    const amount = body.number('cardMoney');
    if (amount <= 0) refuse(400, 'Invalid amount');
    user.wallet_balance += amount;
    return { WalletBalance: user.wallet_balance };
  });

  anyone.get('agreement/doc', ({ query }) => ({ Item: { ...purchaseTerms, id: query.text('id') } }));

  signedIn.post('agreement/doc/user', ({ body }) => {
    const docs = body.list('docs');
    if (docs.length === 0) refuse(400, 'Please sign the terms first');
    return { Item: { id: randomUUID(), docs, carId: body.text('carId'), date: body.text('date') } };
  });
});

export const purchaseFamily = family('error', (_anyone, signedIn) => {
  signedIn.post('buy/car', (call) => {
    const { world, user } = call;
    const { car, checkout } = purchaseOf(call);
    const payment = paymentOf(call, totalOf(world, car, checkout, user));
    return placeOrder(world, user, car, checkout, payment);
  });

  signedIn.post('buy/car/dealer', (call) => {
    const { world, user } = call;
    const { car, checkout } = purchaseOf(call);
    const seller = world.users.find(({ userId }) => userId === car.seller_id);
    if (seller?.role !== 'dealer') refuse(403, 'Only dealers sell directly');
    if (new Fields(checkout.agreementDocs).list('docs').length === 0) refuse(403, 'Please sign the terms');
    return { success: true, ...placeOrder(world, user, car, checkout, nothingPaid) };
  });
});

/** Takes up the buyer's open checkout of this car, if there is one: two of them could be paid twice. */
function startCheckout({ world, user }: SignedCall, carId: string): Checkout {
  const car = findCar(world, carId) ?? refuse(404, 'Car not found');
  if (car.seller_id === user.userId) refuse(403, "You can't buy your own car");
  requireForSale(world, car, user);
  const open = openCheckout(world, user, carId);
  if (open) return Object.assign(open, { createdAt: world.now(), show: true });

  const checkout: Checkout = {
    id: randomUUID(),
    email: user.email,
    carId,
    createdAt: world.now(),
    position: 0,
    selectedServices: [],
    show: true,
    finished: false,
  };
  world.checkouts.push(checkout);
  return checkout;
}

function saveStep(checkout: Checkout, { body }: SignedCall) {
  const billing = body.record('billingDetails');
  Object.assign(checkout, body.pick<Checkout>('position', 'agreementDocs', 'show'));
  if (body.has('billingDetails')) checkout.billingDetails = billing.texts(billing.names());
  if (!body.has('selectedServices')) return;
  // The client sends no time of the service back.
  checkout.selectedServices = body.list<{ id: string }>('selectedServices').map(({ id }) => {
    const known = checkout.selectedServices.find((service) => service.id === id);
    return known ?? { id, serviceTime: 1 };
  });
}

/** The purchase that the app offers to go on with. */
function latest({ world, user }: SignedCall) {
  const [newest] = world.checkouts
    .flatMap((checkout) => {
      const car = findCar(world, checkout.carId);
      const open = checkout.email === user.email && checkout.show && !checkout.finished;
      return open && car && isForSale(world, car, user) ? [{ checkout, car }] : [];
    })
    .sort((one, other) => other.checkout.createdAt - one.checkout.createdAt);
  if (!newest) return undefined;
  const { make, model, year, trim, odometer } = newest.car.attributes;
  const { thumbnail, vin, price } = newest.car;
  return {
    ...shownCheckout(world, newest.checkout, user),
    carItem: { thumbnail, make, model, year, vin, series: trim, mileage: odometer, price },
  };
}
