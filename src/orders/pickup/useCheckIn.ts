/*
 * Lets a screen check in an order that is already priced, and gives it the error dialog and the
 * busy state. A check-in runs as an attempt of the order placement, which commits through
 * handleCommitOrder with the kept payment. Failures end up in setCommitError, where a first try
 * also supplies a way to repeat the commit without the cooling period.
 */
import { useCommitFailure } from '@/cart/checkout/hooks/useCommitFailure';
import { useSendCommit } from '@/cart/checkout/hooks/useSendCommit';
import type { Attempt } from '@/cart/checkout/placement/orderPlacement';
import { showOrder } from '@/cart/checkout/placement/showOrder';
import { useOrderPlacement } from '@/cart/checkout/placementContext';
import type { ServerOrder } from '@/cart/model/order/serverOrder';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { CASH_ACCOUNT_IDENTIFIER } from '@/payments/model/paymentMethod';
import { usePaymentContext } from '@/payments/paymentContext';
import { handleCommitOrder, handleThreeDSError } from './commitAtPickup';

/** Commits an order that has left checkout priced, with the payment kept from there. */
export function useCheckIn({ orxOrderId, cart }: ServerOrder) {
  const { paymentDetails, clearPaymentDetails, isAdyen, isVrPayment } = usePaymentContext();
  const { attempt, isPlacing } = useOrderPlacement();
  const sendCommit = useSendCommit();
  const { ErrorDialog, setCommitError } = useCommitFailure(paymentDetails.accountIdentifier ?? '', {
    labelId: 'details',
    open: () => showOrder(orxOrderId),
  });

  // An error that asks for a step is shown here without a way to repeat. Any other is thrown again
  // by handleThreeDSError and reaches the catch in checkIn.
  const commit = (running: Attempt, skipCoolingPeriod: boolean) =>
    handleCommitOrder(
      (input) => sendCommit(running, { input: { ...input, orxOrderId } }),
      // The app can't run these steps, so they are shown as an error.
      (error) => handleThreeDSError(error, (step) => step && setCommitError(error)),
      { paymentDetails, clearPaymentDetails, isAdyen, isVrPayment },
      cart.serviceMode,
      skipCoolingPeriod,
    );

  async function checkIn(skipCoolingPeriod: boolean, onCooldown?: () => void) {
    // Removes the error of an earlier try before the new one starts.
    setCommitError(undefined);
    await attempt((running) => commit(running, skipCoolingPeriod)).catch((error) =>
      setCommitError(error, onCooldown),
    );
  }
  // The repeat passes no onCooldown of its own, so it offers no further repeat.
  const checkInAgain = useStableCallback(() => checkIn(true));

  return {
    // Wrapped so that an argument from the caller, such as a press event, can't end up as
    // skipCoolingPeriod.
    checkIn: () => checkIn(false, checkInAgain),
    isCheckingIn: isPlacing,
    paysCash: paymentDetails.accountIdentifier === CASH_ACCOUNT_IDENTIFIER,
    ErrorDialog,
  };
}
