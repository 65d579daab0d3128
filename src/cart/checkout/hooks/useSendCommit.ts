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
        // The cache uses a mutation's variables as a key, so it would keep the payment details.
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
