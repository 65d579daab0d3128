import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDependencies } from '@/core/container/appContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { routes } from '@/core/navigation/routes';
import { checkForUnexpectedSignOut } from '@/core/session/session';
import { useUIContext } from '@/core/ui-state/uiContext';
import { Ground, GroundWithSheets } from '@/kit/device/ground';
import { KeyboardRoot } from '@/kit/device/keyboardRoom';
import { setSystemColors } from '@/platform/device/systemColors';
import { GestureRoot } from '@/platform/GestureRoot';
import { PageFailure } from '@/platform/web-view/pageFailure';
import { StoreProvider } from '@/store-locator/newer/storeContext';
import { PageLoadFailure } from '@/ui/errors/PageLoadFailure';
import { ToastProvider } from '@/ui/toasts/ToastProvider';
import { darkTheme } from '@/vq-design-system/src/theme/darkTheme';
import { lightTheme } from '@/vq-design-system/src/theme/lightTheme';
import { VqdProvider } from '@/vq-design-system/src/VqdProvider';
import { useHandleDeepLink } from '../links/useHandleDeepLink';
import { FsNoticesGate } from '../mini-apps/FsNoticesGate';
import { useDatadogRum } from '../start-up/useDatadogRum';
import { useForter } from '../start-up/useForter';
import { Updates } from '../updates/Updates';
import { LazyScreens } from './lazyScreens';
import { Overlays } from './Overlays';
import { PageViews } from './PageViews';
import { rootRouter } from './rootRouter';
import { pushedScreenLayout, ScreenFrame } from './ScreenFrame';
import { screensByRoute } from './screens';
import { TabNavigator } from './TabNavigator';
import { useNextScreens } from './useNextScreens';

const Stack = createNativeStackNavigator();

const themes = { light: lightTheme, dark: darkTheme };

/**
 * For the tabs: each page in them has a frame of its own. If the tabs themselves fail there is no screen left to
 * show, so the app reloads.
 */
const withoutFrame = ({ children }: { children: ReactElement }) => children;

/** Screens of one name with the same id are one screen. A parameter that is off counts as one that is missing. */
const readId =
  (onePer: string | readonly string[]) =>
  ({ params }: { params?: object }) => {
    const [id, ...others] = [onePer].flat().map((name) => (params as Record<string, unknown>)?.[name] || '');
    return id ? [id, ...others].join() : undefined;
  };

/** The notice and its button are loaded when they are needed. */
const drawPageFailure = (retry: () => void) => <PageLoadFailure onRetry={retry} />;

/** A component of its own, so that a link doesn't redraw the navigator. */
function Links() {
  useHandleDeepLink();
  return null;
}

function Screens() {
  useNextScreens();
  return (
    <Stack.Navigator
      UNSTABLE_router={rootRouter}
      screenLayout={pushedScreenLayout}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={routes.tabs} component={TabNavigator} layout={withoutFrame} />
      {[...screensByRoute].map(([name, { screen, presentation, onePer }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={screen}
          initialParams={{ name }}
          getId={onePer && readId(onePer)}
          options={{ presentation }}
        />
      ))}
    </Stack.Navigator>
  );
}

/** Logs it when a guest who was signed in at the last run no longer is. */
function useSessionCheck() {
  useEffect(() => {
    checkForUnexpectedSignOut().then((error) => {
      if (error) defaultLogger.warn({ error, message: 'The guest was signed out unexpectedly' });
    });
  }, []);
}

/** A guest who is new to the app chooses language and region first. */
function FirstRun({ children }: { children: ReactNode }) {
  const { cache } = useAppDependencies();
  const [isDone, setIsDone] = useState(() => cache.get('onboardedLanguageRegion', 'boolean') === true);
  if (isDone) return children;

  const finish = () => {
    cache.set('onboardedLanguageRegion', true);
    setIsDone(true);
  };
  return (
    <Ground>
      <ScreenFrame>
        <LazyScreens.OnboardingLanguageSelector onSubmit={finish} />
      </ScreenFrame>
    </Ground>
  );
}

/** The tabs, and over them every other screen. */
export function RootNavigator() {
  const { currTheme } = useUIContext();
  useEffect(() => setSystemColors(currTheme), [currTheme]);
  useDatadogRum();
  useForter();
  useSessionCheck();
  return (
    <GestureRoot style={styles.root}>
      <StatusBar style={currTheme === 'dark' ? 'light' : 'dark'} />
      <KeyboardRoot>
        <VqdProvider theme={themes[currTheme]}>
          <PageFailure value={drawPageFailure}>
            <ToastProvider>
              <GroundWithSheets>
                <FirstRun>
                  <Ground>
                    <StoreProvider>
                      <Screens />
                      <Links />
                      <FsNoticesGate />
                    </StoreProvider>
                  </Ground>
                  <PageViews />
                  <Overlays />
                </FirstRun>
                <Updates />
              </GroundWithSheets>
            </ToastProvider>
          </PageFailure>
        </VqdProvider>
      </KeyboardRoot>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
