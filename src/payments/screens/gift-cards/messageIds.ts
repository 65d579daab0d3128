/**
 * Message ids for the gift-card pages and the payment method options, kept as constants for
 * sharing.
 */
export const GIFT_CARD_NUMBER_TRANSLATION_ID = 'myGiftCard';
export const ADD_PREPAID_CARD = 'addPrepaidCard.vq';

export const PaymentMethodOptionIds = {
  ADD_NEW_PAYMENT_METHOD: 'addNewPaymentMethod',
  ADD_NEW_GIFT_CARD: 'addNewGiftCard',
  ADD_NEW_CARD: 'addNewCard',
  SELECTED_PAYMENT_METHOD_OPTION: 'selectedPaymentMethodOption',
} as const;
