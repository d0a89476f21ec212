import type { CarAttributes } from './car';

/** What somebody has told so far to get a loan limit. */
export interface LimitApplication {
  id: string;
  userId: string;
  /** The address is there; only then comes the income. */
  hasAddress: boolean;
}

export interface InsuranceRequest {
  id: string;
  userEmail: string;
  /** Picture of the registration certificate. */
  rc: string;
  numberPlate: string;
  date: number;
  /** Absent until it is decided. */
  approved?: boolean;
  thumbnail?: string;
  attributes: Pick<Partial<CarAttributes>, 'year' | 'make' | 'model'>;
}

/** A registration that somebody has looked up, free or paid. */
export interface RegistrationLookup {
  userId: string;
  vin: string;
  date: number;
}
