import type { CarListing, ChatMessage, UserAccount } from '@/api/records';
import { UIButton } from '@/components/buttons/UIButton';
import { sideOf } from '@/kits/chat/cards/people';
import { navigate } from '@/shell/navigation';

import type { CarTalk } from './settings';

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
