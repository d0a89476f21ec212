import { useState } from 'react';

import { errorText, required } from '@/api/errors';
import { text } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import { api } from '@/api/request';
import { uploadFile } from '@/api/uploads';
import { useStore } from '@/store';
import { isSignedIn, mergeUser } from '@/store/session';
import { readAccount } from '@/store/user';
import { useAction } from '@/utils/useAction';
import { fileNameOf } from '@/utils/webAddress';

const untouched = {
  /** 0: Aadhaar number, 1: the code sent for it, 2: selfie. None after a match. */
  currentPosition: 0 as number | undefined,
  aadhaarNumber: '',
  /** Names the code that was sent last. */
  decentroTxnId: '',
  aadhaarOtp: '',
};

interface Request {
  work: () => Promise<unknown>;
  failed: (message: string) => void;
}

/**
 * Finds out whether users are who they say: they give their Aadhaar number, the code that is sent for it, and a selfie
 * with the card. The steps that show it send each request with `run`, which lets one run at a time, and say what failed.
 */
export function useIdentityCheck(onMatch: () => void) {
  const email = useStore(({ user }) => user.user?.email) ?? '';
  const [check, setCheck] = useState({ ...untouched, email });
  // What one user has typed is not for the next.
  if (check.email !== email) setCheck({ ...untouched, email });
  const update = (fields: Partial<typeof untouched>) =>
    setCheck((now) => (now.email === email ? { ...now, ...fields } : now));

  const request = useAction(
    ({ work }: Request) => work(),
    (error, { failed }) => failed(errorText(error, 'error')),
  );

  const askForCode = async () => {
    const body = { aadhaar_number: check.aadhaarNumber };
    const { decentroTxnId } = await api.post<{ decentroTxnId?: string }>('payments/aadhaar/otp', body);
    return required(text(decentroTxnId));
  };

  return {
    ...check,
    update,
    busy: request.busy,
    run: (work: Request['work'], failed: Request['failed']) => request.run({ work, failed }),

    sendCode: async () => update({ decentroTxnId: await askForCode(), currentPosition: 1 }),
    resendCode: async () => update({ decentroTxnId: await askForCode() }),

    confirmCode: async () => {
      const body = { initiation_transaction_id: check.decentroTxnId, otp: check.aadhaarOtp };
      await sendOnce<unknown>(
        'payments/aadhaar/validate',
        () => api.post('payments/aadhaar/validate', body),
        async () => (await readAccount()).aadhaarVerification,
      );
      update({ currentPosition: 2 });
    },

    /** True after a match, false when somebody else has signed in meanwhile. A selfie that doesn't match is refused. */
    matchSelfie: async ({ uri, type }: { uri: string; type: string }) => {
      const key = `profile/verify/${Date.now()}/${fileNameOf(uri)}`;
      await uploadFile({ key, uri, type });
      // From here on the token may be that of somebody else, whom the selfie doesn't show.
      if (!isSignedIn(email)) return false;
      await sendOnce<unknown>(
        'payments/aadhaar/face-match',
        () => api.post('payments/aadhaar/face-match', { key }),
        async () => (await readAccount()).userVerified,
      );
      if (!isSignedIn(email)) return false;
      update({ ...untouched, currentPosition: undefined });
      mergeUser(email, { userVerified: true, aadhaarVerification: true });
      onMatch();
      return true;
    },
  };
}

export type IdentityCheck = ReturnType<typeof useIdentityCheck>;
