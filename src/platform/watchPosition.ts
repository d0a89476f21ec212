import * as Location from 'expo-location';

import { movementOf, type Movement } from './position';

/** Reports the position now and after each metre. Gives back how to stop it. Asks for no permission. */
export function watchPosition(onMove: (movement: Movement) => void) {
  let stopped = false;
  const watch = Location.watchPositionAsync(
    { accuracy: Location.Accuracy.High, timeInterval: 5000, distanceInterval: 1 },
    ({ coords }) => !stopped && onMove(movementOf(coords)),
    console.warn,
  );
  watch.catch(console.warn);
  return () => {
    stopped = true;
    watch.then(
      (started) => started.remove(),
      () => {},
    );
  };
}
