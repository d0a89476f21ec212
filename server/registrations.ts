import { indianStates } from '../src/utils/indianStates';
import type { CarAttributes, User } from './records';
import { knownVehicles, models } from './seeds/catalogue';
import { MINUTE } from './time';
import type { World } from './world';

type Vehicle = Pick<Partial<CarAttributes>, 'year' | 'make' | 'model' | 'fuel_type'>;

/** A number made from a text, the same each time, so that a vehicle nobody knows always has the same data. */
const seedOf = (text: string) => [...text].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) % 1e9, 7);

/** The vehicle with a number: the listed one, one that look-ups know, or a made-up one. */
export function vehicleWith(world: World, vin: string): Vehicle & { thumbnail?: string } {
  const car = world.cars.find((entry) => entry.vin === vin && entry.attributes.make);
  const known = car?.attributes ?? knownVehicles.find((vehicle) => vehicle.vin === vin) ?? madeUp(vin);
  const { year, make, model, fuel_type } = known;
  return { year, make, model, fuel_type, ...(car?.thumbnail && { thumbnail: car.thumbnail }) };
}

function madeUp(vin: string): Vehicle {
  const seed = seedOf(vin);
  const { make, model } = models[seed % models.length] ?? {};
  return { year: String(2013 + (seed % 12)), make, model, fuel_type: seed % 2 ? 'Petrol' : 'Diesel' };
}

/** What the registration office says, all of it texts. */
export function registrationOf(world: World, vin: string) {
  const { year = '2018', make = '', model = '', fuel_type = 'Petrol' } = vehicleWith(world, vin);
  const seed = seedOf(vin);
  const now = new Date(world.now()).getFullYear();
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  const day = `${twoDigits(1 + (seed % 28))}-${twoDigits(1 + (seed % 12))}`;
  const [, office = ''] = /^([A-Z]{2}\d+)/.exec(vin) ?? [];
  const state = indianStates.find(({ abbreviation }) => vin.startsWith(abbreviation))?.name;
  return {
    maker: `${make} ${model}`.toUpperCase(),
    registrationNumber: vin,
    registrationDate: `${day}-${year}`,
    registrationLocation: [office, state].filter(Boolean).join(', '),
    fuelType: fuel_type.toUpperCase(),
    pollutionNorms: Number(year) < 2020 ? 'BHARAT STAGE IV' : 'BHARAT STAGE VI',
    engineNumber: `E${seed}`,
    chassisNumber: `MA${seed}${vin.slice(-4)}`,
    insuranceDetails: `Comprehensive, policy ${seed % 1e6}`,
    insuranceUpto: `${day}-${now + 1}`,
    fitUpto: `${day}-${Math.max(Number(year) + 15, now + 1)}`,
    taxUpto: 'Lifetime',
    pollutionControlValidity: `${day}-${now + 1}`,
    status: 'ACTIVE',
  };
}

/** Whoever asks again soon, perhaps because the answer was lost, doesn't pay again. */
export const hasJustSeen = (world: World, user: User, vin: string) =>
  world.lookups.some(
    (lookup) =>
      lookup.userId === user.userId && lookup.vin === vin && lookup.date > world.now() - 10 * MINUTE,
  );

/** Gives the data and remembers who got them. */
export function lookUp(world: World, { userId }: User, vin: string) {
  world.lookups.push({ userId, vin, date: world.now() });
  return { kycResult: registrationOf(world, vin) };
}
