/*
 * Deletes a stored payment method and resolves to true or false. A failed mutation is checked
 * against the list of stored methods, and it counts as a failure only if the method is still
 * listed or the list can't be read. Both outcomes are logged and sent to analytics.
 */
import { useApolloClient } from '@apollo/client/react';
import { PaymentPreferencesDocument } from '@/api/gateway/generated/payments';
import { useDeletePaymentMethodMutation } from '@/api/gateway/generated/payments.hooks';
import { readPatiently } from '@/api/unanswered';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useMethodsRefetch } from '../hooks/useMethodsRefetch';
import { forgetOrderChoice } from '../model/orderChoice';
import { readStoredMethods } from '../model/storedMethods';

const FAILURE = 'Error deleting payment method';

export function useDeletePaymentMethod() {
  const client = useApolloClient();
  const { logEvent } = useMParticleContext();
  const [mutate, { loading: isDeleting }] = useDeletePaymentMethodMutation();
  // The mutation waits for these queries and the payment preferences to be refetched, so the
  // promise settles only after that.
  const { refetchQueries } = useMethodsRefetch();
  const logOutcome = (attributes: Record<string, string>) =>
    logEvent(CustomEventNames.DELETE_PAYMENT_METHOD, EventTypes.Other, attributes);

  /** Says whether the method is gone, and never fails. The caller tells the guest. */
  const deletePaymentMethod = (input: { storedPaymentMethodId: string }) =>
    mutate({
      variables: { input },
      refetchQueries: [...refetchQueries, { query: PaymentPreferencesDocument }],
      awaitRefetchQueries: true,
    })
      .then(({ data }) => {
        // Both errors take the same way as a network error: into the check against the list.
        if (!data) throw new Error('Error deleting a payment method');
        if (!data.deletePaymentMethod.success) throw new Error('Deleting a payment method failed');
      })
      .catch(async (error) => {
        // It may be gone all the same: removed on another phone, or by a request whose answer was lost.
        const left = await readPatiently(() => readStoredMethods(client)).catch(() => Promise.reject(error));
        // If the id is absent, the handler returns and the chain goes on to the success step. If
        // it is still listed, the original error skips that step and reaches the last catch.
        if (left.some(({ id }) => id === input.storedPaymentMethodId)) throw error;
      })
      .then(() => {
        forgetOrderChoice(input.storedPaymentMethodId);
        logOutcome({ Response: 'Successful', 'Response Description': 'Successful' });
        defaultLogger.info({ message: 'Payment method deleted', context: {} });
        return true;
      })
      .catch((error) => {
        defaultLogger.error({ error, message: FAILURE });
        logOutcome({ Response: 'Failure' });
        defaultLogger.error({ message: FAILURE, context: {} });
        return false;
      });

  return { deletePaymentMethod, isDeleting };
}
