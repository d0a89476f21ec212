import { act, renderHook } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { PermissionsAndroid, Platform } from 'react-native';

import { locationPermission, movementOf, useCurrentLocation } from './position';

const settle = () => act(async () => {});
const onAndroid = () => jest.replaceProperty(Platform, 'OS', 'android');

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

async function currentLocation() {
  const { result } = renderHook(useCurrentLocation);
  await settle();
  return result.current;
}

test('gives the position once the user has agreed', async () => {
  expect(await currentLocation()).toEqual([{ latitude: 17.54, longitude: 78.49 }, false]);
});

test('a refusal on iOS sets the flag', async () => {
  jest.mocked(Location.requestForegroundPermissionsAsync).mockResolvedValueOnce({
    granted: false,
  } as Location.LocationPermissionResponse);
  expect(await currentLocation()).toEqual([undefined, true]);
});

test('Android without the permission is neither asked nor read', async () => {
  onAndroid();
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  const ask = jest.spyOn(PermissionsAndroid, 'request');
  jest.mocked(Location.getCurrentPositionAsync).mockClear();
  expect(await currentLocation()).toEqual([undefined, true]);
  expect(ask).not.toHaveBeenCalled();
  expect(Location.getCurrentPositionAsync).not.toHaveBeenCalled();
});

test('a refused permission never counts as granted', async () => {
  onAndroid();
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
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
