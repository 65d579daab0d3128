/*
 * The second step of a gift-card transfer: it shows both balances and merges the gift card into
 * the KelmCard once the guest confirms. The lookup page passes the gift card's balance in the
 * navigation state, but the number through `handOver`. This page copies the number into its own
 * state on the first render and then clears the shared value. An obstacle found from the two
 * balances blocks the button, and pending verification takes precedence over the transfer.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ActionButton from '@/ui/buttons/ActionButton';
import { GiftCardImage } from '../../components/gift-cards/GiftCardImage';
import { GiftCardModal } from '../../components/gift-cards/GiftCardModal';
import { TransferSummary } from '../../components/gift-cards/TransferSummary';
import { Actions } from '../../components/layout';
import { WarningMessage } from '../../components/method-select/notices';
import { useGiftCardErrorDialog } from '../../hooks/gift-cards/useGiftCardErrorDialog';
import { useKelmCardMerge } from '../../hooks/gift-cards/useKelmCardMerge';
import { useVerificationGate } from '../../hooks/useVerificationGate';
import { SuccessTransferGiftCardEntryPoint } from '../../integration/entry-points/accountEntryPoints';
import { getTransferredCardNumber, setTransferredCardNumber } from '../../model/handOver';
import { CARD_ALIAS_TRANSLATION_ID } from '../../model/paymentMethod';
import { findTransferObstacle } from '../../model/transfer';
import { usePaymentContext } from '../../paymentContext';
import { ByLayer } from '../ByLayer';
import { PaymentScreen } from '../PaymentScreen';

/** Shows what the gift card holds, and moves it when the guest agrees. */
export function SuccessTransferGiftCardModal() {
  const { formatMessage } = useIntl();
  const { goBack: close } = useNavigation();
  const { logEvent } = useMParticleContext();
  // In cents. The lookup may bring no balance, and then 0 is shown and checked for obstacles.
  const { transferCardBalance = 0 } = useScreenParams(routes.successTransferGiftCard);
  const { getPrepaidPaymentMethod, getBalanceFromPaymentMethods } = usePaymentContext();
  const merge = useKelmCardMerge();
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  const [ErrorDialog, fail] = useGiftCardErrorDialog('Error transfer gift card');
  // The getter is passed as the initializer, so the number is read when the page mounts and
  // survives the clearing below. Reading it on each render would lose it.
  const [cardNumber] = useState(getTransferredCardNumber);
  // Held as it was at mount, so a context that updates after the merge can't alter the summary.
  // With 1000 on the KelmCard and 2500 on the gift card, the page goes on showing 1000 rather than
  // 3500 while it closes.
  const [currentBalance] = useState(() => getBalanceFromPaymentMethods(getPrepaidPaymentMethod()));
  // Runs after the first render has taken its copy, so the card number doesn't linger in the
  // shared module.
  useEffect(() => setTransferredCardNumber(''), []);

  // Closing and the toast wait for the merge to succeed. After a failure the page stays open with
  // its number, so the guest can try again.
  const [transfer, isTransferring] = useBusyAction(() =>
    merge(cardNumber).then((card) => {
      // The balance logged is that of the card the merge resolved with, not the one captured at
      // mount.
      logEvent(CustomEventNames.GIFT_CARD_BALANCE_TRANSFER, EventTypes.Other, {
        'Current Balance': card.currentBalance,
      });
      announceToast({ variant: 'success', messageId: 'transferBalanceCompletedMessage' });
      close();
    }, fail),
  );

  // Undefined means that nothing stands in the way. Otherwise the result is a message id: it is
  // shown as a warning and disables the button.
  const obstacle = findTransferObstacle(transferCardBalance, currentBalance);
  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  return (
    <GiftCardModal
      title={formatMessage({ id: 'transferBalanceFromPrepaidCard' }, { cardAlias })}
      onDismiss={close}
      modalAppearanceEventMessage="Success transfer gift card"
    >
      <GiftCardImage />
      <TransferSummary
        cardNumber={cardNumber}
        transferBalance={transferCardBalance}
        currentBalance={currentBalance}
      />
      {obstacle && <WarningMessage message={formatMessage({ id: obstacle })} />}
      <Actions>
        <ActionButton
          fullWidth
          disabled={obstacle !== undefined}
          isLoading={isTransferring}
          onPress={hasToVerify ? askToVerify : transfer}
          testID="transfer-confirm"
        >
          {formatMessage({ id: 'transfer' })}
        </ActionButton>
      </Actions>
      {verificationDialog}
      <ErrorDialog />
    </GiftCardModal>
  );
}

export const SuccessTransferGiftCard = () => (
  <PaymentScreen title="balanceTransfer">
    <ByLayer EntryPoint={SuccessTransferGiftCardEntryPoint}>
      <SuccessTransferGiftCardModal />
    </ByLayer>
  </PaymentScreen>
);
