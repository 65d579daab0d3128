import { ROUTES, routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { useAuthContext } from '../../authContext';
import { setMobileAnalyticsUserId } from '../../provider/mobileAnalytics';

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
