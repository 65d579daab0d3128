/*
 * Sets up the home, scan and discover tabs, each with a stack of its own, and draws `BottomBar` in
 * place of the library's bar.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ROUTES } from '@/core/navigation/routes';
import { defaultBottomTabs } from '@/home/defaultBottomTabs';
import { BottomBar } from '@/ui/bottom-bar/BottomBar';
import { HomeNavigator } from './HomeNavigator';
import { ScanNavigator } from './ScanNavigator';
import { tabRouter } from './tabRouter';

const Tab = createBottomTabNavigator();

/**
 * Home and discover use a function as child because they share `HomeNavigator` and must pass it a
 * first route. `props` is spread last, so a navigator prop with the same name as one above would
 * replace it.
 */
export const TabNavigator = () => (
  <Tab.Navigator
    id="root"
    UNSTABLE_router={tabRouter}
    detachInactiveScreens={false}
    screenOptions={{ headerShown: false }}
    tabBar={(props) => (
      <BottomBar
        tabs={defaultBottomTabs}
        activeColor="primaryAccent_1"
        inactiveColor="secondary"
        indicatorColor="primaryAccent_1"
        backgroundColor="surface_2"
        {...props}
      />
    )}
  >
    <Tab.Screen name={ROUTES.HOME_TAB}>{() => <HomeNavigator initialRouteName={ROUTES.HOME} />}</Tab.Screen>
    <Tab.Screen name={ROUTES.SCAN_TAB} component={ScanNavigator} />
    <Tab.Screen name={ROUTES.DISCOVER_TAB}>
      {() => <HomeNavigator initialRouteName={ROUTES.DISCOVER} />}
    </Tab.Screen>
  </Tab.Navigator>
);
