import type { CarListing, UserAccount, VehicleType } from '@/api/records';
import { carListing } from '@/api/records/car';

import { changedCar, detailsOf, firstMissing, type Details } from './details';

const thisYear = new Date().getFullYear();
const tomorrow = Date.now() + 86_400_000;
const car: CarListing = {
  carId: 'a',
  vin: 'TS09AB1234',
  attributes: {
    ...{ make: 'Hyundai', model: 'Velora', year: thisYear - 3, trim: 'SX', type: 'Sedan', owners: 1 },
    ...{ transmission: 'Manual', ownership_type: 'Owned', fuel_type: 'Petrol', exterior_color: 'Red' },
    ...{ odometerRange: { min: 42000, max: 42500 }, insurance: 'Yes', insurance_expiry_date: tomorrow },
    interior_color: 'Beige',
    arrivalDate: '2026-03-04T10:00:00.000Z',
  },
};

interface Case {
  name: string;
  change?: Partial<Details>;
  missing?: keyof Details;
  vehicleType?: VehicleType;
  role?: UserAccount['role'];
}

test.each<Case>([
  { name: 'complete' },
  { name: 'only blanks for a variant', change: { trim: ' ', fuel_type: '' }, missing: 'trim' },
  { name: 'a car without a body type', change: { type: '' }, missing: 'type' },
  { name: 'a bike without one', change: { type: '' }, vehicleType: 'bike' },
  {
    name: 'insurance has run out',
    change: { insurance_expiry_date: '2024-06-21T15:15:24Z' },
    missing: 'insurance_expiry_date',
  },
  { name: 'not insured', change: { insurance: 'No', insurance_expiry_date: '' } },
  { name: 'old, fitness unknown', change: { year: String(thisYear - 15), fitness: '' }, missing: 'fitness' },
  { name: 'old and fit', change: { year: String(thisYear - 15), fitness: 'Yes' } },
  { name: 'staff, a wrong number', change: { vin: 'XTS09AB1234' }, missing: 'vin', role: 'sales_field' },
  { name: 'staff, a chassis', change: { vin: '1HGCM82633A004352' }, role: 'sales_field' },
])('what the form lacks: $name', ({ change, missing, vehicleType, role }) => {
  expect(firstMissing({ ...detailsOf(car), ...change }, vehicleType, role)).toBe(missing);
});

test('the form starts from the listing and gives it back, with what it does not show', () => {
  const { vin, attributes } = changedCar({ ...detailsOf(car), odometer: '50000' }, car);
  expect(vin).toBe('TS09AB1234');
  expect(attributes).toMatchObject({
    ...{
      make: 'Hyundai',
      interior_color: 'Beige',
      odometer: 50000,
      odometerRange: { min: 50000, max: 50500 },
    },
    ...{ insurance_expiry_date: new Date(tomorrow).toISOString(), fitness: 'No' },
    ...{ pickupDate: null, arrivalDate: car.attributes?.arrivalDate, onlineDate: null },
  });
});

test('the date that stands for "not insured" never comes back as an expiry date', () => {
  const uninsured = changedCar({ ...detailsOf(car), insurance: 'No' }, car);
  expect(detailsOf(carListing({ ...car, ...uninsured })!).insurance_expiry_date).toBe('');
});
