/*
 * Builds the chain of links that takes an operation to the main API or to the gateway. Headers are
 * added first, then an operation that needs a signed-in guest is refused if there is none, and the
 * rest is routed by directive and flag. Each directive is removed only after the link that reads
 * it has decided.
 */
import { ApolloLink } from '@apollo/client/link';
import { BaseHttpLink } from '@apollo/client/link/http';
import { PersistedQueryLink } from '@apollo/client/link/persisted-queries';
import type { DocumentNode } from 'graphql';
import type { FlagRecord } from '@/core/flags/flagValues';
import type { Logger } from '@/core/logging/logger';
import noop from '@/core/utils/noop';
import { printDocument } from '../documents/printDocument';
import { cancelRequestLink } from './cancelRequestLink';
import {
  AUTH_REQUIRED_DIRECTIVE,
  isCacheRequest,
  isGatewayRequest,
  isRequestAuthProtected,
  stripAuthDirective,
  stripGatewayDirective,
  stripUseCacheDirective,
} from './directives';
import { renewRefusedToken } from './renewRefusedToken';
import { type GetSession, isUserLoggedIn, withAuthHeaders } from './withAuthHeaders';
import { withClientInfo } from './withClientInfo';
import { withForterHeaders } from './withForterHeaders';
import { withDateTimeHeaders } from './withHeaders';

export interface ApiInputs {
  addresses: { main: string; gateway: string };
  fetch: typeof fetch;
  getSession: GetSession;
  /** Called when a server refuses the session's token. */
  doubtSession?: () => void;
  /** As they are now; nothing until they are known. */
  getFlags: () => FlagRecord | undefined;
  logger: Pick<Logger, 'warn' | 'error'>;
  /** SHA-256 in hexadecimal digits. */
  digest: (text: string) => Promise<string>;
}

/** The way to the main API or to the gateway, as the operation's directives and the flags have it. */
export function createApiLink(inputs: ApiInputs) {
  const { addresses, fetch, getSession, doubtSession = noop, getFlags, logger, digest } = inputs;
  const httpLink = (uri: string) =>
    new BaseHttpLink({
      uri,
      fetch,
      credentials: 'omit',
      print: (document) => printDocument(document as DocumentNode),
    });
  const persistedQueries = ApolloLink.from([
    stripUseCacheDirective,
    new PersistedQueryLink({
      // Must print exactly as `httpLink` does, since the server compares the hash with the text it
      // receives.
      generateHash: (document) => digest(printDocument(document)),
      useGETForHashedQueries: true,
    }),
  ]);
  // Without a third argument `split` hands other operations straight on to the HTTP link.
  const gatewayLink = ApolloLink.from([
    ApolloLink.split(({ query }) => isCacheRequest(query), persistedQueries),
    httpLink(addresses.gateway),
  ]);
  // The flags are read for each operation, so a change applies from the next request on.
  const routing = ApolloLink.split(
    ({ query }) => isGatewayRequest(query, getFlags()),
    stripGatewayDirective.concat(gatewayLink),
    stripGatewayDirective.concat(httpLink(addresses.main)),
  );
  const refusal = cancelRequestLink(
    `@${AUTH_REQUIRED_DIRECTIVE} directive present on query but user is not authorized.`,
    logger,
  );
  // `renewRefusedToken` comes first so that its second attempt passes `withAuthHeaders` again and
  // picks up a new token. The split has to follow `withAuthHeaders`, which sets the mark that
  // `isUserLoggedIn` reads.
  return ApolloLink.from([
    renewRefusedToken(doubtSession),
    withAuthHeaders(getSession),
    withDateTimeHeaders,
    withForterHeaders,
    withClientInfo,
    ApolloLink.split(
      (operation) => isRequestAuthProtected(operation) && !isUserLoggedIn(operation),
      refusal,
      stripAuthDirective.concat(routing),
    ),
  ]);
}
