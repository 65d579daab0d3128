import { useEffect } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultPrepaidPaymentMethodsVariation } from '@/core/flags/flagVariations';
import { findMethod, getMethodId } from '../model/paymentMethod';
import { getReloadMethods } from '../model/reloadMethods';
import { usePaymentContext } from '../paymentContext';

/**
 * The methods that may fund the KelmCard. When none is chosen, or one that may not, the first takes its place. A choice
 * that isn't in the guest's list stays, or another card would be charged than the one they chose.
 */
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
  const canBeReplaced =
    !prepaidReloadPaymentMethodId || findMethod(paymentMethods, prepaidReloadPaymentMethodId) !== undefined;
  const needsAnother =
    variation.EXISTING_METHOD &&
    !methods.selectedReloadPaymentMethod &&
    canBeReplaced &&
    firstId !== prepaidReloadPaymentMethodId;
  useEffect(() => {
    if (needsAnother) setPrepaidReloadPaymentMethodId(firstId);
  }, [needsAnother, firstId, setPrepaidReloadPaymentMethodId]);
  return methods;
}
