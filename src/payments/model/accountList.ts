/*
 * Prepares payment methods for a list to choose from: one function removes the PayPal placeholder,
 * the other works out whether a row is selected, what a tap does and whether the card must be
 * vaulted again.
 */
import { PAYPAL_PAYMENT_METHOD_PLACEHOLDER, type PaymentMethod } from './paymentMethod';

export const filterOutUnsupportedPaymentMethods = (methods: readonly PaymentMethod[]) =>
  methods.filter(
    ({ accountIdentifier }) => accountIdentifier !== PAYPAL_PAYMENT_METHOD_PLACEHOLDER.accountIdentifier,
  );

interface AccountRow {
  method: PaymentMethod;
  accountIdentifier: string;
  isNativePayment: boolean;
  enableDirectPay?: boolean;
  enableDoubleVaultingFromPaymentMethods?: boolean;
  prepaidReloadPaymentMethodId: string;
  setDefaultReloadPaymentMethodId: (id: string) => unknown;
  defaultPaymentMethodId: string;
  setDefaultPaymentMethodId: (id: string) => unknown;
}

/** With direct pay a tap chooses what pays for orders; without it, what reloads the KelmCard. */
export function getPaymentMethodOptionProps({ method, accountIdentifier, ...row }: AccountRow) {
  // Without direct pay no row asks for a new vaulting, whatever the double vaulting flag says.
  if (!row.enableDirectPay) {
    return {
      selected: accountIdentifier === row.prepaidReloadPaymentMethodId,
      onPress: () => row.setDefaultReloadPaymentMethodId(accountIdentifier),
      revaultRequired: false,
    };
  }
  // True for a credit card that is no wallet and has no `chaseProfileId`; an empty id counts as
  // none. It leads to a new vaulting only with the flag on.
  const isInOneVault = !row.isNativePayment && Boolean(method.credit) && !method.chaseProfileId;
  return {
    selected: accountIdentifier === row.defaultPaymentMethodId,
    onPress: () => row.setDefaultPaymentMethodId(accountIdentifier),
    revaultRequired: Boolean(row.enableDoubleVaultingFromPaymentMethods) && isInOneVault,
  };
}
