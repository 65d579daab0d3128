/*
 * Joins the encryption of a typed card to its storing, and also hands out the encryption alone.
 * The form's values pass through encryptCard, buildMutationInput and addPaymentMethod in that
 * order.
 */
import { useLocale } from '@/core/locale/intlContext';
import { useOrbitalEncryption } from '../../hooks/useOrbitalEncryption';
import { usePaymentFieldVariations } from '../../hooks/usePaymentFieldVariations';
import type { CreditCardFormValues } from '../model/cardForm';
import { buildMutationInput } from '../model/cardInputs';
import { useOrbitalAddPaymentMethod } from './addPaymentMethod';

/** Encrypts a typed card in Orbital's hidden page, and stores it. The caller draws `encryptionView`. */
export function useOrbitalCard() {
  const { feCountryCode } = useLocale();
  const fields = usePaymentFieldVariations();
  const { encrypt, encryptionView } = useOrbitalEncryption();
  const { addPaymentMethod } = useOrbitalAddPaymentMethod();
  const encryptCard = ({ cardNumber, cvv }: CreditCardFormValues) => encrypt(cardNumber, cvv);

  async function storeCard(values: CreditCardFormValues) {
    // The await sits among the arguments, so no input is built and nothing is stored if the
    // encryption rejects. The locale's country stands in for a null or undefined billing country,
    // but not for an empty string.
    const input = buildMutationInput(
      values,
      await encryptCard(values),
      fields,
      values.billingCountry ?? feCountryCode,
    );
    return addPaymentMethod({ input, options: { skipErrorDialogOnError: false } });
  }
  return { encryptCard, storeCard, encryptionView };
}
