/*
 * Checks the car search through the server's own calls, from filters and visibility to paging,
 * field selection and aggregations. One server serves every test here, so they share its seeded
 * cars and accounts. Expected results name cars by short numbers taken from their ids, which ties
 * these tests to the seed data.
 */
import { createServer } from './index';
import { email } from './seeds/ids';
import { callerOf } from './testing';

const { call, signIn } = callerOf(createServer());

/**
 * Asks for up to 100 visible cars unless the query says otherwise: its fields are spread last, so
 * a test can set its own size or look for hidden cars. Without a token the search runs signed out.
 */
const search = async (query: object, token?: string) => {
  const { body } = await call('POST', 'cars/search/doc', {
    token,
    body: { size: 100, visible: true, ...query },
  });
  const hits: { _id: string; _source: Record<string, never> }[] = body.hits.hits;
  // The last twelve characters of an id, read as a number, lose their leading zeros:
  // "000000000027" becomes 27.
  return { hits, count: body.count as number, numbers: hits.map((hit) => Number(hit._id.slice(-12))) };
};

/**
 * Top left is the north-west corner, so its latitude is the higher one and its longitude the
 * lower.
 */
const everything = { topLeft: { lat: 17.56, lon: 78.47 }, bottomRight: { lat: 17.52, lon: 78.51 } };

// A row lists cars that must turn up and cars that must not. Other hits go unchecked, so a row
// needn't name the whole result.
test.each<[rule: string, query: object, found: number[], missing: number[]]>([
  [
    'empty values restrict nothing',
    { searchTerm: '', badges: [], location: null, makes: [] },
    [1, 11, 27, 40],
    [],
  ],
  ['the searcher and the city on the map do not narrow', { seller_id: '1003', city: 'Pune' }, [1, 4, 27], []],
  ['bids asks for auctions', { bids: true }, [11, 12, 19], [1, 4, 40]],
  ['bids means nothing beside dealers', { bids: true, ownerType: 'dealer' }, [4, 19, 40], [1, 11]],
  ['makes and models widen each other', { makes: ['kia'], models: ['Vindhya'] }, [4, 6, 31], [1, 30]],
  ['a make counts by its named models', { makes: ['kia', 'bmw'], models: ['Solis'] }, [6, 32], [26, 31]],
  ['everything else narrows', { makes: ['kia'], fuelTypes: ['Petrol'] }, [26], [4, 6, 31]],
  ['a plain body type finds the finer ones', { body_style: ['SUV'] }, [4, 6, 17], [1, 2]],
  ['any of the badges', { badges: ['boost', 'diamond'] }, [2, 3, 11], [1, 4]],
  ['ranges include their ends', { ranges: [{ field: 'price', gte: 435000, lte: 875000 }] }, [1, 3], [2, 28]],
  [
    'the price of a car on bids is its highest bid',
    { ranges: [{ field: 'price', gte: 1000000, lte: 1100000 }] },
    [11, 15],
    [17],
  ],
  ['words in any order and case', { searchTerm: 'VELORA white' }, [2], [29]],
  ['the box of a map', { location: everything }, [1, 4, 40], [26, 27]],
  ['a distance with a radius', { distance: { latitude: 17.54, longitude: 78.49, km: 5 } }, [1, 40], [26, 27]],
  ['a distance without one', { distance: { latitude: 17.54, longitude: 78.49, only: true } }, [26, 27], []],
])('%s', async (_rule, query, found, missing) => {
  const { numbers } = await search(query);
  expect(numbers).toEqual(expect.arrayContaining(found));
  // Keeps just the unwanted cars that were found, so a failure shows their numbers.
  expect(numbers.filter((number) => missing.includes(number))).toEqual([]);
});

test('nobody learns who else has saved a car', async () => {
  const marks = async (token?: string) =>
    (await search({ searchTerm: 'cirrus vx' }, token)).hits.map(({ _source }) => _source.wishlist);
  // One hit with an empty list, which differs from no hit at all: the car is found but its marks
  // are withheld.
  expect(await marks()).toEqual([[]]);
  expect(await marks(await signIn('dealer'))).toEqual([[]]);
  expect(await marks(await signIn('buyer'))).toEqual([[expect.objectContaining({ email: email('buyer') })]]);
});

test('popular cars near Hyderabad are not in Pune, and elsewhere there are some too', async () => {
  const near = async (latitude: number, longitude: number) =>
    (await call('POST', 'cars/search/top', { body: { size: 100, location: { latitude, longitude } } })).list;
  const cities = (await near(17.54, 78.49)).map(
    ({ _source }: { _source: { locationData: { city: string } } }) => _source.locationData.city,
  );
  // Comparing sets ignores how many cars there are, yet an empty answer would still fail.
  expect(new Set(cities)).toEqual(new Set(['Hyderabad']));
  expect((await near(51.5, 0)).length).toBeGreaterThan(0);
});

test('only staff and their owners find the hidden ones', async () => {
  const hidden = { visible: false, excludeSold: true };
  expect((await search(hidden)).numbers).toEqual([]);
  // The exact list, order included, so another seller's hidden car would fail here; staff also get
  // 23 below.
  expect((await search(hidden, await signIn('seller'))).numbers).toEqual([7, 8, 9, 10]);
  expect((await search(hidden, await signIn('ops'))).numbers).toEqual([7, 8, 9, 10, 23]);
});

test('pages follow one another without doubles and end with an empty one', async () => {
  const sort = { field: 'year', type: 'desc' };
  const { count, numbers } = await search({ sort });
  const pages = [];
  // Running up to and including the count asks for one page past the end when the count divides by
  // 6: with 12 cars, the starts are 0, 6 and 12.
  for (let from = 0; from <= count; from += 6) pages.push((await search({ sort, from, size: 6 })).numbers);
  // Cars of the same year need a steady order between requests, or the joined pages would differ
  // from the single long one. That one holds at most 100 cars, so the comparison needs a count
  // within that.
  expect(pages.flat()).toEqual(numbers);
  expect(new Set(numbers).size).toBe(count);
  expect((await search({ from: count })).numbers).toEqual([]);
});

test('a hit holds the named fields only', async () => {
  // Dotted names reach into nested objects and keep their nesting in the answer; a name that
  // matches no field is left out.
  const { hits } = await search({
    size: 1,
    source: ['make', 'odometerRange.min', 'locationData.city', 'nothing'],
  });
  expect(hits[0]?._source).toEqual({
    make: 'Maruti',
    odometerRange: { min: 46200 },
    locationData: { city: 'Hyderabad' },
  });
});

test('the filter screen gets makes in lower case, the models of one make, and the ends of its scales', async () => {
  // Aggregations go to the same address as searches, but their answer is read from a part of its
  // own.
  const aggregate = async (aggregation: object) =>
    (await call('POST', 'cars/search/doc', { body: { aggregation } })).body.aggregations;
  const market = await aggregate({
    size: 0,
    aggs: { make: { terms: { field: 'make', size: 1000 } }, max_price: { max: { field: 'price' } } },
  });
  expect(market.make.buckets).toContainEqual({ key: 'kia', doc_count: 3 });
  expect(market.max_price).toEqual({ value: 5980000 });

  const models = { model: { terms: { field: 'model', size: 1000 } } };
  const { model } = await aggregate({ size: 0, query: { term: { make: 'kia' } }, aggs: models });
  // The make is asked for in lower case while model names keep their capitals. Sorting first
  // leaves the order of the buckets open.
  expect(model.buckets.map(({ key }: { key: string }) => key).sort()).toEqual(['Caravel', 'Pico', 'Solis']);
});
