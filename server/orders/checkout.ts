import { refuse } from '../http/refusal';
import { isStaff } from '../http/rules';
import type { Car, Checkout, User } from '../records';
import { bidStatus } from '../views/bids';
import { findCar } from '../views/cars';
import type { World } from '../world';

/** The talk in which this buyer and the seller have agreed on a price, as long as that holds. */
const agreedOffer = (world: World, car: Car, buyer: User) =>
  world.offers.find(
    ({ itemId, buyerId, status, expiresAt }) =>
      itemId === car.carId && buyerId === buyer.email && status === 1 && expiresAt > world.now(),
  );

/** What this buyer pays for the car today: the bid that won it, the price agreed in a talk, or the listed one. */
export function carAmount(world: World, car: Car, buyer: User) {
  const { buyEnabled, highestBid } = bidStatus(world, car, buyer);
  if (buyEnabled === 'Yes') return highestBid;
  return agreedOffer(world, car, buyer)?.amount ?? Number(car.price.buy_now_price);
}

export const hasOrder = (world: World, car: Car) => world.orders.some(({ carId }) => carId === car.carId);

/** A car is sold once: whoever has an order keeps everybody else away. */
const isTaken = (world: World, car: Car) => car.attributes.sold === true || hasOrder(world, car);

/** Off the market, a car is left to whoever has won it, and to those who look after it and try its preview. */
const isOpenTo = (world: World, car: Car, user: User) =>
  car.visible ||
  car.seller_id === user.userId ||
  isStaff(user) ||
  bidStatus(world, car, user).buyEnabled === 'Yes';

export const isForSale = (world: World, car: Car, user: User) =>
  !isTaken(world, car) && isOpenTo(world, car, user);

export function requireForSale(world: World, car: Car, user: User) {
  if (isTaken(world, car)) refuse(409, 'This car has been sold');
  if (!isOpenTo(world, car, user)) refuse(409, 'This car is not available');
}

export const isBeingSold = (world: World, car: Car) =>
  world.orders.some(({ carId, status }) => carId === car.carId && status === 'Pending');

export const openCheckout = (world: World, buyer: User, carId: string) =>
  world.checkouts.find(
    (checkout) => checkout.email === buyer.email && checkout.carId === carId && !checkout.finished,
  );

/** The chosen services as they are offered today; one that has gone is no longer part of the purchase. */
export const chosenServices = (world: World, { selectedServices }: Checkout) =>
  selectedServices.flatMap(({ id, serviceTime }) => {
    const service = world.services.find((entry) => entry.id === id);
    return service ? [{ service, price: service.price ?? 0, serviceTime }] : [];
  });

export function shownCheckout(world: World, checkout: Checkout, buyer: User) {
  const car = findCar(world, checkout.carId);
  return {
    ...checkout,
    carAmount: car && carAmount(world, car, buyer),
    offerId: car && agreedOffer(world, car, buyer)?.id,
    selectedServices: chosenServices(world, checkout).map(({ service, price, serviceTime }) => ({
      id: service.id,
      price,
      name: service.name,
      serviceTime,
    })),
  };
}
