import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useAuthContext } from '../authContext';

/**
 * For a screen that is of use only before sign-in: sends signed-in guests home, once they see the screen. Those of a
 * marketing link go on to their account (`useRedirectAuthIfBrazeId`).
 */
export function useUnauthRedirects() {
  const { isAuthenticated, loading } = useAuthContext();
  const { navigate } = usePathNavigation();
  const isExpectedElsewhere = Boolean(useScreenParams(ROUTES.SIGNUP).bId);
  useRedirect(!loading && isAuthenticated && !isExpectedElsewhere, () =>
    navigate(routes.base, { replace: true }),
  );
}
