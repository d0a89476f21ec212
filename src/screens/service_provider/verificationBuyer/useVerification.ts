/*
 * Uploads a drawn signature, a licence and a car picture for an order, then posts their addresses
 * together with the car's id. The step runner from useOrderStep supplies the upload, the busy flag
 * and the name fields, while the pictures arrive from the caller at submit time.
 */
import { useNavigation } from '@react-navigation/native';

import { errorText } from '@/api/errors';
import { api } from '@/api/request';
import type { PickedFile } from '@/platform/mediaPicker';
import { useStillHere } from '@/utils/useStillHere';

import { useOrderStep, type StepProps } from '../serviceOrder/useServiceOrder';

interface Proof {
  license: PickedFile;
  car: PickedFile;
  /** A data address. */
  signature: string;
}

/** Sends what shows that the buyer has the car, and then leads back to the order. */
export function useVerification(order: StepProps) {
  const { goBack } = useNavigation();
  const isHere = useStillHere();
  // Uploads take time, so isHere() is asked only when the step is over; if it says no, goBack() is
  // left out and no other screen is closed by mistake.
  const { run, busy, name, upload } = useOrderStep('delivery', order, () => isHere() && goBack());

  const onVerificationComplete = ({ license, car, signature }: Proof) =>
    run({
      work: async () => {
        const drawing = { uri: signature, type: 'image/jpeg' };
        // The uploads are awaited in turn, so one that fails ends the work before the post and no
        // partial set of addresses is sent.
        const deliverySignUrl = await upload(['orderSigns', 'VerificationSign.jpg'], drawing);
        const licenseUrl = await upload([`VerificationLicense.${license.name}`], license);
        const deliveryImageUrl = await upload([`DeliveredCarImage.${car.name}`], car);
        const addresses = { licenseUrl, deliverySignUrl, deliveryImageUrl };
        const { carId } = order.record.carOrder ?? {};
        await api.post('service/order/verification', { carId, ...addresses, ...name });
      },
      done: 'Verification Completed',
      failed: (error) => errorText(error, 'Error'),
    });
  return { busy, onVerificationComplete };
}
