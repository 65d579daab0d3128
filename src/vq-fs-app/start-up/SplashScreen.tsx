import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { useFSAppContext } from '../contexts/fsAppContext';
import { useModuleData } from '../contexts/moduleDataContext';
import { useUser } from '../contexts/userContext';
import { getLinkKey, getLinkTarget } from '../links/linkTargets';
import { SPLASH } from '../navigation/routes';
import { useFsNavigation, useFsParams } from '../navigation/useFsNavigation';
import { AuthFlowEmitterEvent, authEmitter, EmitAuthFlow, emitAuthFlow } from '../session/authEmitter';
import { useSheet } from '../sheets/sheetContext';
import { SplashPanel } from './SplashPanel';
import { useInitStartUpData } from './useInitStartUpData';

/** An idle logout needs some time to report why it has opened this screen. This is longer. */
const STRANDED_AFTER_MS = 1000;

/**
 * Starts up if this screen is on top and nothing else is going on, for example after a link that was opened before.
 */
function useStartUpWhenStranded() {
  const isOnTop = useIsFocused();
  const { isFSAppInitialized, steps, hasStartUpFailed } = useFSAppContext();
  const check = useEffectEvent(() => {
    const isStranded = !steps.running && !hasStartUpFailed;
    if (isStranded) emitAuthFlow(AuthFlowEmitterEvent.ContextSwitchedBackToFS);
  });

  useEffect(() => {
    if (!isOnTop || !isFSAppInitialized) return undefined;
    const timer = setInterval(() => check(), STRANDED_AFTER_MS);
    return () => clearInterval(timer);
  }, [isOnTop, isFSAppInitialized]);
}

/**
 * Closes the sheet when a link or a lock has closed the screen beneath it. The sheet of a payment in progress stays
 * open until that has ended, or until the logout.
 */
function useNoSheetOnTop() {
  const navigation = useFsNavigation();
  const { leaveSheet } = useSheet();
  useEffect(() => navigation.addListener('focus', leaveSheet), [navigation, leaveSheet]);
}

/** The first screen of the mini-app, which stays at the bottom of the stack and handles the session's events. */
export function SplashScreen() {
  const moduleData = useModuleData();
  const navigation = useFsNavigation();
  const { isFSAppInitialized, hasStartUpFailed } = useFSAppContext();
  const mvlId = useUser().vqCognitoUser?.mvlId;
  const linkKey = getLinkKey(useFsParams(SPLASH));
  const { handleAuthFlow } = useInitStartUpData(moduleData, getLinkTarget(linkKey), linkKey);

  const handle = useEffectEvent((event: AuthFlowEmitterEvent) =>
    handleAuthFlow(event).catch(logFsFailure(`${AuthFlowEmitterEvent[event]} was not handled`)),
  );
  useEffect(() => {
    const subscription = authEmitter.addListener(EmitAuthFlow, (event) => handle(event), {
      handlesLogout: true,
    });
    return () => subscription.remove();
  }, []);

  // `initializeFS` follows the link that has opened the mini-app. This effect is for later ones.
  const lastLinkKey = useRef(linkKey);
  useEffect(() => {
    if (!isFSAppInitialized) return;
    if (!mvlId) {
      navigation.replaceParams({});
      navigation.navigate('SignUpCarousel');
    } else if (linkKey !== lastLinkKey.current) {
      lastLinkKey.current = linkKey;
      if (linkKey) emitAuthFlow(AuthFlowEmitterEvent.ContextSwitchedBackToFS);
    }
  }, [isFSAppInitialized, mvlId, linkKey, navigation]);

  useStartUpWhenStranded();
  useNoSheetOnTop();

  return (
    <SplashPanel
      language={moduleData.language}
      hasFailed={hasStartUpFailed}
      onRetry={() => emitAuthFlow(AuthFlowEmitterEvent.RequireSignIn)}
      onLeave={() => emitAuthFlow(AuthFlowEmitterEvent.FromSignInClose)}
    />
  );
}
