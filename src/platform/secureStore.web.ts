/**
 * A browser has no credential store. Its nearest thing: texts encrypted with a key that WebCrypto never hands out,
 * both kept in IndexedDB, which holds the key as an opaque object.
 */
const STORE = 'secrets';
const KEY_NAME = ' key';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let opened: Promise<IDBDatabase> | undefined;
function database() {
  opened ??= (() => {
    const request = indexedDB.open('vantrel', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    return settled(request);
  })();
  return opened;
}

async function store(mode: IDBTransactionMode) {
  return (await database()).transaction(STORE, mode).objectStore(STORE);
}

async function encryptionKey(): Promise<CryptoKey> {
  const kept = await settled((await store('readonly')).get(KEY_NAME));
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await settled((await store('readwrite')).put(made, KEY_NAME));
  return made;
}

export async function setSecret(key: string, text: string) {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    await encryptionKey(),
    new TextEncoder().encode(text),
  );
  await settled((await store('readwrite')).put({ iv, data }, key));
}

export async function getSecret(key: string): Promise<string | null> {
  const kept = await settled((await store('readonly')).get(key));
  if (!kept) return null;
  const data = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: kept.iv },
    await encryptionKey(),
    kept.data,
  );
  return new TextDecoder().decode(data);
}

export async function removeSecret(key: string) {
  await settled((await store('readwrite')).delete(key));
}
