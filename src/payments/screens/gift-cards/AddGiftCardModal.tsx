/*
 * Takes a gift card's number, merges its money into the KelmCard and shows the resulting balance
 * on a success page. The number hook validates the input, the verification gate may step in before
 * the merge, and a failed merge goes to the shared error dialog. The new balance travels to the
 * success route as text that is already formatted. The form is reached through `ByLayer`, whereas
 * the success page is the same for both layers.
 */
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ActionButton from '@/ui/buttons/ActionButton';
import { Modal } from '@/ui/modal/in-place/Modal';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { AddGiftCardInput } from '../../components/gift-cards/AddGiftCardInput';
import { GiftCardImage } from '../../components/gift-cards/GiftCardImage';
import { GiftCardModal } from '../../components/gift-cards/GiftCardModal';
import { Actions, Info } from '../../components/layout';
import { SuccessMessage } from '../../components/SuccessMessage';
import { useCardNumber } from '../../hooks/gift-cards/useCardNumber';
import { useGiftCardErrorDialog } from '../../hooks/gift-cards/useGiftCardErrorDialog';
import { useKelmCardMerge } from '../../hooks/gift-cards/useKelmCardMerge';
import { useVerificationGate } from '../../hooks/useVerificationGate';
import { AddGiftCardEntryPoint } from '../../integration/entry-points/accountEntryPoints';
import { countAddedCard } from '../../model/handOver';
import { ByLayer } from '../ByLayer';
import { PaymentScreen } from '../PaymentScreen';
import { ADD_PREPAID_CARD } from './messageIds';

/** Puts a gift card's money on the KelmCard in one step. */
export function AddGiftCardModal({ onCardAdded }: { onCardAdded: () => void }) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  const { goBack, navigate } = useNavigation();
  const merge = useKelmCardMerge();
  // While verification is due, pressing the button asks for it instead of adding the card. The
  // dialog has to be rendered below for that request to appear.
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  const { giftCardNumber, errors, isValidGiftCardNumber, handleCardNumberChange } = useCardNumber();
  const [ErrorDialog, fail] = useGiftCardErrorDialog('Error adding gift card');

  // `fail` is the second argument of `then`, so it handles a rejected merge but not an error
  // thrown by the callback beside it. An error there would come after the money had moved, and is
  // not reported as a failed merge.
  const [add, isAdding] = useBusyAction(() =>
    merge(giftCardNumber).then(({ currentBalance }) => {
      // Reported only once the merge has succeeded, and before this page is replaced.
      onCardAdded();
      const state = { currentBalance: formatCurrencyForUser(currentBalance) };
      // Replaces the form in the history, so that going back from the success page does not return
      // to a number that has already been used.
      navigate(routes.successGiftCard, { state, replace: true });
    }, fail),
  );

  return (
    <GiftCardModal
      title={formatMessage({ id: ADD_PREPAID_CARD })}
      onDismiss={goBack}
      modalAppearanceEventMessage="Add gift card"
    >
      <GiftCardImage />
      <Info>{formatMessage({ id: 'addGiftCardInstructions' })}</Info>
      <AddGiftCardInput
        label={formatMessage({ id: 'giftCardNumber' })}
        errorMessage={errors.giftCardNumber}
        onChange={handleCardNumberChange}
        testID="add-giftcard-input"
      />
      <Actions>
        <ActionButton
          fullWidth
          disabled={!isValidGiftCardNumber}
          isLoading={isAdding}
          onPress={hasToVerify ? askToVerify : add}
          testID="add-giftcard"
        >
          {formatMessage({ id: 'addThisGiftCard' })}
        </ActionButton>
      </Actions>
      {verificationDialog}
      <ErrorDialog />
    </GiftCardModal>
  );
}

/**
 * Counts the card in the same way as `AddCard`, so a mounted payment list can announce it too.
 */
export const AddGiftCard = () => (
  <PaymentScreen title="giftCard">
    <ByLayer EntryPoint={AddGiftCardEntryPoint}>
      <AddGiftCardModal onCardAdded={countAddedCard} />
    </ByLayer>
  </PaymentScreen>
);

export function SuccessGiftCardModal() {
  const { goBack } = useNavigation();
  // The amount comes formatted from the form and is passed on as it stands. The default covers
  // arriving without params.
  const { currentBalance = '' } = useScreenParams(routes.successGiftCard);
  return (
    <PaymentScreen title="giftCard">
      <Modal onDismiss={goBack} mParticleEventData={{ modalAppearanceEventMessage: 'Success gift card' }}>
        <SuccessMessage amount={currentBalance} onClose={goBack} />
      </Modal>
    </PaymentScreen>
  );
}
