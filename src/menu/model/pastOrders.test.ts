/*
 * Checks how product links become analytics ids, and how past orders are reduced to their menu
 * products. Small builders fill in the required fields, so each line shows just what sets it
 * apart.
 */
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { keepMenuLines, toAnalyticsProductId } from './pastOrders';

test.each([
  ['/menu/picker-picker_12', 'picker_12'],
  ['/menu/picker-latte-2', 'picker_latte-2'],
  ['/menu/item-item_7?x=1', 'item_7?x=1'],
  ['/menu/combo-9', '/menu/combo-9'],
  [undefined, ''],
])('the product at %s is "%s" in analytics', (url, id) => {
  expect(toAnalyticsProductId(url)).toBe(id);
});

test('keeps the products of past orders, and drops an order that has none', () => {
  const line = (lineId: string, more: Partial<ServerCartEntry> = {}): ServerCartEntry => ({
    lineId,
    sanityId: lineId,
    type: 'Item',
    quantity: 1,
    ...more,
  });
  const order = (...reorderCartEntries: ServerCartEntry[]) => ({ cart: { reorderCartEntries } });
  const others = [
    line('gift', { isDonation: true }),
    line('fork', { isExtra: true }),
    line('deal', { type: 'OfferItem' }),
  ];
  // The first order holds nothing but a donation, an extra and an offer, so it disappears; the
  // second keeps its tea alone.
  expect(keepMenuLines([order(...others), order(line('tea'), ...others)])).toEqual([order(line('tea'))]);
});
