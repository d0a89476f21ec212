import { movementOf, type Movement } from './position';

/** Not through the package: it takes the browser's watches for its own and loses their reports. */
export function watchPosition(onMove: (movement: Movement) => void) {
  const watch = navigator.geolocation.watchPosition(
    ({ coords }) => onMove(movementOf(coords)),
    console.warn,
    {
      enableHighAccuracy: true,
      timeout: 20_000,
      maximumAge: 1000,
    },
  );
  return () => navigator.geolocation.clearWatch(watch);
}
