import { usePaymentContext } from '../paymentContext';
import type { CardForm } from './useCardForm';
import { useOrbitalEncryption } from './useOrbitalEncryption';

/** Stores the card of a form that has passed its check, by whichever processor. The caller draws `encryptionView`. */
export function useStoreCard({ paymentValues, paymentFieldVariations }: CardForm) {
  const { isOrbital, addPaymentMethod, transformPaymentValues, setOrbitalEncryptionResult, threeDS } =
    usePaymentContext();
  const { encrypt, encryptionView } = useOrbitalEncryption();

  /** Gives the new method's id. The caller tells the guest of a failure. */
  async function storeCard(accountToDelete?: string) {
    const card = transformPaymentValues({ paymentValues, paymentFieldVariations });
    const encrypted = isOrbital ? await encrypt(card.cardNumber, paymentValues.cvv) : undefined;
    setOrbitalEncryptionResult(encrypted);
    return addPaymentMethod(
      { ...card, accountToDelete },
      { skipErrorDialogOnError: true },
      encrypted,
      threeDS.threeDSChallengeTokenResponse ?? undefined,
    );
  }
  return { storeCard, encryptionView };
}
