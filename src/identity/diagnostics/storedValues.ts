import { maskSecrets } from '@/core/logging/secretMasking';
import { protectedNames, type StorageKey } from '@/core/storage/storageKeys';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { identityStore } from '@/platform/storage/identityStore';

/** Values that let anyone who sees them pay, collect points or sign in. */
const hiddenNames: readonly string[] = [
  ...protectedNames,
  StorageKeys.IN_RESTAURANT_REDEMPTION_SHORT_CODE,
  StorageKeys.LOYALTY_CARD,
  StorageKeys.OTP,
  StorageKeys.PAYBACK_TOKEN,
  StorageKeys.USER_AUTH_TOKEN,
];

/** All that the phone keeps, as far as it may be shown. */
export async function readStoredValues() {
  const stored = await WebLocalStorage.getAll();
  const show = (name: string, value: unknown) =>
    value !== null && hiddenNames.includes(name) ? 'protected' : maskSecrets(value);
  return Object.fromEntries(
    Object.values(StorageKeys).map((name) => [name, show(name, stored[name] ?? null)]),
  );
}

export const hasAuthToken = () => Boolean(identityStore.getItem(StorageKeys.USER_AUTH_TOKEN));

const localeNames: readonly StorageKey[] = [
  StorageKeys.HAS_SHOWN_LOCALE_SELECTOR,
  StorageKeys.LANGUAGE,
  StorageKeys.REGION,
];

export function clearLocaleStorage() {
  for (const name of localeNames) WebLocalStorage.removeItem(name);
}
