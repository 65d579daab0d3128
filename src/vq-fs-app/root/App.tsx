/*
 * Starts the mini-app and draws its stack of screens inside the providers and the shell. On
 * mounting, App configures the API client and then initialises the app; one vqUser object goes
 * both to that step and to the providers. The shell adds what depends on who is signed in.
 * Whenever the mini-app gains focus, the identity context is switched over to it.
 */
import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { EventTypes } from '@/core/analytics/eventVocabulary';
import { useAppDependencies } from '@/core/container/appContext';
import type { ModuleData } from '@/core/mini-apps/moduleData';
import { withReverse } from '@/core/utils/general';
import { Ground, GroundWithSheets } from '@/kit/device/ground';
import { logFsFailure } from '../analytics/logFsFailure';
import { useAppState } from '../biometrics/useAppState';
import type { EventAnalysis } from '../contexts/eventAnalyticsContext';
import { useFSAppContext } from '../contexts/fsAppContext';
import type { HostLogger } from '../contexts/loggerContext';
import { useUser, type VqUser } from '../contexts/userContext';
import { type FsScreenTable, SPLASH } from '../navigation/routes';
import { PushRegistration } from '../push/PushRegistration';
import { IdleTimeoutHandler } from '../session/IdleTimeoutHandler';
import { FSContextManager } from '../session/identityPool';
import { useAPIsRedirection } from '../session/useAPIsRedirection';
import { Sheet } from '../sheets/Sheet';
import { SplashScreen } from '../start-up/SplashScreen';
import { configureFSAPIClient } from './configureFSAPIClient';
import { FsStack } from './FsStack';
import { initializeFS } from './initializeFS';
import { Providers } from './Providers';
import { screens } from './screens';

export const ContextIndex = withReverse({ blur: 0, focus: 1 });

/**
 * FsStack starts on the first screen of the table, so SPLASH has to stay the first key.
 */
const allScreens: FsScreenTable = { [SPLASH]: SplashScreen, ...screens };

function useHostReporting(): { logger: HostLogger; eventAnalysis: EventAnalysis } {
  const { logger, appEvent } = useAppDependencies();
  return {
    logger: {
      event: logger.event,
      // The host's logger takes an object, whereas HostLogger takes the bare message.
      log: (message) => logger.log({ message }),
      warn: (message) => logger.warn({ message }),
      error: (message) => logger.error({ message }),
    },
    eventAnalysis: {
      EventTypes,
      appLogEvent: { log: (name, _type, attributes) => appEvent.log(name, attributes) },
    },
  };
}

/**
 * A component of its own, so that the hook runs only while Shell mounts it, that is, while there
 * is a fsCognitoUser.
 */
function SessionRefresher() {
  useAppState(true);
  return null;
}

/** What stands around all screens. */
function Shell({ children }: PropsWithChildren) {
  useAPIsRedirection(true);
  const { fsCognitoUser, fsProfileUser } = useUser();
  return (
    <IdleTimeoutHandler>
      <GroundWithSheets>
        <Ground>{children}</Ground>
        <Sheet />
      </GroundWithSheets>
      {fsCognitoUser && <SessionRefresher />}
      {fsCognitoUser && fsProfileUser?.kelmpayId && <PushRegistration />}
    </IdleTimeoutHandler>
  );
}

/** The mini-app's navigator, nested in the host's. */
export function App({ moduleData }: { moduleData: ModuleData }) {
  const { setIsFSAppInitialized } = useFSAppContext();
  const { logger, eventAnalysis } = useHostReporting();
  // State without a setter: the same object lasts as long as App does, whereas a literal in the
  // body would be new on each render.
  const [vqUser] = useState<VqUser>(() => ({ mvlId: '' }));

  // As an effect event this reads the current moduleData without being a dependency, so the effect
  // below runs on mounting and not again when moduleData changes.
  const enter = useEffectEvent(async () => {
    // Awaited first: if it fails, initializeFS is skipped and the catch below logs the failure.
    await configureFSAPIClient();
    await initializeFS(moduleData, vqUser, setIsFSAppInitialized);
  });
  useEffect(() => {
    enter().catch(logFsFailure('The mini-app could not be initialised'));
  }, []);

  const contextIndex = useIsFocused() ? ContextIndex.focus : ContextIndex.blur;
  useEffect(() => {
    // Runs on the first focus and again on each return from a host screen that covered the
    // mini-app. Nothing is switched back on blur.
    if (contextIndex === ContextIndex.focus) FSContextManager.switchToFS();
  }, [contextIndex]);

  // The providers stand inside the navigator, so that it keeps its screens when they are remounted.
  return (
    <FsStack
      screens={allScreens}
      surround={(stack) => (
        <Providers vqUser={vqUser} logger={logger} eventAnalysis={eventAnalysis}>
          <Shell>{stack}</Shell>
        </Providers>
      )}
    />
  );
}
