import { useAppDependencies } from '@/core/container/appContext';
import { outsidePath } from '@/core/navigation/destination';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import { useAuthContext } from '../../authContext';

/** Takes the guest back to where the sign-in began, or home. */
export function useReturnAfterSignIn() {
  const { isAuthenticated, originLocation, setOriginLocation } = useAuthContext();
  const { logger } = useAppDependencies();
  const { navigate } = useNavigation();

  // Waits for the session only: the guest's record may fail or come late.
  useRedirect(isAuthenticated, () => {
    setOriginLocation(null);
    const path = navigationRef.current?.getCurrentRoute()?.name ?? '';
    const click = { element: 'button', element_name: 'sign_up_complete', path };
    logger.event('element_clicked', click, ['analytics']);
    navigate(originLocation ? outsidePath(originLocation) : ROUTES.HOME_TAB, {
      replace: true,
      state: { triggerSignInAccessibility: true },
    });
  });
}
