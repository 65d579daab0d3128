/*
 * Entry screen of the campaign, which decides between a not-found page, a waiting view, a request
 * to verify the email address and the game itself. The feature flag is checked first, then the
 * user. On arrival it also asks for the user to be read again and logs the visit, whichever of
 * these views is shown.
 */
import { useEffect, useEffectEvent } from 'react';
import { NotFound } from '@/content/components/NotFound';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useFlagInTime } from '@/core/flags/useFlagInTime';
import { logFailure } from '@/core/logging/logFailure';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { CustomSafeAreaView } from '@/ui/screens/CustomSafeAreaView';
import { GameplayBackground } from '../gameplay-kit/GameplayBackground';
import { Waiting } from './Notice';
import { LiftLidContainer } from './tabs/LiftLidContainer';
import { VerifyEmailMessage } from './VerifyEmailMessage';

export function LiftLidHomePage() {
  const isEnabled = useFlagInTime(LaunchDarklyFlag.ENABLE_LTLD);
  const { logEvent } = useMParticleContext();
  const { user, refreshCurrentUser } = useAuthContext();

  // As an effect event it can use the current functions without being a dependency, so the effect
  // below runs on mount and not on each render.
  const arrive = useEffectEvent(() => {
    refreshCurrentUser().catch(logFailure('The guest could not be read again', 'warn'));
    logEvent(CustomEventNames.LTLD_LANDING_PAGE, EventTypes.Other);
  });
  useEffect(() => arrive(), []);

  // Compares with `false` itself, because a flag that isn't known yet has to reach the waiting
  // view below.
  if (isEnabled === false) return <NotFound />;
  if (!isEnabled) {
    return (
      <GameplayBackground showConfetti={false} flex={1}>
        <Waiting />
      </GameplayBackground>
    );
  }
  // Only an explicit `false` stops the guest. Without a user, or with the field unset, the game
  // opens.
  if (user?.details.emailVerified === false) {
    return <VerifyEmailMessage redirectUrl={routes.base} showModalOnLoad showModalOnly />;
  }
  return <LiftLidContainer />;
}

export const LiftLidToWin = () => (
  <CustomSafeAreaView>
    <LiftLidHomePage />
  </CustomSafeAreaView>
);
