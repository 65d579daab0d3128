import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ROUTES } from '@/core/navigation/routes';
import { HomePage } from '@/home/HomePage';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import { screenLayout } from './ScreenFrame';

const Stack = createNativeStackNavigator();

const DiscoverPage = lazyScreen(() => import('@/home/discover/DiscoverPage'), 'DiscoverPage');

const firstScreens = { [ROUTES.HOME]: HomePage, [ROUTES.DISCOVER]: DiscoverPage };

/** The stack of the home tab or of the discover tab, by the screen it starts at. */
export const HomeNavigator = ({ initialRouteName }: { initialRouteName: keyof typeof firstScreens }) => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={initialRouteName} component={firstScreens[initialRouteName]} />
  </Stack.Navigator>
);
