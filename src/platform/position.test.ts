import { act, renderHook } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { AppState, Platform } from 'react-native';

import { locationPermission, movementOf, useCurrentLocation } from './position';

const settle = () => act(async () => {});
const onAndroid = () => jest.replaceProperty(Platform, 'OS', 'android');
const refuse = (question: typeof Location.requestForegroundPermissionsAsync) =>
  jest.mocked(question).mockResolvedValueOnce({ granted: false } as Awaited<ReturnType<typeof question>>);

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

async function currentLocation() {
  const { result } = renderHook(() => useCurrentLocation());
  await settle();
  return result.current;
}

test('gives the position once the user has agreed', async () => {
  expect(await currentLocation()).toEqual([{ latitude: 17.54, longitude: 78.49 }, false]);
});

test('a refusal on iOS sets the flag', async () => {
  refuse(Location.requestForegroundPermissionsAsync);
  expect(await currentLocation()).toEqual([undefined, true]);
});

test('Android without the permission is neither asked nor read', async () => {
  onAndroid();
  refuse(Location.getForegroundPermissionsAsync);
  jest.mocked(Location.requestForegroundPermissionsAsync).mockClear();
  jest.mocked(Location.getCurrentPositionAsync).mockClear();
  expect(await currentLocation()).toEqual([undefined, true]);
  expect(Location.requestForegroundPermissionsAsync).not.toHaveBeenCalled();
  expect(Location.getCurrentPositionAsync).not.toHaveBeenCalled();
});

test('whoever has turned it on in the settings is found on the way back', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  refuse(Location.requestForegroundPermissionsAsync);
  const { result } = renderHook(() => useCurrentLocation());
  await settle();
  expect(result.current).toEqual([undefined, true]);
  await act(async () => listen.mock.calls.at(-1)![1]('active'));
  expect(result.current).toEqual([{ latitude: 17.54, longitude: 78.49 }, false]);
});

test('a phone that may be located, but finds no position, asks nothing of the user', async () => {
  jest.mocked(Location.getCurrentPositionAsync).mockRejectedValueOnce(new Error('indoors'));
  jest.spyOn(console, 'warn').mockImplementation();
  expect(await currentLocation()).toEqual([undefined, false]);
});

test('a refused permission never counts as granted', async () => {
  refuse(Location.requestForegroundPermissionsAsync);
  await expect(locationPermission()).rejects.toThrow('Location Permission denied');
});

test.each([
  [90, 90],
  [null, 0],
  [-1, 0],
  [NaN, 0],
])('a reported heading of %s is %s', (heading, expected) => {
  expect(movementOf({ latitude: 17, longitude: 78, heading }).heading).toBe(expected);
});
