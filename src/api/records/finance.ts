import { figure, flag, moment, number, record, text, type Found, type Reader } from '../fields';
import { listing } from './car';
import { contactFields, titleFields } from './common';

// Whatever isn't a yes is a no, `null` included, once there is an answer.
const decision: Reader<boolean> = (value) => (value === undefined ? undefined : value === true);

export const loanRequest = record(
  {
    id: text,
    carId: text,
    thumbnail: text,
    attributes: listing.attributes,
    visible: flag,
    price: listing.price,
    bidsEnabled: flag,
    bidsStartingPrice: figure,
    highestBid: listing.highestBid,
    amount: number,
    date: moment,
    /** Absent until the lender has decided. */
    eligible: decision,
    ...contactFields,
    userEmail: text,
    userVerified: flag,
    address: text,
    city: text,
    /** Addresses of the pictures. */
    aadharCard: text,
    panCard: text,
  },
  'id',
  'carId',
);
export interface LoanRequest extends Found<typeof loanRequest> {}

export const insuranceRequest = record({
  thumbnail: text,
  attributes: record(titleFields),
  numberPlate: text,
  date: moment,
  /** Absent until it is decided. */
  approved: decision,
  rc: text,
});
export interface InsuranceRequest extends Found<typeof insuranceRequest> {}

/** What the registration office knows about a vehicle, as texts to be shown. */
const registration = record({
  maker: text,
  registrationNumber: text,
  registrationDate: text,
  registrationLocation: text,
  fuelType: text,
  pollutionNorms: text,
  engineNumber: text,
  chassisNumber: text,
  insuranceDetails: text,
  insuranceUpto: text,
  fitUpto: text,
  taxUpto: text,
  pollutionControlValidity: text,
  status: text,
});
export interface Registration extends Found<typeof registration> {}

/** In place of the result the server may ask for a payment first. */
export const registrationReply = record({
  kycResult: registration,
  base64Encoded: text,
  checksum: text,
  url: text,
});
export interface RegistrationReply extends Found<typeof registrationReply> {}
