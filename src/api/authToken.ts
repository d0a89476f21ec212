import { tellOtherTabs } from '@/platform/otherTabs';
import { getSecret, removeSecret, setSecret } from '@/platform/secureStore';

const KEY = 'auth_token';

/**
 * What this tab of a browser started or signed in with: the stored one may be somebody else's by now, whom another tab
 * has signed in. Unset until it has been read.
 */
let own: string | null | undefined;

export async function getAuthToken() {
  if (own !== undefined) return own;
  const stored = await getSecret(KEY);
  // A sign-in or sign-out may have come in the meantime.
  if (own === undefined) own = stored;
  return own;
}

export async function addAuthToken(token: string) {
  await setSecret(KEY, token);
  own = token;
  tellOtherTabs('signed in');
}

export async function clearAuthToken(reason: 'signed out' | 'ended' = 'signed out') {
  own = null;
  await removeSecret(KEY);
  tellOtherTabs(reason);
}

/** From now on this tab uses what another one has stored. */
export function followStoredToken() {
  own = undefined;
}

type Listener = () => void;
let whenRefused: Listener | undefined;

/** Sets what happens when the server no longer accepts the user's sign-in. */
export const onRefusedToken = (listener: Listener) => {
  whenRefused = listener;
};

/** A late refusal of a token that has been replaced or given up since tells nothing about who is signed in now. */
export async function reportRefusal(token: string) {
  const stored = await getSecret(KEY);
  if (token === stored && token === own) whenRefused?.();
}

export const getApiHeaders = (
  token: string | null,
  extra?: Record<string, string>,
): Record<string, string> => ({
  Authorization: `Bearer ${token}`,
  ...extra,
});
