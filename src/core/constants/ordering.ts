// The main API sends and expects these texts.

const sameAsKey = <const Names extends readonly string[]>(names: Names) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Name in Names[number]]: Name };

/**
 * The list is the one place to edit: the helper derives both object and type from it, so
 * 'CURBSIDE' becomes `{ CURBSIDE: 'CURBSIDE' }`. Its `const` type parameter keeps the literal
 * texts without `as const` at the call.
 */
export const ServiceMode = sameAsKey([
  'CATERING_PICKUP',
  'CATERING_DELIVERY',
  'CURBSIDE',
  'DELIVERY',
  'DRIVE_THRU',
  'EAT_IN',
  'TAKEOUT',
]);
/**
 * Keys equal texts here, so `keyof` is enough to name the texts.
 */
export type ServiceMode = keyof typeof ServiceMode;

/**
 * INSERT, PAYMENT, PRICE, UPDATE and REFUND each have a REQUESTED, a SUCCESSFUL and an ERROR text.
 * PAYMENT adds REQUIRED, VALIDATION has only ERROR, and the catering texts follow a pattern of
 * their own.
 */
export const OrderStatus = sameAsKey([
  'CATERING_PLACED',
  'CATERING_DECLINED',
  'CATERING_ERROR',
  'CATERING_SUCCESSFUL',
  'INSERT_ERROR',
  'INSERT_REQUESTED',
  'INSERT_SUCCESSFUL',
  'PAYMENT_ERROR',
  'PAYMENT_REQUIRED',
  'PAYMENT_REQUESTED',
  'PAYMENT_SUCCESSFUL',
  'PRICE_ERROR',
  'PRICE_REQUESTED',
  'PRICE_SUCCESSFUL',
  'UPDATE_ERROR',
  'UPDATE_REQUESTED',
  'UPDATE_SUCCESSFUL',
  'REFUND_SUCCESSFUL',
  'REFUND_REQUESTED',
  'REFUND_ERROR',
  'VALIDATION_ERROR',
]);
export type OrderStatus = keyof typeof OrderStatus;

export const CateringStatus = sameAsKey(['STORE_APPROVED', 'STORE_DECLINED', 'STORE_PENDING']);
export type CateringStatus = keyof typeof CateringStatus;

/**
 * Not interchangeable with `PaymentMethodType`: both have APPLE_PAY, GOOGLE_PAY and CASH, but
 * CREDIT_ANONYMOUS and VAULTED_ACCOUNT exist only here.
 */
export const CartPaymentType = sameAsKey([
  'APPLE_PAY',
  'CREDIT_ANONYMOUS',
  'GOOGLE_PAY',
  'VAULTED_ACCOUNT',
  'CASH',
]);
export type CartPaymentType = keyof typeof CartPaymentType;

/**
 * The prefix tells whether a text concerns the driver, the order or the quote.
 */
export const DeliveryStatus = sameAsKey([
  'DRIVER_ASSIGNED',
  'DRIVER_UNASSIGNED',
  'DRIVER_AT_CUSTOMER',
  'DRIVER_AT_STORE',
  'DRIVER_STARTING',
  'ORDER_ABANDONED',
  'ORDER_CANCELLED',
  'ORDER_CREATED',
  'ORDER_DROPPED_OFF',
  'ORDER_ERROR',
  'ORDER_PICKED_UP',
  'ORDER_TIMEOUT',
  'QUOTE_ERROR',
  'QUOTE_REQUESTED',
  'QUOTE_SUCCESSFUL',
  'QUOTE_UNAVAILABLE',
]);
export type DeliveryStatus = keyof typeof DeliveryStatus;

/**
 * Written out because the texts differ from the keys in their first letter: `item` stands for
 * 'Item'.
 */
export const CartEntryType = {
  combo: 'Combo',
  comboSlot: 'ComboSlot',
  item: 'Item',
  itemOption: 'ItemOption',
  itemOptionModifier: 'ItemOptionModifier',
  offerCombo: 'OfferCombo',
  offerItem: 'OfferItem',
  offerDiscount: 'OfferDiscount',
  donation: 'Donation',
} as const;
/**
 * Indexes the values, since `keyof` alone would give 'item' where the data has 'Item'.
 */
export type CartEntryType = (typeof CartEntryType)[keyof typeof CartEntryType];

export const ComboSlotUiPattern = {
  SHOW: 'show',
  COLLAPSED: 'collapsed',
  HIDDEN: 'hidden',
  LOCKED: 'locked',
} as const;
/**
 * Also the union of values: 'show', not 'SHOW'.
 */
export type ComboSlotUiPattern = (typeof ComboSlotUiPattern)[keyof typeof ComboSlotUiPattern];
