import { StackActions, useNavigation } from '@react-navigation/native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { text } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import { api } from '@/api/request';
import { bookedTestDrive } from '@/kits/cars/bookedTestDrive';
import { startPayment } from '@/kits/plans/startPayment';
import { navigate } from '@/shell/navigation';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useStillHere } from '@/utils/useStillHere';

import { takenText, type Draft } from './draft';

interface Options {
  /** The server may have a drive of this car already: the wizard shows that. */
  showBooked: () => void;
  /** Tells until when the car is away. */
  tellTaken: (text: string) => void;
}

interface Booking {
  draft: Draft;
  scheduled?: number;
}

interface Answer {
  driveId?: string;
  /** It was there already. */
  isBooked?: boolean;
}

/** Books a drive at the car's place at once. One at home is booked first and then paid for, without which it is none. */
export function useBooking(carId: string, { showBooked, tellTaken }: Options) {
  const navigation = useNavigation();
  const isStillHere = useStillHere();

  function openAlone(driveId: string) {
    if (!isStillHere()) return;
    navigation.dispatch(StackActions.popToTop());
    navigate('TestDriveDetails', { driveId });
  }

  function post({ draft, scheduled }: Booking) {
    const drive = { carId, scheduled, isCarLocation: draft.place === 'Carlocation' };
    return sendOnce<Answer>(
      ['testDrive', drive],
      async () => ({ driveId: text((await api.post('testDrive', drive)).driveId) }),
      async () => {
        const driveId = await bookedTestDrive(carId);
        return driveId !== null && { driveId, isBooked: true };
      },
    );
  }

  async function pay({ draft, scheduled: start }: Booking) {
    const { address, houseNo, area } = draft;
    const scheduled = start ?? '';
    const { lat: latitude = '', lng: longitude = '' } = address.data?.geometry.location ?? {};
    await startPayment({ type: 'test_drive', carId, scheduled, latitude, longitude, houseNo, area });
  }

  const fail = (error: unknown, text: string) => {
    const taken = takenText(error);
    if (taken) tellTaken(taken);
    else errorToast(text);
  };
  return useAction(
    async (booking: Booking) => {
      const { driveId = '', isBooked } = await post(booking);
      tellTaken('');
      if (booking.draft.place === 'Carlocation') {
        successToast('Test Drive Booked Successfully');
        openAlone(driveId);
      } else if (isBooked) showBooked();
      else
        await pay(booking).catch((error: unknown) =>
          fail(error, errorText(error, 'error', 'Problem in Payment Gateway')),
        );
    },
    (error) => {
      fail(error, SOMETHING_WENT_WRONG);
      showBooked();
    },
  );
}
