import { useEffect, useState } from 'react';
import { AppState, Platform } from 'react-native';

import { endAfterSilence } from '@/utils/silence';

import { onLocationSetting } from './locationSetting';
import { loadLocation } from './permissions';

export interface GeoPoint {
  latitude: number;
  longitude: number;
}

/** A position on the way, as `watchPosition` reports it. */
export interface Movement extends GeoPoint {
  /** Where the device is heading, in degrees clockwise from north; 0 while nobody knows. */
  heading: number;
}

/** A device that stands still reports no heading, one below 0, or no number. */
export const movementOf = ({
  latitude,
  longitude,
  heading,
}: GeoPoint & { heading: number | null }): Movement => ({
  latitude,
  longitude,
  heading: heading && heading > 0 ? heading : 0,
});

const TIME_LIMIT = 15_000;
const MAXIMUM_AGE = 10_000;

let lastRead: GeoPoint | undefined;
/** Where the device was when the app last read its position. */
export const lastPosition = () => lastRead;

/** Asks for no permission: `locationPermission` comes first. */
export async function getCurrentLocation(): Promise<GeoPoint & { heading?: number }> {
  const Location = await loadLocation();
  const recent = await Location.getLastKnownPositionAsync({ maxAge: MAXIMUM_AGE });
  const read = () => Location.getCurrentPositionAsync({ accuracy: Location.Accuracy.High });
  const { coords } = recent ?? (await endAfterSilence(read, TIME_LIMIT));
  const { latitude, longitude, heading } = coords;
  lastRead = { latitude, longitude };
  return { latitude, longitude, heading: heading ?? undefined };
}

export async function locationPermission(): Promise<'granted'> {
  const { requestForegroundPermissionsAsync } = await loadLocation();
  const { granted, status } = await requestForegroundPermissionsAsync();
  // A browser that is allowed to, but finds no position, says that it's granted and that it isn't.
  if (!granted && status !== 'granted') throw new Error('Location Permission denied');
  return 'granted';
}

async function mayLocate(asks: boolean) {
  const { getForegroundPermissionsAsync } = await loadLocation();
  if (!asks) return (await getForegroundPermissionsAsync()).granted;
  return locationPermission().then(
    () => true,
    () => false,
  );
}

/**
 * Tells whether the app may know where it is, and after a no once more when the user comes back from turning it on. Gives
 * how to stop.
 */
export function followPermission(asks: boolean, tell: (isAllowed: boolean) => void) {
  let isRefused = false;
  let stopped = false;
  const look = async (mayAsk: boolean) => {
    isRefused = !(await mayLocate(mayAsk));
    if (!stopped) tell(!isRefused);
  };
  look(asks).catch(console.warn);
  const lookAgain = () => {
    if (!isRefused) return;
    isRefused = false; // or a second return would find it out twice
    look(false).catch(console.warn);
  };
  const returns = AppState.addEventListener('change', (state) => {
    if (state === 'active') lookAgain();
  });
  const forgetSetting = onLocationSetting(lookAgain);
  return () => {
    stopped = true;
    returns.remove();
    forgetSetting();
  };
}

/**
 * The device's position, read once, and whether the user must turn it on first. Android has been asked when the app
 * started: only where `asks` says so it's asked again.
 */
export function useCurrentLocation(asks?: boolean): [position: GeoPoint | undefined, notEnabled: boolean] {
  const [position, setPosition] = useState<GeoPoint>();
  const [notEnabled, setNotEnabled] = useState(false);

  useEffect(
    () =>
      followPermission(asks ?? Platform.OS !== 'android', (isAllowed) => {
        setNotEnabled(!isAllowed);
        if (!isAllowed) return;
        // Indoors, a phone may find none: that asks nothing of the user.
        getCurrentLocation().then(
          ({ latitude, longitude }) => setPosition({ latitude, longitude }),
          console.warn,
        );
      }),
    [asks],
  );

  return [position, notEnabled];
}
