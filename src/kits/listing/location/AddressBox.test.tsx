import { act, render, screen } from '@testing-library/react-native';
import { getCurrentPositionAsync, type LocationObject } from 'expo-location';
import { useState, type RefObject } from 'react';

import type { PickedAddress } from '@/components/media/useMapAddress';
import type { MapHandle, MapViewProps } from '@/platform/heavy/map/MapView';
import { type } from '@/testing/press';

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

function Host() {
  const [place, setPlace] = useState<PickedAddress>({ data: null, text: '' });
  return <AddressBox currentAddress={place} setcurrentAddress={setPlace} />;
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
