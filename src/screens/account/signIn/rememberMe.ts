import { getText, removeText } from '@/platform/keyValueStore';
import { getSecret, removeSecret, setSecret } from '@/platform/secureStore';

const KEY = 'rememberMe';

interface RememberedSignIn {
  email?: string;
  password?: string;
}

/** A sign-in works without it. The cause stays out of the log: a parser quotes the text that it can't read. */
const report = () => console.warn('The remembered sign-in is out of reach');

/** Earlier versions kept it where anybody with the device can read it. */
async function moveOldEntry() {
  const old = await getText(KEY);
  if (old === null) return null;
  await setSecret(KEY, old);
  await removeText(KEY);
  return old;
}

export async function getRemembermeData(): Promise<RememberedSignIn | undefined> {
  try {
    const kept = (await getSecret(KEY)) ?? (await moveOldEntry());
    return kept === null ? undefined : (JSON.parse(kept) ?? undefined);
  } catch {
    report();
  }
}

export const storeRemembermeData = (email: string, password: string) =>
  Promise.all([setSecret(KEY, JSON.stringify({ email, password })), removeText(KEY)]).catch(report);

export const removeRemembermeData = () => Promise.all([removeSecret(KEY), removeText(KEY)]).catch(report);
