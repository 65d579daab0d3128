import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { runSignOutTasks } from '@/core/storage/signOutTasks';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import WebSessionStorage from '@/core/storage/webSessionStorage';
import { identityStore } from '@/platform/storage/identityStore';
import { signOut as signOutOfPool } from './poolAccount';
import { useThirdPartyAuthentication } from './useThirdPartyAuthentication';

/** These belong to the phone, whoever signs in next. */
const keptKeys = [
  StorageKeys.LANGUAGE,
  StorageKeys.REGION,
  StorageKeys.HAS_SHOWN_LOCALE_SELECTOR,
  StorageKeys.LAST_TIME_COOKIES_ACCEPTED,
  StorageKeys.HAS_DONE_FIRST_APP_LOAD_ONBOARDING,
];

async function forgetGuest() {
  WebLocalStorage.clear({ excludeKeys: keptKeys });
  WebSessionStorage.clearAll();
  await runSignOutTasks();
  await identityStore
    .setItem(StorageKeys.USER_AUTH_TOKEN, null)
    .catch(logFailure('The user name could not be removed'));
}

/** Ends the signed-in state on this phone, whatever the user pool answers. */
export function useSignOut(onSignedOut: () => void) {
  const { signOutEvent } = useMParticleContext();
  const { logUserOutOfThirdPartyServices } = useThirdPartyAuthentication();

  return async () => {
    try {
      await signOutOfPool();
      signOutEvent({ success: true });
    } catch (error) {
      defaultLogger.warn({ error, message: 'The user pool did not end the session' });
      signOutEvent({ success: false, message: error instanceof Error ? error.message : undefined });
    }
    logUserOutOfThirdPartyServices();
    await forgetGuest();
    onSignedOut();
  };
}
