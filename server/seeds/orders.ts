/*
 * Builds the car orders and service bookings of the one buyer account, dated relative to the now
 * that is passed in. Each table row names a car or service and what differs from the defaults;
 * orders and serviceOrders spread that special part last, so it wins. Car orders are tied together
 * by position: the first row takes the first date and order id 1, and a booking names its car
 * order by that number. orders calls serviceOrders to add the bookings to the amount, while
 * serviceOrders reads just the rows, so the two do not call each other in a circle.
 */
import { CARD_CHARGES, PROCESSING_FEE } from '../../src/config/charges';
import { pickupDate } from '../../src/utils/pickupDate';
import { mediaKey } from '../http/json';
import type { Car, CarOrder, ServiceOrder, User } from '../records';
import { clockDate, DAY } from '../time';
import { providerAccount } from './bankAccounts';
import { bankAccountId, carId, email, orderId, serviceId } from './ids';
import { services } from './services';

/** A notification names the running order by it. */
export const runningOrderDate = (now: number) => now - 2 * DAY;

/**
 * Read by the position of a row in rows, so a further car order needs its date at the same place
 * here; without one it falls back to now.
 */
const days = (now: number) => [runningOrderDate(now), now - 40 * DAY, now - 70 * DAY];

/** All were bought by the same account. */
function buyerOf(users: User[]) {
  const buyer = users.find((user) => user.email === email('buyer'));
  // Without a matching user the names and address become empty strings, and the email is still
  // filled in.
  const {
    firstName = '',
    lastName = '',
    number: phone = '',
    address = '',
    city = '',
    state = '',
  } = buyer ?? {};
  return { user_email: email('buyer'), firstName, lastName, phone, address, city, state };
}

type Row = [car: number, special: (bought: number, vin: string, price: number) => Partial<CarOrder>];

const rows: Row[] = [
  // Nothing is done yet: the handover can be walked from its first step.
  [23, () => ({})],
  [24, handedOver],
  [
    25,
    (_bought, _vin, price) => ({
      type: 'auction',
      status: 'Completed',
      bankPaymentAmount: 0,
      buyerAccountId: undefined,
      cardPaymentAmount: price / 10,
      stripeCharges: (price / 10) * (parseFloat(CARD_CHARGES) / 100),
      cardDetails: { cardNumber: '4242' },
      cardTransferStatus: 'succeeded',
    }),
  ],
];

/**
 * A function declaration, because rows names it further up, where a const would not be ready yet.
 * The dates count from the purchase: for a car bought 40 days ago, the two transfers fall 38 and
 * 37 days ago and the pickup 34 days ago.
 */
function handedOver(bought: number, vin: string): Partial<CarOrder> {
  const sign = (name: string) => mediaKey(`docs/${vin}/orderSigns/${name}.png`);
  const buyerPickupSchedule = { date: pickupDate(new Date(bought + 6 * DAY)), time: '11:00' };
  return {
    status: 'Completed',
    odometer: 68650,
    odometerDate: bought + DAY,
    sellerTermsSign: sign('SellerTermsSign'),
    sellerAccountId: bankAccountId(2),
    merchantTransferDate: bought + 2 * DAY,
    sellerTransferDate: bought + 3 * DAY,
    sellerSignUrl: sign('SellerSign'),
    buyerSignUrl: sign('BuyerSign'),
    isDateConfirmed: true,
    pickupData: { buyerPickupSchedule, sellerPickupSchedule: null, signUrl: sign('pickupSign') },
  };
}

export function orders(now: number, cars: Car[], users: User[]): CarOrder[] {
  const bookings = serviceOrders(now, cars, users);
  return rows.map(([no, special], index) => {
    const car = cars.find((entry) => entry.carId === carId(no));
    const bought = days(now)[index] ?? now;
    const price = Number(car?.price.buy_now_price);
    // Starts from price plus fee and adds the bookings of this order. Order 2 has services 9, 14
    // and 10, so 1199 + 7500 + 1499 = 10198 comes on top; order 3 has none.
    const amount = bookings
      .filter((booking) => booking.carOrderId === orderId(index + 1))
      .reduce((sum, booking) => sum + booking.amount, price + PROCESSING_FEE);
    return {
      orderId: orderId(index + 1),
      date: bought,
      carId: carId(no),
      type: 'sale',
      status: 'Pending',
      seller_id: car?.seller_id ?? '',
      ...buyerOf(users),
      amount,
      carAmount: price,
      bankPaymentAmount: amount,
      buyerAccountId: bankAccountId(1),
      cardPaymentAmount: 0,
      stripeCharges: 0,
      cardDetails: { cardNumber: '' },
      sellerSignUrl: '',
      buyerSignUrl: '',
      isDateConfirmed: false,
      ...special(bought, car?.vin ?? '', price),
    };
  });
}

/**
 * Takes userId off, so that just the remaining account fields go into a booking.
 */
const { userId: _provider, ...processingAccount } = providerAccount;

/**
 * Turns year-month-day into day/month/year, for instance 2024-03-05 into 05/03/2024.
 */
const agreedOn = (ms: number) => ({
  ownerSchedule: { date: clockDate(ms).split('-').reverse().join('/'), time: '18:00' },
  isDateConfirmed: true,
});

type ServiceRow = [service: number, carOrder: number, serviceTime: number, special: Partial<ServiceOrder>];

/**
 * The second number counts car orders from 1, hence the minus one where it indexes rows and days.
 * Order 2 was bought 40 days ago, so its finished service lies two days after the purchase.
 */
const serviceRows = (now: number): ServiceRow[] => [
  [1, 1, 1, { status: 'SCHEDULE_PENDING_SERVICE' }],
  [9, 2, 3, { status: 'ORDER_SCHEDULED', processingAccount, ...agreedOn(now + DAY) }],
  [14, 2, 2, { status: 'OTP_VERIFIED', processingAccount, ...agreedOn(now) }],
  [10, 2, 1, { status: 'SERVICE_COMPLETED', processingAccount, ...agreedOn(now - 38 * DAY) }],
];

export const serviceOrders = (now: number, cars: Car[], users: User[]): ServiceOrder[] =>
  serviceRows(now).map(([no, carOrder, serviceTime, special], index) => {
    const service = services(now).find(({ id }) => id === serviceId(no));
    const car = cars.find((entry) => entry.carId === carId(rows[carOrder - 1]?.[0] ?? 0));
    const { user_email, firstName, lastName, phone } = buyerOf(users);
    return {
      orderId: orderId(11 + index),
      date: days(now)[carOrder - 1] ?? now,
      status: '',
      amount: service?.price ?? 0,
      serviceId: serviceId(no),
      serviceTime,
      owner: car?.seller_id ?? '',
      user_email,
      firstName,
      lastName,
      phone,
      serviceOwnerId: service?.ownerId ?? '',
      isDateConfirmed: false,
      carOrderId: orderId(carOrder),
      ...special,
    };
  });
