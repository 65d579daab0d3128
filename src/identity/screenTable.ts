/*
 * Describes the identity screens to the navigation: the route of each, its lazily loaded
 * component, whether it needs a signed-in guest, and which query values a link may hand it. The
 * module declaration adds the matching parameter types, so a new query name belongs both in
 * linkQuery and in those types.
 */
import { ROUTES, routes } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

/**
 * Sign-up and sign-in share these. Only the last four are named in the linkQuery of the sign-up
 * entry.
 */
interface SignUpParams {
  activeRouteIsSignIn?: boolean;
  showOtpForm?: boolean;
  email?: string;
  errorMessage?: string;
  newGuestEmail?: string;
  // These come from links, where digits are read as a number.
  campaignId?: string | number;
  identifier?: string | number;
  bId?: string | number;
  phoneNumber?: string | number;
}

/**
 * Merges into the interface that the navigation module declares. It affects types only and leaves
 * nothing at run time.
 */
declare module '@/core/navigation/destination' {
  interface ParamsByRoute {
    [routes.signUp]: SignUpParams;
    [routes.signIn]: SignUpParams;
    [routes.confirmJwt]: { token?: string; user: string };
    [routes.info]: { bId?: string | number; code?: string | number };
  }
}

export const SignUpHome = lazyScreen(() => import('./screens/sign-up-home/SignUpHome'), 'SignUpHome');

/**
 * With needsSignIn 'ownGuard' the screen handles redirects itself. DeleteAccount needs this
 * because it has to suspend them while the deletion signs the guest out.
 */
export const identityScreens: ScreenTable = [
  {
    route: ROUTES.SIGNUP,
    screen: SignUpHome,
    needsSignIn: false,
    hidesBottomBar: true,
    linkQuery: ['campaignId', 'identifier', 'bId', 'phoneNumber'],
  },
  {
    route: ROUTES.CONFIRM_JWT,
    screen: lazyScreen(() => import('./screens/sign-in-link/ConfirmJwt'), 'ConfirmJwt'),
    needsSignIn: false,
    hidesBottomBar: true,
    link: true,
    linkQuery: ['token', 'user'],
  },
  {
    route: routes.signOut,
    screen: lazyScreen(() => import('./screens/sign-out/SignOut'), 'SignOut'),
    needsSignIn: false,
  },
  {
    route: ROUTES.ACCOUNT.ROOT,
    screen: lazyScreen(() => import('./screens/account/menu/Account'), 'Account'),
    needsSignIn: false,
    link: true,
  },
  {
    route: ROUTES.ACCOUNT.INFO,
    screen: lazyScreen(() => import('./screens/account/info/Info'), 'Info'),
    needsSignIn: true,
    link: true,
    linkQuery: ['bId', 'code'],
  },
  {
    route: ROUTES.COMM_PREFS,
    screen: lazyScreen(() => import('./screens/account/preferences/CommPreferences'), 'CommPreferences'),
    needsSignIn: true,
    link: true,
  },
  {
    route: routes.accountDelete,
    screen: lazyScreen(() => import('./screens/account/DeleteAccount'), 'DeleteAccount'),
    needsSignIn: 'ownGuard',
    link: true,
  },
  {
    route: routes.diagnostics,
    screen: lazyScreen(() => import('./diagnostics/Diagnostics'), 'Diagnostics'),
    needsSignIn: false,
  },
];
