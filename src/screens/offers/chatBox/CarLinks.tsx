import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { CarListing, ChatMessage, UserAccount } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { sideOf } from '@/kits/chat/cards/people';
import { ScreenNames, useLoadEvent } from '@/shell/analytics';
import { navigate } from '@/shell/navigation';
import { useStore, useStoreDispatch } from '@/store';
import { getCarByIdRequest } from '@/store/cars';

import type { CarTalk } from './carChat';

/** The car that a talk with a test drive is about; nothing while the store holds another one. */
export function useThreadCar({ carId, messages }: CarTalk) {
  const dispatch = useStoreDispatch();
  const onView = useIsFocused();
  const car = useStore((state) => state.cars.car);
  const hasDrive = messages.some(({ type }) => type === 'schedule');
  const isNeeded = onView && hasDrive;
  useEffect(() => {
    if (isNeeded) dispatch(getCarByIdRequest(carId));
  }, [isNeeded, carId, dispatch]);
  useLoadEvent(hasDrive, 'get_car_by_id', ScreenNames.BUYER_CAR_DETAILS, { id: carId });
  return car?.carId === carId ? car : undefined;
}

interface CarLinksProps {
  message: ChatMessage;
  talk: CarTalk;
  user: UserAccount;
  car?: CarListing;
}

/** Where the card of a test drive leads: to the car, and from the agreed date on to the booking. */
export function CarLinks({ message, talk, user, car }: CarLinksProps) {
  const { carId, isDateConfirmed, isOver } = talk;
  const isBuyer = sideOf(user, talk) === 'Buyer';
  const book = () =>
    car &&
    navigate('TestDrive', {
      carId,
      location: car.location,
      locationData: car.locationData,
      scheduledDate: message.scheduleDate,
      scheduledTime: message.scheduleTime,
      fromMyVehicles: true,
    });
  return (
    <>
      <UIButton
        text={isBuyer ? 'View Car' : 'Car Details'}
        type="outline"
        size="small"
        onPress={() => navigate('Car', { carId })}
      />
      {isBuyer && isDateConfirmed && !isOver && message.author.id === user.email && (
        <UIButton text="Continue" type="secondary" size="small" disabled={!car} onPress={book} />
      )}
    </>
  );
}
