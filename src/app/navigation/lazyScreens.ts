import { lazyWithPreload } from '@/ui/lazy/lazyWithPreload';

/** The shell's own screens and overlays, loaded when first drawn. Those of the features stand in their tables. */
export const LazyScreens = {
  ...lazyWithPreload(() => import('../onboarding/OnboardingLanguageSelector'), 'OnboardingLanguageSelector'),
  ...lazyWithPreload(() => import('../onboarding/JoinNowSheet'), 'JoinNowSheet'),
  ...lazyWithPreload(() => import('../updates/AppflowUpdateProgress'), 'AppflowUpdateProgress'),
  ...lazyWithPreload(() => import('../updates/AppUpdateSheet'), 'AppUpdateSheet'),
  ...lazyWithPreload(() => import('@/scan/screens/Scan'), 'Scan'),
  ...lazyWithPreload(() => import('@/scan/offline/OfflineHandler'), 'OfflineHandler'),
  ...lazyWithPreload(() => import('@/ui/sheet/Sheet'), 'Sheet'),
};
