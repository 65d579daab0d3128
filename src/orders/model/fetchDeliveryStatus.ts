/*
 * Describes the request for one order's delivery status: what to send, how to unpack the answer,
 * and how to report a failure.
 */
import { QUERY_TYPE } from '@/api/apiCodes';
import { DeliveryStatusDocument, type DeliveryStatusQuery } from '@/api/main/generated/orders';
import type { PlainRequest } from '@/api/network/networkContext';

export class OrderError extends Error {
  override name = 'OrderError';
}

type Answer = Partial<DeliveryStatusQuery> & { errors?: unknown };

export const fetchDeliveryStatus = (
  orxOrderId: string,
): PlainRequest<Answer, NonNullable<DeliveryStatusQuery['order']>> => ({
  queryType: QUERY_TYPE.LambdaGraphqlQuery,
  query: DeliveryStatusDocument,
  variables: { orxOrderId },
  read({ order, errors }) {
    // A GraphQL answer can hold errors and data together. Errors win here, even if an order came
    // with them.
    if (errors || !order) throw errors ?? new Error('The answer holds no order');
    return order;
  },
  // Callers can test for OrderError, and the original failure stays readable as its `cause`.
  catch(cause) {
    throw new OrderError('An error occurred fetching the delivery status', { cause });
  },
});
