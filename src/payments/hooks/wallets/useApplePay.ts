/*
 * Opens the Apple Pay sheet for a reload and hands its outcome to the caller. The merchant and the
 * label are added here, so a request brings only its own payment data. `useWalletRequest` supplies
 * the signal, which aborts when the screen closes.
 */
import { useIntl } from 'react-intl';
import type { ApplePayRequest } from '../../model/wallets/applePayCart';
import { getAppleMerchantId } from '../../model/wallets/walletConfig';
import type { ApplePayDetails } from '../../model/wallets/walletDetails';
import { payWithApplePay, type WalletOutcome } from '../../model/wallets/walletSheets';
import { usePaymentContext } from '../../paymentContext';
import { useWalletRequest } from './useWalletRequest';
import { useWalletSettings } from './useWalletSettings';

interface ApplePayOptions {
  /** Called once for each request. */
  handleApplePay: (outcome: WalletOutcome<ApplePayDetails>) => unknown;
}

/** Apple Pay for loading the KelmCard. */
export function useApplePay({ handleApplePay }: ApplePayOptions) {
  const { formatMessage } = useIntl();
  const { canUseApplePay } = usePaymentContext();
  const { appleConfig, migrationEnabled } = useWalletSettings();
  const merchantId = getAppleMerchantId(appleConfig, true, migrationEnabled);
  const itemLabel = formatMessage({ id: 'reloadCard' });

  const [request] = useWalletRequest(
    (payment: ApplePayRequest, signal) => payWithApplePay({ ...payment, merchantId, itemLabel }, signal),
    handleApplePay,
  );

  return {
    requestApplePayPayment: async (payment: ApplePayRequest) => {
      // When `canUseApplePay` is false the promise resolves without a sheet, and `handleApplePay`
      // isn't called, so the caller can't wait for an outcome.
      if (canUseApplePay) await request(payment);
    },
  };
}
