/*
 * Two screens offer the same card form, or the integration layer's entry point in its place, and
 * differ in how they report a new card. `AddCard` raises the count that the account's list
 * compares with its baseline, while `AddPaymentMethod` announces a toast, as the page it returns
 * to need not be that list.
 */
import { announceToast } from '@/core/events/toastChannel';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { AddPaymentMethodModal } from '../../components/card-form/AddPaymentMethodModal';
import { AddCreditCardModalEntryPoint } from '../../integration/entry-points/accountEntryPoints';
import { countAddedCard } from '../../model/handOver';
import { ByLayer } from '../ByLayer';
import { PaymentScreen } from '../PaymentScreen';

/** Over the account's list, which announces the new card. */
export function AddCard() {
  // Undefined unless the guest came from a row that asked for its card to be vaulted again.
  const { accountToDelete } = useScreenParams(routes.addCard);
  return (
    <PaymentScreen title="addCardTitle">
      <ByLayer EntryPoint={AddCreditCardModalEntryPoint}>
        <AddPaymentMethodModal accountToDelete={accountToDelete} onCardAdded={countAddedCard} />
      </ByLayer>
    </PaymentScreen>
  );
}

/** On the way to an order. */
export const AddPaymentMethod = () => (
  <PaymentScreen title="paymentMethods">
    <ByLayer EntryPoint={AddCreditCardModalEntryPoint}>
      <AddPaymentMethodModal
        onCardAdded={() => announceToast({ variant: 'success', messageId: 'paymentMethodSaved' })}
      />
    </ByLayer>
  </PaymentScreen>
);
