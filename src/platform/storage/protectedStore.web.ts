import { createTurns } from '../takeTurns';

/**
 * A browser has no protected place of its own. Values lie encrypted in local storage, under a key that
 * the browser keeps and no script can read out.
 */
const KEYS = 'keys';
const PREFIX = 'protected/';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function openKeys() {
  const request = indexedDB.open('protected-store', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(KEYS);
  return settled(request);
}

async function loadKey() {
  const database = await openKeys();
  const stored = await settled<CryptoKey | undefined>(
    database.transaction(KEYS).objectStore(KEYS).get('current'),
  );
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await settled(database.transaction(KEYS, 'readwrite').objectStore(KEYS).put(made, 'current'));
  return made;
}

let pendingKey: Promise<CryptoKey> | undefined;
const getKey = () => (pendingKey ??= loadKey());

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

async function encrypt(text: string) {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    await getKey(),
    new TextEncoder().encode(text),
  );
  return `${toText(iv)}.${toText(new Uint8Array(data))}`;
}

const inTurn = createTurns();

export const protectedStore = {
  async get(name: string): Promise<string | null> {
    const stored = localStorage.getItem(PREFIX + name);
    if (!stored) return null;
    try {
      const [iv, data] = stored.split('.').map(toBytes) as [Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>];
      const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await getKey(), data);
      return new TextDecoder().decode(plain);
    } catch {
      // Damaged, or written under a key that the browser has since dropped: nobody can read it any more.
      localStorage.removeItem(PREFIX + name);
      return null;
    }
  },
  set: (name: string, text: string) =>
    inTurn(async () => localStorage.setItem(PREFIX + name, await encrypt(text))),
  remove: (name: string) => inTurn(() => localStorage.removeItem(PREFIX + name)),
};
