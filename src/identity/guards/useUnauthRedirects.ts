import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import { useAuthContext } from '../authContext';

/** For a screen that is of use only before sign-in: sends signed-in guests home, once they see the screen. */
export function useUnauthRedirects() {
  const { isAuthenticated, loading } = useAuthContext();
  const { navigate } = usePathNavigation();
  useRedirect(!loading && isAuthenticated, () => navigate(routes.base, { replace: true }));
}
