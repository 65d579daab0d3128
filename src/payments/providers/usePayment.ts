/*
 * Combines the guest's accounts, the choice of methods, card storage, 3DS steps and KelmCard
 * operations into the value that payment screens read. The user's id leads to the accounts; these
 * feed the choices, and their processor feeds the card actions. The functions defined here wrap
 * the lower ones to keep the choices in line: a stored card may become the first default, a
 * deleted one is no longer chosen, and a reload or merge that fails has the accounts read again.
 */
import { useApolloClient } from '@apollo/client/react';
import { PrepaidsMergeDocument } from '@/api/main/generated/paymentAccounts';
import type { ErrorToShow } from '@/core/errors/errorModal';
import { useLocale } from '@/core/locale/intlContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { AuthContextValue } from '@/identity/authContext';
import { logMergeRefusal, usePrepaidsReload } from '../hooks/prepaids';
import { useThreeDS } from '../hooks/useThreeDS';
import { useCanUseApplePay, useCanUseGooglePay } from '../hooks/wallets/canUseWallets';
import { changeKnownAccounts, getKnownKelmCardId, withBalance } from '../model/accountsQuery';
import { type TypedCard, transformPaymentValues } from '../model/cards/cardRecord';
import { groupCardNumber } from '../model/cards/cardRules';
import { recoverMerge } from '../model/lostMerge';
import { getBalanceFromPaymentMethods, getMethodId, type PaymentMethod } from '../model/paymentMethod';
import { type MergeInput, type ReloadInput, toMergeInput } from '../model/reload';
import type { PaymentContextValue } from '../paymentContext';
import { useAccounts } from './useAccounts';
import { useCardActions } from './useCardActions';
import { useMethodChoices } from './useMethodChoices';

interface PaymentOptions extends Pick<AuthContextValue, 'user' | 'refreshCurrentUser' | 'updateUserInfo'> {
  /** The signed-in guest's record couldn't be read. Without it nobody knows whose accounts to read. */
  isUserMissing: boolean;
  openErrorDialog: (error: ErrorToShow) => void;
}

/** The guest's accounts, and all that can be done with them. */
export function usePayment({
  user,
  isUserMissing,
  refreshCurrentUser,
  updateUserInfo,
  openErrorDialog,
}: PaymentOptions) {
  const client = useApolloClient();
  const { feCountryCode } = useLocale();
  // Without a user there is no id, and useAccounts then neither reads nor reports loading.
  const { userAccounts, loading, hasFailed, isWanted, request, refresh } = useAccounts(user?.cognitoId);
  // Both wallet hooks receive true until somebody first asks for the accounts, and false from then
  // on.
  const canUseApplePay = useCanUseApplePay(!isWanted);
  const canUseGooglePay = useCanUseGooglePay(!isWanted);
  const accounts = userAccounts?.accounts;
  // These three helpers are taken out by name so that spreading the remaining choices into the
  // result doesn't expose them.
  const { makeFirstDefault, forgetChoices, forgetMethod, ...choices } = useMethodChoices({
    accounts,
    user,
    updateUserInfo,
    canUseApplePay,
    canUseGooglePay,
  });
  // Undefined until the accounts arrive. All the processor flags are false until then, which means
  // not known rather than some other processor.
  const processor = userAccounts?.paymentProcessor;
  const isAdyen = processor === 'ADYEN';
  const steps = useThreeDS();
  const cardActions = useCardActions({
    processor,
    openErrorDialog,
    startThreeDSStep: steps.startThreeDSStep,
  });
  const { reloadPrepaidsCardMutation } = usePrepaidsReload({ openErrorDialog });
  // The first account with prepaid data counts as the KelmCard; there is none while the accounts
  // are unknown.
  const kelmCard = accounts?.find(({ prepaid }) => prepaid);
  const kelmCardNumber = kelmCard?.prepaid?.cardNumber;

  // Choices are dropped before the read, so the saved defaults apply while it runs. When the
  // user's record is missing there is no id to read accounts by, so the record is fetched instead,
  // and a new id then sets off the reading in useAccounts.
  async function getPaymentMethods() {
    forgetChoices();
    await (isUserMissing ? refreshCurrentUser() : refresh());
  }

  // A failure to store throws past makeFirstDefault, so only a stored card can become the default.
  // Saving that default isn't awaited: the caller gets the id without waiting for the profile.
  const addPaymentMethod: PaymentContextValue['addPaymentMethod'] = async (...card) => {
    const id = await cardActions.addPaymentMethod(...card);
    makeFirstDefault(id);
    return id;
  };

  async function deletePaymentMethod(method: PaymentMethod) {
    const isDeleted = await cardActions.deletePaymentMethod(method);
    // Clears the method from both the checkout and the reload choice, so the defaults take over.
    // After a failed deletion the choices stay as they are.
    if (isDeleted) forgetMethod(getMethodId(method));
  }

  async function reloadPrepaidCard(input: ReloadInput) {
    const answer = await reloadPrepaidsCardMutation(input);
    // The money may have moved although the request failed, and the guest must see that before another try.
    if (!answer) refresh();
    // Undefined when the request failed or brought no data, which callers must tell apart from a
    // balance of 0.
    return answer?.data?.prepaidsReload.currentBalance;
  }

  async function mergePrepaidCardBalances(input: MergeInput) {
    // Prepared before the mutation starts, while the cache still holds the accounts as they were
    // before the merge.
    const recover = recoverMerge(client, feCountryCode, input.sourceCardNumber);
    const merged = await client
      .mutate({
        mutation: PrepaidsMergeDocument,
        variables: { input: toMergeInput(input) },
        fetchPolicy: 'no-cache',
        // Writes the merged balance into the cached list at once, since no-cache keeps Apollo from
        // storing the answer itself.
        update: (cache, { data }) =>
          data && changeKnownAccounts(cache, feCountryCode, withBalance(data.prepaidsMerge)),
      })
      .then(({ data }) => data?.prepaidsMerge ?? Promise.reject(new Error('The balances were not merged')))
      .catch(recover)
      .catch((error) => {
        // Reached only when recovery has failed too. The accounts are read again in the
        // background, so the error doesn't wait for them.
        refresh();
        return logMergeRefusal(error);
      });
    // Must finish before the next line, which takes the KelmCard's id from the cache. A failed
    // read doesn't reject, so the merge still counts as done.
    await refresh();
    const id = getKnownKelmCardId(client, feCountryCode);
    makeFirstDefault(id);
    // Has to follow makeFirstDefault, which may clear the checkout choice. In the opposite order,
    // that clearing would wipe out the card chosen here.
    choices.setCheckoutPaymentMethodId(id);
    return merged;
  }

  // The spreads come first so that the wrapped addPaymentMethod and deletePaymentMethod below
  // replace the plain ones from cardActions. Placed last, the spread would bypass the handling of
  // defaults and choices.
  return {
    ...choices,
    ...cardActions,
    loading,
    hasGetPaymentMethodsError: hasFailed || isUserMissing,
    requestPaymentMethods: request,
    refreshPaymentMethods: refresh,
    getPaymentMethods: useStableCallback(getPaymentMethods),
    addPaymentMethod: useStableCallback(addPaymentMethod),
    deletePaymentMethod: useStableCallback(deletePaymentMethod),
    paymentProcessor: processor,
    isAdyen,
    isFirstData: processor === 'FIRSTDATA',
    isOrbital: processor === 'ORBITAL',
    isVrPayment: processor === 'VRPAYMENT',
    canUseApplePay,
    canUseGooglePay,
    transformPaymentValues: useStableCallback((card: TypedCard) => transformPaymentValues(card, isAdyen)),
    // Not stable: components call these during a render, so they must change when their results do.
    getPrepaidPaymentMethod: () => kelmCard,
    // Gives undefined without a KelmCard; otherwise the number is grouped for display.
    getPrepaidCardNumber: () => kelmCardNumber && groupCardNumber(kelmCardNumber),
    getBalanceFromPaymentMethods,
    reloadPrepaidCard: useStableCallback(reloadPrepaidCard),
    mergePrepaidCardBalances: useStableCallback(mergePrepaidCardBalances),
    threeDS: {
      activeFlow: steps.threeDSActiveFlow,
      transactionId: steps.threeDSTransactionId,
      iframeContent: steps.threeDSIframeContent,
      acsUrl: steps.threeDSAcsUrl,
      challengeRequest: steps.threeDSChallengeRequest,
      isChallengeRequest: steps.isChallengeRequest,
      isThreeDSMethodFlow: steps.isThreeDSMethodFlow,
      threeDSChallengeTokenResponse: steps.threeDSChallengeTokenResponse,
      setThreeDSChallengeTokenResponse: steps.setThreeDSChallengeTokenResponse,
    },
    cleanThreeDSFlow: steps.cleanThreeDSFlow,
  };
}
