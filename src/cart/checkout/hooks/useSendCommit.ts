import { useApolloClient } from '@apollo/client/react';
import {
  CommitOrderDocument,
  type CommitOrderMutationVariables,
  GetOrderDocument,
  GetUserOrdersDocument,
} from '@/api/main/generated/orders';
import { PerformanceMarks, setMark } from '@/core/performance/performanceMarks';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { Attempt } from '../placement/orderPlacement';

/** The commit step of an attempt. By its end the order and the list of orders have been read again. */
export function useSendCommit() {
  const client = useApolloClient();
  return useStableCallback(({ commit }: Attempt, variables: CommitOrderMutationVariables) => {
    const { orxOrderId } = variables.input;
    setMark(PerformanceMarks.COMMIT_START);
    const send = async () => {
      const { data } = await client.mutate({
        mutation: CommitOrderDocument,
        variables,
        // The payment would otherwise lie in the cache, as a part of the answer's key.
        fetchPolicy: 'no-cache',
        refetchQueries: [
          { query: GetOrderDocument, variables: { orxOrderId } },
          { query: GetUserOrdersDocument },
        ],
        awaitRefetchQueries: true,
      });
      return data?.commitOrder;
    };
    return commit(orxOrderId, send).finally(() => setMark(PerformanceMarks.COMMIT_END));
  });
}
