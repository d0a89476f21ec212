import { useState } from 'react';

import { errorText, required } from '@/api/errors';
import { text } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import type { ServiceListing } from '@/api/records';
import { serviceListing } from '@/api/records/services';
import { api } from '@/api/request';
import { store } from '@/store';
import { PHONE_NUMBER_REGEX } from '@/utils/patterns';
import { successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { digitsOnly, rule, useField } from '@/utils/useField';

const fourDigits = rule('OTP is required', /^\d{4}$/, 'OTP should be more than 4 digits');
const number = rule('Phone number is required', PHONE_NUMBER_REGEX, 'Phone number is invalid');

/** Whose a listing is, it tells itself. */
async function isOwn(id: string) {
  const { Item } = await api.get('vendor', { id });
  return serviceListing(Item)?.ownerId === store.getState().user.user?.email;
}

/** Proves with a one-time code that the user holds the number of a service, which then becomes theirs. */
export function useClaim({ id, phoneNumber }: ServiceListing, onClaimed: () => void) {
  const phone = useField({ accepts: digitsOnly, typed: number });
  const code = useField({ accepts: digitsOnly, typed: fourDigits });
  /** Of the code that was sent last. */
  const [otpId, setOtpId] = useState('');
  const [error, setError] = useState('');

  const reset = () => {
    setOtpId('');
    setError('');
    phone.reset();
    code.reset();
  };
  const sending = useAction(
    async () => {
      setError('');
      const holder = (phoneNumber || phone.value).replace(/^0/, '');
      const reply = await api.get('service/claim', { phone: holder, serviceId: id });
      setOtpId(required(text(reply.otpId)));
      successToast('OTP Sent Successfully');
    },
    () => setError('Could not send OTP'),
  );
  const confirming = useAction(
    async () => {
      setError('');
      await sendOnce<unknown>(
        ['service/claim', id],
        () => api.post('service/claim', { otpId, code: code.value }),
        () => isOwn(id),
      );
      successToast('Claimed Successfully');
      reset();
      onClaimed();
    },
    (failure) => setError(errorText(failure, 'Error', 'Could not claim')),
  );

  return {
    phone,
    code,
    otpId,
    error,
    /** Nobody knows yet where the code is to go. */
    asksForPhone: !phoneNumber && otpId === '',
    busy: sending.busy || confirming.busy,
    send: () => sending.run(),
    confirm: () => confirming.run(),
    reset,
  };
}
