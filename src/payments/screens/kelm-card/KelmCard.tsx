import { useState } from 'react';
import { useIntl } from 'react-intl';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { useReloadKelmCard } from '@/scan/useReloadKelmCard';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { PaymentMethodsGate } from '../../components/PaymentMethodsGate';
import { useNextStep } from '../../hooks/useNextStep';
import { usePrepaidFunding } from '../../hooks/usePrepaidFunding';
import { usePrepaidsPaymentMethods } from '../../hooks/usePrepaidsPaymentMethods';
import { useWalletNotice } from '../../hooks/wallets/useWalletNotice';
import type { FormatMessage } from '../../model/formatMessage';
import { findMethod, type PaymentMethod } from '../../model/paymentMethod';
import { DEFAULT_RELOAD_AMOUNT, RELOAD_AMOUNTS } from '../../model/reload';
import { usePaymentContext } from '../../paymentContext';
import { PaymentScreen } from '../PaymentScreen';
import { KelmCardPage } from './KelmCardPage';

function describeChoice({ credit, prepaid }: PaymentMethod, formatMessage: FormatMessage) {
  if (credit?.alias) return `${credit.cardType} * ${credit.alias}`;
  if (prepaid?.alias) return `${formatMessage({ id: 'payWithKelmsGiftCard' })} * ${prepaid.alias}`;
  return credit?.cardType ?? '';
}

function KelmCardContainer() {
  const { formatMessage } = useIntl();
  const navigate = useNextStep();
  const logClick = useLogElementClick();
  const { user } = useAuthContext();
  const {
    loading,
    getPrepaidPaymentMethod,
    getPrepaidCardNumber,
    getBalanceFromPaymentMethods,
    prepaidReloadPaymentMethodId,
    setPrepaidReloadPaymentMethodId,
    setDefaultReloadPaymentMethodId,
  } = usePaymentContext();
  const methods = usePrepaidsPaymentMethods();
  const walletNotice = useWalletNotice(methods);
  const { reloadGiftCard } = useReloadKelmCard();
  const [chosenAmount, setAmount] = useState<number>();
  const amount = chosenAmount ?? (user?.details.defaultReloadAmt || DEFAULT_RELOAD_AMOUNT);
  const kelmCard = getPrepaidPaymentMethod();
  const balance = getBalanceFromPaymentMethods(kelmCard);

  const [reload, isReloading] = usePrepaidFunding(
    prepaidReloadPaymentMethodId,
    amount,
    async (walletRecord) => {
      const loadAmount = await reloadGiftCard(amount, balance, walletRecord);
      if (loadAmount === undefined) return;
      navigate(routes.accountLoadPrepaidCard, { state: { forceSuccess: true, loadAmount } });
    },
  );

  const onOptionClick = (id: string) => {
    setPrepaidReloadPaymentMethodId(id);
    setDefaultReloadPaymentMethodId(id);
    const click = {
      path: '/kelms-rewards/manage',
      element: 'dropdown',
      element_name: 'payment_method',
      element_action: describeChoice(findMethod(methods.reloadPaymentMethods, id) ?? {}, formatMessage),
    };
    logClick(click, ['analytics', 'marketing']);
  };

  return (
    <KelmCardPage
      hasGiftCard={kelmCard !== undefined}
      isLoadingGiftCard={loading}
      giftCardNumberFormatted={getPrepaidCardNumber() ?? ''}
      giftCardBalanceCents={balance}
      paymentMethods={{
        selected: methods.selectedReloadPaymentMethod,
        options: methods.nonSelectedReloadPaymentMethods,
        notice: walletNotice,
        onOptionClick,
      }}
      giftCardReload={{
        isLoading: isReloading,
        selected: amount,
        options: RELOAD_AMOUNTS,
        onSetSelected: setAmount,
        onSetActive: reload,
      }}
      onOpenTransferBalanceModal={() => navigate(routes.accountTransferBalance)}
    />
  );
}

export const KelmCard = () => (
  <PaymentScreen title="myGiftCard">
    <PaymentMethodsGate>
      <KelmCardContainer />
    </PaymentMethodsGate>
  </PaymentScreen>
);
