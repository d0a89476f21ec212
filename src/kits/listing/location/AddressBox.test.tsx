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

test('what was typed or picked has the last word over a late address and the place on record', async () => {
  jest.useFakeTimers();
  mockMoveTo.mockClear();
  const location = { lat: PUNE.latitude, lng: PUNE.longitude };
  const place = {
    formatted_address: 'Pune, India',
    geometry: { location, viewport: { northeast: location, southwest: location } },
  };
  global.fetch = async () => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return Response.json({
      results: [place],
      result: place,
      predictions: [{ description: 'Pune', place_id: 'p' }],
    });
  };
  const onRecord = { latitude: 17.5, longitude: 78.4 };
  const settle = () => act(async () => void mockMap.onSettle?.(mockMap.initialRegion));
  const { rerender } = render(<Host location={onRecord} />);
  await settle();
  await pass(1000);
  act(() => mockMap.onMoveStart?.());
  await settle();
  type('Place', 'Pu');
  await pass(3000);
  expect(screen.getByLabelText('Place')).toHaveProp('value', 'Pu');

  press('Pune');
  await pass(3000);
  expect(screen.getByLabelText('Place')).toHaveProp('value', '');
  await pass(3000);
  expect(screen.getByLabelText('Place')).toHaveProp('value', 'Pune, India');
  rerender(<Host location={onRecord} step={1} />);
  rerender(<Host location={onRecord} />);
  expect(mockMap.initialRegion).toMatchObject(PUNE);
  await settle();
  await pass(5000);
  expect(mockMoveTo.mock.calls).toMatchObject([[onRecord], [PUNE]]);
});
