/*
 * Seeds the buyer's insurance requests and one earlier registration lookup. The requests copy
 * vehicle details out of the cars passed in, so the cars have to be built first.
 */
import { mediaKey } from '../http/json';
import type { Car, InsuranceRequest, RegistrationLookup } from '../records';
import { DAY } from '../time';
import { carId, email, insuranceId } from './ids';

/** Undecided, granted and declined. */
export const insurances = (now: number, cars: Car[]): InsuranceRequest[] =>
  [undefined, true, false].map((approved, index) => {
    // The three requests are for cars 24, 25 and 5, dated 2, 10 and 18 days back. If a car is not
    // found, the plate is empty and the details are undefined.
    const car = cars.find((entry) => entry.carId === carId([24, 25, 5][index] ?? 0));
    const { year, make, model } = car?.attributes ?? {};
    return {
      id: insuranceId(index + 1),
      userEmail: email('buyer'),
      rc: mediaKey(`documents/users/9000000001/insurance/rc${index + 1}.png`),
      numberPlate: car?.vin ?? '',
      date: now - (index * 8 + 2) * DAY,
      thumbnail: car?.thumbnail,
      attributes: { year, make, model },
      ...(approved !== undefined && { approved }),
    };
  });

/** The free one of this account: the next has to be paid. */
export const lookups = (now: number): RegistrationLookup[] => [
  { userId: '1001', vin: 'TS09CD5678', date: now - 3 * DAY },
];
