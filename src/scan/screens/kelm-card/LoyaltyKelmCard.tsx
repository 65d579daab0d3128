/*
 * Shows the KelmCard for paying at the till and lets the guest reload it, or invites a guest
 * without one to add it. The connection decides first: offline there is only a notice. Online, the
 * tab reads the card from the payment context and passes either the reload form or the invitation
 * through PaymentMethodsGate. The barcode stands outside that gate, so it doesn't wait for it. The
 * reload form keeps its state and its request in useReloadForm, and adds the texts, the click log
 * and the toast.
 */
import { useIntl } from 'react-intl';
import { useNetworkContext } from '@/api/network/networkContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { KelmCardFace } from '@/payments/components/GiftCardInfo';
import { WarningMessage } from '@/payments/components/method-select/notices';
import PaymentMethodSelect from '@/payments/components/method-select/PaymentMethodSelect';
import { PaymentMethodsGate } from '@/payments/components/PaymentMethodsGate';
import { getStoredPrepaidCard } from '@/payments/model/storedPrepaidCard';
import { usePaymentContext } from '@/payments/paymentContext';
import ActionButton from '@/ui/buttons/ActionButton';
import { TextWithArrowButton } from '@/ui/controls/TextWithArrowButton';
import { useToast } from '@/ui/toasts/toastContext';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { VStack } from '@/universal-components';
import { ReloadAmountButtonGroup } from '../../components/ReloadAmountButtonGroup';
import { FullLineSeparator } from '../../components/scanLayout';
import { OfflineNoticeBlock } from '../../offline/OfflineNoticeBlock';
import { useLogScanClick } from '../../useLogScanClick';
import { useReloadForm } from '../../useReloadForm';
import { Header } from './Header';
import { KelmCardScanSection } from './KelmCardScanSection';
import {
  ActionContainer,
  KelmCardHeading,
  KelmCardSubHeading,
  SelectPaymentMethodWrapper,
} from './kelmCardParts';

function Reload() {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  const { navigate } = useNavigation();
  const { toast } = useToast();
  const logClick = useLogScanClick();
  // The hook owns the amount, the chosen method and the request, and calls back here for what the
  // guest sees or what is logged. The element_action is the description of the method, so a credit
  // card with type Visa and alias 1234 is logged as "Visa * 1234".
  const { amount, setAmount, methods, notice, chooseMethod, reload, isReloading } = useReloadForm({
    onChosen: (element_action) =>
      logClick({ element: 'dropdown', element_name: 'kelm_card_reload_payment_method', element_action }),
    // Runs only after a reload that gave a new balance, in cents. A failed one never gets here,
    // because the guest has already been told.
    onReloaded: (balance) =>
      toast.issueSuccess(
        formatMessage({ id: 'kelmCardReloaded' }, { balance: formatCurrencyForUser(balance) }),
      ),
  });
  // While a reload is running, the amount buttons get no change handler, so the amount on screen
  // stays the one that was asked for. Without a selected method the reload button is disabled.
  return (
    <VStack space="3">
      <KelmCardHeading>{formatMessage({ id: 'loadKelmCard' })}</KelmCardHeading>
      <ReloadAmountButtonGroup currentValue={amount} onChangeValue={isReloading ? undefined : setAmount} />
      <SelectPaymentMethodWrapper>
        <PaymentMethodSelect
          selectedMethod={methods.selectedReloadPaymentMethod}
          nonSelectedMethods={methods.nonSelectedReloadPaymentMethods}
          onOptionClick={chooseMethod}
          onNavigatePress={noop}
          currentTab="kelm-card"
        />
        {notice && <WarningMessage message={notice} />}
      </SelectPaymentMethodWrapper>
      <ActionContainer>
        <ActionButton
          fullWidth
          disabled={!methods.selectedReloadPaymentMethod}
          isLoading={isReloading}
          onPress={reload}
          testID="scan-reload-kelm-card"
        >
          {formatMessage({ id: 'reloadAmountNow' }, { amount: formatCurrencyForUser(amount) })}
        </ActionButton>
        <TextWithArrowButton
          messageId="transferFromAnotherCard"
          onPress={() => navigate(routes.accountTransferBalance)}
        />
      </ActionContainer>
    </VStack>
  );
}

function NoKelmCard() {
  const { formatMessage } = useIntl();
  // The face shows a balance of zero cents, and the button leads to the screen that loads a first
  // card.
  return (
    <VStack space="4" pt="2">
      <KelmCardFace totalCents={0} />
      <KelmCardSubHeading>{formatMessage({ id: 'kelmCardInvitation' })}</KelmCardSubHeading>
      <ActionButton fullWidth to={routes.accountLoadPrepaidCard}>
        {formatMessage({ id: 'addKelmCard' })}
      </ActionButton>
    </VStack>
  );
}

function KelmCardTab() {
  const { getPrepaidPaymentMethod, getBalanceFromPaymentMethods, paymentProcessor } = usePaymentContext();
  const { formatCurrencyForUser } = useUIContext();
  // Missing when the guest has no card, but also possible before the accounts have loaded. The
  // header, the separator and the reload form all depend on it.
  const card = getPrepaidPaymentMethod();
  // Until the accounts have loaded, the number stored on the phone is used.
  const barcode = (paymentProcessor ? card?.prepaid?.shuffledCardNumber : getStoredPrepaidCard()) ?? '';
  // The barcode can show without a card, from the stored number, while paymentProcessor isn't
  // there yet. Once it is, only the card's own number counts, and a guest without a card no longer
  // sees a code even if the phone still holds one.
  return (
    <VStack py="$4" space="4">
      {card && <Header balance={formatCurrencyForUser(getBalanceFromPaymentMethods(card))} />}
      {barcode !== '' && <KelmCardScanSection barcode={barcode} />}
      {card && <FullLineSeparator />}
      <PaymentMethodsGate>{card ? <Reload /> : <NoKelmCard />}</PaymentMethodsGate>
    </VStack>
  );
}

/** The tab with the KelmCard: its code for the till, its balance, and reloading it. */
export function LoyaltyKelmCard() {
  // Losing the connection unmounts the whole tab, so an amount chosen in the reload form is
  // forgotten when the connection returns.
  const { connected } = useNetworkContext().connection;
  return connected ? <KelmCardTab /> : <OfflineNoticeBlock messageId="loyaltyKelmCardOfflineNoticeBlock" />;
}
