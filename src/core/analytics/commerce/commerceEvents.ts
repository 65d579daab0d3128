/*
 * Turns actions on cart and order lines into commerce events for analytics and marketing, and a
 * purchase into one for the event logger as well. Lines first become products; `logCommerceEvent`
 * then cleans the attributes and hands both services the same action in one synchronous pass.
 * Nothing is remembered between calls. Line prices and cart totals come in as cents and are sent
 * as dollars.
 */
import type { AnalyticsProduct } from '@/platform/services/analyticsService';
import type { EventLogger } from '../../container/appServices';
import { logBrazeCommerceEvent } from '../../marketing/commerceEvents';
import { centsToDollars } from '../../money/money';
import { navigationRef } from '../../navigation/navigationRef';
import type { AnalyticsContextValue, EventAttributes } from '../analyticsContext';
import { normalizeBooleans, sanitizeValues } from '../analyticsUtils';
import { ProductActionTypes } from '../eventVocabulary';
import { MParticleAdapter } from '../mParticleAdapter';
import type { CommerceLine } from './commerceLine';
import { createCommerceProducts } from './commerceProducts';

function logCommerceEvent(
  action: ProductActionTypes,
  products: AnalyticsProduct[],
  attributes: EventAttributes = {},
) {
  // Lines without a content id give no product, so the list can be empty even when lines were
  // passed. Neither service is told then.
  if (products.length === 0) return;
  const complete = normalizeBooleans(sanitizeValues(attributes));
  MParticleAdapter.logCommerceEvent(action, products, complete);
  // Marketing also gets the total of each product, for example 2.5 * 2 = 5. It receives its own
  // copy of the attributes, so a change made there cannot reach the object given to analytics.
  logBrazeCommerceEvent(
    action,
    products.map((product) => ({ ...product, TotalAmount: product.Price * product.Quantity })),
    { ...complete },
  );
}

interface CompletedPurchase {
  currency: string;
  /**
   * In dollars, like `tax`; `logPurchase` converts both from cents.
   */
  value: number;
  tax: number;
  products: AnalyticsProduct[];
  orxOrderId: string;
  loyaltyCard: string;
  logger: Pick<EventLogger, 'event'>;
}

/** The loyalty card is left out: its barcode can pay. */
export const logToFirebaseAnalytics = ({
  currency,
  value,
  tax,
  products,
  orxOrderId,
  logger,
}: CompletedPurchase) =>
  logger.event('purchase', {
    currency,
    transaction_id: orxOrderId,
    value,
    tax,
    items: products.map(({ Sku, Name, Price, Quantity }) => ({
      item_id: Sku,
      item_name: Name,
      price: Price,
      quantity: Quantity,
    })),
    path: (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '',
  });

/** The line as if it held only so many of its units. */
const withQuantity = (line: CommerceLine, quantity: number): CommerceLine => ({
  ...line,
  quantity,
  price: ((line.price ?? 0) / line.quantity) * quantity,
});

export function createCommerceCalls(logger: Pick<EventLogger, 'event'>) {
  const logLine = (action: ProductActionTypes, line: CommerceLine, attributes?: EventAttributes) =>
    logCommerceEvent(action, createCommerceProducts([line]), attributes);

  return {
    addToCart: (line, serviceMode) =>
      logLine(ProductActionTypes.AddToCart, line, { 'Service Mode': serviceMode }),
    removeFromCart: (line) => logLine(ProductActionTypes.RemoveFromCart, line),

    // Reports the difference between two states of one line, not the new state. Equal quantities
    // send nothing, even if something else in the line changed.
    updateItemInCart(changed, previous, serviceMode) {
      const more = changed.quantity - previous.quantity;
      const attributes = { 'Service Mode': serviceMode };
      // With 3 units for 600 cents after 1 unit before, `more` is 2 and the event carries 2 units
      // for 400 cents.
      if (more > 0) logLine(ProductActionTypes.AddToCart, withQuantity(changed, more), attributes);
      // Units that went are priced from the previous line, since that is where they were. `-more`
      // turns the negative difference into a count.
      if (more < 0) logLine(ProductActionTypes.RemoveFromCart, withQuantity(previous, -more), attributes);
    },

    logCheckoutEvent: (lines, serviceMode) =>
      logCommerceEvent(ProductActionTypes.Checkout, createCommerceProducts(lines), {
        'Service Mode': serviceMode,
      }),

    // Builds a line of one unit without a price, so the viewed product is reported with a price of
    // 0.
    logCommercePageView: ({ id, name, menuType }, { path }) =>
      logLine(ProductActionTypes.ViewDetail, { _id: id, name, quantity: 1 }, { menuType, path }),

    logCustomerInitiatedRefund: (orxOrderId, lines) =>
      logCommerceEvent(ProductActionTypes.Refund, createCommerceProducts(lines), { 'Order ID': orxOrderId }),

    logPurchase(lines, store, serviceMode, { orxOrderId, cart }, details) {
      // Takes the card number out before the rest is spread into the attributes below. Whatever
      // else `details` holds ends up in `fees` and is sent, so a new sensitive field must be taken
      // out here too.
      const { currencyCode, activeLoyaltyCard, ...fees } = details;
      const products = createCommerceProducts(lines);
      const value = centsToDollars(cart?.subTotalCents ?? 0);
      const tax = centsToDollars(cart?.taxCents ?? 0);
      // The fees go out as given, without the conversion to dollars that `Revenue` and `Tax` get.
      // Of the loyalty card, just its presence is reported.
      logCommerceEvent(ProductActionTypes.Purchase, products, {
        Currency: currencyCode,
        'Order ID': orxOrderId,
        'Restaurant Id': store?._id,
        'Restaurant Name': store?.name,
        'Service Mode': serviceMode,
        Revenue: value,
        Tax: tax,
        'Has Loyalty Card': Boolean(activeLoyaltyCard),
        ...fees,
      });
      // Stands outside the check for empty products in `logCommerceEvent`, so the logger hears of
      // a purchase even when no line gave a product.
      logToFirebaseAnalytics({
        currency: currencyCode,
        value,
        tax,
        products,
        orxOrderId: orxOrderId ?? '',
        loyaltyCard: activeLoyaltyCard,
        logger,
      });
    },
  } satisfies Partial<AnalyticsContextValue>;
}
