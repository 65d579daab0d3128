/*
 * Builds the function that puts money on the prepaid card. The auth context gives the guest's
 * country, and the payment context gives the payment methods, the id of the chosen one and the
 * call that does the reload. The returned function joins these with the caller's amounts and
 * returns what `reloadPrepaidCard` returns.
 */
import { getCountryAndCurrencyCodes } from '@/core/locale/countryCodes';
import { useAuthContext } from '@/identity/authContext';
import { findMethod, getMethodId, isApplePay, isGooglePay } from '@/payments/model/paymentMethod';
import type { ApplePayDetails, GooglePayDetails } from '@/payments/model/wallets/walletDetails';
import { usePaymentContext } from '@/payments/paymentContext';

/** Reloads the KelmCard with the chosen reload method. Amounts are cents. */
export function useReloadKelmCard() {
  const { user } = useAuthContext();
  const {
    paymentMethods,
    prepaidReloadPaymentMethodId: methodId,
    getPrepaidPaymentMethod,
    reloadPrepaidCard,
  } = usePaymentContext();

  /** Gives the new balance, or nothing when the reload failed. */
  const reloadGiftCard = (
    fundValue: number,
    prepaidBalance: number,
    walletRecord?: ApplePayDetails | GooglePayDetails,
  ) => {
    const kelmCard = getPrepaidPaymentMethod();
    // A spread of a false or missing value adds no key, so the request holds `prepaidFdAccountId`
    // only when there is a prepaid card, and wallet details only when the method id is that
    // wallet's.
    return reloadPrepaidCard({
      fundValue,
      prepaidBalance,
      fdAccountId: methodId,
      ...getCountryAndCurrencyCodes(user?.details.isoCountryCode),
      cardType: findMethod(paymentMethods, methodId)?.credit?.cardType ?? null,
      ...(kelmCard && { prepaidFdAccountId: getMethodId(kelmCard) }),
      ...(isApplePay(methodId) && { applePayDetails: walletRecord as ApplePayDetails }),
      ...(isGooglePay(methodId) && { googlePayDetails: walletRecord }),
    });
  };
  return { reloadGiftCard };
}
