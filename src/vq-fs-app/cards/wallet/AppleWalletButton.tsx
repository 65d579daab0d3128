/*
 * Shows the bare button that adds the card to Apple Wallet, under a flag of its own. Unlike the
 * banner it asks only whether the card is eligible, so a card that is already on this phone does
 * not hide it.
 */
import { useState } from 'react';
import { AddPassButton, getPhoneWallet } from '@/platform/wallets/provisioning';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useApplePushProvisionFlag } from '../../flags/flagHooks';
import { useAppleWallet } from './useAppleWallet';
import { useOnFocusChange } from './useOnFocusChange';

const BUTTON = { width: '100%', height: 50, marginTop: 15, marginBottom: 5 } as const;

export function AppleWalletButton() {
  const isOn = useApplePushProvisionFlag();
  const { card, isEligible, addToWallet } = useAppleWallet();
  const [isOffered, setIsOffered] = useState(false);
  // The id is passed on only on a phone whose wallet is Apple's.
  useOnFocusChange(isOn && getPhoneWallet() === 'apple' && card?.id, () => {
    isEligible().then(setIsOffered, logFsFailure('Unable to check the card for Apple Wallet'));
  });
  return (
    isOffered && <AddPassButton style={BUTTON} onAddButtonPress={addToWallet} testID="add-pass-button" />
  );
}
