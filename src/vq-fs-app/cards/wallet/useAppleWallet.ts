/*
 * Takes the holder's card through Apple's two-step provisioning. The wallet's sheet opens first
 * and yields certificates, the server turns those into an encrypted pass, and the plugin then
 * finishes the job with it. Success and failure both end in the reports of `useWalletCard`, except
 * that a sheet closed by the holder is passed over in silence.
 */
import { useState } from 'react';
import { getAppleWalletPlugin } from '@/platform/wallets/provisioning';
import type { AppleCertificates } from '@/platform/wallets/provisioningTypes';
import { useLogger } from '../../analytics/useLogger';
import { accepted } from '../../api/answers';
import { checkAppleProvisioningEligibility, requestAppleProvisioning } from '../../api/banking/provisioning';
import { useKycApi } from '../../application/steps/useKycApi';
import { getCopy } from '../../copy/copy';
import { useWalletCard } from './useWalletCard';

const CANCELLED_BY_GUEST = 'PKPassKitErrorDomain error 1';

export function useAppleWallet() {
  const { card, reportAdded, reportFailure } = useWalletCard();
  const { getCustomerStatus } = useKycApi();
  const { loggerLog } = useLogger();
  // Holds an id rather than a boolean, so `wasAdded` turns false by itself when another card takes
  // the place of the added one.
  const [addedCardId, setAddedCardId] = useState<string>();

  // Throws when the plugin or card is absent. Its callers are async, so the throw becomes a
  // rejection.
  function prepare() {
    const wallet = getAppleWalletPlugin();
    if (!wallet || !card) throw new Error('There is no wallet, or no card to add to it');
    return { wallet, cardId: card.id, last4: card.last4 };
  }

  // Makes the failure callback for one plugin method; the preface tells the log which method
  // failed.
  const onWalletError = (preface: string) => (text: string) => {
    if (!text.includes(CANCELLED_BY_GUEST)) reportFailure(preface + text);
  };

  async function finalize(certificates?: AppleCertificates) {
    const { wallet, cardId } = prepare();
    if (!certificates) throw new Error('Attempted to finalize iOS push provisioning without Apple data');
    const pass = await accepted(requestAppleProvisioning(cardId, certificates));
    wallet.finalizeAddPaymentPass(
      pass.encryptedPassData,
      pass.activationData,
      pass.ephemeralPublicKey,
      () => {
        // Set only in the plugin's success callback, since the server's pass alone doesn't put the
        // card in the wallet.
        setAddedCardId(cardId);
        reportAdded(getCopy().phoneWallet.apple.successMessage, 'Card successfully added to Apple Wallet');
      },
      onWalletError('Plugin finalizeAddPaymentPass method returned error:  '),
    );
  }

  async function openWalletSheet() {
    const { wallet, last4 } = prepare();
    // Both lookups run at once, and if either rejects the sheet is not opened.
    const [remote, device] = await Promise.all([wallet.getRemotePass(last4), wallet.getDevicePass(last4)]);
    const customer = (await getCustomerStatus())?.data;
    // An empty name counts as missing, because the sheet is given the full name.
    if (!customer?.firstName || !customer.lastName) {
      return reportFailure('Customer name could not be retrieved for iOS provisioning');
    }
    wallet.addPaymentPass(
      `${customer.firstName} ${customer.lastName}`,
      last4,
      remote[0] ?? device[0],
      (certificates) => {
        loggerLog('Apple provisioning certs fetched successfully');
        // Runs in a plugin callback that `openWalletSheet` doesn't await, so its rejection would
        // not reach the catch in `addToWallet`.
        finalize(certificates).catch((error) =>
          reportFailure(`Finalize Apple Wallet card failed with ${error}`),
        );
      },
      onWalletError('Plugin addPaymentPass method returned error: '),
    );
  }

  return {
    /** The card that would be added. */
    card,
    wasAdded: card !== undefined && card.id === addedCardId,
    async isOnThisPhone() {
      const { wallet, last4 } = prepare();
      return (await wallet.getDevicePass(last4)).length > 0;
    },
    // Asks the phone before the server, and answers false without a request when there is no card,
    // no plugin or no permission to add passes.
    async isEligible() {
      if (!card || !(await getAppleWalletPlugin()?.canAddPaymentPass())) return false;
      return (await accepted(checkAppleProvisioningEligibility(card.id))).isEligible;
    },
    addToWallet: () =>
      openWalletSheet().catch((error) => reportFailure(`Add card to Apple Wallet failed with ${error}`)),
  };
}
