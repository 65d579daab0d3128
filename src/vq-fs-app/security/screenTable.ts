/*
 * Maps the security routes to screens loaded by dynamic import, and adds their parameters to the
 * shared route types.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  // Merges with the interface in the routes module. `undefined` marks a route that takes no
  // parameters, while `authenticationOptions` can't be opened without both of its values.
  interface FsParamsByRoute {
    /** `title` names the phone's kind of biometric check. */
    authenticationOptions: { title: string; isBiometricAuthAvailable: boolean };
    updatePassword: undefined;
    discoverability: undefined;
  }
}

export const securityScreens: FsScreenTable = {
  authenticationOptions: lazyScreen(
    () => import('./screens/AuthenticationOptionsScreen'),
    'AuthenticationOptionsScreen',
  ),
  updatePassword: lazyScreen(() => import('./screens/UpdatePasswordScreen'), 'UpdatePasswordScreen'),
  discoverability: lazyScreen(() => import('./screens/DiscoverabilityScreen'), 'DiscoverabilityScreen'),
};
