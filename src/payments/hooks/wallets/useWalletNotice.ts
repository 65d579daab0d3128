import { useIntl } from 'react-intl';
import { getNativePaymentDisclaimer } from '../../model/wallets/walletConfig';
import { usePaymentContext } from '../../paymentContext';

/** Explains why a wallet can't be used for reloads. Only for wallets that this phone has. */
export function useWalletNotice(reload: { allowPrepaidApplePay: boolean; allowPrepaidGooglePay: boolean }) {
  const { formatMessage } = useIntl();
  const { canUseApplePay, canUseGooglePay } = usePaymentContext();
  return getNativePaymentDisclaimer(
    reload.allowPrepaidApplePay || !canUseApplePay,
    reload.allowPrepaidGooglePay || !canUseGooglePay,
    formatMessage,
  );
}
