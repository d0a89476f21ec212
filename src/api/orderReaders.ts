import { asIs, figure, flag, label, listOf, moment, newRecord, number, oneOf, record, text } from './fields';
import { carDetails, carListing, placeFields, profileFields } from './readers';
import type {
  BillingDetails,
  BuyResume,
  CarAttributes,
  SelectedService,
  BankAccount,
  CarOrder,
  CarOrderDetails,
  OrderPaymentStatus,
  OrderSummary,
  PaymentActivity,
  PickupSchedule,
  ServiceOrderItem,
  ServiceOrderRecord,
} from './records';
import { serviceListing } from './serviceReaders';

/** What the server tells of purchases: amounts that are no numbers would spoil every sum. */

export const schedule = record<PickupSchedule>({ date: text, time: text }, 'date', 'time');
const account = record<BankAccount>({ id: text, name: text, subtype: text, mask: text }, 'id');

const carOrder = record<CarOrder>(
  {
    orderId: text,
    date: label,
    carId: text,
    type: text,
    status: text,
    sellerTermsSign: text,
    user_email: text,
    firstName: text,
    lastName: text,
    phone: text,
    address: text,
    city: text,
    state: text,
    image: text,
    verified: flag,
    amount: number,
    carAmount: number,
    bankPaymentAmount: number,
    cardPaymentAmount: number,
    stripeCharges: number,
    cardDetails: record<NonNullable<CarOrder['cardDetails']>>({ cardNumber: text }),
    cardTransferStatus: text,
    sellerSignUrl: text,
    buyerSignUrl: text,
    isDateConfirmed: flag,
    odometer: figure,
    odometerDate: moment,
    pickupData: record<NonNullable<CarOrder['pickupData']>>({
      buyerPickupSchedule: schedule,
      sellerPickupSchedule: schedule,
      otp: label,
    }),
    merchantTransferDate: moment,
    sellerTransferDate: moment,
  },
  'orderId',
  'date',
);

export const orderDetails = record<CarOrderDetails>(
  {
    order: record<CarOrderDetails['order']>({ Item: carOrder }, 'Item'),
    car: record<NonNullable<CarOrderDetails['car']>>({ Item: carListing }, 'Item'),
    seller: record<NonNullable<CarOrderDetails['seller']>>({
      ...profileFields,
      ...placeFields,
      email: text,
    }),
    buyerAccount: account,
    sellerAccount: account,
    services: listOf(newRecord({ serviceType: text, serviceTime: number })),
  },
  'order',
);

export const orderPaymentStatus = record<OrderPaymentStatus>({
  cardStatus: text,
  bankStatus: record<NonNullable<OrderPaymentStatus['bankStatus']>>({ merchant: text, seller: text }),
});

export const orderSummary = record<OrderSummary>(
  {
    orderId: text,
    date: label,
    amount: number,
    status: text,
    carId: text,
    item: record<NonNullable<OrderSummary['item']>>({
      year: label,
      make: text,
      model: text,
      trim: text,
      thumbnail: text,
    }),
    name: text,
    image: text,
  },
  'orderId',
  'date',
);

export const paymentActivity = record<PaymentActivity>(
  {
    orderId: text,
    orderDate: label,
    type: oneOf('selling', 'buying'),
    itemName: text,
    name: text,
    amount: number,
    thumbnail: text,
  },
  'orderId',
  'orderDate',
);

const orderedService = {
  orderId: text,
  date: label,
  status: text,
  amount: number,
  serviceId: text,
  serviceTime: number,
  owner: text,
  user_email: text,
  firstName: text,
  lastName: text,
  phone: text,
  serviceOwnerId: text,
  userSchedule: schedule,
  ownerSchedule: schedule,
  isDateConfirmed: flag,
  // Only whether they are there counts.
  processingAccount: asIs<BankAccount>,
  carImages: asIs,
  otp: label,
  reportDocUrl: text,
};
const person = record<NonNullable<ServiceOrderRecord['sellerData']>>({
  firstName: text,
  lastName: text,
  email: text,
  number: text,
});

export const serviceOrder = record<ServiceOrderRecord>(
  {
    orderItem: record<ServiceOrderItem>(orderedService, 'orderId', 'date'),
    serviceItem: serviceListing,
    sellerData: person,
    serviceOwnerData: person,
    carOrder: record<NonNullable<ServiceOrderRecord['carOrder']>>({
      carId: text,
      odometer: figure,
      status: text,
    }),
  },
  'orderItem',
);

/** What a step has changed. */
export const serviceOrderChange = record<Partial<ServiceOrderItem>>(orderedService);
export const checkoutRecord = record<BuyResume>(
  {
    id: text,
    carId: text,
    createdAt: moment,
    serviceId: text,
    show: flag,
    agreementDocs: asIs,
    carItem: asIs,
    carAmount: number,
    position: number,
    billingDetails: record<BillingDetails>({
      firstName: text,
      lastName: text,
      address: text,
      city: text,
      state: text,
      phoneNumber: text,
    }),
    selectedServices: listOf(
      record<SelectedService>({ id: text, price: number, name: text, serviceTime: number }, 'id', 'price'),
    ),
    offerId: text,
    car: record<NonNullable<BuyResume['car']>>({ vin: text, attributes: record<CarAttributes>(carDetails) }),
  },
  'id',
);
