/*
 * Turns the outside work of placing an order into plain functions: reading a balance, reloading,
 * tokenizing a card, opening a wallet sheet, and setting a cash order aside. The hook gathers
 * settings, contexts and the Apollo client while rendering, and the returned functions close over
 * the values of that render. Two pairs of country and currency run through it, one for money that
 * goes onto the KelmCard and one for the order itself.
 */
import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { fullBrandName } from '@/core/config/environment';
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { useLocale } from '@/core/locale/intlContext';
import { now } from '@/core/time/clock';
import { useAuthContext } from '@/identity/authContext';
import { useVaultSettings } from '@/payments/hooks/useVaultSettings';
import { useWalletSettings } from '@/payments/hooks/wallets/useWalletSettings';
import { readKelmCardBalance } from '@/payments/model/accountsQuery';
import type { TypedCard } from '@/payments/model/cards/cardRecord';
import { tokenizeCard } from '@/payments/model/cards/cardVault';
import { CASH_ACCOUNT_IDENTIFIER, isApplePay } from '@/payments/model/paymentMethod';
import { readSettledBalance } from '@/payments/model/sentReload';
import { getApplePayCartPayload } from '@/payments/model/wallets/applePayCart';
import {
  getAppleMerchantId,
  getGooglePaymentsConfigs,
  TransactionType,
} from '@/payments/model/wallets/walletConfig';
import { payWithApplePay, payWithGooglePay } from '@/payments/model/wallets/walletSheets';
import { usePaymentContext } from '@/payments/paymentContext';
import { useAppStore } from '@/state/store';
import type { ServerOrder } from '../../model/order/serverOrder';
import { useOrderContext } from '../../orderContext';
import { getOrderedIds } from '../model/orderedIds';
import type { SheetRequest } from '../model/placeOrder';
import { showOrder } from '../placement/showOrder';

/** What the place-order sequence asks of the wallets, the card vault and the guest's accounts. */
export function usePaymentSteps(tipAmount: number) {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { feCountryCode } = useLocale();
  const { user } = useAuthContext();
  const store = useAppStore();
  const { cartPreviewEntries, fireOrderIn } = useOrderContext();
  const { setCurbsidePickupOrderId, setCurbsidePickupOrderTimePlaced, setCurbsidePickupCartIds } =
    useOrderContext();
  const { getEncryptionDetails, transformPaymentValues, reloadPrepaidCard, storePaymentDetails } =
    usePaymentContext();
  const { appleConfig, googleConfig, migrationEnabled } = useWalletSettings();
  const vault = useVaultSettings();
  // Abroad, an order costs the money of the country that the guest is in, and their KelmCard still holds that of home.
  const kelmCardCodes = getCountryAndCurrencyCodes(user?.details.isoCountryCode);
  const orderCodes = getCountryAndCurrencyCodes(feCountryCode);

  function showSheet({ walletId, transactionType, total, serverOrder }: SheetRequest) {
    const isReload = transactionType === TransactionType.PREPAID;
    // With an account at home in Canada and an order in the United States, a reload is requested
    // with the Canadian codes and the order with the American ones.
    const request = { ...(isReload ? kelmCardCodes : orderCodes), total };
    if (!isApplePay(walletId)) {
      // The gateway depends on the transaction type and the country, so it is looked up for each
      // sheet and not once per render.
      const gateway = getGooglePaymentsConfigs({
        transactionType,
        countryCode: request.countryCode,
        googleConfig,
        migrationEnabled,
      });
      return payWithGooglePay({ ...request, ...gateway, itemLabel: fullBrandName() });
    }
    const order = { cartEntries: cartPreviewEntries, tipAmount };
    // The cart payload is spread first, so the request's own country, currency and total win over
    // fields of the same name. For a reload the condition gives `false`, which spreads to nothing.
    return payWithApplePay({
      ...(!isReload && getApplePayCartPayload(order, serverOrder, feCountryCode, formatMessage)),
      ...request,
      merchantId: getAppleMerchantId(appleConfig, isReload, migrationEnabled),
      itemLabel: formatMessage({ id: 'reloadCard' }),
    });
  }

  return {
    countryCode: kelmCardCodes.countryCode,
    reloadPrepaidCard,
    // The read is handed over as a function, so `readSettledBalance` decides when it runs.
    readKelmCardBalance: (total: number) =>
      readSettledBalance(() => readKelmCardBalance(client, feCountryCode), total),
    tokenizeCard: async (card: TypedCard) =>
      tokenizeCard(transformPaymentValues(card), await getEncryptionDetails(), vault),
    // The sheets report a failure as a value. Throwing it here lets the caller treat it like any
    // other rejected step.
    openWalletSheet: async (request: SheetRequest) => {
      const { data, error } = await showSheet(request);
      if (error) throw error;
      return data;
    },
    /** Cash is paid in the store, so the order is sent there only when the guest checks in. */
    keepForPickup: ({ orxOrderId }: ServerOrder) => {
      storePaymentDetails({ accountIdentifier: CASH_ACCOUNT_IDENTIFIER });
      setCurbsidePickupOrderId(orxOrderId);
      setCurbsidePickupCartIds(getOrderedIds(cartPreviewEntries, store.getState()));
      // `fireOrderIn` counts seconds and dates count milliseconds: at 12:00:00 UTC, 600 gives
      // 12:10:00 UTC.
      setCurbsidePickupOrderTimePlaced(new Date(now().getTime() + fireOrderIn * 1000).toISOString());
      // Comes last, so that the pickup details have been set before the order is shown.
      showOrder(orxOrderId);
    },
  };
}
