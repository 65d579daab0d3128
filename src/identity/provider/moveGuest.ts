import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/navigationRef';
import { processRouteAndParams } from '@/core/navigation/routeAndParams';
import { ROUTES } from '@/core/navigation/routes';

// The auth provider stands outside the navigators, so it moves guests from here.

/** Opens the sign-in tab, or stays there. Parameters such as a campaign's live on. */
export function showSignInTab(params: object) {
  if (!navigationRef.isReady()) return;
  const signInParams = { errorMessage: undefined, ...params, activeRouteIsSignIn: true };
  navigationRef.navigate(ROUTES.SIGNUP, signInParams, { merge: true, pop: true });
}

/** Takes a guest who has just signed in from the sign-in screen to where they were going, or home. */
export function leaveSignIn(origin: string | null) {
  if (!navigationRef.isReady()) return;
  const isOnSignIn = navigationRef.getCurrentRoute()?.name === ROUTES.SIGNUP;
  if (isOnSignIn && navigationRef.canGoBack()) navigationRef.dispatch(StackActions.pop(1));
  const { pathname, params } = processRouteAndParams(origin ?? ROUTES.HOME, {
    triggerSignInAccessibility: true,
  });
  navigationRef.navigate(pathname, params, { pop: true });
}
