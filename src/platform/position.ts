import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { endAfterSilence } from '@/utils/silence';

import { loadLocation, PermissionServiceHandler } from './permissions';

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
  const { granted } = await requestForegroundPermissionsAsync();
  if (!granted) throw new Error('Location Permission denied');
  return 'granted';
}

/** The device's position, read once, and whether the user must turn it on first. */
export function useCurrentLocation(): [position: GeoPoint | undefined, notEnabled: boolean] {
  const [position, setPosition] = useState<GeoPoint>();
  const [notEnabled, setNotEnabled] = useState(false);

  useEffect(() => {
    async function locate() {
      // Android has been asked when the app started.
      if (Platform.OS !== 'android') {
        await locationPermission();
      } else if (!(await PermissionServiceHandler.AndroidPermissionHandler.ACCESS_FINE_LOCATION_CHECK())) {
        return setNotEnabled(true);
      }
      const { latitude, longitude } = await getCurrentLocation();
      setPosition({ latitude, longitude });
    }
    // With the permission given, a phone indoors may still find no position: that asks nothing of the user.
    loadLocation().then(
      () => locate().catch(() => setNotEnabled(Platform.OS !== 'android')),
      // A file that a browser couldn't load says nothing about the permission.
      console.warn,
    );
  }, []);

  return [position, notEnabled];
}
