/*
 * Picks the button for the phone's own wallet and leaves an empty full-width box when it is
 * neither Apple's nor Google's.
 */
import { getPhoneWallet } from '@/platform/wallets/provisioning';
import { Box } from '@/vq-design-system/src';
import { AppleWalletButton } from './AppleWalletButton';
import { GoogleWalletButton } from './GoogleWalletButton';

export function WalletButton() {
  const wallet = getPhoneWallet();
  return (
    <Box width="100%">
      {wallet === 'apple' && <AppleWalletButton />}
      {wallet === 'google' && <GoogleWalletButton />}
    </Box>
  );
}
