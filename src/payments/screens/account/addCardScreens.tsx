import { announceToast } from '@/core/events/toastChannel';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { AddPaymentMethodModal } from '../../components/card-form/AddPaymentMethodModal';
import { cardAdded } from '../../model/handOver';
import { PaymentScreen } from '../PaymentScreen';

/** Over the account's list, which announces the new card. */
export function AddCard() {
  const { accountToDelete } = useScreenParams(routes.addCard);
  return (
    <PaymentScreen title="addCardTitle">
      <AddPaymentMethodModal accountToDelete={accountToDelete} onCardAdded={() => cardAdded.set(true)} />
    </PaymentScreen>
  );
}

/** On the way to an order. */
export const AddPaymentMethod = () => (
  <PaymentScreen title="paymentMethods">
    <AddPaymentMethodModal
      onCardAdded={() => announceToast({ variant: 'success', messageId: 'paymentMethodSaved' })}
    />
  </PaymentScreen>
);
