/*
 * Keeps what the seller enters over two steps, the account and then the signed reading, and sends
 * it in one go. Nothing is sent before onOdometerComplete, so this state must outlive the panels
 * that show it.
 */
import { useState } from 'react';

import { errorText } from '@/api/errors';
import { api } from '@/api/request';
import { useField } from '@/utils/useField';

import { useHandoverStep, type StepProps } from '../handover/useHandoverStep';
import { odometerMessage } from './odometerMessage';

/** The seller chooses an account, reads the odometer and signs for it. The server learns of all that at once. */
export function useOdometer(handover: StepProps) {
  const { car, merge } = handover;
  const { run, busy, name, uploadSign } = useHandoverStep(handover);
  const range = car?.attributes?.odometerRange;
  // The same check with two sets of words: one while typing, one when sending.
  const reading = useField({
    typed: (text) => odometerMessage(text, range),
    sent: (text) => odometerMessage(text, range, 'sent'),
  });
  const [signature, setSignature] = useState('');
  const [currentAccount, setcurrentAccount] = useState<string | null>(null);

  // A reading that fails its check stops here, before anything is uploaded or sent.
  const onOdometerComplete = () =>
    reading.check() &&
    run({
      // The signature goes up first, because both the request and the merged order need what the
      // upload returns. The merge comes last, so a failed request leaves the order's odometer
      // unset.
      work: async () => {
        const odometer = Number(reading.value);
        const sellerTermsSign = await uploadSign('SellerTermsSign', signature);
        const sent = { odometer, type: 1, sellerTermsSign, odometerCheck: '', currentAccount };
        await api.post('buy/odometer', { ...name, ...sent });
        await merge({ order: { odometer, odometerDate: Date.now(), sellerTermsSign } });
      },
      done: 'Odometer Added Successfully',
      failed: (error) => errorText(error, 'Message', "Couldn't add odometer"),
    });

  return {
    currentAccount,
    setcurrentAccount,
    reading: reading.input,
    signature,
    setSignature,
    busy,
    onOdometerComplete,
  };
}
