import { renderHook } from '@testing-library/react-native';

import { useMapAddress } from './useMapAddress';

const region = (latitude: number) => ({ latitude, longitude: 78, latitudeDelta: 0.1, longitudeDelta: 0.1 });
const found = (formatted_address: string) => ({
  status: 'OK',
  results: [{ formatted_address, address_components: [], geometry: { location: { lat: 17, lng: 78 } } }],
});

/** What the hook hands on while the service answers like this. */
function open(answer: (address: string) => Promise<object>) {
  global.fetch = async (address) => Response.json(await answer(String(address)));
  const handed: unknown[] = [];
  const hook = renderHook(() =>
    useMapAddress({}, (address, { latitude }) => handed.push([latitude, address?.text])),
  );
  return { ...hook, handed, settle: (latitude: number) => hook.result.current(region(latitude)) };
}

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));

test.each([
  ['an address', async () => found('Pune, India'), 'Pune, India'],
  ['the middle of nowhere', async () => ({ status: 'ZERO_RESULTS', results: [] }), 'Unknown Location'],
  ['a failure is no address', () => Promise.reject(new Error('offline')), undefined],
  [
    'nor is a refusal, which looks like an answer',
    async () => ({ status: 'OVER_QUERY_LIMIT', results: [] }),
    undefined,
  ],
])('%s', async (_, answer, text) => {
  const { settle, handed } = open(answer);
  await settle(17);
  expect(handed).toEqual([[17, text]]);
});

test('only the place where the map stands now counts, and none after the screen has gone', async () => {
  const { settle, handed, unmount } = open(async (address) => {
    const latitude = /latlng=(\d+)/.exec(address)![1]!;
    // The earlier region's answer is the later one.
    await new Promise((resolve) => setTimeout(resolve, latitude === '17' ? 40 : 10));
    return found(latitude);
  });
  await Promise.all([settle(17), settle(18)]);
  expect(handed).toEqual([[18, '18']]);

  const last = settle(19);
  unmount();
  await last;
  expect(handed).toHaveLength(1);
});
