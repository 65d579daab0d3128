import { ROUTES, routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { setMobileAnalyticsUserId } from '@/identity/provider/mobileAnalytics';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';

/** Signs out, which also empties the caches, lets go of the store and ends on the sign-in screen above home. */
export function useCompleteSignOut() {
  const { signOut, setOriginLocation } = useAuthContext();
  const { resetStore } = useStoreContext();
  const { setServiceMode } = useServiceModeContext();
  const { resetNavigationStack } = useNavigation();

  return async () => {
    await signOut();
    resetStore();
    setServiceMode(null);
    setMobileAnalyticsUserId(null);
    setOriginLocation(null);
    resetNavigationStack({ index: 1, routes: [{ name: routes.tabs }, { name: ROUTES.SIGNIN }] });
  };
}
