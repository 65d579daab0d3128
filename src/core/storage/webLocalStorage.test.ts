/*
 * Checks the in-memory mirror against the stores behind it: what a start loads, what a write or a
 * clear leaves, and what happens when a store fails. Two `startApp()` calls in one test stand for
 * two runs of the app, so the second shows what reached the device. `getItem` on the first
 * instance proves only what memory holds.
 */
import { deviceStore } from '@/platform/storage/deviceStore';
import { protectedStore } from '@/platform/storage/protectedStore';
import { type StorageKey, StorageKeys } from './storageKeys';
import type WebLocalStorageClass from './webLocalStorage';

jest.mock('@/platform/storage/protectedStore', () => {
  const entries = new Map<string, string>();
  return {
    protectedStore: {
      get: async (name: string) => entries.get(name) ?? null,
      set: async (name: string, text: string) => void entries.set(name, text),
      remove: async (name: string) => void entries.delete(name),
    },
  };
});

/** A start of the app: memory is empty, the device holds what it held. */
const startApp = async () => {
  let storage!: typeof WebLocalStorageClass;
  // The memory and the sync promise are static, so a new run needs its own copy of the class. A
  // plain import would share one between tests.
  jest.isolateModules(() => {
    storage = require('./webLocalStorage').default;
  });
  await storage.sync();
  return storage;
};

/**
 * Goes past the memory copy, which would show a value even if its write had failed.
 */
const deviceText = async (name: string) => (await deviceStore.getMany([name]))[0]?.[1] ?? null;

beforeEach(() => deviceStore.clear());

it('answers at once and remembers across starts', async () => {
  const first = await startApp();
  expect(first.getItem(StorageKeys.REGION)).toBeNull();
  first.setItem(StorageKeys.REGION, 'CA');
  first.setItem(StorageKeys.LANGUAGE, 'fr');
  // Without a value, `setItem` removes the entry.
  first.setItem(StorageKeys.LANGUAGE);
  expect(first.getItem(StorageKeys.REGION)).toBe('CA');

  const second = await startApp();
  expect(second.getItem(StorageKeys.REGION)).toBe('CA');
  expect(second.getItem(StorageKeys.LANGUAGE)).toBeNull();
});

it('reads what others wrote there, also where it is no JSON', async () => {
  // `parse` falls back to the raw text for 'yes', strips the JSON quotes from "US", and turns an
  // empty text into null.
  await deviceStore.set('closedCreditFlag', 'yes');
  await deviceStore.set(StorageKeys.REGION, '"US"');
  await deviceStore.set('empty', '');
  const storage = await startApp();
  expect(
    ['closedCreditFlag', StorageKeys.REGION, 'empty'].map((name) => storage.getItem(name as StorageKey)),
  ).toEqual(['yes', 'US', null]);
});

it('shares one device read between callers, and stays failed once it failed', async () => {
  const read = jest.spyOn(deviceStore, 'getAllKeys').mockRejectedValueOnce(new Error('locked'));
  let storage!: typeof WebLocalStorageClass;
  jest.isolateModules(() => {
    // The isolated copy would otherwise load a device store of its own and miss the spy. The
    // factory stays registered for the tests below, which spy on the same object.
    jest.doMock('@/platform/storage/deviceStore', () => ({ deviceStore }));
    storage = require('./webLocalStorage').default;
  });
  await expect(Promise.all([storage.sync(), storage.sync()])).rejects.toThrow('locked');
  // The rejected promise stays in `syncPromise`, so this call fails without a second read.
  await expect(storage.sync()).rejects.toThrow('locked');
  expect(read).toHaveBeenCalledTimes(1);
  read.mockRestore();
});

it('clears its table but the version, the excluded names and what others wrote', async () => {
  await deviceStore.set('mini-app', '1');
  const storage = await startApp();
  storage.setItem(StorageKeys.LANGUAGE, 'fr');
  storage.setItem(StorageKeys.STORE, { store: null });
  const left = storage.clear({ excludeKeys: [StorageKeys.LANGUAGE] });
  // The start wrote version 9, as the device had none. 'mini-app' is outside the table, so it
  // stays, with its text '1' parsed to a number.
  expect(left).toEqual({ 'mini-app': 1, [StorageKeys.STORAGE_VERSION]: 9, [StorageKeys.LANGUAGE]: 'fr' });
  expect(storage.isCurrentVersion()).toBe(true);
  expect(await deviceText(StorageKeys.STORE)).toBeNull();
  expect(storage.clearAll()).toEqual({});
  expect(storage.isCurrentVersion()).toBe(false);
  // The version is compared as a number, so the text '9' counts too.
  storage.setItem(StorageKeys.STORAGE_VERSION, '9');
  expect(storage.isCurrentVersion()).toBe(true);
});

it.each([StorageKeys.PAYMENT, StorageKeys.KELMCARD])(
  'keeps %s in the protected store alone, until it is cleared',
  async (name) => {
    const storage = await startApp();
    storage.setItem(name, { last4: '1111' });
    expect(await deviceText(name)).toBeNull();
    expect(await protectedStore.get(name)).toBe('{"last4":"1111"}');
    expect((await startApp()).getItem(name)).toEqual({ last4: '1111' });
    // `getAll` asks the stores and not the memory, and lists names without an entry as null.
    expect(await storage.getAll()).toMatchObject({ [name]: { last4: '1111' }, [StorageKeys.STORE]: null });

    storage.clear();
    expect(await protectedStore.get(name)).toBeNull();
  },
);

it('starts without what another version of the app has stored', async () => {
  const old = await startApp();
  old.setItem(StorageKeys.LANGUAGE, 'fr');
  old.setItem(StorageKeys.ORDER, { shape: 'old' });
  expect((await startApp()).getItem(StorageKeys.ORDER)).toEqual({ shape: 'old' });

  // 8 differs from 9, so the next start clears the table, except for the names in
  // `keptFromOldVersions`. LANGUAGE is among them and ORDER is not.
  old.setItem(StorageKeys.STORAGE_VERSION, 8);
  const updated = await startApp();
  expect(updated.getItem(StorageKeys.ORDER)).toBeNull();
  expect(updated.getItem(StorageKeys.LANGUAGE)).toBe('fr');
  expect(updated.isCurrentVersion()).toBe(true);
});

it('keeps no older value in place of one that a full phone does not take', async () => {
  const storage = await startApp();
  storage.setItem(StorageKeys.LOGIN, 'ada');
  storage.setItem(StorageKeys.PAYMENT, { last4: '1111' });
  // Only the next write fails. The failure handler finds 'bob' still in memory and removes the
  // older 'ada' from the device.
  jest.spyOn(deviceStore, 'set').mockRejectedValueOnce(new Error('full'));
  jest.spyOn(protectedStore, 'set').mockRejectedValueOnce(new Error('full'));
  storage.setItem(StorageKeys.LOGIN, 'bob');
  storage.setItem(StorageKeys.PAYMENT, { last4: '2222' });
  expect(storage.getItem(StorageKeys.LOGIN)).toBe('bob');

  // The failed write and the removal after it run in the background. A timer lets their promise
  // callbacks finish before the next start reads.
  await new Promise((resolve) => setTimeout(resolve));
  const next = await startApp();
  expect([StorageKeys.LOGIN, StorageKeys.PAYMENT].map((name) => next.getItem(name))).toEqual([null, null]);
});

it('starts without an entry that cannot be read', async () => {
  await deviceStore.set(StorageKeys.REGION, '"US"');
  // This is valid JSON, so a null below can only come from the failed read.
  await deviceStore.set(StorageKeys.ORDER, '"damaged"');
  // Taken before the spy replaces it, or the mock would call itself.
  const { get } = deviceStore;
  // When the joint read fails, `readDevice` reads entry by entry. One success is enough for the
  // start to go on; if all failed, `sync` would reject.
  jest.spyOn(deviceStore, 'getMany').mockRejectedValueOnce(new Error('Row too big'));
  const readEach = jest.spyOn(deviceStore, 'get').mockImplementation(async (name) => {
    if (name === StorageKeys.ORDER) throw new Error('Row too big');
    return get(name);
  });
  const storage = await startApp();
  expect([StorageKeys.REGION, StorageKeys.ORDER].map((name) => storage.getItem(name))).toEqual(['US', null]);
  readEach.mockRestore();
});

it('survives a value that cannot be written', async () => {
  const storage = await startApp();
  const endless: Record<string, unknown> = {};
  // `JSON.stringify` throws on a cycle. It runs inside the background work, so the error is logged
  // there and the caller still gets the value.
  endless.self = endless;
  expect(storage.setItem(StorageKeys.ORDER, endless)).toBe(endless);
  expect(storage.getItem(StorageKeys.ORDER)).toBe(endless);
  expect(await deviceText(StorageKeys.ORDER)).toBeNull();
});
