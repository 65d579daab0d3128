import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { lazyDocument } from './lazyDocument';

const idle = lazyDocument('query Idle { __typename }');

/**
 * The client's `useQuery`, which reads and prepares a document even when told to skip it. This one hands the
 * document over only once it is wanted, so that providers mount without their documents.
 */
export function useQueryWhenWanted<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: useQuery.Options<Data, Variables>,
): useQuery.Result<Data, Variables, 'empty' | 'complete' | 'streaming'> {
  const [wasWanted, setWasWanted] = useState(!options?.skip);
  if (!wasWanted && !options?.skip) setWasWanted(true);
  const result = useQuery(
    (wasWanted ? document : idle) as typeof document,
    (wasWanted ? options : { skip: true }) as useQuery.Options<Data, Variables>,
  );
  const askAnyway = useStableCallback((variables?: Partial<Variables>) =>
    result.client.query({
      query: document,
      variables: { ...options?.variables, ...variables } as Variables,
      context: options?.context,
      fetchPolicy: options?.fetchPolicy === 'no-cache' ? 'no-cache' : 'network-only',
    }),
  );
  return wasWanted ? result : { ...result, refetch: askAnyway };
}
