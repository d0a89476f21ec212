import type { Fields } from '../http/fields';
import { models as known } from '../seeds/catalogue';
import type { CarHit } from '../views/cars';
import { insideBox, within, pointOf } from './geo';

type Source = CarHit['_source'];
type Test = (car: Source) => boolean;

const same = (one: string | undefined, other: string) => one?.toLowerCase() === other.toLowerCase();
const anyOf = (values: string[], wanted: string[]) =>
  values.some((value) => wanted.some((item) => same(value, item)));

/** Sellers choose finer body types than buyers: "SUV" finds "Compact SUV", "Wagon" finds "Station Wagon". */
const isBodyStyle = (style: string | undefined, wanted: string) =>
  style?.toLowerCase().includes(wanted.toLowerCase()) ?? false;

/** Turns a list in the query into a test; an empty list restricts nothing. */
function oneOf(query: Fields, name: string, matches: (car: Source, wanted: string[]) => boolean): Test {
  const wanted = query.list(name);
  return wanted.length === 0 ? () => true : (car) => matches(car, wanted);
}

const text = (wanted: string, matches: (car: Source) => boolean): Test =>
  wanted === '' ? () => true : matches;

/** Makes and models widen each other, but a make of which models are named counts by these alone. */
function makeOrModel(query: Fields): Test {
  const makes = query.list('makes');
  const models = query.list('models');
  if (makes.length + models.length === 0) return () => true;
  const narrowed = known.filter(({ model }) => anyOf([model], models)).map(({ make }) => make);
  const whole = makes.filter((make) => !anyOf([make], narrowed));
  return (car) => anyOf([car.make ?? ''], whole) || anyOf([car.model ?? ''], models);
}

function ranges(query: Fields): Test {
  const wanted = query.list<{ field: 'price' | 'year' | 'odometer' | 'doors'; gte: number; lte: number }>(
    'ranges',
  );
  return (car) =>
    wanted.every(({ field, gte, lte }) => {
      const value = Number(car[field] ?? 0);
      return value >= gte && value <= lte;
    });
}

/** Every word has to be found, so "hyundai 2020" narrows as people expect. */
function searchTerm(query: Fields): Test {
  const words = query.text('searchTerm').toLowerCase().split(/\s+/);
  return ({ year, make, model, trim, body_style, exterior_color, locationData, vin }) => {
    const content = [year, make, model, trim, body_style, exterior_color, locationData.city, vin]
      .join(' ')
      .toLowerCase();
    return words.every((word) => content.includes(word));
  };
}

/** The query's `seller_id` is whoever searches, and its `city` only labels the map: neither restricts. */
export function carFilter(query: Fields): Test {
  const ownerType = query.text('ownerType');
  const transmission = query.text('transmission');
  const distance = query.record('distance');
  const inBox = insideBox(query.record('location'));
  const near = within(pointOf(distance), distance.text('km'));
  // The app asks for bids whenever it asks for dealers.
  const bidsOnly = query.flag('bids') && ownerType !== 'dealer';

  const tests: Test[] = [
    (car) => !query.flag('excludeSold') || !car.sold,
    (car) => !query.has('visible') || car.visible === query.flag('visible'),
    (car) => !bidsOnly || car.bidsEnabled,
    text(ownerType, (car) => car.seller.type === ownerType),
    text(transmission, (car) => same(car.transmission, transmission)),
    oneOf(query, 'fuelTypes', (car, wanted) => anyOf([car.fuel_type], wanted)),
    oneOf(query, 'body_style', (car, wanted) => wanted.some((style) => isBodyStyle(car.body_style, style))),
    oneOf(query, 'exteriorColors', (car, wanted) => anyOf([car.exterior_color ?? ''], wanted)),
    oneOf(query, 'interiorColors', (car, wanted) => anyOf([car.interior_color ?? ''], wanted)),
    oneOf(query, 'vehicleTypes', (car, wanted) => anyOf([car.vehicle_type], wanted)),
    oneOf(query, 'badges', (car, wanted) => anyOf(car.badges, wanted)),
    makeOrModel(query),
    ranges(query),
    searchTerm(query),
    (car) => inBox(car.location) && near(car.location),
  ];
  return (car) => tests.every((test) => test(car));
}

const sortFields = ['price', 'year', 'odometer', 'created_at'] as const;

/** Newest first unless the query sorts; equal cars keep that order, so pages never overlap. */
export function sortCars(cars: CarHit[], query: Fields): CarHit[] {
  const newestFirst = [...cars].sort((one, other) => other._source.created_at - one._source.created_at);
  const sort = query.record('sort');
  const field = sortFields.find((name) => name === sort.text('field'));
  if (!field) return newestFirst;
  const direction = sort.text('type') === 'desc' ? -1 : 1;
  const value = (car: CarHit) => Number(car._source[field]) || 0;
  return newestFirst.sort((one, other) => (value(one) - value(other)) * direction);
}
