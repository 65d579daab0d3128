import { useApolloClient } from '@apollo/client/react';
import {
  CommitOrderDocument,
  type CommitOrderMutation,
  GetOrderDocument,
  GetUserOrdersDocument,
} from '@/api/main/generated/orders';
import { getOrderFailureMessageKey } from '@/cart/checkout/model/commitErrors';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { buildCommitOrderPayload, type CommitRequest } from '../model/commitPayload';
import { CommitError, isClientError } from '../model/paymentError';

function toPaymentError(error: unknown): never {
  if (!isClientError(error)) throw error;
  throw new CommitError(error.message, getOrderFailureMessageKey('', error), { cause: error });
}

/** A request may name a later order than `shownOrderId`: a new tip has the cart priced again on the way. */
export function useCommitOrder(shownOrderId: string) {
  const client = useApolloClient();
  const enableDriveThruOrderTimedFire = useFlag(LaunchDarklyFlag.ENABLE_DRIVE_THRU_TIMED_FIRE);

  /** Settles once the order and the guest's orders have been read again. */
  async function handleCommitOrder(request: CommitRequest) {
    const { orxOrderId = shownOrderId, runCommit } = request.orderInformation;
    const orderInformation = { ...request.orderInformation, orxOrderId };
    const answers: (CommitOrderMutation | undefined)[] = [];
    async function send() {
      const { data } = await client.mutate({
        mutation: CommitOrderDocument,
        variables: buildCommitOrderPayload({ ...request, orderInformation, enableDriveThruOrderTimedFire }),
        // The payment would otherwise lie in the cache.
        fetchPolicy: 'no-cache',
        refetchQueries: [
          { query: GetOrderDocument, variables: { orxOrderId } },
          { query: GetUserOrdersDocument },
        ],
        awaitRefetchQueries: true,
      });
      answers.push(data ?? undefined);
      return data?.commitOrder;
    }
    await (runCommit ? runCommit(orxOrderId, send) : send()).catch(toPaymentError);
    return answers.at(0);
  }
  return { handleCommitOrder };
}
