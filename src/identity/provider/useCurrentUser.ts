import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { GetMeDocument, type GetMeQuery } from '@/api/main/generated/user';
import { useNetworkContext } from '@/api/networkContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import noop from '@/core/utils/noop';
import type { IdentitySession } from '../authContext';
import type { AuthUser } from '../model/authUser';
import { configUserDetails } from '../model/userDetails';
import { getCurrentSession } from '../session';
import { useThirdPartyAuthentication } from './useThirdPartyAuthentication';

export const NUM_RECENT_PURCHASED_ITEMS = 10;

type Me = GetMeQuery['me'];

const toAuthUser = (me: Me): AuthUser => ({ ...me, details: configUserDetails(me.details) });

/** Keeps the record on show while a changed flag makes the query start over, but never for another guest. */
function useLatestRecord(username: string | null | undefined, me: Me | undefined) {
  const [latest, setLatest] = useState<{ username?: string | null; me?: Me }>({});
  if (me && me !== latest.me) setLatest({ username, me });
  return latest.username === username ? latest.me : undefined;
}

/** Who is signed in, and their record. */
export function useCurrentUser() {
  const { cache } = useApolloClient();
  const { connection } = useNetworkContext();
  const shouldUniqueByModifiers = useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_WITH_MODIFIERS);
  const { logUserInToThirdPartyServices } = useThirdPartyAuthentication();
  /** The name in the user pool: null when nobody is signed in, undefined until that is known. */
  const [username, setUsername] = useState<string | null>();

  const variables = {
    customInput: { shouldUniqueByModifiers },
    numUniquePurchasedItems: NUM_RECENT_PURCHASED_ITEMS,
  };
  const { data, error, refetch } = useQuery(GetMeDocument, username ? { variables } : skipToken);
  const me = useLatestRecord(username, data?.me);
  const user = username && me ? toAuthUser(me) : null;

  const acceptSession = (session: IdentitySession | null) => setUsername(session?.username ?? null);

  /** For a guest who signs in or out here. */
  function changeSession(session: IdentitySession | null) {
    // What the cache knows may be another guest's record.
    if (session) cache.evict({ id: cache.identify({ __typename: 'User' }) });
    acceptSession(session);
  }

  async function refreshCurrentUser() {
    const session = await getCurrentSession();
    acceptSession(session);
    // A failure leaves the record as it is; the GraphQL client has logged it.
    if (session && username) await refetch().catch(noop);
  }

  const settle = useEffectEvent((session: IdentitySession | null) => {
    if (username === undefined) acceptSession(session);
  });
  useEffect(() => {
    getCurrentSession().then(settle);
  }, []);

  const greet = useEffectEvent(() => {
    if (!user) return;
    WebLocalStorage.setItem(StorageKeys.USER, user.cognitoId);
    logUserInToThirdPartyServices(user);
  });
  const userId = user?.cognitoId;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each guest, not for each change of theirs
  useEffect(() => greet(), [userId]);

  const catchUp = useEffectEvent(() => {
    if (error) refetch().catch(noop);
  });
  useEffect(() => {
    if (connection.connected) catchUp();
  }, [connection.connected]);

  return {
    isAuthenticated: Boolean(username),
    loading: username === undefined || Boolean(username && !user && !error),
    user,
    changeSession,
    refreshCurrentUser,
  };
}
