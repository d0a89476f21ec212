import { asIs, flag, listOf, moment, number, orElse, record, text, type Found } from '../fields';
import { carAttributes, carPrice } from './car';
import { titleFields } from './common';

const billingDetails = record({
  firstName: text,
  lastName: text,
  address: text,
  city: text,
  state: text,
  phoneNumber: text,
});
export interface BillingDetails extends Found<typeof billingDetails> {}

const selectedService = record(
  {
    id: text,
    price: number,
    name: text,
    /** When the service takes place, 1 to 4, counted along the sale. */
    serviceTime: number,
  },
  'id',
  'price',
);
export interface SelectedService extends Found<typeof selectedService> {}

export const agreement = record(
  {
    id: orElse(text, ''),
    name: orElse(text, ''),
    /** HTML. */
    content: text,
  },
  'content',
);
export interface Agreement extends Found<typeof agreement> {}

/** A checkout that was begun and not finished. */
export const checkoutRecord = record(
  {
    id: text,
    carId: text,
    createdAt: moment,
    carAmount: number,
    /** Set when a service is being bought, not a car. */
    serviceId: text,
    /** The step saved last, 0 to 3. */
    position: number,
    billingDetails,
    selectedServices: listOf(selectedService),
    /** What was signed: it goes back to the server as it came. */
    agreementDocs: asIs,
    offerId: text,
    /** False once the user has closed the reminder. */
    show: flag,
    /** Comes with a checkout asked for by its id. */
    car: record({ vin: text, attributes: carAttributes }),
    /** Comes with the latest checkout. */
    carItem: record({
      ...titleFields,
      thumbnail: text,
      vin: text,
      series: text,
      mileage: number,
      price: carPrice,
    }),
  },
  'id',
);
export interface BuyResume extends Found<typeof checkoutRecord> {}
