import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { processRouteAndParams } from '@/core/navigation/routeAndParams';
import { ROUTES } from '@/core/navigation/routes';

// Navigation for the auth provider, which stands outside the navigators.

/** Opens the sign-in tab. Parameters that the screen has already, such as a campaign's, are kept. */
export function showSignInTab(params: object) {
  if (!navigationRef.isReady()) return;
  const signInParams = { errorMessage: undefined, ...params, activeRouteIsSignIn: true };
  navigationRef.navigate(ROUTES.SIGNUP, signInParams, { merge: true, pop: true });
}

/**
 * Takes a guest who has just signed in from the sign-in screen to where they were going, or home. One who has left
 * that screen meanwhile stays where they are.
 */
export function leaveSignIn(origin: string | null) {
  if (!navigationRef.isReady() || navigationRef.getCurrentRoute()?.name !== ROUTES.SIGNUP) return;
  if (navigationRef.canGoBack()) navigationRef.dispatch(StackActions.pop(1));
  const { pathname, params } = processRouteAndParams(origin ?? ROUTES.HOME, {
    triggerSignInAccessibility: true,
  });
  navigationRef.navigate(pathname, params, { pop: true });
}
