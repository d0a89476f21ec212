import { useEffect, useState } from 'react';

import { ApiError, errorText, required } from '@/api/errors';
import { text } from '@/api/fields';
import { sendOnce } from '@/api/lostAnswer';
import { api } from '@/api/request';
import { uploadForKey } from '@/api/uploads';
import { removeFile } from '@/platform/files';
import { takeWithCamera, type PickedFile } from '@/platform/mediaPicker';
import { store, useStore } from '@/store';
import { isSignedIn, mergeUser } from '@/store/session';
import { readAccount } from '@/store/user';
import { permissionErrors } from '@/utils/permissionErrors';
import { useAction } from '@/utils/useAction';
import { fileNameOf } from '@/utils/webAddress';

const untouched = {
  /** 0: Aadhaar number, 1: the code sent for it, 2: selfie. None after a match. */
  currentPosition: 0 as number | undefined,
  aadhaarNumber: '',
  /** Names the code that was sent last. */
  decentroTxnId: '',
  aadhaarOtp: '',
  /** The selfie, until its step is left. */
  photo: undefined as PickedFile | undefined,
};

interface Selfie {
  failed: (message: string) => void;
  onTaken?: () => void;
}

interface Request {
  work: () => Promise<unknown>;
  failed: (message: string) => void;
}

/** Sends a part of the check. Whoever has passed it before may be asked again: then their record says nothing of this try. */
const prove = (part: 'aadhaarVerification' | 'userVerified', path: string, body: Record<string, string>) =>
  sendOnce<unknown, boolean>(
    path,
    () => api.post(path, body),
    async ({ before }) => !before && (await readAccount())[part],
    { before: () => store.getState().user.user?.[part] },
  );

/** The server may leave out what it would say of a match, but not answer with nothing where it speaks of one. */
const isMatch = (answer: unknown) =>
  Boolean(typeof answer === 'object' && answer && 'Message' in answer ? answer.Message : answer);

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
    setCheck((now) => {
      if (now.email !== email) return now;
      const photo = 'currentPosition' in fields ? undefined : now.photo;
      return { ...now, photo, ...fields };
    });

  const { photo } = check;
  // None stays on the device.
  useEffect(() => (photo ? () => removeFile(photo.uri) : undefined), [photo]);

  const request = useAction(
    ({ work }: Request) => work(),
    (error, { failed }) => failed(errorText(error, 'error')),
  );

  const camera = useAction(
    async ({ onTaken }: Selfie) => {
      const taken = await takeWithCamera({ front: true });
      if (!taken) return;
      if (!isSignedIn(email)) return removeFile(taken.uri);
      update({ photo: taken });
      onTaken?.();
    },
    (_, { failed }) => failed(permissionErrors.CAMERA_NOT_ENABLED.message),
  );

  /** The field is empty for it. */
  const askForCode = async () => {
    const body = { aadhaar_number: check.aadhaarNumber };
    const { decentroTxnId } = await api.post('payments/aadhaar/otp', body);
    return { decentroTxnId: required(text(decentroTxnId)), aadhaarOtp: '' };
  };

  return {
    ...check,
    update,
    busy: request.busy,
    run: (work: Request['work'], failed: Request['failed']) => request.run({ work, failed }),

    sendCode: async () => update({ ...(await askForCode()), currentPosition: 1 }),
    resendCode: async () => update(await askForCode()),

    confirmCode: async () => {
      const body = { initiation_transaction_id: check.decentroTxnId, otp: check.aadhaarOtp };
      await prove('aadhaarVerification', 'payments/aadhaar/validate', body);
      mergeUser(email, { aadhaarVerification: true });
      update({ currentPosition: 2 });
    },

    takeSelfie: (failed: Selfie['failed'], onTaken?: () => void) => camera.run({ failed, onTaken }),

    /** A selfie that doesn't match is refused. */
    matchSelfie: async ({ uri, type }: { uri: string; type: string }) => {
      const key = await uploadForKey({ key: `profile/verify/${Date.now()}/${fileNameOf(uri)}`, uri, type });
      if (!isMatch(await prove('userVerified', 'payments/aadhaar/face-match', { key })))
        throw new ApiError('The selfie is no match');
      update({ ...untouched, currentPosition: undefined });
      mergeUser(email, { userVerified: true, aadhaarVerification: true });
      onMatch();
    },
  };
}

export type IdentityCheck = ReturnType<typeof useIdentityCheck>;
