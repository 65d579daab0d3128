import { lazy, Suspense } from 'react';
import { useAuthContext } from '@/identity/authContext';
import { canReceivePushes } from '@/platform/notifications/backgroundTasks';

const FsNotices = lazy(async () => ({ default: (await import('./FsNotices')).FsNotices }));

/** Loads the notices' code only for a guest who can get any, and keeps no screen waiting for it. */
export function FsNoticesGate() {
  const { isAuthenticated } = useAuthContext();
  return <Suspense>{canReceivePushes && isAuthenticated && <FsNotices />}</Suspense>;
}
