/*
 * Builds the value of the network context: the phone's connection, two error flags, the content
 * system's addresses and a function for requests outside the GraphQL client. Such a request takes
 * its address from its query type and goes through networkFetch, and its answer is checked for a
 * refused token before the caller reads it. A failure passes the caller's own catch, is reported
 * and is thrown again. A lost connection raises hasNetworkError, which in turn makes the phone's
 * status be read anew.
 */
import { useEffect, useState } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { getConfigValue, isProduction } from '@/core/config/environment';
import { useErrorContext } from '@/core/errors/errorContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { addLoggingContext } from '@/core/logging/loggingContext';
import { useIsInForeground } from '@/core/navigation/useIsInSight';
import { doubtSession, getCurrentSession } from '@/core/session/session';
import { type Connection, getConnection, onConnectionChange } from '@/platform/device/networkState';
import { isUnauthorized } from '@/platform/services/http';
import { QUERY_TYPE } from '../apiCodes';
import { dropUnpublished } from '../content-system/dropUnpublished';
import { getSanityEndpoints, type SanityEndpoints } from '../content-system/sanityEndpoints';
import { getGraphqlApiUrl } from '../endpoints';
import { Header } from '../headers';
import { isTokenRefused, TOKEN_REFUSED } from '../links/renewRefusedToken';
import type { NetworkContextValue, PlainRequest } from './networkContext';
import { isConnectionError, networkFetch } from './networkFetch';
import { flattenAnswer, type GraphQLAnswer, toApiMessage, toContentMessage } from './plainQuery';

const disconnected: Connection = { connected: false, connectionType: 'none' };

/** The phone's connection. The first reading is dropped when a change was reported before it. */
function useConnection(
  hasNetworkError: boolean,
  setHasNetworkError: (hasError: boolean) => void,
): Connection {
  // Starts as connected, because networkFetch allows no retries without a connection and requests
  // may be sent before the first reading.
  const [connection, setConnection] = useState<Connection>({ connected: true, connectionType: 'unknown' });
  const isInForeground = useIsInForeground();
  // biome-ignore lint/correctness/useExhaustiveDependencies: an error, or its end, is a reason to look again
  useEffect(() => {
    // Android takes the network away from an app in the background. The guest would find the offline sheet on return.
    if (!isInForeground) return undefined;
    // Cleared by the first reported change and by the cleanup. A reading that ends after either
    // would put an older status over a newer one or publish for an effect that is over.
    let isReadingWanted = true;
    const publish = (status: Connection) => {
      addLoggingContext({ networkConnectionStatus: status });
      setConnection(status);
    };
    // A reading that fails counts as no connection. Unlike a reported change, a reading leaves
    // hasNetworkError alone.
    getConnection()
      .catch(() => disconnected)
      .then((status) => isReadingWanted && publish(status));
    const unsubscribe = onConnectionChange((status) => {
      isReadingWanted = false;
      publish(status);
      // Losing the connection raises the flag and regaining it lowers it. As the flag is a
      // dependency of this effect, each flip also subscribes and reads again.
      setHasNetworkError(!status.connected);
    });
    return () => {
      isReadingWanted = false;
      unsubscribe();
    };
  }, [hasNetworkError, setHasNetworkError, isInForeground]);
  return connection;
}

function getAddress(queryType: number, endpoints: SanityEndpoints): string {
  switch (queryType) {
    case QUERY_TYPE.LambdaGraphqlQuery:
      return getGraphqlApiUrl();
    case QUERY_TYPE.SanityGraphqlQuery:
      return endpoints.graphql;
    case QUERY_TYPE.SanityGraphqlV2Query:
      return endpoints.graphqlV2;
    case QUERY_TYPE.SanityGroqQuery:
      return endpoints.groq;
    default:
      throw new Error('Unknown Query Type');
  }
}

/**
 * toFailure joins the servers' messages into the error's message and keeps the original error as
 * its cause, so a refusal can be found in either.
 */
const isRefusal = (failure: unknown) =>
  failure instanceof Error && (failure.message.includes(TOKEN_REFUSED) || isUnauthorized(failure.cause));

export function useNetwork(): NetworkContextValue {
  const { language, region } = useLocale();
  const { sessionId } = useMParticleContext();
  const { handleError } = useErrorContext();
  const useCdn = useFlag(LaunchDarklyFlag.ENABLE_SANITY_CDN) ?? true;
  const [hasNetworkError, setHasNetworkError] = useState(false);
  const [hasNotAuthenticatedError, setHasNotAuthenticatedError] = useState(false);
  const connection = useConnection(hasNetworkError, setHasNetworkError);
  const sanityProjectId = getConfigValue({ key: 'sanityProjectId', defaultValue: '' });
  const sanityEndpoints = getSanityEndpoints({ region, useCdn, sanityProjectId });

  function report(error: unknown) {
    // The mark decides, not the class: an error that the caller threw in place of a lost
    // connection still counts as one.
    if (isConnectionError(error)) {
      defaultLogger.error({ error, message: 'Network connection error' });
      setHasNetworkError(true);
    } else {
      handleError(error);
    }
  }

  async function query<Answer, Result>(request: PlainRequest<Answer, Result>): Promise<Result> {
    // An unknown query type rejects here, before anything is sent or reported.
    const address = getAddress(request.queryType, sanityEndpoints);
    const isApiRequest = request.queryType === QUERY_TYPE.LambdaGraphqlQuery;
    // Only the main API gets the identity token. For the content system the session stays null,
    // which also turns noteRefusedToken off.
    const session = isApiRequest ? await getCurrentSession() : null;
    // Used by both read and catch, since a refusal can come as errors inside an answer or as a
    // failed request. It only raises the flag; an accepted request doesn't lower it.
    const noteRefusedToken = (isRefused: boolean) => {
      if (!isRefused || !session) return;
      setHasNotAuthenticatedError(true);
      doubtSession();
    };
    // Later headers win over earlier ones of the same name: the caller may replace language,
    // region and session ID, but not the Authorization of a session.
    return networkFetch(address, {
      method: 'POST',
      headers: {
        [Header.LANGUAGE]: language,
        [Header.REGION]: region,
        ...(sessionId && { [Header.SESSION_ID]: sessionId }),
        ...request.headers,
        ...(session && { Authorization: `Bearer ${session.idToken}` }),
      },
      body: isApiRequest ? toApiMessage(request) : toContentMessage(request, language),
      connection,
      maxRetries: request.maxRetries,
      // The refusal is noted first because the caller's read may throw. dropUnpublished has to
      // work on the data in place, as its return value isn't used, and before the root fields are
      // flattened for the caller.
      read: (answer: GraphQLAnswer) => {
        noteRefusedToken(isTokenRefused(answer.errors));
        if (!isApiRequest) dropUnpublished(answer.data);
        return request.read(flattenAnswer(answer) as Answer);
      },
      // Noted before the caller's catch runs, since that one throws and nothing after it would be
      // reached. Without one, networkFetch throws the failure itself.
      catch: (failure) => {
        noteRefusedToken(isRefusal(failure));
        request.catch?.(failure);
      },
    }).catch((error) => {
      // Receives the error as the caller has worded it. Throwing it again leaves the caller to
      // handle the rejection as well.
      report(error);
      throw error;
    });
  }

  function defaultErrorHandler(error: Error) {
    // While the connection is flagged as lost, further errors are not logged. In production the
    // message is a fixed one, but the error itself still goes along.
    if (hasNetworkError) return;
    const message = isProduction ? 'Network Error - Default Error Handler' : error.message;
    defaultLogger.error({ error, message });
  }

  return {
    connection,
    defaultErrorHandler,
    hasNetworkError,
    setHasNetworkError,
    hasNotAuthenticatedError,
    setHasNotAuthenticatedError,
    query,
    sanityEndpoints,
  };
}
