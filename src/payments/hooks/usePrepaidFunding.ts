/*
 * Chooses how a reload is paid by the method's id. Both wallets open their sheet with the same
 * country, currency and total, and their callbacks pass the wallet's details on to `load`. Other
 * methods call `load` directly, without a wallet record.
 */
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useAuthContext } from '@/identity/authContext';
import { isApplePay, isGooglePay } from '../model/paymentMethod';
import { getGooglePaymentsConfigs, TransactionType } from '../model/wallets/walletConfig';
import type { ApplePayDetails, GooglePayDetails } from '../model/wallets/walletDetails';
import { useApplePay } from './wallets/useApplePay';
import { useGooglePay } from './wallets/useGooglePay';
import { useWalletSettings } from './wallets/useWalletSettings';

export type WalletRecord = ApplePayDetails | GooglePayDetails;

/**
 * Puts `total` cents on the KelmCard, once at a time. A wallet's sheet comes first, and `load` only follows when the
 * guest has paid there.
 */
export function usePrepaidFunding(
  methodId: string,
  total: number,
  load: (walletRecord?: WalletRecord) => Promise<void>,
) {
  const { user } = useAuthContext();
  const { googleConfig, migrationEnabled } = useWalletSettings();
  const { requestApplePayPayment } = useApplePay({
    // An error is only logged here, and without data nothing is loaded. Returning the promise of
    // `load` keeps the wallet request running until the loading has finished.
    handleApplePay: ({ data, error }) => {
      if (error) defaultLogger.warn({ error });
      return data && load(data);
    },
  });
  const { requestGooglePayPayment } = useGooglePay({ onCompleted: (details) => details && load(details) });

  return useBusyAction(() => {
    const request = { ...getCountryAndCurrencyCodes(user?.details.isoCountryCode), total };
    if (isApplePay(methodId)) return requestApplePayPayment(request);
    if (!isGooglePay(methodId)) return load();
    const gateway = getGooglePaymentsConfigs({
      transactionType: TransactionType.PREPAID,
      countryCode: request.countryCode,
      googleConfig,
      migrationEnabled,
    });
    // The gateway settings are spread last, so they win over a field of the same name in the
    // request.
    return requestGooglePayPayment({ ...request, ...gateway });
  });
}
