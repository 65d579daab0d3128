/*
 * Asks the financial services whether the signed-in guest has an account and keeps the answer
 * together with the guest it was given for. There are three outcomes: true, false, and undefined
 * for no verdict, which hands the question to useRetries. Callers see a plain boolean in which no
 * verdict counts as false.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useRetries } from '@/api/network/useRetries';
import { env } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getUserHasFsAccount } from '@/core/mini-apps/financialServices';
import { FS_ENVIRONMENT } from '@/core/mini-apps/moduleData';
import { type AuthContextValue, useAuthContext } from '@/identity/authContext';
import { HttpError } from '@/platform/services/http';

/** Undefined if the financial services didn't say. */
async function askForAccount(getCurrentSession: AuthContextValue['getCurrentSession']) {
  try {
    const session = await getCurrentSession();
    // Awaited inside the try, or a rejection would slip past the catch. A missing session gives
    // undefined and so counts as no verdict.
    return session ? await getUserHasFsAccount(FS_ENVIRONMENT[env()] ?? '', session.accessToken) : undefined;
  } catch (error) {
    // 404 means that the guest has no account, like most.
    if (error instanceof HttpError && error.status === 404) return false;
    // The request's error may carry the token.
    defaultLogger.error({
      message: 'The financial services did not say whether the guest has an account',
    });
    return undefined;
  }
}

/** False until the financial services have answered for the signed-in guest. */
export function useHasFSAccount() {
  const { isAuthenticated, user, getCurrentSession } = useAuthContext();
  const guest = isAuthenticated ? user?.cognitoId : undefined;
  const [answer, setAnswer] = useState<{ guest?: string; hasAccount?: boolean }>();
  // An answer for a guest who has since signed out or changed is ignored, even if it arrives late.
  const hasAccount = answer?.guest === guest ? answer?.hasAccount : undefined;

  const ask = async () => setAnswer({ guest, hasAccount: await askForAccount(getCurrentSession) });
  // Lets the effect use the current getCurrentSession without depending on it, so a new function
  // there doesn't ask again.
  const askAtOnce = useEffectEvent(ask);
  useEffect(() => {
    if (guest) void askAtOnce();
  }, [guest]);
  // After a 503 the verdict is undefined and retries begin; after a 404 it is false and none
  // follow. For the first guest, retries hold off until the first request has ended.
  useRetries(guest !== undefined && answer !== undefined && hasAccount === undefined, ask);

  return { hasFsAccount: guest !== undefined && hasAccount === true };
}
