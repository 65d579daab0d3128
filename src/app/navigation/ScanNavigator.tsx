import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { LazyScreens } from './lazyScreens';
import { screenLayout } from './ScreenFrame';
import { screensByRoute } from './screens';

const Stack = createNativeStackNavigator();

const screens = [...screensByRoute].filter(([, { alsoInScanTab }]) => alsoInScanTab);

/** The scan page, and the pages on points and payment that it leads to. */
export function ScanNavigator() {
  // A link's parameters arrive at the tab, so they are handed on to its first screen.
  const { tab } = useScreenParams(ROUTES.SCAN);
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={ROUTES.SCAN}
        component={LazyScreens.Scan}
        initialParams={{ name: ROUTES.SCAN, tab }}
      />
      {screens.map(([name, { screen }]) => (
        <Stack.Screen key={name} name={name} component={screen} initialParams={{ name }} />
      ))}
    </Stack.Navigator>
  );
}
