import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { GetMeDocument, type GetMeQuery } from '@/api/main/generated/user';
import { useNetworkContext } from '@/api/networkContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { getCurrentSession } from '@/core/session/session';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import noop from '@/core/utils/noop';
import type { IdentitySession } from '../authContext';
import type { AuthUser } from '../model/authUser';
import { configUserDetails } from '../model/userDetails';
import { useThirdPartyAuthentication } from './useThirdPartyAuthentication';

export const NUM_RECENT_PURCHASED_ITEMS = 10;

type Me = GetMeQuery['me'];
/** The name in the user pool: null when nobody is signed in, undefined until that is known. */
type Username = string | null | undefined;

const toAuthUser = (me: Me): AuthUser => ({ ...me, details: configUserDetails(me.details) });

function useUsername() {
  const [username, setUsername] = useState<Username>();
  const acceptSession = (session: IdentitySession | null) => setUsername(session?.username ?? null);

  const settle = useEffectEvent((session: IdentitySession | null) => {
    if (username === undefined) acceptSession(session);
  });
  useEffect(() => {
    getCurrentSession().then(settle);
  }, []);

  return { username, acceptSession };
}

/** Keeps the record on show while a changed flag makes the query start over, but never for another guest. */
function useLatestRecord(username: Username, me: Me | undefined) {
  const [latest, setLatest] = useState<{ username?: Username; me?: Me }>({});
  if (me && me !== latest.me) setLatest({ username, me });
  return latest.username === username ? latest.me : undefined;
}

function useRecord(username: Username) {
  const { connection } = useNetworkContext();
  const variables = {
    customInput: { shouldUniqueByModifiers: useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_WITH_MODIFIERS) },
    numUniquePurchasedItems: NUM_RECENT_PURCHASED_ITEMS,
  };
  const { data, error, refetch } = useQuery(GetMeDocument, username ? { variables } : skipToken);
  const me = useLatestRecord(username, data?.me);

  /** A failure leaves the record as it is; the GraphQL client logs it. */
  const readAgain = () => refetch().then(noop, noop);

  const catchUp = useEffectEvent(() => {
    if (error) readAgain();
  });
  useEffect(() => {
    if (connection.connected) catchUp();
  }, [connection.connected]);

  return { user: username && me ? toAuthUser(me) : null, hasFailed: error !== undefined, readAgain };
}

/** Tells the outside services of each guest once, not of every change in the record. */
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

/** Who is signed in, and their record. */
export function useCurrentUser() {
  const { cache } = useApolloClient();
  const { username, acceptSession } = useUsername();
  const { user, hasFailed, readAgain } = useRecord(username);
  useIntroduction(user);

  return {
    isAuthenticated: Boolean(username),
    loading: username === undefined || (username !== null && !user && !hasFailed),
    user,

    /** For a guest who signs in or out here. */
    changeSession(session: IdentitySession | null) {
      // What the cache knows may be another guest's record.
      if (session) cache.evict({ id: cache.identify({ __typename: 'User' }) });
      acceptSession(session);
    },

    async refreshCurrentUser() {
      const session = await getCurrentSession();
      acceptSession(session);
      if (session && username) await readAgain();
    },
  };
}
