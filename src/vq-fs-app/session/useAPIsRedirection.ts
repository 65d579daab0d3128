import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { doubtSession } from '@/core/session/session';
import { deviceStore } from '@/platform/storage/deviceStore';
import { logFsFailure } from '../analytics/logFsFailure';
import type { FsClientError } from '../api/answers';
import { FSAPIClient } from '../api/FSAPIClient';
import { useFSAppContext } from '../contexts/fsAppContext';
import { useFsNavigation } from '../navigation/useFsNavigation';
import { useSheet } from '../sheets/sheetContext';
import { AuthFlowEmitterEvent } from './authEmitter';
import { CLOSED_CREDIT_FLAG, readRefusal } from './forbidden';
import { onSessionEnd, refreshCurrentSession } from './identityPool';
import { useReturnToSplash } from './useReturnToSplash';

/** Answers every refusal of the REST client and of the pool while the caller is mounted. */
export function useAPIsRedirection(enabled: boolean) {
  const [isEnabled] = useState(enabled);
  const navigation = useFsNavigation();
  const returnToSplash = useReturnToSplash();
  const { steps } = useFSAppContext();
  const { closeSheet } = useSheet();

  const forceLogout = () => returnToSplash(AuthFlowEmitterEvent.ForceLogout);

  function showAccountAccess() {
    if (steps.running === 'logout') return;
    steps.cancel();
    closeSheet();
    // The guest may have gone on from there to the support chat.
    if (navigation.getState().routes.some(({ name }) => name === 'AccountAccess')) return;
    navigation.dispatch({ ...StackActions.replace('AccountAccess'), source: undefined });
  }

  async function onRejected(error: Pick<FsClientError, 'response'>) {
    const refusal = isEnabled ? readRefusal(error.response) : undefined;
    if (refusal?.kind === 'frozen') return showAccountAccess();
    if (refusal?.kind === 'creditStatus') {
      await deviceStore
        .set(CLOSED_CREDIT_FLAG, refusal.status)
        .catch(logFsFailure('The credit flag was not stored'));
      return error.response;
    }
    // A 401 may mean that a session has ended. The pools know, and the mini-app's tells `onSessionEnd`.
    if (error.response?.status === 401) {
      if (FSAPIClient.hasToken('host')) doubtSession();
      if (FSAPIClient.hasToken('fs'))
        refreshCurrentSession().catch(logFsFailure('The session was not renewed', 'warn'));
    }
    // Not during start-up: a logout starts that again, which would be an endless loop.
    if (refusal && steps.running !== 'startUp') forceLogout();
    throw error;
  }

  const handle = useEffectEvent(onRejected);
  useEffect(() => {
    const { response } = FSAPIClient.interceptors;
    const id = response.use(
      (answer) => answer,
      (error) => handle(error),
    );
    return () => response.eject(id);
  }, []);

  const lock = useEffectEvent(() => {
    if (FSAPIClient.hasToken('fs')) forceLogout();
  });
  useEffect(() => onSessionEnd(() => lock()), []);

  return { forceLogout, onRejected };
}
