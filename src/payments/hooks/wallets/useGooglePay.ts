/*
 * Opens the Google Pay sheet with the brand's name as its label and passes on only the paid
 * details.
 */
import { fullBrandName } from '@/core/config/environment';
import type { GooglePayDetails } from '../../model/wallets/walletDetails';
import { type GooglePayRequest, payWithGooglePay } from '../../model/wallets/walletSheets';
import { usePaymentContext } from '../../paymentContext';
import { useWalletRequest } from './useWalletRequest';

interface GooglePayOptions {
  /** Called once for each request; without details when nothing was paid. */
  onCompleted: (details?: GooglePayDetails) => unknown;
}

export function useGooglePay({ onCompleted }: GooglePayOptions) {
  const { canUseGooglePay } = usePaymentContext();
  // This sheet isn't given the abort signal. If the screen closes first, `useWalletRequest` merely
  // drops the outcome, and `onCompleted` isn't called.
  const [request] = useWalletRequest(
    (payment: GooglePayRequest) => payWithGooglePay({ ...payment, itemLabel: fullBrandName() }),
    ({ data }) => onCompleted(data),
  );
  return {
    canUseGooglePay,
    requestGooglePayPayment: async (payment: GooglePayRequest) => {
      if (canUseGooglePay) await request(payment);
    },
  };
}
