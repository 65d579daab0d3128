/*
 * Draws the stack of the scan tab, which starts at the scan page. The other screens come from the
 * shared map, so they are registered here as well as in the root stack.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROUTES } from '@/core/navigation/routes';
import { LazyScreens } from './lazyScreens';
import { screenLayout } from './ScreenFrame';
import { screensByRoute } from './screens';

const Stack = createNativeStackNavigator();

/**
 * Filtered once, when the module loads. The entries already carry their sign-in guard from
 * `screensByRoute`.
 */
const screens = [...screensByRoute].filter(([, { alsoInScanTab }]) => alsoInScanTab);

/** The scan page, and the pages on points and payment that it leads to. */
export const ScanNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={ROUTES.SCAN} component={LazyScreens.Scan} initialParams={{ name: ROUTES.SCAN }} />
    {screens.map(([name, { screen }]) => (
      <Stack.Screen key={name} name={name} component={screen} initialParams={{ name }} />
    ))}
  </Stack.Navigator>
);
