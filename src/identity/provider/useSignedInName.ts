import { useEffect, useEffectEvent, useState } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { Cognito, getCurrentSession } from '@/core/session/session';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { identityStore } from '@/platform/storage/identityStore';
import { createTurns } from '@/platform/takeTurns';
import type { IdentitySession } from '../authContext';
import { useForgetGuest } from './useForgetGuest';

/** The name in the user pool: null when nobody is signed in, undefined while that isn't known. */
export type Username = string | null | undefined;

/** After this long without an answer from the pool, the app starts with the session that the phone holds. */
const POOL_WAIT_MS = 3000;

/** When the phone holds nothing of a guest, the first page needn't wait for the session to be looked up. */
const hasNoTraceOfAGuest = () =>
  WebLocalStorage.getItem(StorageKeys.DATA_OWNER) === null &&
  identityStore.getItem(StorageKeys.USER_AUTH_TOKEN) === null;

/**
 * Follows who is signed in. The phone notes whose data it holds, and forgets that guest as soon as the session is
 * nobody's or another's: at a sign-out, a refusal, another guest's link, or a start after any of these was cut short.
 */
export function useSignedInName() {
  const [username, setUsername] = useState<Username>(() => (hasNoTraceOfAGuest() ? null : undefined));
  const [inTurn] = useState(createTurns);
  const forgetGuest = useForgetGuest();

  const changeSession = (session: IdentitySession | null, { forgetsAnyway = false } = {}) =>
    inTurn(async () => {
      const next = session?.username ?? null;
      const owner = WebLocalStorage.getItem<string>(StorageKeys.DATA_OWNER);
      if (forgetsAnyway || (owner !== null && owner !== next)) {
        setUsername(undefined);
        identityStore
          .setItem(StorageKeys.USER_AUTH_TOKEN, next)
          .catch(logFailure('The user name could not be replaced'));
        await forgetGuest();
      }
      if (next !== null && next !== owner) WebLocalStorage.setItem(StorageKeys.DATA_OWNER, next);
      setUsername(next);
    });

  const followPool = useEffectEvent(() => changeSession(Cognito.lastSession));
  useEffect(() => {
    const timer = setTimeout(() => Cognito.lastSession && followPool(), POOL_WAIT_MS);
    getCurrentSession().then(() => {
      clearTimeout(timer);
      followPool();
    });
    const stopListening = Cognito.onRefusal(followPool);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, []);

  return { username, changeSession };
}
