/*
 * Two effects keep the error context and the logging context in step with the cart, the store, the
 * service mode and the transaction.
 */
import { useEffect } from 'react';
import { useErrorContext } from '@/core/errors/errorContext';
import { addLoggingContext } from '@/core/logging/loggingContext';
import { addContext } from '@/core/logging/logServiceSink';
import { getPosVendorFromStore } from '@/restaurants/model/posVendor';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import type { CartEntry } from '../model/cartEntry';
import { describeCartForLog } from '../model/order/orderReports';

/** Has every later log record say what was being ordered. */
export function useOrderLoggingContext(cartEntries: CartEntry[], transactionId: string | undefined) {
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { setCurrentOrderId } = useErrorContext();
  // Without a transaction the empty string takes the place of the former id.
  useEffect(() => setCurrentOrderId(transactionId ?? ''), [setCurrentOrderId, transactionId]);
  useEffect(() => {
    if (transactionId) addContext('transaction_id', transactionId);
    // The description of the lines depends on the store's vendor for this service mode, so a
    // change of store or mode describes the same cart anew.
    addLoggingContext({
      cartEntries: describeCartForLog(cartEntries, getPosVendorFromStore(store, serviceMode)),
      serviceMode,
      storePosVendor: store.pos?.vendor?.toLowerCase(),
      transactionId,
    });
  }, [cartEntries, store, serviceMode, transactionId]);
}
