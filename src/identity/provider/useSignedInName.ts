import { useEffect, useEffectEvent, useState } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { Cognito, getCurrentSession } from '@/core/session/session';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { isInForeground, onForegroundChange } from '@/platform/device/foreground';
import { identityStore } from '@/platform/storage/identityStore';
import { createTurns } from '@/platform/takeTurns';
import type { IdentitySession } from '../authContext';
import { useForgetGuest } from './useForgetGuest';

/** The name in the user pool: null when nobody is signed in, undefined while that isn't known. */
export type Username = string | null | undefined;

/** After this long without an answer from the pool, the app starts with the session that the phone holds. */
const POOL_WAIT_MS = 3000;

/**
 * Whose data the phone holds. A full phone may have taken only the second entry, under which earlier versions kept the
 * guest's whole record.
 */
const getDataOwner = () =>
  [StorageKeys.DATA_OWNER, StorageKeys.USER]
    .map((name) => WebLocalStorage.getItem(name))
    .find((owner) => typeof owner === 'string') ?? null;

/** If the phone has no data of a guest, nobody is signed in, and the first page needn't wait for the session. */
const hasNoTraceOfAGuest = () =>
  getDataOwner() === null && identityStore.getItem(StorageKeys.USER_AUTH_TOKEN) === null;

/**
 * Follows who is signed in. The phone stores whose data it holds, and removes that data as soon as the session has
 * ended or belongs to another guest. This also works if the app was closed in the middle of a sign-out.
 */
export function useSignedInName() {
  const [username, setUsername] = useState<Username>(() => (hasNoTraceOfAGuest() ? null : undefined));
  const [inTurn] = useState(createTurns);
  const forgetGuest = useForgetGuest();

  const changeSession = (session: IdentitySession | null, { forgetsAnyway = false } = {}) =>
    inTurn(async () => {
      const next = session?.username ?? null;
      const owner = getDataOwner();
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

  const followPool = useEffectEvent(() => {
    const { lastSession } = Cognito;
    // Nobody knows whether the guest is still signed in, so their data stays.
    if (lastSession === undefined) setUsername(null);
    else changeSession(lastSession);
  });
  /** A push may have started the app while the phone was locked and couldn't tell who is signed in. */
  const lookAgain = useEffectEvent(() => {
    if (username === null && Cognito.lastSession !== null && isInForeground())
      getCurrentSession().then(followPool);
  });
  useEffect(() => {
    const timer = setTimeout(() => Cognito.lastSession && followPool(), POOL_WAIT_MS);
    getCurrentSession().then(() => {
      clearTimeout(timer);
      followPool();
    });
    const stopListening = Cognito.onRefusal(followPool);
    const stopWatching = onForegroundChange(lookAgain);
    return () => {
      clearTimeout(timer);
      stopListening();
      stopWatching();
    };
  }, []);

  return { username, changeSession };
}
