import { lazyWithPreload } from '@/ui/lazy/lazyWithPreload';

/**
 * The screens that are loaded when they are first opened. Each one's module names it as its export;
 * `screens.ts` gives it its route.
 */
export const LazyScreens = {
  ...lazyWithPreload(() => import('../errors/Fallback'), 'Fallback'),
  ...lazyWithPreload(() => import('../onboarding/OnboardingLanguageSelector'), 'OnboardingLanguageSelector'),
  ...lazyWithPreload(() => import('@/identity/screens/sign-in-link/ConfirmJwt'), 'ConfirmJwt'),
  ...lazyWithPreload(() => import('@/identity/screens/sign-out/SignOut'), 'SignOut'),
  ...lazyWithPreload(() => import('@/identity/screens/sign-up-home/SignUpHome'), 'SignUpHome'),
  ...lazyWithPreload(() => import('@/scan/Scan'), 'Scan'),
  ...lazyWithPreload(() => import('@/ui/offline/OfflineHandler'), 'OfflineHandler'),
  ...lazyWithPreload(() => import('@/ui/sheet/Sheet'), 'Sheet'),
};
