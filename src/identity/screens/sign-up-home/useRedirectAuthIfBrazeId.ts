import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useAuthContext } from '../../authContext';
import { BRAZE_ID_PARAM } from './campaign';

/** Takes signed-in guests from a marketing link to their account details, which read the same id. */
export function useRedirectAuthIfBrazeId() {
  const brazeId = useScreenParams(ROUTES.SIGNUP)[BRAZE_ID_PARAM];
  const { isAuthenticated } = useAuthContext();
  const { navigate } = useNavigation();
  useRedirect(Boolean(brazeId) && isAuthenticated, () =>
    navigate(routes.info, { state: { [BRAZE_ID_PARAM]: brazeId }, replace: true }),
  );
}
