import WebLocalStorage from '@/core/storage/webLocalStorage';
import type { AppCache } from './appServices';

interface Entry {
  value: unknown;
  /** Milliseconds since 1970; missing on what never expires. */
  expiresAt?: number;
}

const STORED_AS = 'ORX::APP_CACHE';

export const NEVER_EXPIRE = Number.POSITIVE_INFINITY;

const readAll = () => WebLocalStorage.getItem<Record<string, Entry>>(STORED_AS) ?? {};
const writeAll = (entries: [string, Entry][]) =>
  WebLocalStorage.setItem(STORED_AS, Object.fromEntries(entries));

const write = (key: string, entry: Entry) =>
  writeAll([...Object.entries(readAll()).filter(([name]) => name !== key), [key, entry]]);
const keepOnly = (isKept: (key: string) => boolean) =>
  writeAll(Object.entries(readAll()).filter(([key]) => isKept(key)));

const hasExpired = ({ expiresAt }: Entry) => expiresAt !== undefined && expiresAt <= Date.now();
const isOfKind = (value: unknown, kind: string) => value !== null && typeof value === kind;

/** Gives nothing for a value that has expired or is of another kind. */
export const cache: AppCache = {
  get: (key: string, kind: string) => {
    const entry = readAll()[key];
    return (entry && !hasExpired(entry) && isOfKind(entry.value, kind) ? entry.value : undefined) as never;
  },
  set: (key, value, timeToLive = NEVER_EXPIRE) =>
    write(key, timeToLive === NEVER_EXPIRE ? { value } : { value, expiresAt: Date.now() + timeToLive }),
  isExpired: (key) => {
    const entry = readAll()[key];
    return entry !== undefined && hasExpired(entry);
  },
  /** What has expired goes with its time to live; any other value stays for good. */
  deleteTtl: (key) => {
    const entry = readAll()[key];
    if (!entry) return;
    if (hasExpired(entry)) cache.delete(key);
    else write(key, { value: entry.value });
  },
  delete: (key) => keepOnly((name) => name !== key),
  deleteAll: ({ exclude = [] } = {}) => keepOnly((name) => exclude.includes(name)),
};
