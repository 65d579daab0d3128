import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '../authContext';

/** For a screen that is of use only before sign-in: sends signed-in guests home, once they see the screen. */
export function useUnauthRedirects() {
  const { isAuthenticated, loading } = useAuthContext();
  const { navigate } = usePathNavigation();
  const isFocused = useIsFocused();

  const goHome = useEffectEvent(() => navigate(routes.base, { replace: true }));
  const isOutOfPlace = isFocused && !loading && isAuthenticated;
  useEffect(() => {
    if (isOutOfPlace) goHome();
  }, [isOutOfPlace]);
}
