import { useEffect, useState } from 'react';

import { SOMETHING_WENT_WRONG } from '@/api/errors';
import type { CarListing } from '@/api/records';
import { logEvent, ScreenNames } from '@/shell/analytics';
import { store, useStore, useStoreDispatch } from '@/store';
import { CAR_FIELDS, clearCar, getCarByIdRequest } from '@/store/cars';
import { useFlip } from '@/store/useFlip';
import { usePageRecord } from '@/store/usePageRecord';
import { errorToast } from '@/utils/toasts';

const ownFields: (keyof CarListing)[] = ['offer', 'loan', 'wishlist', 'cart'];

const answered = CAR_FIELDS.split(',');
const unanswered = (glimpse: CarListing | undefined) =>
  Object.fromEntries(Object.entries(glimpse ?? {}).filter(([name]) => !answered.includes(name)));

const storedCar = (carId: string) => {
  const { car } = store.getState().cars;
  return car?.carId === carId ? car : undefined;
};

/** The car of a page. It begins with what its card has shown. */
export function useCar(carId: string) {
  const dispatch = useStoreDispatch();
  const stored = useStore(({ cars }) => (cars.car?.carId === carId ? cars.car : undefined));
  const [glimpse] = useState(() => {
    const seen = store.getState().cars.glimpse;
    return seen?.carId === carId ? seen : undefined;
  });

  const [failure, setFailure] = useState<unknown>();
  const read = () => {
    setFailure(undefined);
    dispatch(getCarByIdRequest(carId, setFailure));
    logEvent('get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id: carId });
  };
  const { item, known, readAgain, begin } = usePageRecord({ stored, ownFields, read });
  useFlip(({ offer }) => offer.update, readAgain);
  useEffect(
    () => () => {
      if (storedCar(carId)) dispatch(clearCar());
    },
    [carId, dispatch],
  );

  /** What the user has pulled down for a newer one. It stays on view until that is there. */
  const [outdated, setOutdated] = useState<CarListing>();
  const refresh = () => {
    setOutdated(item);
    dispatch(getCarByIdRequest(carId, (failed) => failed && errorToast(SOMETHING_WENT_WRONG)));
  };

  return {
    /** What the card has told stays where the listing itself wasn't asked. */
    car: known ? { ...unanswered(glimpse), ...known } : glimpse,
    isWhole: known !== undefined,
    failure,
    readAgain,
    refresh,
    /** The car is there, and no newer answer has been asked for by the user. */
    isCurrent: item !== outdated,
    begin,
  };
}
