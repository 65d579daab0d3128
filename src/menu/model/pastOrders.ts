/*
 * Reduces past orders to their menu products, and turns a product's URL into its analytics id.
 */
import { isCartEntryInMenu } from '@/cart/model/order/serverForm';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';

interface WithLines {
  cart: { reorderCartEntries?: readonly ServerCartEntry[] | null };
}

/** The orders with only their products of the menu; an order without any is left out. */
export const keepMenuLines = <Order extends WithLines>(orders: readonly Order[]) =>
  orders.flatMap((order) => {
    const lines: readonly ServerCartEntry[] = order.cart.reorderCartEntries ?? [];
    const reorderCartEntries = lines.filter((line) => isCartEntryInMenu(line) && !line.isDonation);
    // Builds a new order and cart around the kept lines, so the orders passed in stay unchanged.
    return reorderCartEntries.length > 0 ? [{ ...order, cart: { ...order.cart, reorderCartEntries } }] : [];
  });

/**
 * The numbered picker has to come before the named one, which would also match 'picker_12' and
 * give 'picker_picker_12'.
 */
const PRODUCT_PATH = /\/menu\/(?:item-item_(\d+)|picker-picker_(\d+)|picker-([\w-]+))/;

/**
 * A URL that doesn't match comes back whole; null and undefined give an empty string.
 */
export const toAnalyticsProductId = (url?: string | null) =>
  (url ?? '').replace(PRODUCT_PATH, (_path, item?: string, numbered?: string, named?: string) =>
    item ? `item_${item}` : `picker_${numbered ?? named}`,
  );
