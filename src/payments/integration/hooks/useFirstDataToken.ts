/*
 * Turns the values of a card form into a pair of vault tokens. The card is reshaped first, then
 * encryption details are fetched, and both go to the vault together with its settings.
 */
import { useGetEncryptionDetailsMutation } from '@/api/main/generated/paymentAccounts.hooks';
import { usePaymentFieldVariations } from '../../hooks/usePaymentFieldVariations';
import { useVaultSettings } from '../../hooks/useVaultSettings';
import { tokenizeCard } from '../../model/cards/cardVault';
import type { CreditCardFormValues } from '../model/cardForm';
import { transformPaymentMethodValues } from '../model/cardInputs';

const FAILURE = 'Missing encryption details';

/** Takes a typed card to First Data's vault. The token that comes back is good for one request. */
export function useFirstDataToken() {
  // With no-cache, Apollo doesn't write the answer to its cache, so the details of one card don't
  // stay behind after its request.
  const [getEncryptionDetails] = useGetEncryptionDetailsMutation({ fetchPolicy: 'no-cache' });
  const paymentFieldVariations = usePaymentFieldVariations();
  const vault = useVaultSettings();

  async function tokenize(paymentMethodValues: CreditCardFormValues) {
    const card = transformPaymentMethodValues({ paymentMethodValues, paymentFieldVariations });
    const details = (await getEncryptionDetails()).data?.encryptionDetails;
    if (!details) throw new Error(FAILURE);
    const { fdNonce, fdAccessToken } = await tokenizeCard(card, details, vault);
    return { token: fdNonce, accessToken: fdAccessToken };
  }

  // Replaces the error of whichever step failed, the vault's too, so callers get one message and
  // nothing of the cause.
  return (values: CreditCardFormValues) => tokenize(values).catch(() => Promise.reject(new Error(FAILURE)));
}
