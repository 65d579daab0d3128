import { sanitizeNumber } from '@/core/forms/fieldChecks';
import type { FormatMessage } from '@/core/locale/messageId';
import { countErrors, type PaymentFormErrors } from './cardForm';
import { isGiftCardNumberValid } from './cardRules';

export interface GiftCardValues {
  /** Digits only. */
  cardNumber: string;
  isCardNumberValid: boolean;
}

export function onGiftCardFormChange<Values extends GiftCardValues>(
  name: string,
  value: string,
  state: Values,
  formErrors: PaymentFormErrors,
) {
  if (name !== 'cardNumber') return { state, formErrors };
  const cardNumber = sanitizeNumber(value);
  return {
    state: { ...state, cardNumber, isCardNumberValid: isGiftCardNumberValid(cardNumber) },
    formErrors: { ...formErrors, cardNumber: '' },
  };
}

export function getGiftCardFormErrors(
  { cardNumber, isCardNumberValid }: GiftCardValues,
  earlierErrors: PaymentFormErrors,
  formatMessage: FormatMessage,
) {
  const formErrors = { ...earlierErrors };
  if (!isCardNumberValid) formErrors.cardNumber = formatMessage({ id: 'giftCardNumberIsNotValid' });
  if (!cardNumber.trim()) formErrors.cardNumber = formatMessage({ id: 'giftCardNumberIsRequired' });
  return { hasErrors: countErrors(formErrors) > 0, formErrors };
}
