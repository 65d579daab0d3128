/*
 * Offers the card for Apple Wallet in a banner. The check runs through useOnFocusChange, and its
 * answer is kept in isOffered, which starts as false so that nothing shows before it. A failed
 * check is logged and leaves the last answer standing.
 */
import { useState } from 'react';
import { AddPassButton } from '@/platform/wallets/provisioning';
import { Card, Text } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { getCopy } from '../../copy/copy';
import { useAppleWalletBannerFlag } from '../../flags/flagHooks';
import { useAppleWallet } from './useAppleWallet';
import { useOnFocusChange } from './useOnFocusChange';

const BUTTON = { height: 50, marginTop: 12 };

/** A banner that invites the holder to add the card. It shows only where that can be done, and until it is. */
export function AppleWallet() {
  const isOn = useAppleWalletBannerFlag();
  const { card, isEligible, isOnThisPhone, wasAdded, addToWallet } = useAppleWallet();
  const [isOffered, setIsOffered] = useState(false);
  // The first argument is the card's id only if the flag is on and there is a card; otherwise it
  // is false or undefined.
  useOnFocusChange(isOn && card?.id, () => {
    isEligible()
      .then(async (eligible) => eligible && !(await isOnThisPhone()))
      .then(setIsOffered, logFsFailure('Unable to check the card for Apple Wallet'));
  });
  // wasAdded hides the banner without waiting for another check.
  if (!isOffered || wasAdded) return null;
  const copy = getCopy().phoneWallet;
  return (
    <Card p="4" rowGap="1">
      <Text variant="headingS" accessibilityRole="header">
        {copy.bannerTitle}
      </Text>
      <Text color="secondary_1">{copy.bannerText}</Text>
      <AddPassButton style={BUTTON} onAddButtonPress={addToWallet} testID="add-pass-button" />
    </Card>
  );
}
