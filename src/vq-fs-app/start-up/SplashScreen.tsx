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

/** Longer than the idle logout takes to say why it came here. */
const STRANDED_AFTER_MS = 1000;

/** Runs the start-up when the splash screen is uncovered and nothing else does, as after a link without a new key. */
function useStartUpWhenStranded() {
  const navigation = useFsNavigation();
  const { steps, hasStartUpFailed } = useFSAppContext();
  const check = useEffectEvent(() => {
    const isStranded = !steps.running && !hasStartUpFailed;
    if (isStranded && navigation.isFocused()) emitAuthFlow(AuthFlowEmitterEvent.ContextSwitchedBackToFS);
  });

  useEffect(() => {
    let wasCovered = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stops = [
      navigation.addListener('blur', () => {
        wasCovered = true;
        clearTimeout(timer);
      }),
      navigation.addListener('focus', () => {
        if (wasCovered) timer = setTimeout(() => check(), STRANDED_AFTER_MS);
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const stop of stops) stop();
    };
  }, [navigation]);
}

/**
 * A link or a lock closes the screens on top, and what lay over them goes too. Only a payment under way stays, to say
 * how it went, until the logout itself closes it.
 */
function useNoSheetOnTop() {
  const navigation = useFsNavigation();
  const { closeSheet, isHeld } = useSheet();
  const clear = useEffectEvent(() => {
    if (!isHeld) closeSheet();
  });
  useEffect(() => navigation.addListener('focus', () => clear()), [navigation]);
}

/** Lies at the bottom of the stack for the whole visit, and hears the session's events there. */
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

  // The link that was there at the start is followed by the entry's own start-up.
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
