/*
 * Makes a stored method the default and then passes its token to the analytics identity. Success
 * is judged by the id that the server returns. A rejected request, a missing answer and a
 * different id all end in one catch, which logs the error and shows a toast. The promise resolves
 * without a value either way, so a caller can't read the outcome from it.
 */
import { PaymentPreferencesDocument, UserPaymentInformationDocument } from '@/api/gateway/generated/payments';
import { useUpdateDefaultPaymentMethodMutation } from '@/api/gateway/generated/payments.hooks';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useAuthContext } from '@/identity/authContext';
import { getCustomerId } from '@/identity/model/outsideServices';
import { forgetOrderChoice } from '../model/orderChoice';

interface StoredMethod {
  id: string;
  /** Of a card. */
  panToken?: string | null;
  /** Of a gift card. */
  shuffledCardNumber?: string | null;
}

export function useUpdateDefaultPaymentMethod() {
  const { user } = useAuthContext();
  const { updateUserIdentities } = useMParticleContext();
  const [mutate, { loading: isUpdating }] = useUpdateDefaultPaymentMethodMutation();

  /** Never fails: the guest is told when the default has stayed as it was. */
  const updateDefaultPaymentMethod = ({ id, panToken, shuffledCardNumber }: StoredMethod) =>
    mutate({
      variables: { input: { storedPaymentMethodId: id } },
      refetchQueries: [{ query: UserPaymentInformationDocument }, { query: PaymentPreferencesDocument }],
      awaitRefetchQueries: true,
    })
      .then(({ data }) => {
        // Missing data gives undefined here, which equals no id, so it counts as a failure too.
        if (data?.updateDefaultPaymentMethod.defaultPaymentMethodId !== id) {
          throw new Error('Updaing default payment method failed');
        }
        // Comes after the check, so a refused update leaves the order's choice alone.
        forgetOrderChoice();
        if (!user) return;
        // Null from both fields becomes undefined. A panToken of null with a shuffledCardNumber
        // gives the latter.
        const ccToken = panToken ?? shuffledCardNumber ?? undefined;
        updateUserIdentities({ customerid: getCustomerId(user), email: user.details.email, ccToken });
      })
      .catch((error) => {
        defaultLogger.error({ error, message: 'Error updating default payment method' });
        announceToast({ variant: 'error', messageId: 'updateInfoError' });
      });

  return { isUpdating, updateDefaultPaymentMethod };
}
