import { addressAt, directions, placeParts } from './places';

const hyderabad = { latitude: 17.385, longitude: 78.4867 };

const answer = (body: unknown) => jest.spyOn(global, 'fetch').mockResolvedValue(Response.json(body));
afterEach(() => jest.restoreAllMocks());

test('a way is a list of points', async () => {
  const points = '_p~iF~ps|U_ulLnnqC_mqNvxq`@';
  const asked = answer({ status: 'OK', routes: [{ overview_polyline: { points } }] });
  expect(await directions(hyderabad, { latitude: 17.44, longitude: 78.38 })).toEqual([
    { latitude: 38.5, longitude: -120.2 },
    { latitude: 40.7, longitude: -120.95 },
    { latitude: 43.252, longitude: -126.453 },
  ]);
  const { searchParams } = new URL(String(asked.mock.lastCall![0]));
  expect(searchParams.get('origin')).toBe('17.385,78.4867');
  expect(searchParams.get('destination')).toBe('17.44,78.38');
});

test('no road is no failure, a refusal is one', async () => {
  answer({ status: 'ZERO_RESULTS', routes: [] });
  expect(await directions(hyderabad, hyderabad)).toEqual([]);
  answer({ status: 'REQUEST_DENIED', routes: [] });
  await expect(directions(hyderabad, hyderabad)).rejects.toThrow('REQUEST_DENIED');
});

test('a place without the parts of its address is still a place', async () => {
  const found = { formatted_address: 'Golconda', geometry: { location: { lat: 17.38, lng: 78.4 } } };
  answer({ status: 'OK', results: [found] });
  const place = await addressAt(hyderabad, {});
  expect(place).toMatchObject(found);
  expect(placeParts(place!)).toEqual({ city: '', state: '', zipCode: '' });
});
