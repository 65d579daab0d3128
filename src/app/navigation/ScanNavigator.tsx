import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROUTES } from '@/core/navigation/routes';
import { useLogNavigation } from '@/ui/analytics/useLogNavigation';
import { LazyScreens } from './lazyScreens';
import { screenLayout } from './ScreenFrame';

const Stack = createNativeStackNavigator();

const screens = {
  [ROUTES.SCAN]: LazyScreens.Scan,
  [ROUTES.KELMS_REWARDS.SELECTION]: LazyScreens.Fallback,
  [ROUTES.ACCOUNT.PAYMENT.ROOT]: LazyScreens.Fallback,
  [ROUTES.ACCOUNT.KELM_CARD]: LazyScreens.Fallback,
  [ROUTES.ACCOUNT.PAYMENT.TRANSFER]: LazyScreens.Fallback,
};

/** The scan page, and the pages on points and payment that it leads to. */
export function ScanNavigator() {
  const logNavigation = useLogNavigation();
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenListeners={{ state: logNavigation }}
      screenOptions={{ headerShown: false }}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} initialParams={{ name }} />
      ))}
    </Stack.Navigator>
  );
}
