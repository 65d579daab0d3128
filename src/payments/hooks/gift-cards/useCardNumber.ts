import { useState } from 'react';
import { useIntl } from 'react-intl';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { initialErrorState } from '../../model/cards/cardForm';
import { isGiftCardNumberValid } from '../../model/cards/cardRules';

/** A gift card's number as it is typed, and what is wrong with it from the first keystroke on. */
export function useCardNumber() {
  const { formatMessage } = useIntl();
  const [typed, handleCardNumberChange] = useState<string>();
  const giftCardNumber = typed ?? '';
  const isValidGiftCardNumber = isGiftCardNumberValid(sanitizeNumber(giftCardNumber));
  const message =
    typed === undefined || isValidGiftCardNumber
      ? undefined
      : formatMessage({ id: typed ? 'giftCardNumberIsNotValid' : 'giftCardNumberIsRequired' });
  const errors = { ...initialErrorState, giftCardNumber: message };
  return { giftCardNumber, errors, isValidGiftCardNumber, handleCardNumberChange };
}
