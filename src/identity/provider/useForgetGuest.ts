import { useApolloClient } from '@apollo/client/react';
import { cache } from '@/core/container/cache';
import { logFailure } from '@/core/logging/logFailure';
import { runSignOutTasks } from '@/core/storage/signOutTasks';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import WebSessionStorage from '@/core/storage/webSessionStorage';
import { useThirdPartyAuthentication } from './useThirdPartyAuthentication';

/** Settings of the phone, which stay for the next guest. */
const keptKeys = [
  StorageKeys.LANGUAGE,
  StorageKeys.REGION,
  StorageKeys.HAS_SHOWN_LOCALE_SELECTOR,
  StorageKeys.LAST_TIME_COOKIES_ACCEPTED,
  StorageKeys.HAS_DONE_FIRST_APP_LOAD_ONBOARDING,
];
const ONBOARDING_MARKS = ['onboardedLanguageRegion', 'onboardedSignedOut'];

/** Removes all that the phone and the outside services hold of a guest. It waits for no server. */
export function useForgetGuest() {
  const client = useApolloClient();
  const { logUserOutOfThirdPartyServices } = useThirdPartyAuthentication();

  return async () => {
    WebLocalStorage.clear({ excludeKeys: keptKeys });
    WebSessionStorage.clearAll();
    cache.deleteAll({ exclude: ONBOARDING_MARKS });
    logUserOutOfThirdPartyServices();
    await runSignOutTasks();
    await client.clearStore().catch(logFailure('The GraphQL cache could not be emptied'));
    client.refetchObservableQueries().catch(logFailure('Not everything could be asked anew', 'warn'));
  };
}
