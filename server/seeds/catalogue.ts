/*
 * Turns a compact table of vehicle models into seed data. Each row becomes a model with its trims
 * as a list, and the known vehicles take their body and engine from those same models, so both are
 * written down only once. The models are built while the module loads and have to come before the
 * known vehicles, which search them at that moment. The equipment list is made anew on each call:
 * the feature groups are flattened into one numbered run, so with 5 fitted the four Safety names
 * and the air conditioning are ticked.
 */
import type { Equipment, KnownVehicle, VehicleType } from '../records';

/**
 * Make and model together are unique in the table, even across cars, bikes and scooters. The
 * look-up in `known` depends on that.
 */
export interface Model {
  vehicleType: VehicleType;
  make: string;
  model: string;
  /**
   * Ends up as the `type` of a known vehicle, which therefore reads 'Sedan' where `vehicleType`
   * reads 'car'.
   */
  body: string;
  /**
   * Free text including the unit: cc in nearly all rows, but kW in the last one, so it can't be
   * compared as a number.
   */
  engine: string;
  versions: string[];
}

/**
 * The trims share one string, parted by single spaces. A trim of two words needs a hyphen:
 * 'Single-Cab Double-Cab' gives two trims, while spaces alone would give four.
 */
type Row = [VehicleType, make: string, model: string, body: string, engine: string, versions: string];

// prettier-ignore
const rows: Row[] = [
  ['car', 'Maruti',     'Sparo',      'Hatchback',     '1197 cc', 'LXi VXi ZXi'],
  ['car', 'Maruti',     'Zenia',      'Compact Sedan', '1462 cc', 'Sigma Delta Alpha'],
  ['car', 'Maruti',     'Vistaro',    'Compact SUV',   '1462 cc', 'LXi VXi ZXi'],
  ['car', 'Hyundai',    'Nira',       'Hatchback',     '1197 cc', 'Era Magna Asta'],
  ['car', 'Hyundai',    'Velora',     'Sedan',         '1497 cc', 'E S SX'],
  ['car', 'Hyundai',    'Tarano',     'SUV',           '1493 cc', 'EX SX Knight'],
  ['car', 'Tata',       'Vindhya',      'Compact SUV',   '1497 cc', 'XE XM XZ+'],
  ['car', 'Tata',       'Tarang',     'Hatchback',     '1199 cc', 'XE XT XZ'],
  ['car', 'Tata',       'Himgiri',    'SUV',           '1956 cc', 'Smart Pure Fearless'],
  ['car', 'Kia',        'Solis',      'SUV',           '1497 cc', 'HTE HTX GTX'],
  ['car', 'Kia',        'Caravel',    'Van',           '2199 cc', 'Premium Prestige Limousine'],
  ['car', 'Kia',        'Pico',       'Hatchback',     '1198 cc', 'HTE HTK HTX'],
  ['car', 'BMW',        'Luxa',       'Limousine',     '2998 cc', 'Classic Signature'],
  ['car', 'BMW',        'Strada',     'SUV',           '1995 cc', 'xLine M-Sport'],
  ['car', 'BMW',        'Cabrio',     'Convertible',   '1998 cc', 'Luxury M-Sport'],
  ['car', 'Toyota',     'Innara',     'MUV',           '2393 cc', 'G V Z'],
  ['car', 'Toyota',     'Etira',      'Sedan',         '1496 cc', 'G V VX'],
  ['car', 'Toyota',     'Landstar',   'Pickup',        '2755 cc', 'Standard High'],
  ['car', 'Audi',       'Aventa',     'Sedan',         '1984 cc', 'Premium Technology'],
  ['car', 'Audi',       'Quadra',     'SUV',           '1984 cc', 'Premium Technology'],
  ['car', 'Audi',       'Spyro',      'Roadster',      '1984 cc', 'Quattro Competition'],
  ['car', 'Honda',      'Cirrus',     'Sedan',         '1498 cc', 'SV VX ZX'],
  ['car', 'Honda',      'Jasmin',     'Hatchback',     '1199 cc', 'S V VX'],
  ['car', 'Honda',      'Corso',      'Coupe',         '1799 cc', 'V ZX'],
  ['car', 'Ford',       'Fiesto',     'Hatchback',     '1498 cc', 'Ambiente Trend Titanium'],
  ['car', 'Ford',       'Endura',     'SUV',           '1996 cc', 'Trend Titanium'],
  ['car', 'Ford',       'Haulmaster', 'Truck',         '2523 cc', 'Single-Cab Double-Cab'],
  ['car', 'Skoda',      'Octara',     'Sedan',         '1498 cc', 'Active Ambition Style'],
  ['car', 'Skoda',      'Kodara',     'SUV',           '1984 cc', 'Active Style'],
  ['car', 'Skoda',      'Superna',    'Wagon',         '1798 cc', 'Ambition Style'],
  ['car', 'Volkswagen', 'Polara',     'Hatchback',     '999 cc',  'Trendline Comfortline Highline'],
  ['car', 'Volkswagen', 'Ventra',     'Sedan',         '1598 cc', 'Trendline Comfortline Highline'],
  ['car', 'Volkswagen', 'Tigara',     'SUV',           '1498 cc', 'Comfortline GT'],
  ['car', 'Nissan',     'Magnus',     'Compact SUV',   '999 cc',  'XE XL XV'],
  ['car', 'Nissan',     'Sunara',     'Sedan',         '1498 cc', 'XE XL XV'],
  ['car', 'Nissan',     'Terrax',     'Jeep',          '2488 cc', 'S SV'],
  ['bike',    'Honda', 'Streetwind', 'Cruiser',  '348 cc',  'DLX DLX-Pro'],
  ['bike',    'Honda', 'Shaurya',    'Commuter', '124 cc',  'Drum Disc'],
  ['bike',    'BMW',   'Trailmark',  'Tourer',   '313 cc',  'Sport Rallye'],
  ['scooter', 'Honda', 'Dhara',      'Scooter',  '109 cc',  'STD DLX Smart'],
  ['scooter', 'Vayu',  'E1',         'Scooter',  '6 kW',    'Plus Pro'],
];

/**
 * Keeps the order of the table and of the trims: 'LXi VXi ZXi' becomes LXi, VXi, ZXi. A doubled
 * space in a row would add an empty trim.
 */
export const models: Model[] = rows.map(([vehicleType, make, model, body, engine, versions]) => ({
  vehicleType,
  make,
  model,
  body,
  engine,
  versions: versions.split(' '),
}));

/** Vehicles that a look-up by number finds; the second one is listed already. */
export const knownVehicles: KnownVehicle[] = [
  known('TS09AB1234', '2020', 'Hyundai', 'Velora', 'SX'),
  known('TS09CD5678', '2018', 'Maruti', 'Sparo', 'VXi'),
  known('1HGCM82633A004352', '2019', 'Honda', 'Cirrus', 'VX'),
];

/**
 * Has to stay a function declaration: it is hoisted, so the list above can call it while the
 * module loads, which a const arrow down here would not allow. The trim is taken over as given and
 * not compared with the versions of the model.
 */
function known(vin: string, year: string, make: string, model: string, trim: string): KnownVehicle {
  // The first match wins and the vehicle type isn't compared, so a bike with the make and model of
  // a car further up would never be found.
  const found = models.find((entry) => entry.make === make && entry.model === model);
  // Hyundai Velora gives 'Sedan' and '1497 cc'. A pair that the table lacks doesn't throw but
  // leaves type and engine empty. Fuel and transmission are the same for all, as the models carry
  // neither.
  return {
    vin,
    year,
    make,
    model,
    trim,
    type: found?.body ?? '',
    engine: found?.engine ?? '',
    fuel_type: 'Petrol',
    transmission: 'Manual',
  };
}

// prettier-ignore
const features: [group: string, ...names: string[]][] = [
  ['Safety',        'ABS with EBD', 'Dual front airbags', 'Rear parking sensors', 'Hill hold assist'],
  ['Comfort',       'Air conditioning', 'Power windows', 'Keyless entry', 'Height-adjustable driver seat'],
  ['Entertainment', 'Bluetooth audio', 'Touchscreen with navigation'],
  ['Exterior',      'Alloy wheels'],
];

/** What the maker fits as standard; `fitted` of the yes/no features are ticked. */
export const equipments = (fitted: number): Equipment[] => [
  ...features
    .flatMap(([group, ...names]) => names.map((name) => ({ group, name })))
    .map((feature, index): Equipment => ({
      ...feature,
      availability: 'Standard',
      type: 'boolean',
      selected: index < fitted,
    })),
  {
    group: 'Exterior',
    name: 'Boot space',
    availability: 'Standard',
    type: 'string',
    value: '328 litres',
    selected: true,
  },
];
