/*
 * Turns a shop action and its products into Braze events. The amounts of all products are cleaned
 * first, because every later step reads them. A purchase or refund then sends one event for the
 * whole order, after which each product gets an event of its own. The passed products and
 * attributes are themselves changed on the way.
 */
import { ProductActionTypes } from '../analytics/eventVocabulary';
import { isNil } from '../utils/general';
import { BrazeAdapter } from './brazeAdapter';

type Amount = number | string | null;
type Attributes = Record<string, unknown>;

/** Amounts may come as texts. */
export interface MarketingProduct {
  Name?: string;
  Sku?: string;
  Price?: Amount;
  Quantity?: Amount;
  TotalAmount?: Amount;
  Position?: Amount;
  CouponCode?: string;
  Brand?: string;
  Category?: string;
  Variant?: string;
}

const marketingNames: Record<ProductActionTypes, string> = {
  [ProductActionTypes.AddToCart]: 'add_to_cart',
  [ProductActionTypes.RemoveFromCart]: 'remove_from_cart',
  [ProductActionTypes.Checkout]: 'checkout',
  [ProductActionTypes.CheckoutOption]: 'checkout_option',
  [ProductActionTypes.Click]: 'click',
  [ProductActionTypes.ViewDetail]: 'view_detail',
  [ProductActionTypes.Purchase]: 'purchase',
  [ProductActionTypes.Refund]: 'refund',
  [ProductActionTypes.AddToWishlist]: 'add_to_wishlist',
  [ProductActionTypes.RemoveFromWishlist]: 'remove_from_wishlist',
};

/**
 * Property names of the event on the left, product fields on the right. `TotalAmount` is absent
 * because `getItemProperties` writes it separately, with 0 when there is none.
 */
const marketingKeys = {
  'Coupon Code': 'CouponCode',
  Brand: 'Brand',
  Category: 'Category',
  Name: 'Name',
  Id: 'Sku',
  'Item Price': 'Price',
  Quantity: 'Quantity',
  Position: 'Position',
  Variant: 'Variant',
} as const satisfies Record<string, keyof MarketingProduct>;

const getEventName = (action: ProductActionTypes, subject: 'Item' | 'Total') =>
  `eCommerce - ${marketingNames[action]} - ${subject}`;

/**
 * An empty text counts as missing. Without this, `cleanAmounts` would turn it into 0 and report an
 * amount that nobody gave.
 */
const hasValue = (value: unknown) => !isNil(value) && value !== '';

function cleanAmounts(product: MarketingProduct) {
  for (const field of ['TotalAmount', 'Position', 'Price', 'Quantity'] as const) {
    if (!hasValue(product[field])) continue;
    // Reads the leading number only: "12.50 CAD" becomes 12.5, while "abc" gives NaN and so 0.
    const amount = Number.parseFloat(String(product[field]));
    product[field] = Number.isFinite(amount) ? amount : 0;
  }
}

/**
 * Later spreads win: an attribute replaces a product field of the same name, and the mapped keys
 * replace both. A `Sku` of "A1" goes out twice, as `Sku` and as `Id`.
 */
const getItemProperties = (product: MarketingProduct, attributes: Attributes) => ({
  ...product,
  ...attributes,
  ...Object.fromEntries(
    Object.entries(marketingKeys).flatMap(([key, field]) =>
      hasValue(product[field]) ? [[key, product[field]]] : [],
    ),
  ),
  'Total Product Amount': product.TotalAmount || 0,
});

/** Tells the marketing service of a commerce event, in its own words. Amounts are cleaned in place. */
export function logBrazeCommerceEvent(
  action: ProductActionTypes,
  productOrProducts: MarketingProduct | MarketingProduct[],
  attributes: Attributes = {},
) {
  if (attributes.Currency) attributes['Currency Code'] = attributes.Currency;
  const products = Array.isArray(productOrProducts) ? productOrProducts : [productOrProducts];
  products.forEach(cleanAmounts);

  // The count is of list entries, not of pieces: two products with a quantity of 3 each give 2.
  if (action === ProductActionTypes.Purchase || action === ProductActionTypes.Refund)
    BrazeAdapter.logCustomEvent(getEventName(action, 'Total'), {
      ...attributes,
      'Product Count': products.length,
    });

  for (const product of products) {
    BrazeAdapter.logCustomEvent(getEventName(action, 'Item'), getItemProperties(product, attributes));
    if (action === ProductActionTypes.Purchase)
      BrazeAdapter.logPurchase(
        product.Sku ?? '',
        String(product.Price ?? 0),
        String(attributes.Currency ?? ''),
        Number(product.Quantity ?? 1),
        { ...product, ...attributes },
      );
  }
}
