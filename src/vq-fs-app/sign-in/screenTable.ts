import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsRoute, FsScreenTable } from '../navigation/routes';
import type { AccountLockedReason } from './model/authErrors';

/** Where the forgotten-password flow ends, and where its back arrow leads. The splash screen, unless given. */
export interface ForgotPasswordRoute {
  routeTo?: FsRoute;
  routeBack?: FsRoute;
}

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    signIn: undefined;
    ForgotPasswordStep1Password: ForgotPasswordRoute | undefined;
    ForgotPasswordStep2Verification: { routeTo: FsRoute };
    AccountLocked: { lockedReason?: AccountLockedReason } | undefined;
    AccountAccess: undefined;
  }
}

/** A swipe back would end on the splash screen, which starts nothing by itself. */
const overSplash = { gestureEnabled: false };

export const signInScreens: FsScreenTable = {
  signIn: {
    screen: lazyScreen(() => import('./screens/SigninScreen'), 'SigninScreen'),
    options: overSplash,
  },
  ForgotPasswordStep1Password: lazyScreen(
    () => import('./screens/ForgotPasswordStep1PasswordScreen'),
    'ForgotPasswordStep1PasswordScreen',
  ),
  ForgotPasswordStep2Verification: lazyScreen(
    () => import('./screens/ForgotPasswordStep2VerificationScreen'),
    'ForgotPasswordStep2VerificationScreen',
  ),
  AccountLocked: lazyScreen(() => import('./screens/LockAccountScreen'), 'LockAccountScreen'),
  AccountAccess: {
    screen: lazyScreen(() => import('./screens/AccountAccessScreen'), 'AccountAccessScreen'),
    options: overSplash,
  },
};
