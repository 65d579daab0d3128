import type {
  ApolloClient,
  InternalRefetchQueriesInclude,
  OperationVariables,
  RefetchQueriesInclude,
  TypedDocumentNode,
} from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { getOperationAST, OperationTypeNode } from 'graphql';
import { filter, Subject, startWith, switchMap, take } from 'rxjs';
import type { Logger } from '@/core/logging/logger';

/** Nothing stands for all queries. */
type Names = readonly (string | undefined)[] | undefined;

const getNames = (include: InternalRefetchQueriesInclude): Names =>
  Array.isArray(include)
    ? include.map((entry) =>
        typeof entry === 'string'
          ? entry
          : getOperationAST('query' in entry ? entry.query : entry)?.name?.value,
      )
    : undefined;

/** Sends a query that is under way again when it is outdated. Whoever waits for it gets the newer answer. */
const sendAnew = (outdated: Subject<Names>) =>
  new ApolloLink((operation, forward) => {
    if (operation.operationType !== OperationTypeNode.QUERY) return forward(operation);
    const { query, operationName } = operation;
    const send = () => {
      // The links behind this one put another document in its place.
      operation.query = query;
      return forward(operation);
    };
    return outdated.pipe(
      filter((names) => !names || names.includes(operationName)),
      startWith(undefined),
      switchMap(send),
      take(1),
    );
  });

/** Reads queries again, as a mutation's `refetchQueries` does. The library's type omits those with variables. */
export const refreshQueries = (client: ApolloClient, include: InternalRefetchQueriesInclude) =>
  client.refetchQueries({ include: include as RefetchQueriesInclude });

/** What the servers hold now, also for the cache. */
export async function readNow<Data, Variables extends OperationVariables>(
  client: ApolloClient,
  query: { query: TypedDocumentNode<Data, Variables>; variables?: Variables },
): Promise<Data | undefined> {
  const [answer] = await refreshQueries(client, [query]);
  return answer?.data;
}

/**
 * A refresh brings what the servers hold once it is asked for. Left alone, the client lets it share the answer to an
 * older request for the same query, or lets that answer come later and replace it; so older requests are sent again.
 *
 * What a mutation has done stands, also when the refresh that it asks for fails: an order that is paid for must never
 * look like a failed payment.
 */
export function refreshAfterMutation(client: ApolloClient, logger: Pick<Logger, 'error'>) {
  const { mutate } = client;
  const refetchQueries = client.refetchQueries.bind(client);
  const outdated = new Subject<Names>();
  client.setLink(sendAnew(outdated).concat(client.link));

  client.refetchQueries = ((options) => {
    if (options.include) outdated.next(getNames(options.include));
    return refetchQueries(options);
  }) as typeof refetchQueries;

  const mutateAndRefresh = async (options: ApolloClient.MutateOptions) => {
    const { refetchQueries: wanted, awaitRefetchQueries, ...mutation } = options;
    const answer = await mutate(mutation);
    const include =
      typeof wanted === 'function' ? wanted({ data: answer.data, dataState: 'complete' }) : wanted;
    if (!include) return answer;
    const refresh = refreshQueries(client, include).catch((error) => {
      const operationName = getOperationAST(mutation.mutation)?.name?.value;
      logger.error({ error, message: 'The refresh after a mutation failed', operationName });
    });
    if (awaitRefetchQueries) await refresh;
    return answer;
  };
  client.mutate = mutateAndRefresh as typeof mutate;
}
