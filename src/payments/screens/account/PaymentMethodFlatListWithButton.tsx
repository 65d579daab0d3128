/*
 * Lists the guest's payment methods with the buttons for adding more below them. The methods come
 * from the payment context, pass a filter for support and then one driven by flags, and what
 * remains becomes one row each. A row takes the default and reload choices from the same context,
 * and sends the guest to the add-card route when its method has to be vaulted again.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { AccountListPage } from '../../components/account-list/AccountListPage';
import { AddMethodButton } from '../../components/account-list/AddMethodButton';
import { KelmCardLinkButton } from '../../components/account-list/KelmCardLinkButton';
import PaymentMethodOption from '../../components/method-select/PaymentMethodOption';
import { filterOutUnsupportedPaymentMethods, getPaymentMethodOptionProps } from '../../model/accountList';
import { filterPaymentMethods } from '../../model/methodList';
import { getMethodId, isPhoneWallet, type PaymentMethod } from '../../model/paymentMethod';
import { usePaymentContext } from '../../paymentContext';

/**
 * The add button's label while direct pay is off.
 */
export const ADD_PAYMENT_METHOD_OR_RELOAD = 'addPaymentMethodOrReload.vq';

/**
 * A component of its own because it calls hooks: called inside the map, their number would change
 * with the number of methods, which React forbids.
 */
function MethodRow({ method, isLast }: { method: PaymentMethod; isLast: boolean }) {
  const { navigate } = useNavigation();
  const {
    deletePaymentMethod,
    defaultPaymentMethodId,
    setDefaultPaymentMethodId,
    prepaidReloadPaymentMethodId,
    setDefaultReloadPaymentMethodId,
  } = usePaymentContext();
  // The same id serves as the row's key, as the value compared with the default, and as the
  // `accountToDelete` handed to the add-card page.
  const accountIdentifier = getMethodId(method);
  const isNativePayment = isPhoneWallet(accountIdentifier);
  const options = getPaymentMethodOptionProps({
    enableDirectPay: useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY),
    enableDoubleVaultingFromPaymentMethods: useFlag(
      LaunchDarklyFlag.ENABLE_DOUBLE_VAULTING_FROM_PAYMENT_METHODS,
    ),
    prepaidReloadPaymentMethodId,
    setDefaultReloadPaymentMethodId,
    defaultPaymentMethodId,
    setDefaultPaymentMethodId,
    accountIdentifier,
    isNativePayment,
    method,
  });
  // The computed options are spread first, so the props named after them win where both supply
  // one. A prepaid card, cash and a phone wallet can't be removed, and the wallet is read-only as
  // well.
  return (
    <PaymentMethodOption
      {...options}
      method={method}
      showDefault
      hideBorder={isLast}
      removable={!method.prepaid && !isNativePayment && !method.cash}
      readonly={isNativePayment}
      deletePaymentMethod={deletePaymentMethod}
      isDefaultPaymentMethod={accountIdentifier === defaultPaymentMethodId}
      onRevault={() => navigate(routes.addCard, { state: { accountToDelete: accountIdentifier } })}
    />
  );
}

/** The guest's methods, and the buttons that add to them. */
export function PaymentMethodFlatListWithButton() {
  const { paymentMethods, isVrPayment } = usePaymentContext();
  const enableDirectPay = useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY);
  const enableGiftCard = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const methods = filterPaymentMethods({
    paymentMethods: filterOutUnsupportedPaymentMethods(paymentMethods),
    enableDirectPay,
    enableVqDirectPayApplePay: useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_APPLE_PAY),
    enableVqDirectPayGooglePay: useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_GOOGLE_PAY),
  });
  // The last row is judged on the filtered list by object identity. If the third of three methods
  // is filtered out, the second one is last and loses its border.
  const rows = methods.map((method) => (
    <MethodRow key={getMethodId(method)} method={method} isLast={method === methods.at(-1)} />
  ));

  return (
    <AccountListPage rows={rows} testID="account-saved-payments">
      {!isVrPayment && (
        <AddMethodButton label={enableDirectPay ? 'addNewPaymentMethod' : ADD_PAYMENT_METHOD_OR_RELOAD} />
      )}
      {enableGiftCard && <KelmCardLinkButton />}
    </AccountListPage>
  );
}
