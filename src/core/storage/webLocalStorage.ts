import { deviceStore } from '@/platform/storage/deviceStore';
import { protectedStore } from '@/platform/storage/protectedStore';
import { logFailure } from '../logging/logFailure';
import { parseStringifiedJSON } from '../utils/encoding';
import { LOCAL_STORAGE_VERSION, protectedNames, type StorageKey, StorageKeys } from './storageKeys';

export { COOKIE_VERSION, LOCAL_STORAGE_VERSION, StorageKeys } from './storageKeys';

type Memory = Record<string, unknown>;

const TAG = 'WebLocalStorage';
const allNames = Object.values(StorageKeys);
const isProtected = (name: string) => protectedNames.includes(name as StorageKey);

/** Kept when a new version clears the storage. Their format never changes. */
const keptFromOldVersions = [
  StorageKeys.DATA_OWNER,
  StorageKeys.HAS_DONE_FIRST_APP_LOAD_ONBOARDING,
  StorageKeys.HAS_SHOWN_LOCALE_SELECTOR,
  StorageKeys.LANGUAGE,
  StorageKeys.REGION,
];

/** Libraries use the same store, and write plain texts that aren't JSON. */
const parse = (text: string | null | undefined) =>
  text ? parseStringifiedJSON<unknown>({ value: text, defaultValue: text }) : null;

/** Writes to the device without making the caller wait. Readers use the copy in memory. */
async function inBackground(work: () => Promise<unknown>, onFailure: (error: unknown) => void) {
  try {
    await work();
  } catch (error) {
    onFailure(error);
  }
}

/** For when not all of them can be read: gives those that can, or fails if there are none. */
async function readOneByOne(names: readonly string[]) {
  const outcomes = await Promise.allSettled(names.map((name) => deviceStore.get(name)));
  const failures = outcomes.filter((outcome) => outcome.status === 'rejected').map(({ reason }) => reason);
  if (failures.length > 0 && failures.length === names.length) throw failures[0];
  for (const failure of failures) logFailure(`${TAG}: an entry could not be read`)(failure);
  return outcomes.flatMap((outcome, index) =>
    outcome.status === 'fulfilled' ? [[names[index]!, outcome.value] as const] : [],
  );
}

async function readDevice(names: readonly string[]): Promise<[string, unknown][]> {
  const plain = names.filter((name) => !isProtected(name));
  const pairs = await deviceStore.getMany(plain).catch(() => readOneByOne(plain));
  return pairs.map(([name, text]) => [name, parse(text)]);
}

const readProtected = (names: readonly string[]) =>
  Promise.all(
    names.filter(isProtected).map(async (name): Promise<[string, unknown]> => {
      try {
        return [name, parse(await protectedStore.get(name))];
      } catch (error) {
        logFailure(`${TAG}: a protected entry could not be read`)(error);
        return [name, null];
      }
    }),
  );

/**
 * The device's key-value store, mirrored in memory so that the first frame can be drawn from it.
 * Reads are synchronous; writes take effect at once here and reach the device in the background.
 */
export default class WebLocalStorage {
  static readonly currentVersion = LOCAL_STORAGE_VERSION;
  static syncPromise: Promise<void> | undefined;
  private static memory: Memory = {};

  static sync() {
    WebLocalStorage.syncPromise ??= (async () => {
      const [entries, secrets] = await Promise.all([
        deviceStore.getAllKeys().then(readDevice),
        readProtected(protectedNames),
      ]);
      const stored = secrets.filter(([, value]) => value !== null);
      Object.assign(WebLocalStorage.memory, Object.fromEntries([...entries, ...stored]));
      WebLocalStorage.dropOldVersion();
    })();
    return WebLocalStorage.syncPromise;
  }

  /** Clears values that an older version has stored, since their format may differ. */
  private static dropOldVersion() {
    if (WebLocalStorage.isCurrentVersion()) return;
    if (WebLocalStorage.getStoredVersion() !== null)
      WebLocalStorage.clear({ excludeKeys: keptFromOldVersions });
    WebLocalStorage.setCurrentVersion();
  }

  /** Reads the table's entries from the device itself. */
  static async getAll(): Promise<Memory> {
    return Object.fromEntries([...(await readDevice(allNames)), ...(await readProtected(allNames))]);
  }

  /** The type isn't checked: `T` must be what the caller has stored under that name. */
  static getItem<T = unknown>(name: StorageKey): T | null {
    return (WebLocalStorage.memory[name] as T | undefined) ?? null;
  }

  static setItem<T>(name: StorageKey, value?: T) {
    if (value === undefined) return WebLocalStorage.removeItem(name);
    const store = isProtected(name) ? protectedStore : deviceStore;
    WebLocalStorage.memory[name] = value;
    inBackground(
      () => store.set(name, JSON.stringify(value)),
      (error) => {
        logFailure(`${TAG}: setItem Error`)(error);
        // As when the phone is full. An older value may be of a guest who has left since.
        if (WebLocalStorage.memory[name] === value) WebLocalStorage.removeFromDevice(name);
      },
    );
    return value;
  }

  static removeItem(name: StorageKey) {
    WebLocalStorage.removeFromDevice(name);
    delete WebLocalStorage.memory[name];
    return true;
  }

  private static removeFromDevice(name: StorageKey) {
    const store = isProtected(name) ? protectedStore : deviceStore;
    inBackground(() => store.remove(name), logFailure(`${TAG}: Error Removing key: `));
  }

  /** Removes the table's entries, the version and the excluded stored names aside. */
  static clear({ excludeKeys = [] }: { excludeKeys?: StorageKey[] } = {}): Memory {
    const kept = new Set([...excludeKeys, StorageKeys.STORAGE_VERSION]);
    const removed = allNames.filter((name) => !kept.has(name));
    const onFailure = (error: unknown) => console.error(`${TAG}: Error Clearing`, error);
    inBackground(() => deviceStore.removeMany(removed.filter((name) => !isProtected(name))), onFailure);
    for (const name of removed.filter(isProtected))
      inBackground(() => protectedStore.remove(name), onFailure);
    WebLocalStorage.memory = Object.fromEntries(
      Object.entries(WebLocalStorage.memory).filter(([name]) => !removed.includes(name as StorageKey)),
    );
    return WebLocalStorage.memory;
  }

  /** Empties the whole device store, other writers' entries included. */
  static clearAll(): Memory {
    const onFailure = logFailure(`${TAG}: Error Clearing All`);
    inBackground(() => deviceStore.clear(), onFailure);
    for (const name of protectedNames) inBackground(() => protectedStore.remove(name), onFailure);
    WebLocalStorage.memory = {};
    return WebLocalStorage.memory;
  }

  static isCurrentVersion() {
    const stored = WebLocalStorage.getStoredVersion();
    return stored !== null && Number(stored) === LOCAL_STORAGE_VERSION;
  }

  static setCurrentVersion() {
    return WebLocalStorage.setItem(StorageKeys.STORAGE_VERSION, LOCAL_STORAGE_VERSION);
  }

  static getStoredVersion() {
    return WebLocalStorage.getItem(StorageKeys.STORAGE_VERSION);
  }
}
