import { useEffect, useEffectEvent } from 'react';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Center } from '@/universal-components';
import { useCompleteSignOut } from './useCompleteSignOut';

export function SignOut() {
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
