/*
 * Offers two operations that begin with the same request for wallet details. One hands the details
 * to the commit of an order, the other builds a prepaid reload from them and sends it. Both read
 * the same surroundings, gathered anew on each render.
 */
import { useIntl } from 'react-intl';
import { CartPaymentCardType } from '@/api/gateway/enums';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import noop from '@/core/utils/noop';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useWalletSettings } from '../../hooks/wallets/useWalletSettings';
import type { OrderInformation } from '../model/commitPayload';
import {
  GOOGLE_PAYMENT_FAILED,
  type GooglePayCharge,
  logAndRethrow,
  requestGooglePayDetails,
} from '../model/googlePay';
import { buildGooglePayReloadInput, type ReloadRequest } from '../model/reload';
import { useSendReload } from './prepaidReloads';
import { useCommitOrder } from './useCommitOrder';

/** When the wallet gives nothing, neither operation sends anything, and both give nothing. */
export function useGooglePay(orxOrderId: string) {
  const { handleCommitOrder } = useCommitOrder(orxOrderId);
  const sendReload = useSendReload();
  // Hooks must run during render and in a fixed order, so everything the wallet request needs is
  // read here and not inside the operations, which run later.
  const surroundings = {
    googleConfig: useWalletSettings().googleConfig,
    isEnabled: Boolean(useFlag(LaunchDarklyFlag.ENABLE_GOOGLE_PAY)),
    isCatering: isCatering(useServiceModeContext().serviceMode),
    itemLabel: useIntl().formatMessage({ id: 'reloadCard' }),
  };

  async function requestGooglePayPayment({
    orderInformation,
    ...charge
  }: GooglePayCharge & { orderInformation: OrderInformation }) {
    // This catch is tied to the wallet request alone. A failure of handleCommitOrder goes past it
    // to the caller.
    const googlePayDetails = await requestGooglePayDetails(charge, surroundings).catch(
      logAndRethrow(GOOGLE_PAYMENT_FAILED),
    );
    if (!googlePayDetails) return undefined;
    const payment = { googlePayDetails, fullName: '' };
    return handleCommitOrder({ cardBrand: CartPaymentCardType.GOOGLE_PAY, orderInformation, payment });
  }

  const requestGooglePayPrepaidReload = ({
    onPaid = noop,
    ...request
  }: ReloadRequest & {
    migrationEnabled?: boolean;
    /** Called when the guest has paid in the sheet, before the reload is sent. */
    onPaid?: () => void;
  }) =>
    requestGooglePayDetails({ ...request, total: request.reloadInformation.reloadAmount }, surroundings)
      .then((wallet) => {
        // Checked before onPaid, so a request that gave nothing doesn't count as paid.
        if (!wallet) return undefined;
        onPaid();
        // Returning the promise puts a failed send under the catch below, unlike a failed commit
        // above, and lets the caller wait for the send.
        return sendReload(buildGooglePayReloadInput(request, wallet));
      })
      .catch(logAndRethrow('Device Google Pay Prepaid Reload Failed'));

  return { requestGooglePayPayment, requestGooglePayPrepaidReload };
}
