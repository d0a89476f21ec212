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

export type Details<Value = string> = Record<keyof typeof detailFields, Value>;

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

/** The first field from the top of the form that is empty or wrong, if any. */
export function firstMissing(details: Details, vehicleType: VehicleType = 'car', role?: UserAccount['role']) {
  const isStaff = role === 'sales_field';
  const isInsured = details.insurance === 'Yes';
  const needed: (keyof Details | false)[] = [
    ...(['odometer', 'trim'] as const),
    vehicleType === 'car' && 'type',
    ...(isStaff ? (['year', 'make', 'model', 'vin'] as const) : []),
    ...(['transmission', 'owners', 'ownership_type', 'fuel_type', 'insurance'] as const),
    isInsured && 'insurance_expiry_date',
    needsFitness(details) && 'fitness',
    'exterior_color',
  ];
  const isWrong: Partial<Record<keyof Details, (text: string) => boolean>> = {
    vin: (text) => numberRules.sent(text) !== '',
    insurance_expiry_date: hasExpired,
  };
  return needed.find(
    (name): name is keyof Details =>
      name !== false && (details[name].trim() === '' || isWrong[name]?.(details[name]) === true),
  );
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
      pickupDate,
      arrivalDate,
      onlineDate,
      odometer: distance,
      odometerRange: { min: distance, max: distance + 500 },
      insurance,
      insurance_expiry_date: insurance === 'Yes' ? new Date(expiry).toISOString() : NO_INSURANCE_DATE,
      fitness: needsFitness(details) ? fitness : 'No',
    },
  };
}
