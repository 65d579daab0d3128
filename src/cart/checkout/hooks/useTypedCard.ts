import { useEffect, useState } from 'react';
import { createObservable } from '@/core/utils/observable';
import { useCardForm } from '@/payments/hooks/useCardForm';
import { useStoreCard } from '@/payments/hooks/useStoreCard';
import { useVerificationGate } from '@/payments/hooks/useVerificationGate';
import type { TypedCard } from '@/payments/model/cards/cardRecord';
import { usePaymentContext } from '@/payments/paymentContext';

/**
 * Hands the card that was typed on the payment page to the store's confirmation. It is kept in memory only, and only
 * while that is shown.
 */
export const cardToPayOnce = createObservable<TypedCard | undefined>(undefined);

/** The payment page's card form. It is open while no stored method is chosen. */
export function useTypedCard() {
  const { checkoutPaymentMethodId, setCheckoutPaymentMethodId, setTypedCardType } = usePaymentContext();
  const { hasToVerify } = useVerificationGate();
  const form = useCardForm();
  const { storeCard, encryptionView } = useStoreCard(form);
  const [wasOpened, setWasOpened] = useState(false);
  const isAddingNewCard = wasOpened && !checkoutPaymentMethodId;

  const { paymentValues, paymentFieldVariations } = form;
  useEffect(() => {
    if (!isAddingNewCard) return;
    cardToPayOnce.set({ paymentValues, paymentFieldVariations });
    return () => cardToPayOnce.set(undefined);
  }, [isAddingNewCard, paymentValues, paymentFieldVariations]);

  const typedCardType = isAddingNewCard ? paymentValues.cardType : undefined;
  useEffect(() => {
    setTypedCardType(typedCardType);
    return () => setTypedCardType(undefined);
  }, [typedCardType, setTypedCardType]);

  return {
    form,
    encryptionView,
    isAddingNewCard,
    canBeSaved: !hasToVerify,
    mustBeSaved: isAddingNewCard && paymentValues.saveCard && !hasToVerify,
    openForm: () => {
      setWasOpened(true);
      setCheckoutPaymentMethodId('');
    },
    /** Always true for a stored method. */
    validateCreditCardForm: () => !isAddingNewCard || form.validate(),
    /** Stores the card and chooses it. */
    addNewCard: async () => {
      setCheckoutPaymentMethodId(await storeCard());
      form.reset();
    },
  };
}

export type TypedCardEntry = ReturnType<typeof useTypedCard>;
