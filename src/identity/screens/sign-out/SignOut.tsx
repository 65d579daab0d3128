/*
 * Signs the guest out as soon as it is shown, with a spinner until the navigation reset replaces
 * it.
 */
import { useEffect, useEffectEvent } from 'react';
import { useRumPageView } from '@/core/performance/useRumPageView';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Center } from '@/universal-components';
import { useCompleteSignOut } from './useCompleteSignOut';

export function SignOut() {
  useRumPageView('sign-out', 'Sign Out');
  // An effect event lets the effect run on mount alone.
  const signOut = useEffectEvent(useCompleteSignOut());
  useEffect(() => {
    signOut();
  }, []);

  return (
    <Center flex={1}>
      <LoadingAnimation />
    </Center>
  );
}
