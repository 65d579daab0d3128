import { useApolloClient } from '@apollo/client/react';
import { useAppDependencies } from '@/core/container/appContext';
import { logFailure } from '@/core/logging/logFailure';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { setMobileAnalyticsUserId } from '@/identity/provider/mobileAnalytics';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';

const ONBOARDING_MARKS = ['onboardedLanguageRegion', 'onboardedSignedOut'];

/** Signs out of everything, wipes what the screens keep of the guest and ends on the sign-in screen above home. */
export function useCompleteSignOut() {
  const { cache } = useAppDependencies();
  const client = useApolloClient();
  const { signOut, setOriginLocation } = useAuthContext();
  const { resetStore } = useStoreContext();
  const { setServiceMode } = useServiceModeContext();
  const { resetNavigationStack } = useNavigation();

  return async () => {
    await signOut();
    cache.deleteAll({ exclude: ONBOARDING_MARKS });
    resetStore();
    setServiceMode(null);
    setMobileAnalyticsUserId(null);
    // Empties the cache at once, then waits for what the screens ask anew: the guest needn't.
    client.resetStore().catch(logFailure('Not everything could be asked anew after a sign-out', 'warn'));
    setOriginLocation(null);
    resetNavigationStack({ index: 1, routes: [{ name: routes.tabs }, { name: ROUTES.SIGNIN }] });
  };
}
