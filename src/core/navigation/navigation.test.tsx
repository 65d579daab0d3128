/*
 * Drives the by-name and by-path navigation hooks through a real native stack and checks where the
 * guest ends up. One `Screen` component stands behind each route name, and the instance in focus
 * publishes its hooks in module variables. Tests call those inside `act` and read the result
 * through `navigationRef` or from the text on the screen. Each test has to call `openApp` first,
 * since that mounts the container and fills the variables.
 */
import { NavigationContainer, useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Linking, Text } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { AuthContext, type AuthContextValue } from '@/identity/authContext';
import { outsidePath } from './destination';
import { LocationProvider } from './location/LocationProvider';
import { useLocationContext } from './location/locationContext';
import { useMatchedParams } from './location/matchedParams';
import { Route, Routes } from './location/Routes';
import { navigationRef } from './navigationRef';
import { useNavigation as usePathNavigation } from './path-based/useNavigation';
import { ROUTES, relativeRoutes, routes } from './routes';
import { declareScreens } from './screenTable';
import { useNavigation } from './useNavigation';
import { useRoute } from './useRoute';

const Stack = createNativeStackNavigator();
/**
 * Deep links know the offers path alone, so `/offers?sort=new` opens a screen while `/nowhere`
 * matches nothing and ends at home.
 */
const linking = { prefixes: [], config: { screens: { [ROUTES.OFFERS]: ROUTES.OFFERS } } };

// Runs on import, before the first test, so that account info already asks for sign-in when a
// guest heads there.
declareScreens([{ route: [ROUTES.ACCOUNT.INFO, ROUTES.SCAN_TAB], needsSignIn: true }]);

/**
 * These two belong to the screen that was in focus last. Read them at the moment of the call; a
 * copy kept from earlier still acts for the earlier screen.
 */
let byName: ReturnType<typeof useNavigation>;
let byPath: ReturnType<typeof usePathNavigation>;
/**
 * Replaced on each render of `App`, so after an `act` it holds the current `originLocation`.
 */
let auth: AuthContextValue;

const StoreInfo = () => <Text>{`store ${useMatchedParams().id}`}</Text>;

function Screen() {
  const { pathname } = useRoute();
  const { referrerLocation } = useLocationContext();
  const navigation = useNavigation();
  const pathNavigation = usePathNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    // Covered screens stay mounted and this effect runs after each of their renders, so without
    // the check one of them could overwrite the hooks of the screen on top.
    if (isFocused) [byName, byPath] = [navigation, pathNavigation];
  });
  return (
    <>
      <Text>{`at ${pathname} from ${referrerLocation}`}</Text>
      <Routes>
        <Route element={<StoreInfo />} path={`${relativeRoutes.store}/:id`} />
      </Routes>
    </>
  );
}

/**
 * `ROUTES.SIGNIN` is left out because it has no screen. The store's name is a complete path with
 * an id, which gives `Routes` something to match at its end.
 */
const names = [ROUTES.HOME, ROUTES.SIGNUP, ROUTES.OFFERS, ROUTES.ACCOUNT.INFO, `${routes.store}/12`];

function App({ isAuthenticated }: { isAuthenticated: boolean }) {
  const [originLocation, setOriginLocation] = useState<string | null>(null);
  // The cast lets three fields stand for the whole context value. `originLocation` is real state,
  // so setting it renders again and refreshes `auth`.
  auth = { isAuthenticated, originLocation, setOriginLocation } as AuthContextValue;
  return (
    <NavigationContainer linking={linking} ref={navigationRef}>
      <AuthContext value={auth}>
        <LocationProvider>
          <Stack.Navigator initialRouteName={ROUTES.HOME}>
            {names.map((name) => (
              <Stack.Screen component={Screen} key={name} name={name} />
            ))}
          </Stack.Navigator>
        </LocationProvider>
      </AuthContext>
    </NavigationContainer>
  );
}

const openApp = (isAuthenticated = false) => renderWithProviders(<App isAuthenticated={isAuthenticated} />);
const currentRoute = () => navigationRef.getCurrentRoute();

it('sends a signed-out guest to sign in and remembers where to return', async () => {
  await openApp();
  await act(() => byName.navigate(ROUTES.ACCOUNT.INFO));
  expect(currentRoute()).toMatchObject({ name: ROUTES.SIGNUP, params: { activeRouteIsSignIn: true } });
  expect(auth.originLocation).toBe(ROUTES.ACCOUNT.INFO);

  // Asking for sign-in while already there must not replace the remembered destination with the
  // sign-in page itself.
  await act(() => byName.navigate(ROUTES.SIGNIN));
  expect(auth.originLocation).toBe(ROUTES.ACCOUNT.INFO);

  // Leaving for a page that needs no sign-in drops the remembered destination.
  await act(() => byName.navigate(ROUTES.OFFERS));
  expect([currentRoute()?.name, auth.originLocation]).toEqual([ROUTES.OFFERS, null]);
});

it('takes a signed-in guest straight there', async () => {
  await openApp(true);
  await act(() => byName.navigate(ROUTES.ACCOUNT.INFO));
  expect(currentRoute()?.name).toBe(ROUTES.ACCOUNT.INFO);
  expect(screen.getByText(`at ${ROUTES.ACCOUNT.INFO} from ${ROUTES.HOME}`)).toBeOnTheScreen();
});

it.each(['/signin', '/signin?x=1', '/connectez-vous?x=1'])(
  'opens %s as sign-up in sign-in mode',
  async (path) => {
    await openApp();
    await act(() => byPath.navigate(outsidePath(path), { state: { y: 2 } }));
    // The query's `1` arrives as a number. From `/signin?x=1` with `y: 2` in the state, the screen
    // gets `x: 1`, `y: 2` and the sign-in flag.
    const x = path.includes('?') ? { x: 1 } : {};
    expect(currentRoute()).toMatchObject({
      name: ROUTES.SIGNUP,
      params: { ...x, y: 2, activeRouteIsSignIn: true },
    });
  },
);

it('replaces the current screen, resets the stack and goes home from a dead link', async () => {
  await openApp();
  const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  await act(() => byPath.navigate(outsidePath('/inscrivez-vous')));
  // Closes sign-up before opening offers, so the stack goes from home and sign-up to home and
  // offers.
  await act(() => byPath.navigate(routes.offers, { replace: true }));
  expect(stack()).toEqual([ROUTES.HOME, ROUTES.OFFERS]);

  // The fallback closes offers and then returns to the home screen beneath it, so home isn't
  // stacked twice.
  await act(() => byPath.linkTo(outsidePath('/nowhere')));
  expect(stack()).toEqual([ROUTES.HOME]);

  await act(() => byPath.linkTo(outsidePath('/offers?sort=new')));
  expect(currentRoute()).toMatchObject({ name: ROUTES.OFFERS, params: { sort: 'new' } });

  await act(() => byPath.navigate(ROUTES.ACCOUNT.INFO, { state: { resetStack: true } }));
  expect(stack()).toEqual([ROUTES.HOME, ROUTES.ACCOUNT.INFO]);

  // A reset to sign-in is turned into sign-up in sign-in mode too, and the parameters given for
  // the old name are dropped.
  await act(() => byName.resetNavigationStack({ routes: [{ name: ROUTES.SIGNIN, params: { old: 1 } }] }));
  expect(currentRoute()).toMatchObject({ name: ROUTES.SIGNUP, params: { activeRouteIsSignIn: true } });
  expect(currentRoute()?.params).not.toHaveProperty('old');
});

it.each(['closed', 'covered'])('moves nobody from a screen that is %s', async (state) => {
  await openApp(true);
  await act(() => byPath.navigate(ROUTES.ACCOUNT.INFO));
  // Keeps the account screen's own functions, because the next focused screen overwrites the
  // module variables.
  const [late, lateByName] = [byPath, byName];
  if (state === 'closed') await act(() => byPath.goBack());
  await act(() => byPath.navigate(routes.offers));
  const before = navigationRef.getRootState();

  for (const move of [
    late.goBack,
    () => late.navigate(routes.signUp),
    () => late.navigate(routes.signUp, { replace: true }),
    () => late.navigate(routes.signUp, { state: { resetStack: true } }),
    () => late.linkTo(routes.signUp, { popCurrent: true }),
    lateByName.goBack,
    () => lateByName.navigate(ROUTES.HOME),
    () => lateByName.navigateToPath(ROUTES.HOME),
    () => lateByName.resetNavigationStack(),
  ]) {
    await act(move);
  }
  // `toBe` compares identity, so even a state rebuilt with equal contents would fail.
  expect(navigationRef.getRootState()).toBe(before);
});

it('opens an outside link with the system', async () => {
  // The mock keeps the system from being asked to open anything and records the link.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openApp();
  await act(async () => byName.navigateToUrl('https://kelmdallowby.example/jobs'));
  expect(openURL).toHaveBeenCalledWith('https://kelmdallowby.example/jobs');
  expect(currentRoute()?.name).toBe(ROUTES.HOME);
});

it('shows the child page that the location ends with', async () => {
  await openApp();
  // Home's path matches no child route, so `Routes` draws no store text.
  expect(screen.queryByText(/^store/)).toBeNull();
  await act(() => byPath.navigate(`${routes.store}/12`));
  expect(screen.getByText('store 12')).toBeOnTheScreen();
});
