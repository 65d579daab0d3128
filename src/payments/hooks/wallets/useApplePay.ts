import { useIntl } from 'react-intl';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useAuthContext } from '@/identity/authContext';
import { applePayCardDetails } from '../../model/paymentMethod';
import {
  type ApplePayRequest,
  getApplePayCartPayload,
  type OrderToPay,
  type PricedOrder,
} from '../../model/wallets/applePayCart';
import { getAppleMerchantId } from '../../model/wallets/walletConfig';
import type { ApplePayDetails } from '../../model/wallets/walletDetails';
import { payWithApplePay, type WalletOutcome } from '../../model/wallets/walletSheets';
import { usePaymentContext } from '../../paymentContext';
import { useWalletRequest } from './useWalletRequest';
import { useWalletSettings } from './useWalletSettings';

interface ApplePayOptions {
  /** The payment loads the KelmCard. */
  prepaid?: boolean;
  order?: OrderToPay;
  serverOrder?: PricedOrder | null;
  /** Called once for each request. */
  handleApplePay: (outcome: WalletOutcome<ApplePayDetails>) => unknown;
}

export function useApplePay({ prepaid = false, order, serverOrder, handleApplePay }: ApplePayOptions) {
  const { formatMessage } = useIntl();
  const { user } = useAuthContext();
  const { canUseApplePay } = usePaymentContext();
  const { appleConfig, migrationEnabled } = useWalletSettings();
  const merchantId = getAppleMerchantId(appleConfig, prepaid, migrationEnabled);
  const itemLabel = formatMessage({ id: 'reloadCard' });

  const [request, requestingPayment] = useWalletRequest(
    (payment: ApplePayRequest, signal) => payWithApplePay({ ...payment, merchantId, itemLabel }, signal),
    handleApplePay,
  );

  return {
    applePayCardDetails,
    requestingPayment,
    requestApplePayPayment: async (payment: ApplePayRequest) => {
      if (canUseApplePay) await request(payment);
    },
    formatApplePayCartPayload: () => {
      const payload = getApplePayCartPayload(order, serverOrder, user?.details.isoCountryCode, formatMessage);
      if (!payload) defaultLogger.error('Missing values to format apple pay cart payload.');
      return payload;
    },
  };
}
