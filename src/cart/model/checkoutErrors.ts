/*
 * Turns the checkout conditions that are true into a list of errors, and judges the text that
 * describes a vehicle. One table supplies the condition names, their messages and their order.
 */
import type { MessageId } from '@/core/locale/messageId';

/** The message for each condition. The guest sees them in this order. */
const messageIds = {
  curbsideOrderError: 'curbsideOrderError',
  invalidOfferError: 'invalidOfferError',
  invalidPaymentMethodError: 'invalidPaymentMethodError',
  invalidTipAmountError: 'invalidTipAmountError',
  cartPriceLimitExceeded: 'maximumPriceError',
  cartPriceTooLow: 'minimumPriceError',
  cartCateringPriceTooLow: 'minimumPriceForCateringError',
  unableToReloadCardError: 'unableToReloadCardError',
  orderExceedsKelmCard: 'orderExceedsKelmCard',
  pricedAndAvailableError: 'pricedAndAvailableError',
  areDeliveryDetailsWithError: 'areDeliveryDetailsValid',
  invalidAddressLine2: 'invalidAddressLine2',
  noDirectPayAndNoPrepaidMethodError: 'noDirectPayAndNoPrepaidMethodError',
  invalidReloadError: 'invalidReloadError',
  checkoutPaymentMethodNeedRevaultError: 'checkoutPaymentMethodNeedRevaultError',
  storeIsClosing: 'storeIsClosingError',
  isPickupTooLate: 'pickupTooLateError',
} as const satisfies Record<string, MessageId>;

type Condition = keyof typeof messageIds;
/**
 * A condition that is left out counts as false.
 */
export type CheckoutConditions = Partial<Record<Condition, boolean>>;

export interface CheckoutError {
  /** Empty if the error has a `message` of its own. */
  messageId: MessageId | '';
  message?: string;
  hasError?: true;
}

/**
 * Walks the table's keys and not the argument's, which is what fixes the order: `{ storeIsClosing:
 * true, cartPriceTooLow: true }` gives `minimumPriceError` first.
 */
export const listCheckoutErrors = (conditions: CheckoutConditions): CheckoutError[] =>
  (Object.keys(messageIds) as Condition[])
    .filter((condition) => conditions[condition])
    .map((condition) => ({ messageId: messageIds[condition], hasError: true }));

/**
 * Blank text fails whatever the limit. The length is that of the untrimmed text, so `'van '` with
 * its trailing space fails a limit of 3.
 */
export const isVehicleDescriptionValid = (text: string, maxLength = Number.POSITIVE_INFINITY) =>
  text.trim() !== '' && text.length <= maxLength;
