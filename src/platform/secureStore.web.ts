import { createStore, del, get, set, update } from 'idb-keyval';

/**
 * A browser has no credential store. Its nearest thing: texts encrypted with a key that WebCrypto never hands out,
 * both kept in IndexedDB, which holds the key as an opaque object.
 */
const store = createStore('vantrel', 'secrets');
const KEY_NAME = ' key';

/** Pages that come unencrypted from another machine have no WebCrypto. There, secrets last as long as the page. */
const untilReload = crypto.subtle ? undefined : new Map<string, string>();

async function encryptionKey(): Promise<CryptoKey> {
  const kept = await get(KEY_NAME, store);
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab, or another secret, may have been quicker.
  await update(KEY_NAME, (other) => other ?? made, store);
  return (await get<CryptoKey>(KEY_NAME, store)) ?? made;
}

export async function setSecret(name: string, text: string) {
  if (untilReload) return void untilReload.set(name, text);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    await encryptionKey(),
    new TextEncoder().encode(text),
  );
  await set(name, { iv, data }, store);
}

export async function getSecret(name: string): Promise<string | null> {
  if (untilReload) return untilReload.get(name) ?? null;
  const kept = await get(name, store);
  if (!kept) return null;
  const data = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: kept.iv },
    await encryptionKey(),
    kept.data,
  );
  return new TextDecoder().decode(data);
}

export async function removeSecret(name: string) {
  untilReload?.delete(name);
  if (!untilReload) await del(name, store);
}
