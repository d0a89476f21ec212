import { act, render, screen } from '@testing-library/react-native';
import { getCurrentPositionAsync, type LocationObject } from 'expo-location';
import { useState, type RefObject } from 'react';

import type { PickedAddress } from '@/components/media/useMapAddress';
import type { MapHandle, MapViewProps } from '@/platform/heavy/map/MapView';
import type { GeoPoint } from '@/platform/position';
import { press, type } from '@/testing/press';

import { AddressBox } from './AddressBox';

const mockMoveTo = jest.fn();
let mockMap: MapViewProps;
jest.mock('@/components/media/MapView', () => ({
  MapView: (props: MapViewProps) => {
    (props.ref as RefObject<MapHandle>).current = { moveTo: mockMoveTo };
    mockMap = props;
    return null;
  },
  MapMarker: () => null,
}));

function Host({ step = 0, location }: { step?: number; location?: GeoPoint }) {
  const [place, setPlace] = useState<PickedAddress>({ data: null, text: '' });
  return step === 0 ? (
    <AddressBox currentAddress={place} setcurrentAddress={setPlace} location={location} />
  ) : null;
}

/** What a timer changes is drawn at the end only. */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const PUNE = { latitude: 18.52, longitude: 73.86 };

test.each([
  ['waited', () => {}, [PUNE]],
  ['moved the map', () => mockMap.onMoveStart?.(), []],
  ['typed', () => type('Place', 'Nagpur'), []],
])('a device that finds itself late moves the map for whoever has %s', async (_, meanwhile, moves) => {
  jest.useFakeTimers();
  mockMoveTo.mockClear();
  const position = { coords: { ...PUNE, heading: null } } as LocationObject;
  jest
    .mocked(getCurrentPositionAsync)
    .mockReturnValueOnce(new Promise((resolve) => setTimeout(() => resolve(position), 10_000)));
  render(<Host />);
  await screen.findByLabelText('Place');
  act(() => mockMap.onSettle?.(mockMap.initialRegion));
  await pass(5000);
  act(meanwhile);
  expect(mockMoveTo).not.toHaveBeenCalled();

  await pass(5000);
  await pass(5000);
  expect(mockMoveTo.mock.calls).toMatchObject(moves.map((place) => [place]));
});

const at = ({ latitude, longitude }: typeof PUNE, formatted_address: string) => {
  const location = { lat: latitude, lng: longitude };
  const viewport = { northeast: location, southwest: location };
  return { formatted_address, geometry: { location, viewport } };
};

/** The geocoder takes its time and names each point by its latitude; Pune can be searched for. */
function geocode(works: boolean) {
  const asked: string[] = [];
  global.fetch = async (url) => {
    const latitude = /latlng=([\d.]+)/.exec(String(url))?.[1];
    if (!latitude) {
      const predictions = [{ description: 'Pune', place_id: 'p' }];
      return Response.json({ predictions, result: at(PUNE, 'Pune, India') });
    }
    asked.push(latitude);
    await new Promise((resolve) => setTimeout(resolve, 3000));
    if (!works) throw new Error('offline');
    return Response.json({ results: [at(PUNE, `House ${latitude}`)] });
  };
  return asked;
}

const NORTH = { latitude: 19, longitude: 73 };
const SEARCH = 'Search Location';
const ON_RECORD = { latitude: 17.5, longitude: 78.4 };
const around = (place: GeoPoint) => ({ ...place, latitudeDelta: 0.1, longitudeDelta: 0.1 });
/** What can be read in the field. */
const shown = () => {
  const { value, placeholder } = screen.getByLabelText('Place').props;
  return value || placeholder;
};

async function rest(place: GeoPoint) {
  act(() => mockMap.onMoveStart?.());
  await act(async () => void mockMap.onSettle?.(around(place)));
}
async function typeOnTheWay() {
  act(() => mockMap.onMoveStart?.());
  type('Place', 'Pu');
  await act(async () => void mockMap.onSettle?.(around(NORTH)));
}
async function choose() {
  type('Place', 'Pu');
  await pass(0);
  press('Pune');
  await pass(0);
}
async function chooseAndArrive() {
  await choose();
  await rest({ ...PUNE, latitude: PUNE.latitude + 0.0001 });
}
async function chooseAndMove() {
  await choose();
  await rest(NORTH);
}

test.each<[string, boolean, () => Promise<void>, now: string, later: string, asked: string[]]>([
  ['the place on record', true, async () => {}, SEARCH, 'House 17.5', ['17.5']],
  ['typed meanwhile', true, async () => type('Place', 'Pu'), 'Pu', 'Pu', ['17.5']],
  ['typed while the map moves', true, typeOnTheWay, 'Pu', 'Pu', ['17.5']],
  ['chosen', true, chooseAndArrive, 'Pune, India', 'House 18.52', ['17.5', '18.52']],
  ['chosen where the map stands already', true, choose, 'Pune, India', 'House 18.52', ['17.5', '18.52']],
  ['chosen, then moved', true, chooseAndMove, SEARCH, 'House 19', ['17.5', '18.52', '19']],
  ['chosen, without an answer', false, chooseAndArrive, 'Pune, India', 'Pune, India', ['17.5', '18.52']],
  ['moved, without an answer', false, () => rest(NORTH), SEARCH, "Couldn't get the address", ['17.5', '19']],
])('the last word, each asked for once: %s', async (_, works, meanwhile, now, later, places) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const asked = geocode(works);
  render(<Host location={ON_RECORD} />);
  act(() => mockMap.onSettle?.(mockMap.initialRegion));
  await pass(1000);
  await rest(ON_RECORD);
  await pass(1000);
  await meanwhile();
  expect(shown()).toBe(now);
  await pass(3000);
  expect(shown()).toBe(later);
  expect(asked).toEqual(places);
});

test('back on the map, the place that was picked is still there', async () => {
  jest.useFakeTimers();
  geocode(true);
  const { rerender } = render(<Host location={ON_RECORD} />);
  await chooseAndArrive();
  await pass(3000);
  mockMoveTo.mockClear();
  rerender(<Host location={ON_RECORD} step={1} />);
  rerender(<Host location={ON_RECORD} />);
  expect(mockMap.initialRegion).toMatchObject(PUNE);
  act(() => mockMap.onSettle?.(mockMap.initialRegion));
  await pass(5000);
  expect(mockMoveTo).not.toHaveBeenCalled();
  expect(shown()).toBe('House 18.52');
});
