import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { logFsFailure } from '../analytics/logFsFailure';
import { getUser } from '../api/customer/user';
import { QueryKeys, queryClient } from '../contexts/queryClient';
import { useUser } from '../contexts/userContext';
import { refreshCurrentSession } from '../session/identityPool';

const USER_FRESH_MS = 30_000;

/** Follows the app into the background and back, and renews the session when it returns. */
export function useAppState(refreshUser = false) {
  const [appState, setAppState] = useState(AppState.currentState);
  const isSignedIn = Boolean(useUser().fsCognitoUser);

  const refresh = useEffectEvent(() => {
    // Only for a guest who is signed in: renewing the session would unlock the REST client.
    if (isSignedIn) refreshCurrentSession().catch(logFsFailure('The session was not renewed', 'warn'));
    if (!refreshUser) return;
    queryClient
      .fetchQuery({
        queryKey: [QueryKeys.User],
        queryFn: async () => (await getUser()) ?? null,
        staleTime: USER_FRESH_MS,
      })
      .catch(logFsFailure('The user was not read', 'warn'));
  });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      setAppState(state);
      if (state === 'active') refresh();
    });
    return () => subscription?.remove();
  }, []);

  return { appState };
}
