/*
 * Shows the balance-transfer dialog as a screen of its own inside the payment shell; dismissing it
 * goes back.
 */
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { TransferBalanceModal } from '../../components/gift-cards/TransferBalanceModal';
import { PaymentScreen } from '../PaymentScreen';

export function Transfer() {
  const { goBack } = useNavigation();
  return (
    <PaymentScreen title="balanceTransfer">
      <TransferBalanceModal onDismiss={goBack} />
    </PaymentScreen>
  );
}
