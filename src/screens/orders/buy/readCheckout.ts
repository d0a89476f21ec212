import { required } from '@/api/errors';
import type { BillingDetails, BuyResume, CarListing, SelectedService, UserAccount } from '@/api/records';
import { checkoutRecord } from '@/api/records/checkout';
import { api } from '@/api/request';
import { logEvent, ScreenNames } from '@/shell/analytics';

/** What a purchase can't do without, and the rest of the record. */
export interface SavedCheckout extends BuyResume {
  carId: string;
  carAmount: number;
  selectedServices: SelectedService[];
  car: Pick<CarListing, 'attributes'> & { vin: string };
}

export async function readCheckout(id: string): Promise<SavedCheckout> {
  const { Item } = await api.get('buy/resume', { id, method: 'get' });
  const { carId, carAmount, car, selectedServices = [], ...record } = required(checkoutRecord(Item));
  const { billingDetails, position, agreementDocs } = record;
  const read = { billingDetails, position, services: selectedServices, agreementDocs };
  void logEvent('get_resume', ScreenNames.BUYER_CAR_BILLING_DETAILS, read);
  return {
    ...record,
    selectedServices,
    carId: required(carId),
    carAmount: required(carAmount),
    car: { ...car, vin: required(car?.vin) },
  };
}

/** The steps by the numbers under which the server keeps them. */
export const SERVICES = 0;
export const VERIFICATION = 1;
export const TERMS = 2;
export const PAYMENT = 3;

/** Verified buyers have nothing to do in the second step. */
const pass = (step: number, verified: boolean) => (step === VERIFICATION && verified ? TERMS : step);

/** A saved checkout opens on the step that was saved last, to look at it again. */
export const openingStep = ({ position = SERVICES }: BuyResume, verified: boolean) =>
  pass(position, verified);
export const stepAfter = (step: number, verified: boolean) => pass(step + 1, verified);

/** As kept with the checkout, and from the account where that says nothing. */
export function billingOf({ billingDetails = {} }: BuyResume, user: UserAccount): BillingDetails {
  const { firstName, lastName, address, city, state, number: phoneNumber } = user;
  const given = Object.entries(billingDetails).filter(([, value]) => value);
  return { firstName, lastName, address, city, state, phoneNumber, ...Object.fromEntries(given) };
}
