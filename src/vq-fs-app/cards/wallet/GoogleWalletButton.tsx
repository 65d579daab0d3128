/*
 * Shows the cardholder one of three things: nothing, a black button that adds the card to Google
 * Wallet, or a grey badge saying it is there. The display type held by `useGoogleWallet` decides
 * which. The check that sets it runs from the focus hook, and a successful add sets the same
 * state, so the button turns into the badge without another check.
 */
import { getPhoneWallet } from '@/platform/wallets/provisioning';
import { Box, Pressable } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { getCopy, getLanguage, Language } from '../../copy/copy';
import { useGooglePushProvisioningFlag } from '../../flags/flagHooks';
import {
  AddedToGoogleWalletEN,
  AddedToGoogleWalletFR,
  GoogleWalletEN,
  GoogleWalletFR,
} from './googleWalletBadges';
import { GoogleWalletDisplayType, useGoogleWallet } from './useGoogleWallet';
import { useOnFocusChange } from './useOnFocusChange';

const frame = { width: '100%', height: 50, alignItems: 'center', justifyContent: 'center' } as const;

export function GoogleWalletButton() {
  const isOn = useGooglePushProvisioningFlag();
  const { card, displayType, setupDisplayType, addToGoogleWallet } = useGoogleWallet();
  // The subject is the card's id only when the flag is on and the phone's wallet is Google's;
  // otherwise it is falsy and the check never starts.
  useOnFocusChange(isOn && getPhoneWallet() === 'google' && card?.id, () => {
    setupDisplayType().catch(logFsFailure('Unable to check the card for Google Wallet'));
  });
  const isFrench = getLanguage() === Language.Fr;
  const copy = getCopy().phoneWallet.google;

  if (displayType === GoogleWalletDisplayType.Indicator) {
    return (
      <Box
        {...frame}
        bg="#F2F2F2"
        borderRadius="xs"
        accessible
        accessibilityRole="image"
        accessibilityLabel={copy.added}
      >
        {isFrench ? <AddedToGoogleWalletFR /> : <AddedToGoogleWalletEN />}
      </Box>
    );
  }
  // Covers `undefined`, before the first check has ended, as well as `None`. `Button` is 0, so a
  // truthiness test here would hide the button.
  if (displayType !== GoogleWalletDisplayType.Button) return null;
  return (
    <Pressable
      {...frame}
      bg="black"
      borderWidth={1}
      borderColor="#747775"
      borderRadius="full"
      accessibilityRole="button"
      accessibilityLabel={copy.add}
      onPress={() => addToGoogleWallet()}
    >
      {isFrench ? <GoogleWalletFR /> : <GoogleWalletEN />}
    </Pressable>
  );
}
