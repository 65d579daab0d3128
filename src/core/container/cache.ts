/*
 * Keeps small values with an optional expiry in two records of local storage, one for the loyalty
 * card and one for the rest. A write reads the whole record, changes it and stores it again.
 * Expiry is judged on reading: an expired entry is hidden but stays stored until it is deleted or
 * overwritten.
 */
import { APP_CACHE, CACHED_CARDS, type StorageKey } from '../storage/storageKeys';
import WebLocalStorage from '../storage/webLocalStorage';
import type { AppCache } from './appServices';

interface Entry {
  value: unknown;
  /** Milliseconds since 1970; missing on what never expires. */
  expiresAt?: number;
}

type Entries = Record<string, Entry>;

export const NEVER_EXPIRE = Number.POSITIVE_INFINITY;

/**
 * Reads, writes and deletions must all choose the record here, or a card would be sought in the
 * wrong one.
 */
const placeOf = (key: string) => (key === 'loyaltyCard' ? CACHED_CARDS : APP_CACHE);
const read = (key: string) => WebLocalStorage.getItem<Entries>(placeOf(key))?.[key];
const write = (key: string, entry: Entry) =>
  WebLocalStorage.setItem(placeOf(key), {
    ...WebLocalStorage.getItem<Entries>(placeOf(key)),
    [key]: entry,
  });

/**
 * Does nothing if the record doesn't exist, so a deletion never creates an empty one.
 */
function keepOnly(place: StorageKey, isKept: (key: string) => boolean) {
  const entries = WebLocalStorage.getItem<Entries>(place);
  if (!entries) return;
  WebLocalStorage.setItem(place, Object.fromEntries(Object.entries(entries).filter(([key]) => isKept(key))));
}

/**
 * The limit itself counts as expired: a value set at 0 for 1000 ms is gone at 1000.
 */
const hasExpired = ({ expiresAt }: Entry) => expiresAt !== undefined && expiresAt <= Date.now();
/**
 * `typeof null` is 'object', hence the separate test.
 */
const isOfKind = (value: unknown, kind: string) => value !== null && typeof value === kind;

/** Gives nothing for a value that has expired or is of another kind. */
export const cache: AppCache = {
  get: (key: string, kind: string) => {
    const entry = read(key);
    return (entry && !hasExpired(entry) && isOfKind(entry.value, kind) ? entry.value : undefined) as never;
  },
  // Infinity is left out, not stored, because JSON would turn it into null, which compares as
  // already expired.
  set: (key, value, timeToLive = NEVER_EXPIRE) =>
    write(key, timeToLive === NEVER_EXPIRE ? { value } : { value, expiresAt: Date.now() + timeToLive }),
  // False for a key that was never written.
  isExpired: (key) => {
    const entry = read(key);
    return entry !== undefined && hasExpired(entry);
  },
  /** What has expired goes with its time to live; any other value stays for good. */
  deleteTtl: (key) => {
    const entry = read(key);
    if (!entry) return;
    if (hasExpired(entry)) cache.delete(key);
    else write(key, { value: entry.value });
  },
  delete: (key) => keepOnly(placeOf(key), (name) => name !== key),
  deleteAll: ({ exclude = [] } = {}) => {
    for (const place of [APP_CACHE, CACHED_CARDS]) keepOnly(place, (name) => exclude.includes(name));
  },
};
