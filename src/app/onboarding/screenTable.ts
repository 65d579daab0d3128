/*
 * Lists the signed-out onboarding page for the navigator; its code is imported lazily, and guests
 * need no account to open it.
 */
import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTable } from '@/core/navigation/screenTable';
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';

export const onboardingScreens: ScreenTable = [
  {
    route: ROUTES.ONBOARDING_SIGNED_OUT,
    screen: lazyScreen(() => import('./OnboardingSignedOut'), 'OnboardingSignedOut'),
    needsSignIn: false,
    hidesBottomBar: true,
  },
];
