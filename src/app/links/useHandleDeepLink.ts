import { useEffect, useEffectEvent, useState } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { useOrderPlacement } from '@/cart/checkout/placementContext';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { getServiceAddress } from '@/core/config/settings';
import { useAppDependencies } from '@/core/container/appContext';
import { addEventListener } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { featureFlags } from '@/core/flags/featureFlags';
import { LaunchDarklyFlag } from '@/core/flags/flagContext';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { outsidePath } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { checkForOSPrompts } from '@/core/prompts/osPrompts';
import { useUIContext } from '@/core/ui-state/uiContext';
import { useAuthContext } from '@/identity/authContext';
import { startValidationSession } from '@/platform/services/experiencePlatform';
import { type DeepLink, DeeplinksListener } from './deeplinksListener';
import { withAllowedQuery } from './linking';
import { needsSignIn, readCampaign, withoutSecrets } from './linkRules';

const FLAG_GATED: readonly string[] = [
  ROUTES.KELMSITFORWARD,
  ROUTES.KELMSITFORWARDFAQ,
  ROUTES.KELMSITFORWARDTAC,
];

// A link that opens the app comes before the flags do; `featureFlags` waits for them.

const isBlocked = async (path: string) =>
  FLAG_GATED.includes(path) && !(await featureFlags.getFlag(LaunchDarklyFlag.ENABLE_KELMS_IT_FORWARD));

async function startValidation(route: string) {
  if (!(await featureFlags.getFlag(LaunchDarklyFlag.ENABLE_AEP_SDK))) return;
  await startValidationSession(getServiceAddress('experiencePlatform'), route);
}

/**
 * Follows a path, and closes the app's sheet, which would lie over the page. One that needs sign-in waits until it is
 * known whether the guest is signed in.
 */
function useNavigateToDeepLink() {
  const { navigate, navigateToPath } = useNavigation();
  const { setSheetOpen } = useUIContext();
  const { connected } = useNetworkContext().connection;
  const { isAuthenticated, loading, setOriginLocation } = useAuthContext();
  const [waiting, setWaiting] = useState<{ path: string; isOff: boolean }>();
  const canFollow = waiting && (isAuthenticated || !loading || !needsSignIn(waiting.path));

  const follow = useEffectEvent(({ path, isOff }: NonNullable<typeof waiting>) => {
    setWaiting(undefined);
    // Without a connection, the sheet says so and has to stay.
    if (connected) setSheetOpen(false);
    if (isOff) return navigate(ROUTES.HOME);
    if (!isAuthenticated && needsSignIn(path)) {
      navigate(ROUTES.SIGNIN);
      setOriginLocation(path);
      return;
    }
    try {
      navigateToPath(outsidePath(path));
    } catch {
      // The error quotes the whole path.
      defaultLogger.error({ message: ERRORS.UNHANDLED_DEEP_LINK, unhandledPath: withoutSecrets(path) });
      navigate(ROUTES.HOME);
    }
  });
  useEffect(() => {
    if (canFollow) follow(waiting);
  }, [canFollow, waiting]);

  return async (path: string) => setWaiting({ path, isOff: await isBlocked(path) });
}

/** Answers each link that reaches the app: notes its campaign, then prompts or navigates. */
export function useHandleDeepLink() {
  const { logger } = useAppDependencies();
  const { setUTMParamsFromUrl, logEvent, logORXEvent } = useMParticleContext();
  const navigateToDeepLink = useNavigateToDeepLink();
  const { isPlacing } = useOrderPlacement();
  useEffect(() => {
    if (isPlacing) DeeplinksListener.getInstance().forgetShortLinks();
  }, [isPlacing]);

  const handle = useEffectEvent(({ route }: DeepLink) => {
    const path = route.replace(/\/+/, '/');
    const shownPath = withoutSecrets(path);
    if (route.includes('adb_validation_sessionid')) {
      startValidation(shownPath).catch((error) =>
        defaultLogger.warn({ error, message: 'No validation session was started' }),
      );
    }
    setUTMParamsFromUrl(shownPath);
    const marketing = readCampaign(path);
    if (marketing) logger.identity({ marketing });
    // It only opens the app, and leaves the guest where they are.
    if (path.replace(/\?.*/s, '') === ROUTES.HOME_TAB) return;
    if (!checkForOSPrompts(shownPath, logEvent, logORXEvent)) navigateToDeepLink(withAllowedQuery(path));
  });

  useEffect(() => {
    const stop = addEventListener<DeepLink>(AppEventName.DEEPLINK, (link) => handle(link));
    DeeplinksListener.getInstance().release();
    return stop;
  }, []);

  return { navigateToDeepLink };
}
