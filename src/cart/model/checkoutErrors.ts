import type { MessageId } from '@/core/locale/messageId';

/** Each condition with its message, in the order in which the guest reads them. */
const messageIds = {
  curbsideOrderError: 'curbsideOrderError',
  invalidOfferError: 'invalidOfferError',
  invalidPaymentMethodError: 'invalidPaymentMethodError',
  invalidTipAmountError: 'invalidTipAmountError',
  cartPriceLimitExceeded: 'maximumPriceError',
  cartPriceTooLow: 'minimumPriceError',
  cartCateringPriceTooLow: 'minimumPriceForCateringError',
  unableToReloadCardError: 'unableToReloadCardError',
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
export type CheckoutConditions = Partial<Record<Condition, boolean>>;

export interface CheckoutError {
  /** Empty for an error that brings its own text. */
  messageId: MessageId | '';
  message?: string;
  hasError?: true;
}

export const listCheckoutErrors = (conditions: CheckoutConditions): CheckoutError[] =>
  (Object.keys(messageIds) as Condition[])
    .filter((condition) => conditions[condition])
    .map((condition) => ({ messageId: messageIds[condition], hasError: true }));

export const isVehicleDescriptionValid = (text: string, maxLength = Number.POSITIVE_INFINITY) =>
  text.trim() !== '' && text.length <= maxLength;
