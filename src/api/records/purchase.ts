import {
  figure,
  flag,
  knowing,
  label,
  listOf,
  moment,
  number,
  oneOf,
  record,
  text,
  type Found,
} from '../fields';
import { profileFields } from './account';
import { carListing } from './car';
import { carTitleFields, contactFields, placeFields, schedule, type Schedule } from './common';

const account = record(
  {
    id: text,
    name: text,
    subtype: text,
    /** The last digits. */
    mask: text,
  },
  'id',
);
export interface BankAccount extends Found<typeof account> {}
export const bankAccounts = listOf(account);

/** Its `date` is written as the app formats days: proposals are compared as texts. */
export type PickupSchedule = Schedule;

/** Named by `orderId` and `date` together. */
const carOrder = record(
  {
    orderId: text,
    date: label,
    carId: text,
    /** "auction" when the price is a winning bid. */
    type: text,
    status: text,
    /** The buyer. */
    user_email: text,
    firstName: text,
    lastName: text,
    phone: text,
    address: text,
    city: text,
    state: text,
    image: text,
    verified: flag,
    /** Car, services and platform fee. */
    amount: number,
    carAmount: number,
    bankPaymentAmount: number,
    cardPaymentAmount: number,
    stripeCharges: number,
    /** The last four digits. */
    cardDetails: record({ cardNumber: text }),
    cardTransferStatus: text,
    /** "" until that side has signed the bill of sale. */
    sellerSignUrl: text,
    buyerSignUrl: text,
    isDateConfirmed: flag,
    odometer: figure,
    odometerDate: moment,
    sellerTermsSign: text,
    /** Absent until somebody proposes a pickup. */
    pickupData: record({
      buyerPickupSchedule: schedule,
      sellerPickupSchedule: schedule,
      /** A code, with the zeros that it begins with. */
      otp: label,
    }),
    merchantTransferDate: moment,
    sellerTransferDate: moment,
  },
  'orderId',
  'date',
);
export interface CarOrder extends Found<typeof carOrder> {}

/** All that the order's page shows. The order is named by what it was asked for with, which it may leave out. */
export const orderDetailsOf = (name: Pick<CarOrder, 'orderId' | 'date'>) =>
  record(
    {
      order: record({ Item: knowing(name, carOrder) }, 'Item'),
      car: record({ Item: knowing({ carId: '' }, carListing) }, 'Item'),
      seller: record({ ...profileFields, ...placeFields, email: text }),
      buyerAccount: account,
      sellerAccount: account,
      services: listOf(record({ serviceType: text, serviceTime: number })),
    },
    'order',
  );
export interface CarOrderDetails extends Found<ReturnType<typeof orderDetailsOf>> {}

/** How the money of an order is getting on: "pending", "success" or "completed". */
export const orderPaymentStatus = record({
  cardStatus: text,
  bankStatus: record({ merchant: text, seller: text }),
});
export interface OrderPaymentStatus extends Found<typeof orderPaymentStatus> {}

export const orderSummary = record(
  {
    orderId: text,
    date: label,
    amount: number,
    status: text,
    carId: text,
    item: record({ ...carTitleFields, thumbnail: text }),
    name: text,
    image: text,
  },
  'orderId',
  'date',
);
export interface OrderSummary extends Found<typeof orderSummary> {}

/** A purchase or sale in the history. */
export const paymentActivity = record(
  {
    orderId: text,
    orderDate: label,
    type: oneOf('selling', 'buying'),
    itemName: text,
    /** The other side's. */
    name: text,
    amount: number,
    thumbnail: text,
  },
  'orderId',
  'orderDate',
);
export interface PaymentActivity extends Found<typeof paymentActivity> {}

/** An address that the user has kept. */
export const savedAddress = record({ ...placeFields, ...contactFields, id: text });
export interface SavedAddress extends Found<typeof savedAddress> {}
