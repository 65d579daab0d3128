import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { signOut as signOutOfPool } from './poolAccount';

/** Ends the signed-in state on this phone at once. The user pool is told, but nobody waits for it. */
export function useSignOut(endSession: () => Promise<void>) {
  const { signOutEvent } = useMParticleContext();

  return async () => {
    const ended = endSession();
    signOutOfPool().then(
      () => signOutEvent({ success: true }),
      (error) => {
        defaultLogger.warn({ error, message: 'The user pool did not end the session' });
        signOutEvent({ success: false, message: error instanceof Error ? error.message : undefined });
      },
    );
    await ended;
  };
}
