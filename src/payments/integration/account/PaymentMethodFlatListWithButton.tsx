/*
 * Draws the account's list of stored cards and gift cards, with the buttons below it. The data and
 * both actions come in as props, so a press or a deletion goes up to the caller, and the changed
 * list comes back down. The one thing handled here is the dialog for a deletion that failed.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { AccountListPage } from '../../components/account-list/AccountListPage';
import { AddMethodButton } from '../../components/account-list/AddMethodButton';
import { KelmCardLinkButton } from '../../components/account-list/KelmCardLinkButton';
import { Loading } from '../components/Loading';
import { PaymentMethodOption } from '../components/PaymentMethodOption';
import { isCreditCardMethod, isGiftCardMethod, type PaymentMethod } from '../model/methods';
import { AddGiftCardButton, TransferGiftCardButton } from './giftCardButtons';

interface ListProps {
  availablePaymentMethods: readonly PaymentMethod[];
  defaultPaymentMethod: PaymentMethod | undefined;
  /**
   * Resolves to false when the method is still there, which opens the error dialog.
   */
  deletePaymentMethod: (request: { storedPaymentMethodId: string }) => Promise<boolean>;
  updateDefaultPaymentMethod: (method: PaymentMethod) => Promise<void>;
  loading: boolean;
}

/** The guest's stored methods, and the buttons that add to them. */
export function PaymentMethodFlatListWithButton({
  availablePaymentMethods,
  defaultPaymentMethod,
  deletePaymentMethod,
  updateDefaultPaymentMethod,
  loading,
}: ListProps) {
  const { formatMessage } = useIntl();
  const enableGiftCard = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Deleting Payment Method',
  });
  // Stands after the hooks, because React needs them to run in the same order on each render. The
  // component stays mounted while it shows the loading view, so the dialog's state survives a
  // deletion.
  if (loading) return <Loading />;

  // Only stored methods can be the default or be removed, not wallets and cash.
  const methods = availablePaymentMethods.filter(
    (method) => isCreditCardMethod(method) || isGiftCardMethod(method),
  );
  // The first gift card found decides about the buttons. With the flag on and no gift card, the
  // add button appears; with one stored, it goes, while the transfer button is drawn in both
  // cases.
  const prepaidMethod = methods.find(isGiftCardMethod);
  async function remove({ id }: PaymentMethod) {
    const isRemoved = await deletePaymentMethod({ storedPaymentMethodId: id });
    if (!isRemoved) openErrorDialog({ message: formatMessage({ id: 'paymentDeletingError' }) });
  }

  // The default is matched by id, so without a default no row is selected. The last row hides its
  // border, and a single row is also the last.
  const rows = methods.map((method) => (
    <PaymentMethodOption
      key={method.id}
      paymentMethod={method}
      isRadio
      selected={method.id === defaultPaymentMethod?.id}
      hideBorder={method === methods.at(-1)}
      onPress={updateDefaultPaymentMethod}
      onDelete={() => remove(method)}
    />
  ));

  return (
    <AccountListPage rows={rows} testID="stored-payment-methods">
      <AddMethodButton label="addNewPaymentMethod" />
      {enableGiftCard && !prepaidMethod && <AddGiftCardButton />}
      <TransferGiftCardButton prepaidMethod={prepaidMethod} />
      {enableGiftCard && <KelmCardLinkButton />}
      <ErrorDialog />
    </AccountListPage>
  );
}
