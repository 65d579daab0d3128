import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  type ComponentType,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
  Suspense,
  useState,
} from 'react';
import { useUncovering } from '@/core/navigation/useUncovering';
import { Box, Spinner } from '@/vq-design-system/src';
import { fsRouter } from '../navigation/fsRouter';
import type { FsScreenTable } from '../navigation/routes';

const Stack = createNativeStackNavigator();

function LoadingFrame({ children }: PropsWithChildren) {
  // Without this a loaded screen might never be drawn: see `ScreenFrame` of the host.
  const [loops, setLoops] = useState(0);
  useUncovering();
  const waiting = (
    <Box flex={1} alignItems="center" justifyContent="center" bg="surface_1">
      <Spinner onAnimationLooped={() => setLoops(loops + 1)} />
    </Box>
  );
  return <Suspense fallback={waiting}>{children}</Suspense>;
}

const screenLayout = ({ children }: PropsWithChildren) => <LoadingFrame>{children}</LoadingFrame>;

interface FsStackProps {
  /** The first is the one to start on. */
  screens: FsScreenTable;
  /** Drawn around the screens, with the navigation and the route of the one on top. */
  surround: (screens: ReactNode) => ReactElement;
}

export function FsStack({ screens, surround }: FsStackProps) {
  return (
    <Stack.Navigator
      UNSTABLE_router={fsRouter}
      screenLayout={screenLayout}
      screenOptions={({ navigation, route }) => ({
        headerShown: false,
        // No swipe back from the screen above the splash screen. The host's navigator handles the gesture instead and
        // closes the mini-app.
        gestureEnabled: navigation.getState()?.routes[1]?.key !== route.key,
      })}
      layout={({ state, descriptors, children }) => {
        const { navigation, route } = descriptors[state.routes[state.index].key];
        return (
          <NavigationContext value={navigation}>
            <NavigationRouteContext value={route}>{surround(children)}</NavigationRouteContext>
          </NavigationContext>
        );
      }}
    >
      {Object.entries(screens).map(([name, entry]) => {
        const { screen, options } = 'screen' in entry ? entry : { screen: entry, options: undefined };
        return <Stack.Screen key={name} name={name} component={screen as ComponentType} options={options} />;
      })}
    </Stack.Navigator>
  );
}
