/*
 * Moves the balance of a gift card onto the guest's own card, either in one step or in two. Adding
 * a card merges at once and opens the success screen. A transfer first refuses the guest's own
 * card and reads the other card's balance, then opens a second screen, where the guest confirms
 * and the merge is sent. Between those screens the card number goes through a shared holder, not
 * through the navigation state. Both ways use `useMerge`, which also tries to settle a merge whose
 * answer was lost.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { useMergePrepaidMutation } from '@/api/gateway/generated/payments.hooks';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { useCardNumber as useFirstDataGiftCardNumber } from '../../hooks/gift-cards/useCardNumber';
import { useGiftCardErrorDialog } from '../../hooks/gift-cards/useGiftCardErrorDialog';
import { usePrepaidsBalance } from '../../hooks/prepaids';
import { getTransferredCardNumber, setTransferredCardNumber } from '../../model/handOver';
import { recoverMerge } from '../../model/lostMerge';
import { refuseOwnCard } from '../../model/transfer';
import { usePaymentContext } from '../../paymentContext';
import { useMethodsRefetch } from './useMethodsRefetch';

const TRANSFER_FAILURE = 'Error transfer gift card';

/** Gives the KelmCard's new balance. An answer with errors, or without data, is a failure. */
function useMerge() {
  const client = useApolloClient();
  const { feCountryCode } = useLocale();
  // Has the accounts read, by which a lost answer is judged.
  usePaymentContext();
  const [mutate] = useMergePrepaidMutation(useMethodsRefetch());
  async function merge(sourceCardNumber: string) {
    const { data, error } = await mutate({ variables: { input: { sourceCardNumber } } });
    // The mutation can resolve with an error in its result, so a promise that didn't reject proves
    // nothing yet. The server's own error is preferred over the general one.
    if (error || !data) throw error ?? new Error('The merge was answered without data');
    // Null means that the merge was answered but no balance came with it. Callers have to allow
    // for that.
    return data.mergePrepaid?.prepaidDetails?.balance ?? null;
  }
  return (sourceCardNumber: string) => {
    // Set up before the merge is sent, and called only if the merge fails. If `recover` rejects
    // too, the caller gets that failure.
    const recover = recoverMerge(client, feCountryCode, sourceCardNumber);
    return merge(sourceCardNumber).catch(async (error) => (await recover(error)).currentBalance);
  };
}

export function useFirstDataAddGiftCard() {
  const { formatCurrencyForUser } = useUIContext();
  const { navigate, goBack: handleCloseModal } = useNavigation();
  const merge = useMerge();
  const { giftCardNumber, errors, ...field } = useFirstDataGiftCardNumber();
  const [ErrorDialog, fail] = useGiftCardErrorDialog('Error adding gift card', handleCloseModal);

  // `fail` is the second argument of `then`, so it handles a failed merge but not an error thrown
  // while opening the success screen.
  const [addGiftCard, mergePrepaidLoading] = useBusyAction(() =>
    merge(giftCardNumber).then((balance) => {
      // A balance that didn't come is shown as zero.
      const state = { currentBalance: formatCurrencyForUser(balance ?? 0) };
      navigate(routes.successGiftCard, { state, replace: true });
    }, fail),
  );
  return {
    ...field,
    giftCardNumberErrors: errors,
    addGiftCard,
    mergePrepaidLoading,
    handleCloseModal,
    ErrorDialog,
  };
}

export function useFirstDataTransferGiftCard() {
  const { currentBalance } = useScreenParams(routes.transferGiftCard);
  const { navigate, goBack: handleCloseModal } = useNavigation();
  const { getPrepaidPaymentMethod } = usePaymentContext();
  const { getPrepaidsBalance } = usePrepaidsBalance({ region: useLocale().region });
  const { giftCardNumber, errors, ...field } = useFirstDataGiftCardNumber();
  const [ErrorDialog, fail] = useGiftCardErrorDialog(TRANSFER_FAILURE, handleCloseModal);

  // The order matters: a refused card skips the balance query. The `catch` at the end covers every
  // step, the navigation included.
  const [transferCard, isLoading] = useBusyAction(() =>
    refuseOwnCard(giftCardNumber, getPrepaidPaymentMethod())
      .then(() => getPrepaidsBalance({ cardNumber: giftCardNumber }))
      .then(({ data }) => {
        // Must come before `navigate`, since the next screen takes the number from the holder on
        // its first drawing. The navigation state carries just the two balances.
        setTransferredCardNumber(giftCardNumber);
        const state = { transferCardBalance: data?.prepaidsBalance.currentBalance, currentBalance };
        navigate(routes.successTransferGiftCard, { state, popCurrent: true, replace: true });
      })
      .catch(fail),
  );
  return { ...field, giftCardNumberErrors: errors, transferCard, isLoading, handleCloseModal, ErrorDialog };
}

export function useFirstDataSuccessTransferGiftCard() {
  const { transferCardBalance, currentBalance } = useScreenParams(routes.successTransferGiftCard);
  const { logEvent } = useMParticleContext();
  const merge = useMerge();
  const { goBack: handleDismiss } = useNavigation();
  const [ErrorDialog, fail] = useGiftCardErrorDialog(TRANSFER_FAILURE);
  // The function itself is passed, so React reads the holder once, on the first drawing. The state
  // keeps the number after the effect below has emptied the holder.
  const [cardNumber] = useState(getTransferredCardNumber);
  // Null until a merge succeeds, and still null afterwards if the answer had no balance.
  const [newBalance, setNewBalance] = useState<number | null>(null);
  // Empties the holder once the screen stands, so that the number doesn't linger for a later
  // transfer.
  useEffect(() => setTransferredCardNumber(''), []);

  // A failure goes to the dialog and leaves the screen open with the number still in state, so the
  // guest can try again.
  const [transferCard, isLoading] = useBusyAction(() =>
    merge(cardNumber).then((balance) => {
      setNewBalance(balance);
      logEvent(CustomEventNames.GIFT_CARD_BALANCE_TRANSFER, EventTypes.Other, { 'Current Balance': balance });
      announceToast({ variant: 'success', messageId: 'transferBalanceCompletedMessage' });
      handleDismiss();
    }, fail),
  );
  return {
    transferCardBalance,
    currentBalance,
    cardNumber,
    newBalance,
    transferCard,
    isLoading,
    handleDismiss,
    ErrorDialog,
  };
}
