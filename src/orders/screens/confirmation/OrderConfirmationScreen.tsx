/*
 * Wraps the followed order in the safe area and, once when the screen mounts, reads the current
 * user again; a failed read is only logged as a warning and leaves the order on screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { useAuthContext } from '@/identity/authContext';
import { CustomSafeAreaView } from '@/ui/screens/CustomSafeAreaView';
import FollowedOrder from './OrderConfirmation';

export function OrderConfirmation() {
  const { refreshCurrentUser } = useAuthContext();
  const refreshUser = useEffectEvent(() => {
    refreshCurrentUser().catch(logFailure('The guest could not be read after an order', 'warn'));
  });
  useEffect(() => refreshUser(), []);
  return (
    <CustomSafeAreaView>
      <FollowedOrder />
    </CustomSafeAreaView>
  );
}
