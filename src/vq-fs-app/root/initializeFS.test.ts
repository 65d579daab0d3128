/*
 * Enters the app several times within one process. The build of the first entry holds until the
 * flag is reset, while the language follows the latest entry.
 */
import { initCardPayments } from '@/platform/services/cardPayments';
import { noHost } from '../contexts/moduleDataContext';
import { getLanguage } from '../copy/copy';
import { appEnv } from '../session/environment';
import { initializeFS, resetInitialization } from './initializeFS';

// The empty factory keeps the real module from loading.
jest.mock('../push/dismissNotices', () => ({}));
jest.mock('@/platform/services/cardPayments');

it('applies the environment once in a process, and the language at every entry', async () => {
  const enter = (build: 'STAGING' | 'PRODUCTION', language: 'en' | 'fr') =>
    initializeFS({ ...noHost, build, language }, { mvlId: '' }, jest.fn());
  await enter('STAGING', 'en');
  await enter('PRODUCTION', 'fr');
  expect([appEnv, getLanguage()]).toEqual(['STAGING', 'fr']);
  expect(initCardPayments).toHaveBeenCalledTimes(1);

  // With the flag cleared, the next entry applies its own build.
  resetInitialization();
  await enter('PRODUCTION', 'en');
  expect(appEnv).toBe('PRODUCTION');
});
