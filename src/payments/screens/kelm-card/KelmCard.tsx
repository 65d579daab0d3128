/*
 * Connects the guest's KelmCard page to the payment context and the reload form. useReloadForm
 * supplies the amount, the methods and the reload itself; the container maps them to props and
 * adds logging, the default method and navigation. A finished reload leads to the load-card
 * screen, whose state makes it show success at once.
 */
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useReloadForm } from '@/scan/useReloadForm';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { FreshMethodsGate } from '../../components/PaymentMethodsGate';
import { RELOAD_AMOUNTS } from '../../model/reload';
import { usePaymentContext } from '../../paymentContext';
import { PaymentScreen } from '../PaymentScreen';
import { KelmCardPage } from './KelmCardPage';

/**
 * The fixed part of each logged choice; onChosen adds the element_action.
 */
const methodChoice = { path: '/kelms-rewards/manage', element: 'dropdown', element_name: 'payment_method' };

function KelmCardContainer() {
  const { navigate } = useNavigation();
  const logClick = useLogElementClick();
  const { loading, getPrepaidPaymentMethod, getPrepaidCardNumber, setDefaultReloadPaymentMethodId } =
    usePaymentContext();
  const form = useReloadForm({
    onChosen: (element_action) => logClick({ ...methodChoice, element_action }, ['analytics', 'marketing']),
    // The amount travels in the navigation state together with forceSuccess, because the next
    // screen shows it without loading anything itself.
    onReloaded: (loadAmount) =>
      navigate(routes.accountLoadPrepaidCard, { state: { forceSuccess: true, loadAmount } }),
  });

  return (
    <KelmCardPage
      hasGiftCard={getPrepaidPaymentMethod() !== undefined}
      isLoadingGiftCard={loading}
      giftCardNumberFormatted={getPrepaidCardNumber() ?? ''}
      giftCardBalanceCents={form.balance}
      paymentMethods={{
        selected: form.methods.selectedReloadPaymentMethod,
        options: form.methods.nonSelectedReloadPaymentMethods,
        notice: form.notice,
        // Here the guest manages their card, so the choice also holds for later reloads.
        onOptionClick: (id) => {
          form.chooseMethod(id);
          setDefaultReloadPaymentMethodId(id);
        },
      }}
      giftCardReload={{
        isLoading: form.isReloading,
        selected: form.amount,
        options: RELOAD_AMOUNTS,
        onSetSelected: form.setAmount,
        onSetActive: form.reload,
      }}
      onOpenTransferBalanceModal={() => navigate(routes.accountTransferBalance)}
    />
  );
}

/**
 * The container is a component of its own so that its hooks run inside the screen and the gate,
 * not before them.
 */
export const KelmCard = () => (
  <PaymentScreen title="myGiftCard">
    <FreshMethodsGate>
      <KelmCardContainer />
    </FreshMethodsGate>
  </PaymentScreen>
);
