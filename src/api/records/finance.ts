import type { CarListing } from './car';
import type { CarTitle, Contact } from './common';

export interface LoanRequest
  extends
    Contact,
    Pick<
      CarListing,
      'thumbnail' | 'attributes' | 'visible' | 'price' | 'bidsEnabled' | 'bidsStartingPrice' | 'highestBid'
    > {
  id: string;
  carId: string;
  amount?: number;
  date?: number;
  /** Absent until the lender has decided. */
  eligible?: boolean;
  userEmail?: string;
  userVerified?: boolean;
  address?: string;
  city?: string;
  /** Addresses of the pictures. */
  aadharCard?: string;
  panCard?: string;
}

export interface InsuranceRequest {
  thumbnail?: string;
  attributes?: Omit<CarTitle, 'trim'>;
  numberPlate?: string;
  date?: number;
  /** Absent until it is decided. */
  approved?: boolean;
  rc?: string;
}

/** What the registration office knows about a vehicle, as texts to be shown. */
export type Registration = Partial<
  Record<
    | 'maker'
    | 'registrationNumber'
    | 'registrationDate'
    | 'registrationLocation'
    | 'fuelType'
    | 'pollutionNorms'
    | 'engineNumber'
    | 'chassisNumber'
    | 'insuranceDetails'
    | 'insuranceUpto'
    | 'fitUpto'
    | 'taxUpto'
    | 'pollutionControlValidity'
    | 'status',
    string
  >
>;

/** In place of the result the server may ask for a payment first. */
export interface RegistrationReply {
  kycResult?: Registration;
  base64Encoded?: string;
  checksum?: string;
  url?: string;
}
