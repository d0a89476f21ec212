import * as SecureStore from 'expo-secure-store';

import { getTextNames, setText } from './keyValueStore';

const secretNames = ['auth_token', 'rememberMe'] as const;
type SecretName = (typeof secretNames)[number];

/** Neither a backup nor a move to another phone takes them along. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

const STARTED = 'startedBefore';

/** iOS keeps the secrets of an app that is removed, but not its texts: without those, this is a new installation. */
async function forgetLastInstallation() {
  const texts = await getTextNames();
  if (texts.length === 0) await Promise.all(secretNames.map((name) => SecureStore.deleteItemAsync(name)));
  if (!texts.includes(STARTED)) await setText(STARTED, 'yes');
}

/** Begins with the app, before anything else can have stored a text. */
const ready = forgetLastInstallation().catch(console.warn);

export async function setSecret(name: SecretName, text: string) {
  await ready;
  await SecureStore.setItemAsync(name, text, options);
}

export async function getSecret(name: SecretName) {
  await ready;
  return SecureStore.getItemAsync(name);
}

export async function removeSecret(name: SecretName) {
  await ready;
  await SecureStore.deleteItemAsync(name);
}
