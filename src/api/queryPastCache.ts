import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import type { FormattedExecutionResult } from 'graphql';
import { firstValueFrom } from 'rxjs';

interface Question<Data, Variables> {
  query: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  /** The content system's address. Without it the question goes to the main API. */
  uri?: string;
}

/**
 * Asks through the client's links alone. Even with `no-cache` the client itself would go through a document ten times
 * before sending it, which with a large one holds up the screen.
 */
export async function queryPastCache<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  { query, variables, uri }: Question<Data, Variables>,
): Promise<Data | undefined> {
  const request = { query: client.cache.transformDocument(query), variables, context: uri ? { uri } : {} };
  const answer = (await firstValueFrom(
    ApolloLink.execute(client.link, request, { client }),
  )) as FormattedExecutionResult;
  if (answer.errors?.length) throw new CombinedGraphQLErrors(answer);
  return (answer.data ?? undefined) as Data | undefined;
}
