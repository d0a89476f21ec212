import { figure, flag, label, listOf, moment, number, record, text, type Reader } from './fields';
import { listing } from './readers';
import type { ContactLead, InsuranceRequest, LoanRequest, Registration, RegistrationReply } from './records';

// Whatever isn't a yes is a no, once there is an answer.
const decision: Reader<boolean> = (value) =>
  value === undefined || value === null ? undefined : value === true;

/** Those who have asked for a number; the server may leave out an empty list. */
export const contactLeads = (list: unknown) =>
  listOf(record<ContactLead>({ firstName: text, lastName: text, number: text, date: moment }))(list ?? []);

export const loanRequest = record<LoanRequest>(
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
    eligible: decision,
    firstName: text,
    lastName: text,
    number: text,
    userEmail: text,
    userVerified: flag,
    address: text,
    city: text,
    aadharCard: text,
    panCard: text,
  },
  'id',
  'carId',
);

export const insuranceRequest = record<InsuranceRequest>({
  thumbnail: text,
  attributes: record<NonNullable<InsuranceRequest['attributes']>>({ year: label, make: text, model: text }),
  numberPlate: text,
  date: moment,
  approved: decision,
  rc: text,
});

export const registrationReply = record<RegistrationReply>({
  kycResult: record<Registration>({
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
  }),
  base64Encoded: text,
  checksum: text,
  url: text,
});
