/*
 * Starts the app and draws its root. Loading the module holds the system's splash, prepares the
 * theme and the monitors and begins to load ahead, before anything renders. The component then
 * goes by the state of the storage: an error screen on HASERROR, the navigation tree with BootGate
 * on SYNCED, and neither until then. The animated splash is drawn beside them until booting and
 * then its own animation have ended.
 */
import { NavigationContainer } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { ApplicationProvider } from '@/core/container/ApplicationProvider';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { navigationRef } from '@/core/navigation/navigationRef';
import { initializePerformanceMonitors } from '@/core/performance/initializePerformanceMonitors';
import { expectFirstPage } from '@/core/utils/firstPage';
import noop from '@/core/utils/noop';
import { theme } from '@/universal-components/theme/theme';
import { lightTheme } from '@/vq-design-system/src/theme/lightTheme';
import { DeeplinksListener } from './links/deeplinksListener';
import { linking } from './links/linking';
import { navigationTheme } from './navigation/navigationTheme';
import { handleUnhandledAction } from './navigation/unhandledAction';
import { useProviderFilter } from './providers/useProviderFilter';
import { SplashModal } from './splash/SplashModal';
import { EndSplashContext } from './splash/splashContext';
import { appDependencies } from './start-up/appDependencies';
import { appTimer } from './start-up/appTimer';
import { BootGate } from './start-up/BootGate';
import { ErrorScreen } from './start-up/ErrorScreen';
import { loadAhead } from './start-up/loadAhead';
import { joinMiniAppSignOut } from './start-up/miniAppSignOut';
import { useWLStorageSync } from './start-up/useWLStorageSync';
import { startViewTracking } from './start-up/viewTracking';

// The phone's own splash stays until the app's can be seen.
SplashScreen.preventAutoHideAsync().catch(noop);
// Changes the shared theme object in place while the module loads, so the container finds the
// colour at its first render.
navigationTheme.colors.background = lightTheme.nativeBaseTheme.colors.surface_1;
initializePerformanceMonitors();
joinMiniAppSignOut();
emitEvent(AppEventName.APP_SCRIPT_START);
// It loads while the splash is being drawn.
loadAhead();
const onFirstPage = expectFirstPage();

/** Links open screens over the tabs (see `useHandleDeepLink`), so the container itself follows none. */
const pathsOnly = { ...linking, enabled: false };

/**
 * The timer and the event come after the await, so they mark the end of the hiding and not the
 * request for it.
 */
async function hideSystemSplash() {
  await SplashScreen.hideAsync();
  appTimer('system splash hidden');
  emitEvent(AppEventName.APP_INTERFACE_START);
}

export function App() {
  const { ReducePrewrapProviders, ReduceOtherProviders } = useProviderFilter(theme);
  const storage = useWLStorageSync();
  const [hasBooted, setHasBooted] = useState(false);
  const [isSplashShown, setIsSplashShown] = useState(true);

  // The first call creates the listener, which asks for the initial link and subscribes to later
  // ones. Further calls return the same instance, so running this effect again adds no second
  // subscription.
  useEffect(() => {
    DeeplinksListener.getInstance();
  }, []);
  useEffect(() => {
    if (hasBooted) onFirstPage();
  }, [hasBooted]);

  // Reached from two sides: through EndSplashContext by components below it, and from BootGate
  // when it reports true. Setting true a second time changes nothing.
  const endSplash = () => setHasBooted(true);
  // A step of its own after booting: hasBooted only turns isLoading off, and the modal stays
  // mounted until it reports the end of its animation. HASERROR turns isLoading off as well, so
  // the splash needn't wait for a boot that won't come.
  const removeSplash = () => {
    setIsSplashShown(false);
    appTimer('Animated Splash Modal hid!');
  };

  return (
    <ApplicationProvider appDependencies={appDependencies}>
      {storage === 'HASERROR' && <ErrorScreen />}
      {storage === 'SYNCED' && (
        <NavigationContainer
          documentTitle={{ enabled: false }}
          linking={pathsOnly}
          navigationInChildEnabled
          onReady={() => startViewTracking(navigationRef)}
          onUnhandledAction={handleUnhandledAction}
          ref={navigationRef}
          theme={navigationTheme}
        >
          <EndSplashContext value={endSplash}>
            <ReducePrewrapProviders>
              <BootGate
                Providers={ReduceOtherProviders}
                hasFinishedCallback={(hasFinished = false) => hasFinished && endSplash()}
              />
            </ReducePrewrapProviders>
          </EndSplashContext>
        </NavigationContainer>
      )}
      {isSplashShown && (
        <SplashModal
          isLoading={storage !== 'HASERROR' && !hasBooted}
          onAnimationEnd={removeSplash}
          onImageSettled={hideSystemSplash}
        />
      )}
    </ApplicationProvider>
  );
}
