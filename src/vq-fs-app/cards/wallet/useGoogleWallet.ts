/*
 * Finds out whether the holder's card can be added to Google Wallet or is already there, and adds
 * it on request. Both paths need the plugin, the wallet's ids and a card, and the ids go with each
 * server request. The hook keeps the result as a display type, which the check and a successful
 * add both write.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { getGoogleWalletPlugin } from '@/platform/wallets/provisioning';
import { accepted } from '../../api/answers';
import {
  checkGoogleProvisioningEligibility,
  requestGoogleProvisioning,
} from '../../api/banking/provisioning';
import type { Card } from '../../api/table/banking/cards';
import { getCopy } from '../../copy/copy';
import { useWalletCard } from './useWalletCard';

export const GoogleWalletDisplayType = { Button: 0, Indicator: 1, None: 2 } as const;
export type GoogleWalletDisplayType = (typeof GoogleWalletDisplayType)[keyof typeof GoogleWalletDisplayType];

async function findDisplayType(card?: Card): Promise<GoogleWalletDisplayType> {
  const plugin = getGoogleWalletPlugin();
  const ids = await plugin?.getWallet();
  if (!card || !plugin || !ids) return GoogleWalletDisplayType.None;
  // Comes before the eligibility request, so a card already in the wallet gets its badge without
  // asking the server.
  if (await plugin.hasCard(card.last4)) return GoogleWalletDisplayType.Indicator;
  const { isEligible } = await accepted(checkGoogleProvisioningEligibility(card.id, ids));
  return isEligible ? GoogleWalletDisplayType.Button : GoogleWalletDisplayType.None;
}

async function addCard(card?: Card) {
  const plugin = getGoogleWalletPlugin();
  const ids = await plugin?.getWallet();
  // The same gap that gives `None` in the check is an error here, as the holder has asked for the
  // card to be added.
  if (!card || !plugin || !ids) throw new Error('There is no wallet, or no card to add to it');
  const { opaquePaymentCard } = await accepted(requestGoogleProvisioning(card.id, ids));
  return plugin.addCard({
    opaquePaymentCard,
    last4: card.last4,
    displayName: getCopy().Global.Titles.Credit,
  });
}

export function useGoogleWallet() {
  const { card, reportAdded, reportFailure } = useWalletCard();
  const [displayType, setDisplayType] = useState<GoogleWalletDisplayType>();

  // The failure handler is the second argument of `then`, so it hears only of errors from
  // `addCard`, not of one thrown while reporting success.
  const [addToGoogleWallet] = useBusyAction(() =>
    addCard(card).then(
      (isAdded) => {
        // A false result is no error: the button stays and no message is shown.
        if (!isAdded) return;
        setDisplayType(GoogleWalletDisplayType.Indicator);
        reportAdded(getCopy().phoneWallet.google.successMessage, 'Card successfully added to Google Wallet');
      },
      (error) => reportFailure(`Add card to Google Wallet failed with ${error}`),
    ),
  );

  return {
    card,
    displayType,
    // A rejection is left to the caller, and the display type then keeps its former value.
    setupDisplayType: () => findDisplayType(card).then(setDisplayType),
    addToGoogleWallet,
  };
}
