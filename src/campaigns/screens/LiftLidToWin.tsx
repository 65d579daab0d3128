import { useEffect, useEffectEvent } from 'react';
import { NotFound } from '@/content/components/NotFound';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { CustomSafeAreaView } from '@/ui/screens/CustomSafeAreaView';
import { LiftLidContainer } from './tabs/LiftLidContainer';
import { VerifyEmailMessage } from './VerifyEmailMessage';

export function LiftLidHomePage() {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_LTLD);
  const { logEvent } = useMParticleContext();
  const { user, refreshCurrentUser } = useAuthContext();

  const arrive = useEffectEvent(() => {
    refreshCurrentUser().catch(logFailure('The guest could not be read again', 'warn'));
    logEvent(CustomEventNames.LTLD_LANDING_PAGE, EventTypes.Other);
  });
  useEffect(() => arrive(), []);

  if (isEnabled !== true) return <NotFound />;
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
