import { useIntl } from 'react-intl';
import { getNativePaymentDisclaimer } from '../../model/wallets/walletConfig';
import { usePaymentContext } from '../../paymentContext';

/** Explains why a wallet that this phone has isn't offered for reloads. One that it hasn't needs no words. */
export function useWalletNotice(reload: { allowPrepaidApplePay: boolean; allowPrepaidGooglePay: boolean }) {
  const { formatMessage } = useIntl();
  const { canUseApplePay, canUseGooglePay } = usePaymentContext();
  return getNativePaymentDisclaimer(
    reload.allowPrepaidApplePay || !canUseApplePay,
    reload.allowPrepaidGooglePay || !canUseGooglePay,
    formatMessage,
  );
}
