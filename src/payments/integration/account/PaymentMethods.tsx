/*
 * Connects the stored methods and the two account actions to the list. A failure replaces the
 * whole list with a retry that calls `refresh`. The loading view covers the first load and a
 * running deletion, so no second method can be pressed meanwhile; a later refresh leaves the rows
 * visible.
 */
import { MethodsFailure } from '../../components/MethodsFailure';
import { usePaymentMethodsAdapter } from '../hooks/usePaymentMethodsAdapter';
import { PaymentMethodFlatListWithButton } from './PaymentMethodFlatListWithButton';
import { useDeletePaymentMethod } from './useDeletePaymentMethod';
import { useUpdateDefaultPaymentMethod } from './useUpdateDefaultPaymentMethod';

export function FirstDataPaymentMethods() {
  const { availablePaymentMethods, defaultPaymentMethod, isFirstLoad, hasFailed, refresh } =
    usePaymentMethodsAdapter();
  const { deletePaymentMethod, isDeleting } = useDeletePaymentMethod();
  const { updateDefaultPaymentMethod } = useUpdateDefaultPaymentMethod();
  if (hasFailed) return <MethodsFailure onRetry={refresh} />;
  return (
    <PaymentMethodFlatListWithButton
      {...{ availablePaymentMethods, defaultPaymentMethod, deletePaymentMethod, updateDefaultPaymentMethod }}
      loading={isFirstLoad || isDeleting}
    />
  );
}

/** The gateway keeps the methods in the same way for both processors. */
export const OrbitalPaymentMethods = FirstDataPaymentMethods;
