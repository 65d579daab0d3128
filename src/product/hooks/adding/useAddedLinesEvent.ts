/*
 * Turns cart lines into one `add_to_cart` event with their total, currency, items and the current
 * route.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { useAppDependencies } from '@/core/container/appContext';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useStoreContext } from '@/restaurants/storeContext';

/** Gives the function that reports lines as added from a product's page. */
export function useAddedLinesEvent() {
  const { logger } = useAppDependencies();
  const { store } = useStoreContext();
  // The value adds up the line prices as they stand, without multiplying by quantity: prices of 5
  // and 3 give 8. A line without a price counts as 0. The route is read at the time of the call,
  // so call this before leaving the page.
  return (lines: readonly CartEntry[]) =>
    logger.event('add_to_cart', {
      value: lines.reduce((total, { price = 0 }) => total + price, 0),
      currency: getCountryAndCurrencyCodes(store.physicalAddress?.country).currencyCode,
      items: lines.map(({ _id, name, price, quantity }) => ({
        item_id: _id,
        item_name: name,
        price,
        quantity,
      })),
      path: navigationRef.current?.getCurrentRoute()?.name,
    });
}
