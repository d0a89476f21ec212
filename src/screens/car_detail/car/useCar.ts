import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { errorToast } from '@/components/overlays/toasts';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore, useStoreDispatch } from '@/store';
import { clearCar, getCarByIdRequest } from '@/store/cars';
import { useFlip } from '@/store/useFlip';
import { useReadAgain } from '@/store/useReadAgain';

type OwnEntries = Pick<CarListing, 'offer' | 'loan'>;

interface Held {
  userId?: string;
  car?: CarListing;
  /** What the user has just begun: an answer that was on its way by then doesn't know of it. */
  begun: OwnEntries;
}

const withoutOwnEntries = ({ offer, loan, wishlist, cart, ...car }: CarListing): CarListing => car;

const storedCar = (carId: string) => {
  const { car } = store.getState().cars;
  return car?.carId === carId ? car : undefined;
};

/**
 * The car of a page. The store has room for one car only, so a page beneath another one goes on showing what it had, and
 * reads it anew when it comes back.
 */
export function useCar(carId: string) {
  const dispatch = useStoreDispatch();
  const onView = useIsFocused();
  const userId = useStore(({ user }) => user.user?.userId);
  const stored = useStore(({ cars }) => (cars.car?.carId === carId ? cars.car : undefined));
  const [glimpse] = useState(() => {
    const seen = store.getState().cars.glimpse;
    return seen?.carId === carId ? seen : undefined;
  });

  const [held, setHeld] = useState<Held>({ userId, car: stored, begun: {} });
  const isOther = held.userId !== userId;
  if (isOther || (stored && stored !== held.car)) {
    const kept = held.car && (isOther ? withoutOwnEntries(held.car) : held.car);
    setHeld({ userId, car: stored ?? kept, begun: isOther ? {} : held.begun });
  }

  const [failed, setFailed] = useState(false);
  const read = () => {
    setFailed(false);
    dispatch(getCarByIdRequest(carId, () => setFailed(!storedCar(carId))));
    logEvent('get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id: carId });
  };

  /** Another one means that what is shown may be out of date. */
  const [round, setRound] = useState(0);
  const readAgain = () => setRound((now) => now + 1);
  useFlip(({ offer }) => offer.update, readAgain);
  useReadAgain(readAgain);

  const lastReading = useRef('');
  const comeIntoView = useEffectEvent((reading: string) => {
    if (stored && lastReading.current === reading) return;
    lastReading.current = reading;
    read();
  });
  useEffect(() => {
    if (onView) comeIntoView(`${round} for ${userId}`);
  }, [onView, round, userId]);
  useEffect(
    () => () => {
      if (storedCar(carId)) dispatch(clearCar());
    },
    [carId, dispatch],
  );

  /** What the user has pulled down for a newer one. It stays on view until that is there. */
  const [outdated, setOutdated] = useState<CarListing>();
  const refresh = () => {
    setOutdated(held.car);
    dispatch(getCarByIdRequest(carId, () => !storedCar(carId) && errorToast(SOMETHING_WENT_WRONG)));
  };

  const known = held.car && { ...held.begun, ...held.car };
  return {
    /** What the card has told stays where the listing itself doesn't say. */
    car: known ? { ...glimpse, ...known } : glimpse,
    isWhole: known !== undefined,
    failed,
    readAgain,
    refresh,
    /** The car is there, and no newer answer has been asked for by the user. */
    isCurrent: held.car !== outdated,
    /** Only for whoever was signed in when the user began it. */
    begin: (entries: OwnEntries) =>
      setHeld((now) => (now.userId === userId ? { ...now, begun: { ...now.begun, ...entries } } : now)),
  };
}
