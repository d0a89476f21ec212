import { StackActions, useNavigation } from '@react-navigation/native';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { text } from '@/api/fields';
import { sendAndLook } from '@/api/lostAnswer';
import { api } from '@/api/request';
import { startPayment } from '@/kits/plans/startPayment';
import { navigate } from '@/shell/navigation';
import { store } from '@/store';
import { purchaseDelivered } from '@/store/purchases';
import { errorToast, successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { useStillHere } from '@/utils/useStillHere';

import { takenText, type Draft } from './draft';

interface Options {
  /** Asks the server whether there is a drive of this car already, which the wizard then shows. */
  showBooked: () => Promise<boolean>;
  /** Tells until when the car is away. */
  tellTaken: (text: string) => void;
}

interface Booking {
  draft: Draft;
  scheduled?: number;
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
      const { draft, scheduled } = booking;
      const isCarLocation = draft.place === 'Carlocation';
      const drive = await sendAndLook(
        () => api.post('testDrive', { carId, scheduled, isCarLocation }),
        showBooked,
      );
      if (!drive) return;
      tellTaken('');
      if (isCarLocation) {
        // One at home may have been begun and given up: this isn't what it has brought.
        store.dispatch(purchaseDelivered({ type: 'test_drive', carId }));
        successToast('Test Drive Booked Successfully');
        openAlone(text(drive.driveId) ?? '');
      } else {
        await pay(booking).catch((error: unknown) =>
          fail(error, errorText(error, 'error', 'Problem in Payment Gateway')),
        );
      }
    },
    (error) => fail(error, SOMETHING_WENT_WRONG),
  );
}
