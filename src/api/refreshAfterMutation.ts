import type { ApolloClient, RefetchQueriesInclude } from '@apollo/client';
import { getOperationAST } from 'graphql';
import type { Logger } from '@/core/logging/logger';

/**
 * What a mutation has done stands, also when the refresh that it asks for fails: an order that is paid for must never
 * look like a failed payment.
 */
export function refreshAfterMutation(client: ApolloClient, logger: Pick<Logger, 'error'>) {
  const { mutate } = client;
  const mutateAndRefresh = async (options: ApolloClient.MutateOptions) => {
    const { refetchQueries, awaitRefetchQueries, ...mutation } = options;
    const answer = await mutate(mutation);
    const include =
      typeof refetchQueries === 'function'
        ? refetchQueries({ data: answer.data, dataState: 'complete' })
        : refetchQueries;
    // The library's type omits queries with variables, though it accepts them.
    const refresh = client.refetchQueries({ include: include as RefetchQueriesInclude }).catch((error) => {
      const operationName = getOperationAST(mutation.mutation)?.name?.value;
      logger.error({ error, message: 'The refresh after a mutation failed', operationName });
    });
    if (awaitRefetchQueries) await refresh;
    return answer;
  };
  client.mutate = mutateAndRefresh as typeof mutate;
}
