/*
 * Turns a compact table of vehicles into full car records. `forSale` makes an ordinary car on sale
 * from each row: the car's number decides its registration, place, story and dates, the kilometres
 * decide its condition, and the price its equipment. `cars` then lays the differences from
 * `situations` over the result. The users have to be built first, because each seller's id is
 * looked up among them.
 */
import { mediaKey } from '../http/json';
import type { Car, User } from '../records';
import { DAY, HOUR, iso } from '../time';
import { situations } from './carSituations';
import { equipments, models } from './catalogue';
import { answers } from './conditions';
import { carId, email } from './ids';
import { nearHome } from './places';

/**
 * The number is the car's identity across the seeds: situations, bids, insurance requests and the
 * promotion list all refer to it. It has to be unique, and renumbering a row would hand its
 * special state to another car. `seller` is an account name from the user seeds, not an id.
 */
type Row = [
  no: number,
  seller: string,
  year: number,
  make: string,
  model: string,
  version: string,
  fuel: string,
  gearbox: string,
  km: number,
  colour: string,
  price: number,
];

// A new line is a car for sale with pictures, answers and all; what makes it special goes into carSituations.ts.
// prettier-ignore
const rows: Row[] = [
  [1,  'seller', 2018, 'Maruti',     'Sparo',      'VXi',         'Petrol',   'Manual',    46200, 'Red',    435000],
  [2,  'seller', 2020, 'Hyundai',    'Velora',     'SX',          'Petrol',   'Automatic', 31500, 'White',  985000],
  [3,  'seller', 2019, 'Honda',      'Cirrus',     'VX',          'Petrol',   'Manual',    42800, 'Gold',   875000],
  [4,  'dealer', 2021, 'Tata',       'Vindhya',      'XZ+',         'Diesel',   'Manual',    28600, 'Blue',   1145000],
  [5,  'seller', 2015, 'Ford',       'Fiesto',     'Trend',       'Diesel',   'Manual',    88900, 'Silver', 265000],
  [6,  'seller', 2020, 'Kia',        'Solis',      'HTX',         'Diesel',   'Automatic', 36400, 'Black',  1390000],
  [7,  'seller', 2017, 'Skoda',      'Octara',     'Ambition',    'Diesel',   'Manual',    64100, 'Gray',   720000],
  [8,  'seller', 2018, 'Volkswagen', 'Polara',     'Comfortline', 'Petrol',   'Manual',    51300, 'White',  495000],
  [9,  'seller', 2021, 'Nissan',     'Magnus',     'XV',          'Petrol',   'Automatic', 22700, 'Teal',   760000],
  [10, 'seller', 2016, 'Maruti',     'Zenia',      'Delta',       'Petrol',   'Manual',    71800, 'Silver', 480000],
  [11, 'seller', 2017, 'Toyota',     'Innara',     'V',           'Diesel',   'Manual',    92400, 'Silver', 1420000],
  [12, 'seller', 2019, 'Hyundai',    'Nira',       'Asta',        'Petrol',   'Manual',    38800, 'Red',    545000],
  [13, 'seller', 2018, 'Volkswagen', 'Ventra',     'Highline',    'Petrol',   'Automatic', 56900, 'Blue',   690000],
  [14, 'seller', 2020, 'Tata',       'Tarang',     'XZ',          'Petrol',   'Manual',    27500, 'Orange', 520000],
  [15, 'seller', 2016, 'Ford',       'Endura',     'Titanium',    'Diesel',   'Automatic', 81200, 'Black',  1350000],
  [16, 'seller', 2017, 'Honda',      'Jasmin',     'V',           'Petrol',   'Manual',    59400, 'White',  420000],
  [17, 'seller', 2019, 'Maruti',     'Vistaro',    'VXi',         'CNG',      'Manual',    49700, 'Brown',  780000],
  [18, 'dealer', 2018, 'Audi',       'Aventa',     'Technology',  'Petrol',   'Automatic', 44300, 'Black',  2150000],
  [19, 'dealer', 2019, 'BMW',        'Strada',     'xLine',       'Diesel',   'Automatic', 39900, 'White',  3650000],
  [20, 'seller', 2020, 'Skoda',      'Kodara',     'Style',       'Petrol',   'Automatic', 33600, 'Green',  2480000],
  [21, 'seller', 2021, 'Honda',      'Streetwind', 'DLX-Pro',     'Petrol',   'Manual',    14200, 'Black',  168000],
  [22, 'seller', 2022, 'Honda',      'Dhara',      'Smart',       'Petrol',   'Automatic', 8900,  'Pink',   72000],
  [23, 'owner',  2019, 'Hyundai',    'Tarano',     'SX',          'Diesel',   'Manual',    47100, 'White',  1080000],
  [24, 'seller', 2017, 'Maruti',     'Vistaro',    'ZXi',         'Diesel',   'Manual',    68500, 'Blue',   640000],
  [25, 'dealer', 2018, 'Toyota',     'Etira',      'VX',          'Petrol',   'Manual',    55600, 'Silver', 590000],
  [26, 'seller', 2021, 'Kia',        'Pico',       'HTK',         'Petrol',   'Manual',    19800, 'Yellow', 615000],
  [27, 'seller', 2019, 'Tata',       'Himgiri',    'Pure',        'Diesel',   'Manual',    52300, 'White',  1560000],
  [28, 'dealer', 2016, 'Maruti',     'Sparo',      'LXi',         'LPG',      'Manual',    74900, 'Pink',   215000],
  [29, 'dealer', 2021, 'Hyundai',    'Velora',     'S',           'Petrol',   'Manual',    26100, 'Blue',   1025000],
  [30, 'dealer', 2022, 'Tata',       'Himgiri',    'Fearless',    'Diesel',   'Automatic', 17400, 'Brown',  2140000],
  [31, 'dealer', 2021, 'Kia',        'Caravel',    'Prestige',    'Diesel',   'Automatic', 34800, 'Teal',   2890000],
  [32, 'dealer', 2020, 'BMW',        'Cabrio',     'M-Sport',     'Petrol',   'Automatic', 18700, 'Red',    5450000],
  [33, 'dealer', 2019, 'Toyota',     'Landstar',   'High',        'Diesel',   'Manual',    61500, 'Silver', 2620000],
  [34, 'dealer', 2019, 'Audi',       'Spyro',      'Quattro',     'Petrol',   'Automatic', 21300, 'Yellow', 4780000],
  [35, 'dealer', 2018, 'Honda',      'Corso',      'ZX',          'Petrol',   'Automatic', 37200, 'Orange', 1490000],
  [36, 'dealer', 2017, 'Ford',       'Haulmaster', 'Double-Cab',  'Diesel',   'Manual',    98700, 'White',  1240000],
  [37, 'dealer', 2018, 'Skoda',      'Superna',    'Style',       'Petrol',   'Automatic', 49400, 'Gray',   1675000],
  [38, 'dealer', 2020, 'Volkswagen', 'Polara',     'Highline',    'CNG',      'Manual',    29900, 'Purple', 645000],
  [39, 'dealer', 2017, 'Nissan',     'Terrax',     'SV',          'Diesel',   'Manual',    83600, 'Green',  1130000],
  [40, 'dealer', 2021, 'BMW',        'Luxa',       'Signature',   'Hybrid',   'Automatic', 16500, 'Black',  5980000],
  [41, 'dealer', 2023, 'Hyundai',    'Tarano',     'Knight',      'Electric', 'Automatic', 11200, 'Gold',   1990000],
  [42, 'smalldealer', 2019, 'Nissan', 'Sunara',  'XV',          'Diesel',   'Manual',    57300, 'Gray',   560000],
];

/**
 * Chosen by the car's number modulo the length of the list. With seven texts, cars 1 and 8 share
 * one, and adding a text reshuffles them among the cars.
 */
const stories = [
  'Serviced at the authorised workshop every 10,000 km, all bills are in the glove box. Never missed a service.',
  'Driven mostly to the office and back. New battery last winter, tyres changed a year ago.',
  'We are moving to a bigger vehicle, so this one needs a new home. Runs without any trouble.',
  'Always parked in the basement. No accident, no repaint, everything works as on the first day.',
  'Used for family trips on weekends. Air conditioning was refilled in April, insurance is up to date.',
  'Well kept and regularly polished. A small scratch on the rear bumper, see the pictures.',
  'Highway driven, smooth gearbox and very good mileage. Test drive any evening after six.',
];

/**
 * Makes a plate number that is the same on each run. Car 1 gets TS08EB2373, and car 7 gets
 * TS08EH1611, because 7 * 1373 = 9611 leaves 611. The digits stay between 1000 and 9999, and since
 * 1373 and 9000 share no factor, they repeat only after 9000 cars.
 */
const registration = (no: number) =>
  `TS08E${'ABCDEFGHJK'.charAt(no % 10)}${String(1000 + ((no * 1373) % 9000))}`;

/** Uploaded with the code of somebody who now may claim a reward. */
const promoted = { code: 'AARAV24', cars: [1, 2, 3, 21, 22] };

/**
 * A car without a situation adds nothing, since spreading undefined is harmless. The spread is
 * shallow: a situation that returns `attributes` or `price` replaces the whole object. The second
 * call of `forSale` builds a separate car for the situation to read, so no nested object of the
 * first one can slip into it.
 */
export function cars(now: number, users: User[]): Car[] {
  const special = situations(now);
  return rows.map((row) => ({ ...forSale(now, users, row), ...special[row[0]]?.(forSale(now, users, row)) }));
}

/**
 * Lookups that fail do not throw. An unknown seller leaves `seller_id` empty, and an unknown model
 * makes the vehicle type "car", without a body and, unless it is electric, without an engine.
 */
function forSale(now: number, users: User[], row: Row): Car {
  const [no, seller, year, make, model, version, fuel, gearbox, km, colour, rupees] = row;
  const owner = users.find((user) => user.email === email(seller));
  // Make and model both have to match the catalogue exactly, including upper and lower case.
  const known = models.find((entry) => entry.make === make && entry.model === model);
  // Cars take the places in turn. Were the list empty, the spot would be undefined, the location
  // null and the place data an empty object.
  const spot = nearHome[no % nearHome.length] ?? nearHome[0];
  // Each car is nine hours older than the one before it, so car 1 is the newest and car 42 was
  // listed almost 16 days ago. Sorted by creation, cars therefore follow their numbers.
  const createdAt = now - no * 9 * HOUR;
  // Counted in calendar years from `now`, so the number of owners below grows with the date of
  // seeding: up to 4 years give one owner, 5 to 8 give two, and more give three.
  const age = new Date(now).getFullYear() - year;
  // Used as the current price and copied with a date into the history, so that both agree from the
  // start. The price is text here, and `situations` turns it back into a number for the bids.
  const price = { buy_now_price: String(rupees), reserve_price: 0, open_price: 0 };
  // The front view serves as the thumbnail and as the first photo.
  const picture = (view: string) => mediaKey(`cars/${carId(no)}/${view}.png`);
  // The limits are exclusive: a price of exactly 600000 still gets the short equipment list, while
  // car 7 at 720000 gets the middle one. The same 60000 km limit steers the inspection answers and
  // the stated condition, so that the two fit together. Views lie between 40 and 439, with 107 for
  // car 1. Insurance runs out 65 days from now for car 1 and 5 days later for each following
  // number. The promotion code is left out entirely for cars that were not promoted.
  return {
    carId: carId(no),
    vin: registration(no),
    vehicle_type: known?.vehicleType ?? 'car',
    fuel_type: fuel,
    seller_id: owner?.userId ?? '',
    status: 'CAR_ONLINE',
    visible: true,
    createdAt,
    views: 40 + ((no * 67) % 400),
    thumbnail: picture('front'),
    photos: ['front', 'side', 'rear', 'interior'].map((view) => ({ url: picture(view), validated: true })),
    videos: [],
    equipments: equipments(rupees > 1500000 ? 11 : rupees > 600000 ? 8 : 5),
    conditions: answers(km > 60000),
    price,
    pricing_history: [{ ...price, date: createdAt }],
    marketPrice: { minData: { average: rupees * 0.94 }, maxData: { average: rupees * 1.07 } },
    badges: [],
    certifier: '',
    location: spot ? { latitude: spot.latitude, longitude: spot.longitude } : null,
    locationData: { ...spot?.place },
    additionalInfo: stories[no % stories.length] ?? '',
    attributes: {
      year: String(year),
      make,
      model,
      trim: version,
      type: known?.body,
      engine: fuel === 'Electric' ? '100 kW' : known?.engine,
      fuel_type: fuel,
      transmission: gearbox,
      owners: age < 5 ? '1' : age < 9 ? '2' : '3 or more',
      ownership_type: no % 5 === 0 ? 'On Loan' : 'Owned',
      condition: km > 60000 ? 'Good' : 'Excellent',
      odometer: km,
      odometerRange: { min: km, max: km + 500 },
      exterior_color: colour,
      interior_color: no % 3 === 0 ? 'Beige' : 'Black',
      insurance: 'Yes',
      insurance_expiry_date: iso(now + (60 + no * 5) * DAY),
      fitness: 'Yes',
    },
    bidsEnabled: false,
    auctionHistory: [],
    auctionEvent: '',
    ...(promoted.cars.includes(no) && { promotionCode: promoted.code }),
  };
}
