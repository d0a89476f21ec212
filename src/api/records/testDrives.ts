import type { GeoPoint } from '@/platform/position';

import type { SellerCar } from './car';

export interface TestDriveBooking {
  id?: string;
  /** E-mails. */
  buyerId?: string;
  sellerId?: string;
  scheduled: number;
  amount?: number | string;
  /** Filled for a drive from the buyer's home, "" for one at the car's place. */
  area?: string;
  houseNo?: string;
  location?: GeoPoint;
  buyer?: { number?: string };
  seller?: { number?: string };
  car?: SellerCar;
}

export interface TestDriveRow {
  _id?: string;
  /** Stands in for an absent `_id`. */
  id?: string;
  _source: Pick<TestDriveBooking, 'buyerId' | 'scheduled'>;
  car?: SellerCar;
}
