/*
 * Wraps a gift card payment so that the card is topped up before the order is placed. The hook
 * returns a function that takes the card and the payment to run, and gives back a payment of the
 * same shape. When that one runs, it reads the balance afresh, works out what is due, charges the
 * chosen payer, and only then hands the attempt on. Where money may have moved without an answer,
 * a second balance reading decides.
 */
import { useApolloClient } from '@apollo/client/react';
import { getOrderFailureMessageKey } from '@/cart/checkout/model/commitErrors';
import { exceedsKelmCard } from '@/cart/checkout/model/reloadAmount';
import { OrderTooLateError } from '@/cart/checkout/placement/orderFate';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { useAuthContext } from '@/identity/authContext';
import { useWalletSettings } from '../../hooks/wallets/useWalletSettings';
import { BALANCE_LIMIT } from '../../model/reload';
import { forgetSentReload, readSettledBalance } from '../../model/sentReload';
import { useFirstDataOneTimePrepaidReload, useFirstDataVaultedPrepaidReload } from '../hooks/prepaidReloads';
import { useGooglePay } from '../hooks/useGooglePay';
import type { ReloadState } from '../hooks/usePrepaidReload';
import { type GiftCardMethod, googlePayCardDetails, isGiftCardMethod } from '../model/methods';
import { PaymentError } from '../model/paymentError';
import type { ReloadRequest } from '../model/reload';
import { readStoredMethods } from '../model/storedMethods';
import type { Pay, PaymentAttempt } from './collectorProps';

/**
 * The limit is tested first, so it wins over whatever the refusal says. A balance of exactly
 * BALANCE_LIMIT is still within it.
 */
function describeFailure(error: unknown, newBalance: number) {
  if (newBalance > BALANCE_LIMIT) return 'exceedsBalanceLimit.vq';
  return isRefusal(error) ? getOrderFailureMessageKey('', error) : 'reloadCardError';
}

/** Puts the reload that the guest has been shown ahead of a payment with the gift card. */
export function useReloadFirst(orxOrderId: string, reload: ReloadState) {
  const client = useApolloClient();
  const billingCountry = useAuthContext().user?.details.isoCountryCode;
  const { migrationEnabled } = useWalletSettings();
  const { requestOneTimePrepaidReload } = useFirstDataOneTimePrepaidReload();
  const { requestVaultedPrepaidReload } = useFirstDataVaultedPrepaidReload();
  const { requestGooglePayPrepaidReload } = useGooglePay(orxOrderId);
  const {
    reloadAmount,
    reloadPaymentMethods,
    selectedReloadPaymentMethod: payer,
    creditCardReloadFormValues: creditCardFormValues,
  } = reload;

  // Looks the card up by id in the stored methods and throws when it is missing or is no gift
  // card, so a caller never works with an undefined balance.
  async function readBalance(card: GiftCardMethod) {
    const found = (await readStoredMethods(client)).find(({ id }) => id === card.id);
    if (!isGiftCardMethod(found)) throw new PaymentError('The gift card is gone', 'orderFailureMessage');
    return found.balance;
  }

  /**
   * Enters "reloading" right before the money moves. Gives nothing when the wallet's sheet is closed, or when the guest
   * has left while their card was being checked.
   */
  async function charge(request: ReloadRequest, { enter, isStillWanted }: PaymentAttempt) {
    const startReloading = () => enter('reloading');
    if (payer === googlePayCardDetails) {
      enter('sheetOpen');
      return requestGooglePayPrepaidReload({ ...request, migrationEnabled, onPaid: startReloading });
    }
    if (payer) {
      startReloading();
      return requestVaultedPrepaidReload({ ...request, storedPaymentMethodId: payer.id });
    }
    // Asking and entering "reloading" belong together: a guest who has left gets false, and the
    // state is never entered.
    function mayCharge() {
      if (!isStillWanted()) return false;
      startReloading();
      return true;
    }
    return (
      creditCardFormValues && requestOneTimePrepaidReload({ ...request, creditCardFormValues, mayCharge })
    );
  }

  return (card: GiftCardMethod, pay: Pay): Pay => {
    reload.holdReloadPaymentMethod();
    return async (attempt) => {
      // An earlier try may have reloaded the card before its order failed.
      const balance = await readSettledBalance(() => readBalance(card), reload.totalCents);
      // Worked out from the balance just read, while reloadAmount is the figure the guest was
      // shown. They differ when the balance has changed since.
      const due = reload.getReloadAmount(balance);
      if (!attempt.isStillWanted()) return undefined;
      if (exceedsKelmCard(reload.totalCents, balance))
        throw new PaymentError('The gift card can’t hold enough', 'orderExceedsKelmCard');
      // An earlier reload may already cover the order, and then nothing is charged again.
      if (due === 0) return pay(attempt);
      if (due !== reloadAmount) return 'balanceChanged';
      if (!payer && !creditCardFormValues) {
        const id = reloadPaymentMethods.length > 0 ? 'unableToReloadCardError' : 'reloadCardIncomplete';
        throw new PaymentError('Nothing pays for the reload', id);
      }

      const reloadInformation = { reloadAmount, destinationPaymentMethodId: card.id };
      const isReloaded = await charge({ billingCountry, reloadInformation }, attempt).catch(async (cause) => {
        // Passed on as it is, before the balance is asked.
        if (cause instanceof OrderTooLateError) throw cause;
        // If the answer was lost, the balance tells whether the reload went through.
        const now = isRefusal(cause) ? balance : await readBalance(card).catch(() => balance);
        // With a balance of 500 and 1500 due, 2000 or more proves that the reload arrived. A
        // refusal or a failed reading keeps 500, which counts as failed.
        if (now < balance + due)
          throw new PaymentError('The reload has failed', describeFailure(cause, balance + due), { cause });
        forgetSentReload();
        return true;
      });
      // The reload has moved money for this order, so the order follows also for a guest who has left.
      return isReloaded ? pay({ ...attempt, isStillWanted: () => true }) : undefined;
    };
  };
}
