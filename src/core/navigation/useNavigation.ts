/*
 * Moves the guest between screens by route name, URL or path. Names and in-app URLs run through
 * `navigate`, which reads the sign-in state at the moment of the call and may open the sign-up
 * screen instead, leaving the wanted route in `originLocation`. Paths go to `followPath`, which
 * resolves them by the link configuration.
 */
import {
  type GenericNavigation,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  useNavigation as useLibraryNavigation,
} from '@react-navigation/native';
import { useAuthGetter } from '@/identity/authContext';
import type { Destination } from './destination';
import { isExternalLink, openExternalLink } from './externalLink';
import { navigationRef } from './navigationRef';
import { ROUTES } from './routes';
import { AUTH_REQUIRED_ROUTES } from './screenTable';
import { useFollowPath } from './useFollowPath';

type Navigation = Pick<
  GenericNavigation<ParamListBase>,
  'navigate' | 'canGoBack' | 'goBack' | 'reset' | 'isFocused'
>;
type StackState = PartialState<NavigationState>;

/**
 * Sign-in has no screen of its own here: where `SIGNIN` is asked for, `SIGNUP` opens with these
 * parameters.
 */
const signInMode = { activeRouteIsSignIn: true };

/**
 * Rewrites the top-level routes of the given state; a state nested inside a route is passed on as
 * it is.
 */
const withoutSignInScreen = ({ routes, ...state }: StackState): StackState => ({
  ...state,
  routes: routes.map((route) =>
    route.name === ROUTES.SIGNIN ? { ...route, name: ROUTES.SIGNUP, params: signInMode } : route,
  ),
});

/**
 * Before the navigation container is ready there is no current route, and home stands in for it.
 */
const routeName = () => navigationRef.current?.getCurrentRoute()?.name ?? ROUTES.HOME;

/**
 * Navigates by the names of `ROUTES`, and asks a signed-out guest to sign in where a route needs it. Does nothing once
 * the calling screen is closed or covered.
 */
export function useNavigation(screenNavigation?: Navigation) {
  const callersNavigation = useLibraryNavigation<Navigation>();
  // With a navigation handed in, the focus checks below are about that screen, not the one that
  // calls the hook.
  const navigation = screenNavigation ?? callersNavigation;
  const followPath = useFollowPath();
  const getAuth = useAuthGetter();

  const navigate = (target: Destination | { name: Destination; merge?: boolean }) => {
    if (!navigation.isFocused()) return;
    const { name, merge } = typeof target === 'string' ? { name: target } : target;
    const { isAuthenticated, loading, originLocation, setOriginLocation } = getAuth();
    // Until it is known who the guest is, the screen waits for it.
    const needsSignIn = !isAuthenticated && !loading && AUTH_REQUIRED_ROUTES.has(name);
    if (needsSignIn) setOriginLocation(name);
    if (needsSignIn || name === ROUTES.SIGNIN) {
      // `pop` returns to a sign-up screen already in the stack instead of laying a second one over
      // it.
      navigation.navigate(ROUTES.SIGNUP, signInMode, { pop: true });
      return;
    }
    // The guest moves on freely, so a route kept from an earlier sign-in request no longer
    // applies.
    if (originLocation) setOriginLocation(null);
    navigation.navigate(name as string, undefined, { merge, pop: true });
  };

  return {
    navigate,
    navigateToUrl: (link: Destination) => (isExternalLink(link) ? openExternalLink(link) : navigate(link)),
    /** Throws when the path leads to no screen. */
    navigateToPath: (path: Destination) => {
      if (isExternalLink(path)) openExternalLink(path);
      else if (navigation.isFocused()) followPath(path);
    },
    goBack: () => {
      if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
    },
    routeName,
    routeNameNormalized: () => routeName().replaceAll('\\', ''),
    resetNavigationStack: (state: StackState = { routes: [{ name: ROUTES.HOME }] }) => {
      if (navigation.isFocused()) navigation.reset(withoutSignInScreen(state));
    },
  };
}
