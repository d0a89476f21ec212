import { useState } from 'react';

import { errorText, SOMETHING_WENT_WRONG } from '@/api/errors';
import { sendOnce } from '@/api/lostAnswer';
import type { InsuranceRequest, UserAccount } from '@/api/records';
import { api } from '@/api/request';
import { useDocuments } from '@/kits/documents/useDocuments';
import { mergeUser } from '@/store/session';
import { successToast } from '@/utils/toasts';
import { useAction } from '@/utils/useAction';
import { rule, useField } from '@/utils/useField';
import { vehicleNumberError } from '@/utils/validators';

import { insuranceRequests } from '../insuranceList/insuranceRequests';
import { openOwnList } from '../page/openOwnList';

const plateRule = (empty: string) => (text: string) => rule(empty)(text) || vehicleNumberError(text);
const plateRules = { typed: plateRule('Required Field'), sent: plateRule('Number Plate is required') };

/** The pictures of each application have addresses of their own: it's known by them, where the server tells them. */
export const isSent =
  (rc: string | undefined, plate: string, since: number) => (request: InsuranceRequest) =>
    request.rc ? request.rc === rc : request.numberPlate === plate && (request.date ?? 0) >= since;

export type Application = ReturnType<typeof useApplication>;

/** A request for insurance; the first one of a user comes with pictures of both identity cards. */
export function useApplication(user: UserAccount, onSent: () => void) {
  const { email } = user;
  const documents = useDocuments(user.loanDocs ? ['rc'] : ['pan', 'aadhaar', 'rc']);
  const plate = useField(plateRules);
  const [failure, setFailure] = useState('');

  const sending = useAction(
    async () => {
      const addresses = await documents
        .upload(user, 'insurance')
        .catch(() => setFailure(SOMETHING_WENT_WRONG));
      if (!addresses) return false;
      const { rc, ...cards } = addresses;
      await sendOnce<unknown>(
        ['insurance', rc, plate.value],
        () => api.post('insurance', { rc, numberPlate: plate.value, ...cards }),
        async ({ since }) => (await insuranceRequests(email)).find(isSent(rc, plate.value, since)),
      );
      documents.taken();
      if (!user.loanDocs) mergeUser(email, { ...cards, loanDocs: true });
      setFailure('');
      return true;
    },
    (error) => setFailure(errorText(error, 'message', 'Some Error Occured')),
    (isSent) => {
      if (!isSent) return;
      onSent();
      successToast('Insurance Applied Successfully!');
      openOwnList('InsuranceList');
    },
  );

  return {
    documents,
    plate,
    failure,
    busy: sending.busy,
    isComplete: documents.isComplete && plate.value !== '',
    send: () => plate.check() && sending.run(),
    /** The cards don't wait on the screen for whoever comes next; the vehicle's data do. */
    dropCards: () => {
      documents.set('pan');
      documents.set('aadhaar');
    },
    forgetFailure: () => setFailure(''),
  };
}
