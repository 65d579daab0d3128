import type { PriceOrderMutationVariables } from '@/api/main/generated/orders';
import { DeliveryStatus, OrderStatus } from '@/core/constants/ordering';
import { getServerErrors } from '@/core/errors/graphQLErrors';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { PerformanceMarks, setMark } from '@/core/performance/performanceMarks';
import { pause } from '@/core/utils/general';
import { createObservable } from '@/core/utils/observable';
import { orderPollFailure, orderPollSuccessful } from '../order/pollOutcomes';
import type { ServerOrder } from '../order/serverOrder';

const POLL_INTERVAL_MS = 1000;
/** A store that hasn't answered after a minute won't, and the guest is to hear of it. */
const MAX_POLLS = 60;

export interface PricingState {
  /** As last read from the server; empty when there is none. */
  serverOrder: Partial<ServerOrder>;
  /** The last request, with the fingerprint of the cart that it was made for. */
  request: { fingerprint: string; status: 'running' | 'priced' | 'failed'; error?: unknown } | null;
}

export interface PricingServices {
  sendPriceOrder: (variables: PriceOrderMutationVariables) => Promise<{ orxOrderId: string } | undefined>;
  readOrder: (orxOrderId: string) => Promise<ServerOrder | undefined>;
  isCartShown: () => boolean;
  /** Runs on a good price, before it is published. */
  checkPricedOrder: (order: ServerOrder) => Promise<void>;
}

const noPrice: PricingState = { serverOrder: {}, request: null };

const isPriced = (order?: ServerOrder): order is ServerOrder =>
  orderPollSuccessful({
    order,
    orderSuccessStatus: OrderStatus.PRICE_SUCCESSFUL,
    cateringSuccessStatus: [OrderStatus.PRICE_SUCCESSFUL],
    deliverySuccessStatus: DeliveryStatus.QUOTE_SUCCESSFUL,
  });

const hasFailed = (order?: ServerOrder) =>
  orderPollFailure({
    order,
    orderFailureStatus: OrderStatus.PRICE_ERROR,
    cateringFailureStatus: [OrderStatus.PRICE_ERROR],
    deliveryFailureStatus: [DeliveryStatus.QUOTE_ERROR, DeliveryStatus.QUOTE_UNAVAILABLE],
  });

/**
 * Has the server price a cart and follows the order until it is priced. Only the newest request counts, and the
 * reads in between publish nothing.
 */
export function createPricingClient(services: PricingServices) {
  const { get, set, subscribe } = createObservable(noPrice);
  let newestRequest = 0;

  async function send(variables: PriceOrderMutationVariables) {
    const order = await services.sendPriceOrder(variables).catch((error: unknown) => {
      defaultLogger.error({ message: 'Error pricing order', error, errors: getServerErrors(error) });
      throw error;
    });
    if (order) return order.orxOrderId;
    defaultLogger.error({ message: `Error pricing order: ${OrderStatus.PRICE_ERROR}` });
    throw new Error(OrderStatus.PRICE_ERROR);
  }

  /** The order as it ended; nothing when nobody waits for it any more. */
  async function pollForPrice(orxOrderId: string, isNewest: () => boolean) {
    for (let polls = 1; isNewest() && services.isCartShown(); polls += 1) {
      const order = await services.readOrder(orxOrderId);
      if (!isNewest()) break;
      if (isPriced(order) || hasFailed(order) || polls === MAX_POLLS) {
        setMark(PerformanceMarks.PRICE_END);
        return { order };
      }
      await pause(POLL_INTERVAL_MS);
    }
    return undefined;
  }

  /** Returns undefined if the guest has left the cart, or if a newer request has begun. */
  async function price(variables: PriceOrderMutationVariables, fingerprint: string) {
    newestRequest += 1;
    const number = newestRequest;
    const isNewest = () => number === newestRequest;
    let { serverOrder } = get();
    setMark(PerformanceMarks.PRICE_START);
    set({ serverOrder, request: { fingerprint, status: 'running' } });
    try {
      const end = await pollForPrice(await send(variables), isNewest);
      if (!end) {
        if (isNewest()) set({ serverOrder, request: null });
        return undefined;
      }
      if (!isPriced(end.order)) {
        serverOrder = end.order ?? {};
        throw new Error(OrderStatus.PRICE_ERROR);
      }
      await services.checkPricedOrder(end.order);
      if (!isNewest()) return undefined;
      set({ serverOrder: end.order, request: { fingerprint, status: 'priced' } });
      return end.order;
    } catch (error) {
      if (!isNewest()) return undefined;
      set({ serverOrder, request: { fingerprint, status: 'failed', error } });
      throw error;
    }
  }

  /** Ends a running request and replaces the order, either by a committed one or by none. */
  function replaceOrder(serverOrder = noPrice.serverOrder) {
    newestRequest += 1;
    if (serverOrder !== get().serverOrder || get().request) set({ serverOrder, request: null });
  }

  return { getState: get, subscribe, price, replaceOrder };
}
