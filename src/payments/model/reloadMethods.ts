/*
 * Works out from the flags of a variation and the guest's payment data what may fund a reload.
 * Stored methods go through two filters, and the list that is left feeds the selected method, the
 * others and the flag for selection, so these agree with one another.
 */
import {
  extractPaymentTypeForLD,
  findMethod,
  getMethodId,
  isAllowedReloadMethod,
  type PaymentMethod,
} from './paymentMethod';

/** Which kinds of method may fund the KelmCard. */
export type ReloadVariation = Partial<
  Record<'EXISTING_METHOD' | 'ONE_TIME_METHOD' | 'APPLE_PAY' | 'GOOGLE_PAY' | 'CREDIT' | 'CASH', boolean>
>;

interface Payments {
  paymentMethods: readonly PaymentMethod[];
  prepaidReloadPaymentMethodId: string;
  canUseApplePay: boolean;
  canUseGooglePay: boolean;
}

export function getReloadMethods(variation: ReloadVariation, payments: Payments) {
  const { paymentMethods, prepaidReloadPaymentMethodId: chosenId } = payments;
  const isOfAllowedKind = (method: PaymentMethod) => {
    const kind = extractPaymentTypeForLD(method);
    // A method without a known kind passes. One with a kind needs its flag to be true, so a flag
    // that the variation leaves out refuses it.
    return !kind || variation[kind];
  };
  const allowsStored = Boolean(variation.EXISTING_METHOD);
  // Without EXISTING_METHOD the list is empty and selection is off, even when a wallet could pay.
  const allowed = allowsStored ? paymentMethods.filter(isAllowedReloadMethod).filter(isOfAllowedKind) : [];
  const allowPrepaidApplePay = payments.canUseApplePay && Boolean(variation.APPLE_PAY);
  const allowPrepaidGooglePay = payments.canUseGooglePay && Boolean(variation.GOOGLE_PAY);
  return {
    allowOneTimePaymentMethod: Boolean(variation.ONE_TIME_METHOD),
    allowPrepaidApplePay,
    allowPrepaidGooglePay,
    allowReloadPaymentMethodSelection:
      allowsStored && (allowed.length > 0 || allowPrepaidApplePay || allowPrepaidGooglePay),
    reloadPaymentMethods: allowed,
    selectedReloadPaymentMethod: findMethod(allowed, chosenId),
    nonSelectedReloadPaymentMethods: allowed.filter((method) => getMethodId(method) !== chosenId),
  };
}
