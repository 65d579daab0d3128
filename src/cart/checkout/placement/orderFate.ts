import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { REQUEST_CANCELLED_KEY } from '@/api/links/cancelRequestLink';
import { DeliveryStatus, OrderStatus } from '@/core/constants/ordering';
import { GraphQLErrorCodes } from '@/core/errors/graphQLErrors';
import { now } from '@/core/time/clock';
import { OrderSuccessFailureStatuses, orderPollFailure } from '../../model/order/pollOutcomes';
import type { ServerOrder } from '../../model/order/serverOrder';

/** What has become of a commit. "accepted": the servers have the order, and the store hasn't answered yet. */
export type Fate = 'uncommitted' | 'accepted' | 'placed' | 'failed';

const { failures, inProgress } = OrderSuccessFailureStatuses;

const UNCOMMITTED: readonly OrderStatus[] = [
  OrderStatus.PRICE_REQUESTED,
  OrderStatus.PRICE_SUCCESSFUL,
  OrderStatus.PRICE_ERROR,
  OrderStatus.PAYMENT_REQUIRED,
];
const UNDER_WAY: readonly OrderStatus[] = inProgress.pos;

/**
 * By the time an order is read it may be far beyond the commit. So every status that isn't listed as open or failed
 * counts as placed. After one that this version doesn't know, the order may still be refused.
 */
export function getFate(order: Pick<ServerOrder, 'status'> & Partial<ServerOrder>): Fate {
  if (UNCOMMITTED.includes(order.status)) return 'uncommitted';
  const hasFailed = orderPollFailure({
    order,
    orderFailureStatus: failures.pos,
    cateringFailureStatus: [...failures.pos, ...failures.catering],
    deliveryFailureStatus: failures.delivery,
  });
  if (hasFailed) return 'failed';
  const awaitsCourier = order.delivery?.status === DeliveryStatus.QUOTE_SUCCESSFUL;
  const isUnderWay = UNDER_WAY.includes(order.status) || !(order.status in OrderStatus);
  return isUnderWay || awaitsCourier ? 'accepted' : 'placed';
}

/** The commit has failed for good: this order can't be committed again. */
export class OrderFailedError extends Error {
  /** In the form of a server error, so that the guest is told of a declined payment. */
  readonly originalError: object[];
  readonly status: OrderStatus;

  constructor(status: OrderStatus) {
    super(`The order has ended in ${status}`);
    this.status = status;
    const declined = { extensions: { code: GraphQLErrorCodes.PAYMENTS_DECLINED_ERROR } };
    this.originalError = status === OrderStatus.PAYMENT_ERROR ? [declined] : [];
  }
}

/** After this long a press doesn't count any more: the phone may have slept, and the guest gone on. */
const PRESS_COUNTS_MS = 2 * 60_000;

export const isPressTooOld = (pressedAt: Date) => now().getTime() - pressedAt.getTime() > PRESS_COUNTS_MS;

/** The press was too old when the order was about to be sent, or money to move for it. */
export class OrderTooLateError extends Error {
  /** Whether the KelmCard has been reloaded for the order. */
  readonly hasReloaded: boolean;

  constructor(hasReloaded: boolean) {
    super('The press was too long ago to send the order');
    this.hasReloaded = hasReloaded;
  }
}

/** A commit went unanswered, and its order can't be read or doesn't show it yet. */
export class OrderUnknownError extends Error {
  constructor(cause: unknown) {
    super('It is not known whether the order has been placed', { cause });
  }
}

/** Once the guest's session has ended, the app sends nothing that needs one. `operation` asks for that one alone. */
export const wasStoppedBySignOut = (error: unknown, operation?: string) =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(
    ({ path, extensions }) =>
      extensions?.[REQUEST_CANCELLED_KEY] === true && (!operation || path?.includes(operation)),
  );
