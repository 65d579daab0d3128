/*
 * Lists the reasons why checkout was refused, in a dialog with a single button. That button either
 * closes the dialog or leads to the payment choice, depending on whether choosePayment is given.
 * The dialog is open for as long as it is mounted, so the parent shows and hides it by rendering
 * it or not.
 */
import { useIntl } from 'react-intl';
import ActionButton from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import Styles from '@/ui/legacy-styles/styles';
import { AlertDialog, Box, HStack, Text } from '@/universal-components';
import type { CheckoutError } from '../../model/checkoutErrors';

interface CheckoutErrorCellProps {
  showDot?: boolean;
  checkoutErrorId: CheckoutError['messageId'];
  /**
   * Ready-made text that takes precedence over the translation of checkoutErrorId.
   */
  message?: string;
}

/**
 * A dotted cell is aligned left as part of a list, and a lone one is centred.
 */
export function CheckoutErrorCell({ showDot = false, checkoutErrorId, message }: CheckoutErrorCellProps) {
  const { formatMessage } = useIntl();
  return (
    <HStack py="1" space="2">
      {showDot && (
        <Box bg={Styles.color.black} mt="2" rounded="full" size="1.5" testID="checkout-error-dot" />
      )}
      <Text flex={1} textAlign={showDot ? 'left' : 'center'} variant="copyOne">
        {message ?? (checkoutErrorId && formatMessage({ id: checkoutErrorId }))}
      </Text>
    </HStack>
  );
}

export function CheckoutErrorsModal({
  checkoutErrors,
  closeModal,
  choosePayment,
}: {
  /**
   * messageId doubles as the React key, so an id should occur once. Two errors get a dot each, a
   * single one gets none.
   */
  checkoutErrors: readonly CheckoutError[];
  closeModal: () => void;
  /** Leads to the payment page, when the errors can only be put right there. */
  choosePayment?: () => void;
}) {
  const { formatMessage } = useIntl();
  // With choosePayment the button doesn't call closeModal, so that callback has to take the dialog
  // away itself. Dismissing still goes to closeModal.
  return (
    <Dialog
      actions={
        <ActionButton fullWidth onPress={choosePayment ?? closeModal}>
          {formatMessage({ id: choosePayment ? 'chooseHowToPay' : 'okay' })}
        </ActionButton>
      }
      heading={formatMessage({ id: 'unableToPlaceOrder' })}
      modalAppearanceEventMessage="Checkout errors"
      onDismiss={closeModal}
      showDialog
      testID="checkout-errors-dialog"
    >
      <AlertDialog.Body>
        {checkoutErrors.map(({ messageId, message }) => (
          <CheckoutErrorCell
            checkoutErrorId={messageId}
            key={messageId}
            message={message}
            showDot={checkoutErrors.length > 1}
          />
        ))}
      </AlertDialog.Body>
    </Dialog>
  );
}
