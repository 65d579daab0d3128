import { useApolloClient } from '@apollo/client/react';
import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { getServerErrors } from '@/core/errors/graphQLErrors';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { getCurrentSession } from '@/core/session/session';
import noop from '@/core/utils/noop';
import { isRefusal } from '@/platform/services/userPool';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Center } from '@/universal-components';
import { useAuthContext, useAuthGetter } from '../../authContext';
import {
  decodeUser,
  isForThisClient,
  type LinkCredentials,
  readCredentials,
  readOpeningLink,
} from './linkCredentials';
import { MissingLink } from './MissingLink';
import { useReturnAfterSignIn } from './useReturnAfterSignIn';

/** For a guest who was signed in already, the link has only verified their address. */
async function tellIfOnlyVerified(usernameBefore: string | undefined) {
  const session = await getCurrentSession();
  if (session && session.username === usernameBefore)
    announceToast({ variant: 'success', messageId: 'userEmailVerified' });
}

/** Signs in with the token of a link. Tells whether the guest needs another link, and for which address. */
function useLinkSignIn() {
  const client = useApolloClient();
  const { params } = useRoute();
  const { navigate } = useNavigation();
  const { validateLogin } = useAuthContext();
  const getAuth = useAuthGetter();
  const [isLoading, setIsLoading] = useState(true);
  const [username, setUsername] = useState('');

  /** As when a signed-in guest presses the link in their e-mail twice. */
  const isVerifiedAlready = async (email: string) => {
    const { getLatestUser, user } = getAuth();
    const details = ((await getLatestUser()) ?? user)?.details;
    return Boolean(details?.emailVerified) && details?.email.toLowerCase() === email.toLowerCase();
  };

  const logIn = async ({ token, user }: LinkCredentials) => {
    const usernameBefore = (await getCurrentSession())?.username;
    try {
      await validateLogin({ username: decodeUser(user), jwt: token });
      await tellIfOnlyVerified(usernameBefore);
      // Reloads what was loaded before the sign-in. The guest doesn't have to wait for it.
      client.refetchQueries({ include: 'active' }).catch(noop);
    } catch (error) {
      defaultLogger.warn({ error, message: 'A sign-in link was refused' });
      setIsLoading(false);
      navigate(ROUTES.HOME_TAB, { replace: true });
      const isAnswer = isRefusal(error) || getServerErrors(error) !== undefined;
      if (isAnswer && (await isVerifiedAlready(decodeUser(user))))
        announceToast({ variant: 'success', messageId: 'userEmailVerified' });
      else
        announceToast({ variant: 'error', messageId: isAnswer ? 'signInLinkRefused' : 'serversUnreachable' });
    }
  };
  const start = useEffectEvent(async () => {
    const given = readCredentials(params);
    const credentials = given.token ? given : await readOpeningLink().catch(() => given);
    setUsername(decodeUser(credentials.user || given.user));
    const isComplete = Boolean(given.token || (credentials.token && credentials.user));
    if (isComplete && isForThisClient(credentials.token)) await logIn(credentials);
    else setIsLoading(false);
  });
  useEffect(() => {
    start();
  }, []);
  return { isLoading, username };
}

/** Where the links that sign in lead. */
export function ConfirmJwt() {
  const { formatMessage } = useIntl();
  const { isLoading, username } = useLinkSignIn();
  useReturnAfterSignIn();
  if (isLoading) {
    return (
      <Center flex={1} bg="token.background-default">
        <LoadingAnimation />
      </Center>
    );
  }
  return (
    <BaseScreen
      title={formatMessage({ id: 'signIn' })}
      backArrowRoute={ROUTES.HOME}
      noScrollView
      primaryRightSlot={null}
    >
      <Center flex={1}>
        <MissingLink username={username} />
      </Center>
    </BaseScreen>
  );
}
