import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { GetMeDocument, type GetMeQuery } from '@/api/main/generated/user';
import { useRetries } from '@/api/network/useRetries';
import { useLastAnswer } from '@/api/useLastAnswer';
import { useQueryWhenWanted } from '@/api/useQueryWhenWanted';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { getCurrentSession } from '@/core/session/session';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { onReturnToApp } from '@/platform/device/foreground';
import type { AuthUser } from '../model/authUser';
import { getMeVariables } from '../model/authUser';
import { configUserDetails } from '../model/userDetails';
import { type Username, useSignedInName } from './useSignedInName';
import { useThirdPartyAuthentication } from './useThirdPartyAuthentication';

const toAuthUser = (me: GetMeQuery['me']): AuthUser => ({ ...me, details: configUserDetails(me.details) });

/** True from a failure until the record arrives, also during further tries. */
function useHasFailed(username: Username, isFailure: boolean, isAnswer: boolean) {
  const [hasFailed, setHasFailed] = useState(false);
  const next = Boolean(username) && (isFailure || (hasFailed && !isAnswer));
  if (next !== hasFailed) setHasFailed(next);
  return next;
}

function useRecord(username: Username) {
  const variables = getMeVariables(useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_WITH_MODIFIERS));
  const client = useApolloClient();
  const { data, error, loading } = useQueryWhenWanted(GetMeDocument, { variables, skip: !username });
  // The query starts over when the flags come.
  const me = useLastAnswer(data?.me, username);

  const hasFailed = useHasFailed(username, error !== undefined, data !== undefined && !loading);

  /** A failure leaves the record as it is; the GraphQL client logs it. */
  const readAgain = (): Promise<GetMeQuery['me'] | undefined> =>
    client.refetchQueries({ include: [GetMeDocument] }).then(([answer]) => answer?.data?.me, noop);

  useRetries(hasFailed, async () => void (await readAgain()));

  const user = username && me ? toAuthUser(me) : null;
  /** The answer to a reading that is under way may be older than what has just been saved, so it is read anew. */
  const getLatestUser = useStableCallback(async () => {
    if (!loading && !hasFailed) return user;
    const latest = await readAgain();
    return latest ? toAuthUser(latest) : null;
  });

  return { user, hasFailed, readAgain, getLatestUser };
}

/** Reports each guest to the outside services once, and not again when the record changes. */
function useIntroduction(user: AuthUser | null) {
  const { logUserInToThirdPartyServices } = useThirdPartyAuthentication();
  const introduce = useEffectEvent(() => {
    if (!user) return;
    WebLocalStorage.setItem(StorageKeys.USER, user.cognitoId);
    logUserInToThirdPartyServices(user);
  });
  const userId = user?.cognitoId;
  useEffect(() => {
    if (userId) introduce();
  }, [userId]);
}

/** Meanwhile the guest may have changed their details on another phone, or verified their address. */
function useReadOnReturn(isKnown: boolean, readAgain: () => void) {
  const onReturn = useEffectEvent(() => {
    if (isKnown) readAgain();
  });
  useEffect(() => onReturnToApp(() => onReturn()), []);
}

/** Who is signed in, and their record. */
export function useCurrentUser() {
  const { username, changeSession } = useSignedInName();
  const { user, hasFailed, readAgain, getLatestUser } = useRecord(username);
  useIntroduction(user);
  useReadOnReturn(user !== null, readAgain);

  return {
    isAuthenticated: Boolean(username),
    loading: username === undefined || (username !== null && !user && !hasFailed),
    user,
    getLatestUser,
    changeSession,

    async refreshCurrentUser() {
      const session = await getCurrentSession();
      if (session && username) await readAgain();
    },
  };
}
