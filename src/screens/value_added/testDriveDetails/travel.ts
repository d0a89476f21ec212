import type { GeoPoint } from '@/platform/position';

import type { TestDriveBooking } from '../drives/records';

export const isAtHome = ({ area }: TestDriveBooking) => Boolean(area);

/** Where the viewer has to go: the seller to the buyer's home, the buyer to the car. The other one waits. */
export function destinationOf(drive: TestDriveBooking, isSeller: boolean): GeoPoint | undefined {
  if (isAtHome(drive)) return isSeller ? drive.location : undefined;
  return (!isSeller && drive.car?.location) || undefined;
}
