/*
 * Pays for an order with Apple Pay: it opens the sheet, waits for the guest, and commits the order
 * with the details the sheet gave. A ref holds the controller of the open sheet. It keeps a second
 * sheet from opening and lets the sheet be aborted when the screen goes away.
 */
import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { CartPaymentCardType } from '@/api/gateway/enums';
import { fullBrandName } from '@/core/config/environment';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { centsToDollars } from '@/core/money/money';
import { requestAuthorization } from '@/platform/wallets/applePay';
import { useCanUseApplePay } from '../../hooks/wallets/canUseWallets';
import { useWalletSettings } from '../../hooks/wallets/useWalletSettings';
import { getAppleMerchantId } from '../../model/wallets/walletConfig';
import { toApplePayDetails } from '../../model/wallets/walletDetails';
import type { OrderInformation } from '../model/commitPayload';
import { useCommitOrder } from './useCommitOrder';

interface ApplePayCharge {
  billingCountry: string;
  /** Cents. */
  total: number;
}

export function useApplePay(orxOrderId: string) {
  const { formatMessage } = useIntl();
  const { handleCommitOrder } = useCommitOrder(orxOrderId);
  const { appleConfig, migrationEnabled } = useWalletSettings();
  const canUseApplePay = useCanUseApplePay();
  const running = useRef<AbortController>(undefined);
  // Reads the ref at the time of leaving, so it aborts the sheet open then, or does nothing.
  useEffect(() => () => running.current?.abort(), []);

  /** Nothing when Apple Pay can't be used, its sheet is open already, or the guest closed it. */
  async function requestApplePayDetails({ billingCountry, total }: ApplePayCharge) {
    // A ref changes at once, where state would wait for the next drawing. A second tap right after
    // the first is therefore already refused here.
    if (!canUseApplePay || running.current) return undefined;
    running.current = new AbortController();
    // The sheet takes dollars, so a total of 1250 cents goes in as 12.50. The same object is used
    // again to read the details.
    const sheet = {
      ...getCountryAndCurrencyCodes(billingCountry),
      total: centsToDollars(total),
      payeeName: fullBrandName(),
      merchantId: getAppleMerchantId(appleConfig, false, migrationEnabled),
      itemLabel: formatMessage({ id: 'applePay' }),
    };
    const authorization = await requestAuthorization(sheet, running.current.signal, {
      waitsForData: true,
    }).finally(() => {
      // Runs on approval, closing and failure alike. Without it, no further sheet could open on
      // this screen.
      running.current = undefined;
    });
    return authorization && toApplePayDetails(authorization.data, sheet);
  }

  async function requestApplePayPayment({
    orderInformation,
    ...charge
  }: ApplePayCharge & { orderInformation: OrderInformation }) {
    const applePayDetails = await requestApplePayDetails(charge);
    // Without details nothing is committed, and the caller gets undefined, not an error.
    if (!applePayDetails) return undefined;
    const payment = { applePayDetails, fullName: '' };
    return handleCommitOrder({ cardBrand: CartPaymentCardType.APPLE_PAY, orderInformation, payment });
  }

  return { requestApplePayPayment };
}
