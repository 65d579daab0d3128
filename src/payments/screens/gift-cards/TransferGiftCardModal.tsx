/*
 * The first step of a gift-card transfer: it takes a card number, looks up the balance and hands
 * both to the confirmation page. No money moves here, which is why there is no verification gate;
 * the next page has one. The number goes through `handOver` and the balance through the navigation
 * state. Errors from the check, the lookup or the hand-over all end in the same dialog.
 */
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ActionButton from '@/ui/buttons/ActionButton';
import { VStack } from '@/universal-components';
import { AddGiftCardInput } from '../../components/gift-cards/AddGiftCardInput';
import { GiftCardImage } from '../../components/gift-cards/GiftCardImage';
import { GiftCardModal } from '../../components/gift-cards/GiftCardModal';
import { Actions } from '../../components/layout';
import { useCardNumber } from '../../hooks/gift-cards/useCardNumber';
import { useGiftCardErrorDialog } from '../../hooks/gift-cards/useGiftCardErrorDialog';
import { usePrepaidsBalance } from '../../hooks/prepaids';
import { TransferGiftCardEntryPoint } from '../../integration/entry-points/accountEntryPoints';
import { setTransferredCardNumber } from '../../model/handOver';
import { CARD_ALIAS_TRANSLATION_ID } from '../../model/paymentMethod';
import { refuseOwnCard } from '../../model/transfer';
import { usePaymentContext } from '../../paymentContext';
import { ByLayer } from '../ByLayer';
import { PaymentScreen } from '../PaymentScreen';
import { GIFT_CARD_NUMBER_TRANSLATION_ID } from './messageIds';

/** Looks up a gift card's balance, and gives way to the page that moves it. */
export function TransferGiftCardModal() {
  const { formatMessage } = useIntl();
  const { region } = useLocale();
  const { goBack, navigate } = useNavigation();
  const { getPrepaidPaymentMethod } = usePaymentContext();
  const { getPrepaidsBalance } = usePrepaidsBalance({ region });
  const { giftCardNumber, errors, isValidGiftCardNumber, handleCardNumberChange } = useCardNumber();
  const [ErrorDialog, fail] = useGiftCardErrorDialog('Error transfer gift card');

  // The guest's own KelmCard is checked for first, so a refusal skips the balance request. The
  // closing `catch` covers the whole chain, including the callback that navigates, unlike the
  // `then(..., fail)` of the pages that merge.
  const [lookUp, isLookingUp] = useBusyAction(() =>
    refuseOwnCard(giftCardNumber, getPrepaidPaymentMethod())
      .then(() => getPrepaidsBalance({ cardNumber: giftCardNumber }))
      .then(({ data }) => {
        // Has to come before `navigate`: the next page reads the number once, as it mounts, and
        // would otherwise miss it. It is kept out of the navigation state, which carries the
        // balance alone.
        setTransferredCardNumber(giftCardNumber);
        // A lookup that finds 2500 cents passes on 2500. A response without data passes undefined,
        // which the next page turns into 0.
        const state = { transferCardBalance: data?.prepaidsBalance.currentBalance };
        // This page gives way to the confirmation, so closing that one does not lead back to the
        // number form.
        navigate(routes.successTransferGiftCard, { state, popCurrent: true, replace: true });
      })
      .catch(fail),
  );

  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  return (
    <GiftCardModal
      title={formatMessage({ id: 'transferBalanceFromPrepaidCard' }, { cardAlias })}
      onDismiss={goBack}
      modalAppearanceEventMessage="Transfer gift card"
    >
      <VStack flexGrow={1} gap="5" testID="transfer-giftcard-form">
        <GiftCardImage />
        <AddGiftCardInput
          label={formatMessage({ id: GIFT_CARD_NUMBER_TRANSLATION_ID })}
          errorMessage={errors.giftCardNumber}
          onChange={handleCardNumberChange}
          testID="transfer-giftcard-input"
        />
        <Actions>
          <ActionButton
            fullWidth
            disabled={!isValidGiftCardNumber}
            isLoading={isLookingUp}
            onPress={lookUp}
            testID="transfer-now"
          >
            {formatMessage({ id: 'transfer' })}
          </ActionButton>
        </Actions>
      </VStack>
      <ErrorDialog />
    </GiftCardModal>
  );
}

/**
 * The integration layer's entry point, where switched on, takes the place of the form, which is
 * then its fallback.
 */
export const TransferGiftCard = () => (
  <PaymentScreen title="balanceTransfer">
    <ByLayer EntryPoint={TransferGiftCardEntryPoint}>
      <TransferGiftCardModal />
    </ByLayer>
  </PaymentScreen>
);
