/*
 * Narrows the guest's payment methods to those that suit this order, then separates the selected
 * one from the others. Flags make the first cut, and the kind of order makes the second.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { filterPaymentMethods } from '@/payments/model/methodList';
import { findMethod, getMethodId } from '@/payments/model/paymentMethod';
import { usePaymentContext } from '@/payments/paymentContext';
import { useOrderContext } from '../../orderContext';

/** The methods that can pay for this order. Without direct pay that is the KelmCard alone. */
export function useCheckoutMethods() {
  const { paymentMethods, checkoutPaymentMethodId } = usePaymentContext();
  const { isDelivery, isCatering } = useOrderContext();
  const enableDirectPay = Boolean(useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY));
  const enableVqDirectPayApplePay = useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_APPLE_PAY);
  const enableVqDirectPayGooglePay = useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_GOOGLE_PAY);

  // Without direct pay the two wallet flags play no part, since only `prepaid` is looked at.
  const offered = enableDirectPay
    ? filterPaymentMethods({
        paymentMethods,
        enableDirectPay,
        enableVqDirectPayApplePay,
        enableVqDirectPayGooglePay,
      })
    : paymentMethods.filter(({ prepaid }) => prepaid);
  // Cash is paid at a pickup's check-in.
  const methods = offered.filter(({ cash }) => !cash || !(isDelivery || isCatering));
  // All of this is read from the narrowed list. The chosen id may belong to a method that was
  // dropped, such as cash after a switch to delivery, and `otherMethods` then holds the whole
  // list.
  return {
    isDirectPayAllowed: enableDirectPay,
    hasKelmCard: methods.some(({ prepaid }) => prepaid),
    selectedMethod: findMethod(methods, checkoutPaymentMethodId),
    otherMethods: methods.filter((method) => getMethodId(method) !== checkoutPaymentMethodId),
  };
}
