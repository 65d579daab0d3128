import { useEffect } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultPrepaidPaymentMethodsVariation } from '@/core/flags/flagVariations';
import { getMethodId } from '../model/paymentMethod';
import { getReloadMethods } from '../model/reloadMethods';
import { usePaymentContext } from '../paymentContext';

/** The methods that may fund the KelmCard. When the chosen one isn't among them, the first takes its place. */
export function usePrepaidsPaymentMethods() {
  const variation =
    useFlag(LaunchDarklyFlag.ENABLE_PREPAID_PAYMENT_METHODS) || defaultPrepaidPaymentMethodsVariation;
  const {
    paymentMethods,
    canUseApplePay,
    canUseGooglePay,
    prepaidReloadPaymentMethodId,
    setPrepaidReloadPaymentMethodId,
  } = usePaymentContext();
  const methods = getReloadMethods(variation, {
    paymentMethods,
    canUseApplePay,
    canUseGooglePay,
    prepaidReloadPaymentMethodId,
  });

  const firstId = getMethodId(methods.reloadPaymentMethods[0]);
  const needsAnother =
    variation.EXISTING_METHOD &&
    !methods.selectedReloadPaymentMethod &&
    firstId !== prepaidReloadPaymentMethodId;
  useEffect(() => {
    if (needsAnother) setPrepaidReloadPaymentMethodId(firstId);
  }, [needsAnother, firstId, setPrepaidReloadPaymentMethodId]);
  return methods;
}
