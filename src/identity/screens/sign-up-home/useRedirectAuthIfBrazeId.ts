import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { appendObjectToQueryString } from '@/core/navigation/queryString';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { BRAZE_ID_PARAM } from './campaign';
import { useScreenParams } from './useScreenParams';

/** Takes signed-in guests from a marketing link to their account details, which read the same id. */
export function useRedirectAuthIfBrazeId() {
  const brazeId = useScreenParams()?.[BRAZE_ID_PARAM];
  const { isAuthenticated } = useAuthContext();
  const { navigate } = useNavigation();
  useEffect(() => {
    if (!brazeId || !isAuthenticated) return;
    navigate(appendObjectToQueryString(routes.info, { [BRAZE_ID_PARAM]: brazeId }), { replace: true });
  }, [brazeId, isAuthenticated, navigate]);
}
