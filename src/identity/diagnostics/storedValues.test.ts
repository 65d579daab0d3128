/*
 * Checks that secrets stay out of the stored values shown to testers, and that clearing the locale
 * spares other entries.
 */
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { clearLocaleStorage, readStoredValues } from './storedValues';

it('shows nothing that pays or signs in', async () => {
  // The same word fills each sensitive field, so one search of the output covers them all.
  jest.spyOn(WebLocalStorage, 'getAll').mockResolvedValue({
    [StorageKeys.KELMCARD]: { number: 'secret' },
    [StorageKeys.OTP]: { sessionId: 'secret' },
    [StorageKeys.USER]: { name: 'Robin', idToken: 'secret' },
  });
  const shown = JSON.stringify(await readStoredValues());
  // The name must survive: the user entry is masked in part, not hidden as a whole.
  expect(shown).toContain('Robin');
  expect(shown).not.toContain('secret');
});

it('forgets the locale and nothing else', () => {
  const names = [
    StorageKeys.LANGUAGE,
    StorageKeys.REGION,
    StorageKeys.HAS_SHOWN_LOCALE_SELECTOR,
    StorageKeys.STORE,
  ];
  for (const name of names) WebLocalStorage.setItem(name, 'kept');
  clearLocaleStorage();
  expect(names.map((name) => WebLocalStorage.getItem(name))).toEqual([null, null, null, 'kept']);
});
