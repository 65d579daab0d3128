/*
 * Builds an Apollo client whose operations all pass through one chain of links before a split
 * hands them to the content transport or the API transport. The transports end the chain, so they
 * have to stay last in the list.
 */
import { ApolloClient } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import type { Observable } from 'rxjs';
import { getConfiguredCache } from './cache/configuredCache';
import type { Headers } from './headers';
import { type ApiInputs, createApiLink } from './links/apiLink';
import { createContentLink } from './links/contentLink';
import { failEmptyAnswers } from './links/failEmptyAnswers';
import { stripTypenameLink } from './links/typenames';
import { withErrorLogger } from './links/withErrorLogger';
import { withHeaders } from './links/withHeaders';
import { refreshAfterMutation } from './refreshAfterMutation';

export interface ClientInputs extends ApiInputs {
  headers: Headers;
  /** Emits after the headers of a new language or region are in place. */
  localeChanges: Observable<void>;
}

/**
 * The operation's context decides the route: a `uri` set there means content. An empty string
 * counts as set, since just undefined and null are ruled out.
 */
const isContentRequest = (operation: ApolloLink.Operation) => {
  const { uri } = operation.getContext();
  return uri !== undefined && uri !== null;
};

export function createClient(inputs: ClientInputs) {
  const httpLink = ApolloLink.split(isContentRequest, createContentLink(inputs), createApiLink(inputs));
  const client = new ApolloClient({
    cache: getConfiguredCache(),
    link: ApolloLink.from([
      withHeaders(inputs.headers),
      withErrorLogger(inputs.logger),
      stripTypenameLink,
      failEmptyAnswers,
      httpLink,
    ]),
  });
  // Needs the finished client, so it can't move above the constructor.
  refreshAfterMutation(client, inputs.logger);
  return client;
}
