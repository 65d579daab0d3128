/*
 * Registers the sign-up routes: the module augmentation gives each route its parameter type, and
 * the table maps the same names to screens that are imported lazily. A new route needs an entry in
 * both.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  // Merges with the interface of the same name in the routes module. A route marked undefined
  // takes no parameters.
  interface FsParamsByRoute {
    SignUpCarousel: undefined;
    SignUpStepPassword: undefined;
    SignUpStepPhone: undefined;
    /**
     * The ten digits without the country prefix, since the screen adds that itself when it
     * resends.
     */
    SignUpStepVerifyPhone: { phone: string };
    SignUpStepBiometricAuth: { isBiometricAuthAvailable: boolean };
    SignUpStepQuebecResidency: undefined;
    AddressMismatchQuebec: undefined;
    SignUpStepAgreements: undefined;
    SignUpStepProfile: undefined;
    SignUpStepDiscoverability: undefined;
  }
}

/**
 * An entry is either a lazy screen or an object that adds navigator options. The string must match
 * the export's name, as two routes can load one module and differ only in that name.
 */
export const signUpScreens: FsScreenTable = {
  SignUpCarousel: {
    screen: lazyScreen(() => import('./carousel/SignUpCarouselScreen'), 'SignUpCarouselScreen'),
    options: { gestureEnabled: false },
  },
  SignUpStepPassword: lazyScreen(
    () => import('./steps/SignUpStepPasswordScreen'),
    'SignUpStepPasswordScreen',
  ),
  SignUpStepPhone: lazyScreen(() => import('./phone/SignUpStepPhoneScreen'), 'SignUpStepPhoneScreen'),
  SignUpStepVerifyPhone: {
    screen: lazyScreen(() => import('./phone/SignUpStepVerifyPhoneScreen'), 'SignUpStepVerifyPhoneScreen'),
    options: { gestureEnabled: false },
  },
  SignUpStepBiometricAuth: lazyScreen(
    () => import('./steps/SignUpStepBiometricAuthScreen'),
    'SignUpStepBiometricAuthScreen',
  ),
  SignUpStepQuebecResidency: lazyScreen(
    () => import('./steps/quebecScreens'),
    'SignUpStepQuebecResidencyScreen',
  ),
  AddressMismatchQuebec: lazyScreen(() => import('./steps/quebecScreens'), 'AddressMismatchQuebecScreen'),
  SignUpStepAgreements: lazyScreen(
    () => import('./agreements/SignUpStepAgreementsScreen'),
    'SignUpStepAgreementsScreen',
  ),
  // No step leads to these two at present.
  SignUpStepProfile: lazyScreen(() => import('./steps/SignUpStepProfileScreen'), 'SignUpStepProfileScreen'),
  SignUpStepDiscoverability: lazyScreen(
    () => import('./steps/SignUpStepDiscoverabilityScreen'),
    'SignUpStepDiscoverabilityScreen',
  ),
};
