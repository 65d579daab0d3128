/*
 * Creates the app's single Apollo client when the module loads, handing `createClient` what it
 * needs from session, flags, logging and the platform. On a change of locale, `GraphQLProvider`
 * clears content from this client's cache before it emits on `localeChanges`.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { Subject } from 'rxjs';
import { LaunchDarklyHelper } from '@/core/flags/client/launchDarklyHelper';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { doubtSession, getCurrentSession } from '@/core/session/session';
import { fetchInTime } from '@/platform/services/http';
import { createClient } from './createClient';
import { getGraphqlApiUrl, getGraphqlGatewayApiUrl } from './endpoints';
import { headers } from './headers';

export const localeChanges = new Subject<void>();

/** The app's one GraphQL client. */
export const client = createClient({
  addresses: { main: getGraphqlApiUrl(), gateway: getGraphqlGatewayApiUrl() },
  headers,
  localeChanges,
  getSession: getCurrentSession,
  doubtSession,
  // A function, so that flags are read at each call and not fixed when the client is created.
  getFlags: () => LaunchDarklyHelper.getInstance().allFlagsSync,
  logger: defaultLogger,
  digest: (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text),
  fetch: fetchInTime,
});
