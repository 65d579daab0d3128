import type { DocumentNode } from 'graphql';
import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';
import type { Connection } from '@/platform/device/networkState';
import type { SanityEndpoints } from '../content-system/sanityEndpoints';

export interface PlainRequest<Answer, Result> {
  /** Which server to ask: a `QUERY_TYPE`. */
  queryType: number;
  query: DocumentNode;
  variables?: Record<string, unknown>;
  /** How often to ask again after a failure. */
  maxRetries?: number;
  headers?: Record<string, string>;
  /** Takes the result out of the answer, or throws to fail the request. */
  read: (answer: Answer) => Result;
  /** Throws the caller's own error in place of the failure. */
  catch?: (error: unknown) => never;
}

export interface NetworkContextValue {
  connection: Connection;
  defaultErrorHandler: (error: Error) => void;
  hasNetworkError: boolean;
  setHasNetworkError: (hasError: boolean) => void;
  /** The servers refused the identity token. */
  hasNotAuthenticatedError: boolean;
  setHasNotAuthenticatedError: (hasError: boolean) => void;
  /** Sends a request that doesn't go through the GraphQL client. */
  query: <Answer, Result>(request: PlainRequest<Answer, Result>) => Promise<Result>;
  /** The content system's addresses. */
  sanityEndpoints: SanityEndpoints;
}

export const NetworkContext = createContext<NetworkContextValue>({
  connection: { connected: true, connectionType: 'unknown' },
  defaultErrorHandler: noop,
  hasNetworkError: false,
  setHasNetworkError: noop,
  hasNotAuthenticatedError: false,
  setHasNotAuthenticatedError: noop,
  query: () => Promise.reject(new Error('No network provider')),
  sanityEndpoints: { graphql: '', groq: '', graphqlV2: '' },
});

export default NetworkContext.Consumer;

export const useNetworkContext = () => useContext(NetworkContext);
