/*
 * Frames the scan page and puts the Loyalty tabs behind a sign-in guard. On focus it reports the
 * screen for tracking and sends signed-out guests home, while another hook takes care of the
 * screen brightness. The light theme wraps the guard too, so whatever the guard shows instead of
 * the tabs gets the same colours.
 */
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { useScreenFocusEffect } from '@/menu/hooks/useScreenFocusEffect';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box, lightTheme, VqdProvider } from '@/vq-design-system/src';
import { Loyalty } from './Loyalty';
import { useMaximumScreenBrightness } from './useMaximumScreenBrightness';

/**
 * Writes a log line and doesn't navigate. Loyalty calls it on an Android back press, where the
 * navigator does the moving.
 */
const onDismiss = () => defaultLogger.debug('Scan modal dismissed');

/** Opens the home page if the guest is signed out when the screen gets the focus. */
function useHomeWhenSignedOut() {
  const { isAuthenticated, loading } = useAuthContext();
  const { navigate } = useNavigation();
  useScreenFocusEffect(() => {
    // While `loading` is true nobody is known to be signed out yet; without that test a signed-in
    // guest could be sent home during start-up.
    if (!isAuthenticated && !loading) navigate(routes.base);
  });
}

export function Scan() {
  const { formatMessage } = useIntl();
  useMaximumScreenBrightness();
  useHomeWhenSignedOut();
  // Tied to focus rather than to mounting, so coming back to a page that stayed mounted is
  // reported again.
  useScreenFocusEffect(() => emitEvent(EventName.SCREEN_RENDER, { route: ROUTES.SCAN }));
  return (
    <Box flex={1} bg="surface_2">
      <BaseScreen
        title={formatMessage({ id: 'scanRewards' })}
        variant="standard"
        noBackButton
        noScrollView
        innerContentProps={{ bg: 'alwaysWhite' }}
      >
        {/* The page is white by night too, for the scanner. */}
        <VqdProvider theme={lightTheme}>
          <AuthRequired>
            <Loyalty onDismiss={onDismiss} />
          </AuthRequired>
        </VqdProvider>
      </BaseScreen>
    </Box>
  );
}
