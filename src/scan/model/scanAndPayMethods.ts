import { isPhoneWallet, type PaymentMethod } from '@/payments/model/paymentMethod';

/** The till can charge a vaulted card or the KelmCard, but no phone wallet. */
export const isValidScanAndPayPaymentMethod = (method: PaymentMethod) =>
  !isPhoneWallet(method.accountIdentifier) &&
  Boolean((method.credit && method.chaseProfileId) || method.prepaid);

export const hasValidScanAndPayPaymentMethodOption = (methods: readonly PaymentMethod[]) =>
  methods.some(isValidScanAndPayPaymentMethod);

/** The chosen method stays the chosen one even when it is no longer valid. */
export function getSortedValidPaymentMethods({
  paymentMethods,
  selectedPaymentMethodId,
}: {
  paymentMethods: readonly PaymentMethod[];
  selectedPaymentMethodId: string;
}) {
  const isSelected = ({ accountIdentifier }: PaymentMethod) =>
    selectedPaymentMethodId !== '' && accountIdentifier === selectedPaymentMethodId;
  return {
    selectedPaymentMethod: paymentMethods.findLast(isSelected),
    nonSelectedPaymentMethods: paymentMethods.filter(
      (method) => !isSelected(method) && isValidScanAndPayPaymentMethod(method),
    ),
  };
}

/** The first card, or else the KelmCard. */
export function getDefaultPaymentMethodId(methods: readonly PaymentMethod[]) {
  const valid = methods.filter(isValidScanAndPayPaymentMethod);
  return (
    valid.find(({ prepaid }) => !prepaid)?.accountIdentifier ||
    valid.find(({ prepaid }) => prepaid)?.accountIdentifier ||
    ''
  );
}
