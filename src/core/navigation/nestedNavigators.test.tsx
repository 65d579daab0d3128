/*
 * Checks path navigation when screens lie inside tabs and stacks rather than in one flat
 * navigator. A root stack holds the tabs, each tab holds its own stack, and a few pages lie
 * directly in the root above the tabs. The focused `Screen` hands its hook to the module variable
 * `navigation`, which the tests call before reading the place through `navigationRef` or
 * `getCurrentPathname`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import { getCurrentPathname } from './currentPathname';
import { outsidePath } from './destination';
import { navigationRef } from './navigationRef';
import { useNavigation } from './path-based/useNavigation';
import { ROUTES, routes } from './routes';

const Root = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Home = createNativeStackNavigator();
const Scan = createNativeStackNavigator();

let navigation: ReturnType<typeof useNavigation>;

function Screen() {
  const screenNavigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) navigation = screenNavigation;
  });
  return null;
}

const HomeStack = () => (
  <Home.Navigator>
    <Home.Screen component={Screen} name={ROUTES.HOME} />
    <Home.Screen component={Screen} name={ROUTES.ONBOARDING_SIGNED_OUT} />
  </Home.Navigator>
);

/**
 * The redeem page is registered here and in the root stack as well, so its name alone fits two
 * screens. The last test depends on that.
 */
const ScanStack = () => (
  <Scan.Navigator>
    <Scan.Screen component={Screen} name={ROUTES.SCAN} />
    <Scan.Screen component={Screen} name={routes.redeem} />
  </Scan.Navigator>
);

const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen component={HomeStack} name={ROUTES.HOME_TAB} />
    <Tab.Screen component={ScanStack} name={ROUTES.SCAN_TAB} />
  </Tab.Navigator>
);

/**
 * A flat list, although the first two screens lie within the tabs: `/` leads to the home screen
 * and `/scan` to the scan tab.
 */
const linking = {
  prefixes: [],
  config: {
    screens: {
      [ROUTES.HOME]: ROUTES.HOME_TAB,
      [ROUTES.SCAN_TAB]: ROUTES.SCAN_TAB,
      [ROUTES.SUPPORT.CATEGORY]: ROUTES.SUPPORT.CATEGORY,
    },
  },
};

beforeEach(() =>
  renderWithProviders(
    <NavigationContainer linking={linking} navigationInChildEnabled ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen component={Tabs} name={routes.tabs} />
        <Root.Screen component={Screen} name={ROUTES.OFFERS} />
        <Root.Screen component={Screen} name={ROUTES.SUPPORT.CATEGORY} />
        <Root.Screen component={Screen} name={routes.storeLocator} />
        <Root.Screen component={Screen} name={routes.redeem} />
      </Root.Navigator>
    </NavigationContainer>,
  ),
);

it('finds screens by name and by path wherever they are nested', async () => {
  expect(getCurrentPathname()).toBe(routes.base);

  await act(() => navigation.navigate(ROUTES.OFFERS));
  // Home lies inside the tabs already open beneath offers, so the guest returns to them and the
  // root keeps a single route.
  await act(() => navigation.navigate(routes.base));
  expect(getCurrentPathname()).toBe(routes.base);
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);

  await act(() => navigation.linkTo(outsidePath('/support/categories/12')));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ categoryId: '12' });
  // The pathname carries the real id, not the `:categoryId` pattern that names the screen.
  expect(getCurrentPathname()).toBe(outsidePath('/support/categories/12'));

  // Opening a tab lands on the first screen of its stack.
  await act(() => navigation.linkTo(ROUTES.SCAN_TAB));
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTES.SCAN);

  await act(() => navigation.linkTo(ROUTES.HOME_TAB));
  expect(getCurrentPathname()).toBe(routes.base);
});

it('returns to a page that is open in a tab, and doesn’t open it a second time over the tabs', async () => {
  await act(() => navigation.linkTo(ROUTES.SCAN_TAB));
  await act(() => navigation.navigate(routes.redeem));
  await act(() => navigation.navigate(routes.storeLocator));
  // The locator closes first, and the search then starts from the redeem page uncovered in the
  // scan tab. Started from the locator, it would find the root's redeem page.
  await act(() => navigation.navigate(routes.redeem, { popCurrent: true }));
  expect(getCurrentPathname()).toBe(routes.redeem);
  // One step back reaches scan only if redeem was opened once.
  await act(() => navigation.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTES.SCAN);
});
