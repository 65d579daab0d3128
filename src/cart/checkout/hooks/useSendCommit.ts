import { useApolloClient } from '@apollo/client/react';
import {
  CommitOrderDocument,
  type CommitOrderMutationVariables,
  GetOrderDocument,
  GetUserOrdersDocument,
} from '@/api/main/generated/orders';
import { refreshQueries } from '@/api/refreshAfterMutation';
import { logFailure } from '@/core/logging/logFailure';
import { PerformanceMarks, setMark } from '@/core/performance/performanceMarks';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { Attempt } from '../placement/orderPlacement';

/** The commit step of an attempt. By its end the order has been read again. Nobody waits for the list of orders. */
export function useSendCommit() {
  const client = useApolloClient();
  return useStableCallback(({ commit }: Attempt, variables: CommitOrderMutationVariables) => {
    const { orxOrderId } = variables.input;
    setMark(PerformanceMarks.COMMIT_START);
    const send = async () => {
      const { data } = await client.mutate({
        mutation: CommitOrderDocument,
        variables,
        // The cache uses a mutation's variables as a key, so it would keep the payment details.
        fetchPolicy: 'no-cache',
        refetchQueries: [{ query: GetOrderDocument, variables: { orxOrderId } }],
        awaitRefetchQueries: true,
      });
      refreshQueries(client, [{ query: GetUserOrdersDocument }]).catch(
        logFailure('The list of orders could not be read after a commit'),
      );
      return data?.commitOrder;
    };
    return commit(orxOrderId, send).finally(() => setMark(PerformanceMarks.COMMIT_END));
  });
}
