/*
 * Joins the cart's price and the chosen store to `useOrderPayment`, which runs the order, and
 * passes its results on under other names.
 */
import type { PaymentCollectorHandle } from '@/payments/integration/collectors/collectorProps';
import { useStoreContext } from '@/restaurants/storeContext';
import { useOrderTimedFire } from '../../accessors/useOrderTimedFire';
import { useCartContext } from '../../cartContext';
import { useOrderPayment } from './useOrderPayment';

/** Places the cart's order, for the payment page and the store's confirmation alike. */
export function useCommitOrder(preparePayment?: PaymentCollectorHandle['preparePayment']) {
  const { serverOrder, tryPricing } = useCartContext();
  const { store } = useStoreContext();
  // The answer depends on both the order and the store's `pos` vendor. It decides whether the
  // guest's `fireOrderIn` goes along with the commit.
  const { enableOrderTimedFire } = useOrderTimedFire({
    serverOrder,
    selectedStorePosVendor: store.pos?.vendor,
  });
  const { handleOrderCommit, isLoading, ErrorDialog } = useOrderPayment({
    serverOrder,
    onPriceOrder: tryPricing,
    enableOrderTimedFire,
    preparePayment,
  });
  return { commitOrder: handleOrderCommit, isCommiting: isLoading, ErrorDialog };
}
