import { randomUUID } from 'node:crypto';

import { family, type SignedCall } from '../http/family';
import { refuse } from '../http/refusal';
import type { Car, Checkout } from '../records';
import { purchaseTerms } from '../seeds/terms';
import { highestBid } from '../views/bids';
import { findCar } from '../views/cars';
import type { World } from '../world';

export const buyFamily = family('Error', (anyone, signedIn) => {
  signedIn.get('buy/resume', ({ world, user, query }) => {
    const own = world.checkouts.filter(({ email }) => email === user.email);
    if (query.text('method') === 'latest') return { Item: latest(world, own) };

    const checkout = own.find(({ id }) => id === query.text('id')) ?? refuse(404, 'Checkout not found');
    const car = findCar(world, checkout.carId);
    return { Item: { ...checkout, car: car && { vin: car.vin, attributes: car.attributes } } };
  });

  signedIn.post('buy/resume', (call) => {
    const { world, user, body } = call;
    const id = body.text('id');
    const known = world.checkouts.find((checkout) => checkout.id === id);
    if (known && known.email !== user.email) refuse(403, 'This checkout belongs to somebody else');
    // Without a checkout of its own, a direct deal sends the car's id.
    const checkout = known ?? newCheckout(call, findCar(world, body.text('carId') || id));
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

  // Nothing can be ordered here yet.
  signedIn.get('buy/user', () => []);
  signedIn.get('service/orders/user', () => []);
  signedIn.get('payments/activity', () => []);
});

const priceOf = (world: World, car: Car) =>
  (car.bidsEnabled && highestBid(world, car.carId)?.amount) || Number(car.price.buy_now_price);

function newCheckout({ world, user, body }: SignedCall, car?: Car): Checkout {
  if (!car) return refuse(404, 'Car not found');
  if (car.seller_id === user.userId) refuse(403, "You can't buy your own car");
  if (car.attributes.sold) refuse(409, 'This car has been sold');
  const checkout: Checkout = {
    id: randomUUID(),
    email: user.email,
    carId: car.carId,
    createdAt: world.now(),
    carAmount: body.number('carAmount') || priceOf(world, car),
    position: 0,
    selectedServices: [],
    show: true,
    finished: false,
  };
  world.checkouts.push(checkout);
  return checkout;
}

function saveStep(checkout: Checkout, { body }: SignedCall) {
  Object.assign(checkout, body.pick<Checkout>('position', 'billingDetails', 'agreementDocs', 'show'));
  if (!body.has('selectedServices')) return;
  // The client sends id and price back, not the name or when the service takes place.
  checkout.selectedServices = body
    .list<Checkout['selectedServices'][number]>('selectedServices')
    .map((service) => ({ ...checkout.selectedServices.find(({ id }) => id === service.id), ...service }));
}

/** The purchase that the app offers to go on with. */
function latest(world: World, own: Checkout[]) {
  const open = own
    .filter(
      ({ show, finished, carId }) => show && !finished && findCar(world, carId)?.attributes.sold !== true,
    )
    .sort((one, other) => other.createdAt - one.createdAt)[0];
  const car = open && findCar(world, open.carId);
  if (!car) return undefined;
  const { make, model, year, trim, odometer } = car.attributes;
  const { thumbnail, vin, price } = car;
  return { ...open, carItem: { thumbnail, make, model, year, vin, series: trim, mileage: odometer, price } };
}
