import type { CarListing, UserAccount, VehicleType } from '@/api/records';
import { numberRules } from '@/kits/listing/vehicle';
import { digitsOnly } from '@/utils/useField';
import type { FieldRules } from '@/utils/useForm';

const inCapitals = { keeps: (text: string) => text.toUpperCase() };

/** By the names of the car's attributes, but for the vehicle's number. */
export const detailFields = {
  vin: inCapitals,
  year: { accepts: digitsOnly },
  make: {},
  model: {},
  trim: inCapitals,
  type: {},
  engine: {},
  odometer: { accepts: digitsOnly },
  transmission: {},
  owners: {},
  ownership_type: {},
  fuel_type: {},
  insurance: {},
  /** A date as text. */
  insurance_expiry_date: {},
  fitness: {},
  exterior_color: {},
} satisfies Record<string, FieldRules>;

export type Details = Record<keyof typeof detailFields, string>;

const fuels = ['Petrol', 'Diesel', 'LPG', 'CNG', 'Hybrid', 'Electric'];
const fuelsOnTwoWheels = ['Petrol', 'Electric'];

export const optionsFor = (vehicleType: VehicleType = 'car') => ({
  type: [
    ...['Compact Sedan', 'Compact SUV', 'Convertible', 'Coupe', 'Hatchback', 'Minivan'],
    ...['MUV', 'Sedan', 'Station Wagon', 'SUV', 'Truck'],
  ],
  fuel_type: vehicleType === 'car' ? fuels : fuelsOnTwoWheels,
  transmission: vehicleType === 'scooter' ? ['Automatic'] : ['Automatic', 'Manual'],
  owners: ['1', '2', '3 or more'],
  ownership_type: ['Owned', 'On Loan', 'On Lease'],
  insurance: ['Yes', 'No'],
  fitness: ['Yes', 'No'],
});

/** The server wants a date also where nothing is insured. */
const NO_INSURANCE_DATE = '2024-06-21T15:15:24.261Z';

export function detailsOf({ vin = '', attributes = {} }: CarListing): Details {
  const { insurance, insurance_expiry_date: expiry, odometerRange } = attributes;
  const held: Record<string, unknown> = {
    ...attributes,
    vin,
    odometer: odometerRange?.min,
    insurance_expiry_date: insurance === 'Yes' && expiry ? new Date(expiry).toISOString() : '',
  };
  const names = Object.keys(detailFields) as (keyof Details)[];
  return Object.fromEntries(names.map((name) => [name, String(held[name] ?? '')])) as Details;
}

/** Vehicles of 15 years need a certificate of fitness. */
export const needsFitness = ({ year }: Pick<Details, 'year'>) =>
  year !== '' && new Date().getFullYear() - Number(year) >= 15;

export const hasExpired = (date: string) => date !== '' && new Date(date) < startOfToday();
export const startOfToday = () => new Date(new Date().setHours(0, 0, 0, 0));

export function isComplete(details: Details, vehicleType: VehicleType = 'car', role?: UserAccount['role']) {
  const { insurance, insurance_expiry_date: expiry } = details;
  const needed: (keyof Details)[] = [
    ...(['odometer', 'trim', 'transmission', 'insurance', 'fuel_type'] as const),
    ...(['owners', 'ownership_type', 'exterior_color'] as const),
  ];
  if (vehicleType === 'car') needed.push('type');
  if (insurance === 'Yes') needed.push('insurance_expiry_date');
  if (needsFitness(details)) needed.push('fitness');
  if (role === 'sales_field') {
    needed.push('year', 'make', 'model');
    if (numberRules.sent(details.vin) !== '') return false;
  }
  return needed.every((name) => details[name].trim() !== '') && !(insurance === 'Yes' && hasExpired(expiry));
}

/** What is saved. Attributes that the form doesn't show go back as they were. */
export function changedCar(details: Details, { attributes = {} }: CarListing) {
  const { vin, odometer, insurance, insurance_expiry_date: expiry, fitness, ...others } = details;
  const distance = Number(odometer);
  const { pickupDate = null, arrivalDate = null, onlineDate = null } = attributes;
  return {
    vin,
    attributes: {
      ...attributes,
      ...others,
      ...{ pickupDate, arrivalDate, onlineDate },
      odometer: distance,
      odometerRange: { min: distance, max: distance + 500 },
      insurance,
      insurance_expiry_date: insurance === 'Yes' ? new Date(expiry).toISOString() : NO_INSURANCE_DATE,
      fitness: needsFitness(details) ? fitness : 'No',
    },
  };
}
