/*
 * Decides whether the lazily loaded joining sheet gets its one chance in this run of the app. It
 * renders nothing until the sign-in state is known, and the sheet's onDone ends the matter.
 */
import { Suspense, useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { useAuthContext } from '@/identity/authContext';
import { LazyScreens } from '../navigation/lazyScreens';

/** Tells a signed-out guest what joining brings, unless they have been told. */
export function JoinNowOnce() {
  const { cache } = useAppDependencies();
  const { isAuthenticated, loading } = useAuthContext();
  // Either stored mark is enough to skip the sheet, and both are read on the first render only.
  const [isDue, setIsDue] = useState(
    () =>
      !cache.get('onboardedSignedOut', 'boolean') &&
      !WebLocalStorage.getItem(StorageKeys.HAS_DONE_FIRST_APP_LOAD_ONBOARDING),
  );
  // Once signed in, the guest isn't asked again after signing out in the same run.
  if (isDue && isAuthenticated) setIsDue(false);
  if (!isDue || loading) return null;
  return (
    <Suspense fallback={null}>
      <LazyScreens.JoinNowSheet onDone={() => setIsDue(false)} />
    </Suspense>
  );
}
