/*
 * Supplies the recent orders screen with past orders and with the means to load more or refresh.
 * The query starts at the first page, each further page is appended to the orders held, and a
 * change of the server order's id fetches again. Loading and failure are reported only while no
 * orders are held, so a failed refresh leaves the list on screen.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useOrderContext } from '@/cart/orderContext';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { UserOrdersDefaultLimit, useUserOrders } from '@/orders/accessors/useUserOrders';
import { NON_CATERING_SERVICE_MODES } from '@/restaurants/model/serviceModes';
import { keepMenuLines } from '../../model/pastOrders';

/**
 * Built once outside the hook, so the query gets the same object on each render.
 */
const firstPage = { limit: UserOrdersDefaultLimit, serviceModes: [...NON_CATERING_SERVICE_MODES] };

function useOnNewOrder(onNewOrder: () => void) {
  const orderId = useOrderContext().serverOrder._id;
  // The ref starts with the current id, so mounting doesn't count as a new order. A later change
  // from "a" to "b" calls the callback once.
  const lastId = useRef(orderId);
  // The effect event calls the latest callback without making it a dependency of the effect.
  const tell = useEffectEvent(onNewOrder);
  useEffect(() => {
    if (lastId.current !== orderId) tell();
    lastId.current = orderId;
  }, [orderId]);
}

/** The guest's past orders, page by page, with the lines that can be ordered again. */
export function useRecentOrders() {
  const { logORXEvent } = useMParticleContext();
  const { orders, count, resumeAfter, loading, error, refetch, fetchMore } = useUserOrders(firstPage);
  // A failure comes back as the query's error.
  const refresh = () => void refetch().catch(noop);
  useOnNewOrder(refresh);

  const [loadMore, isLoadingMore] = useBusyAction(() => {
    logORXEvent({
      name: CustomEventNames.LOAD_MORE,
      type: EventTypes.Other,
      attributes: { 'Source Page': routes.menuRecent },
    });
    return fetchMore({
      variables: { resumeAfter },
      // With 10 orders held and 5 on the new page, the result has 15 orders and a count of 15. The
      // other fields come from the new page, since its position is where the next call must
      // resume. Taking them from the held result would fetch the same page again. An answer
      // without orders leaves the held ones untouched.
      updateQuery: (held, { fetchMoreResult: page }) =>
        page?.userOrders
          ? {
              userOrders: {
                ...page.userOrders,
                count: held.userOrders.count + page.userOrders.count,
                orders: [...held.userOrders.orders, ...page.userOrders.orders],
              },
            }
          : held,
    }).catch((failure: unknown) => {
      // The failure ends here, so the orders already held stay and the guest can press the button
      // again.
      defaultLogger.warn({ error: failure, message: 'More orders could not be loaded' });
      announceToast({ variant: 'error', messageId: 'loadMoreOrdersFailed' });
    });
  });

  return {
    orders: keepMenuLines(orders),
    isLoading: loading && orders.length === 0,
    hasFailed: Boolean(error) && orders.length === 0,
    hasNextPage: Boolean(resumeAfter),
    canLoadMore: count > 0 && Boolean(resumeAfter),
    loadMore,
    isLoadingMore,
    refresh,
  };
}

export type KeptOrder = ReturnType<typeof useRecentOrders>['orders'][number];
