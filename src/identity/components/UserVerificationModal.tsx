/*
 * Puts the verification offer in a dialog with a send and a cancel button. The parent owns the
 * visibility: `showDialog` passes straight through, and the dialog, the cancel button and a
 * successful request all ask for closing through the same `onDismiss`. While a request runs, the
 * send button shows its loading state and the cancel button is disabled.
 */
import { useIntl } from 'react-intl';
import { announceToast } from '@/core/events/toastChannel';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import { VStack } from '@/universal-components';
import { useUserVerification } from '../userVerification';

interface UserVerificationModalProps {
  showDialog: boolean;
  onDismiss: () => void;
}

/** Offers to send the verification e-mail again. It stays when none could be sent. */
export function UserVerificationModal({ showDialog, onDismiss }: UserVerificationModalProps) {
  const { formatMessage } = useIntl();
  const { sendVerificationEmail, loading } = useUserVerification();
  // Only the success branch closes the dialog. After a failure the guest can press the button
  // again without reopening it.
  const send = () =>
    sendVerificationEmail().then(
      () => {
        // The toast goes out as a message id instead of formatted text, so it isn't translated in
        // this component.
        announceToast({ variant: 'success', messageId: 'emailVerificationSent' });
        onDismiss();
      },
      () => announceToast({ variant: 'error', messageId: 'errorTryAgain' }),
    );
  return (
    <Dialog
      showDialog={showDialog}
      onDismiss={onDismiss}
      heading={formatMessage({ id: 'verifyYourEmail' })}
      body={formatMessage({ id: 'verifyYourEmailInstructions' })}
      modalAppearanceEventMessage="User Verification Modal"
      testID="user-verification-modal"
      actions={
        <VStack width="full" space="2">
          <ActionButton
            fullWidth
            isLoading={loading}
            onPress={send}
            testID="user-verification-modal-verify-button"
          >
            {formatMessage({ id: 'verifyYourEmail' })}
          </ActionButton>
          <ActionButton
            fullWidth
            variant={ActionButtonVariants.OUTLINE}
            disabled={loading}
            onPress={onDismiss}
            testID="user-verification-modal-cancel-button"
          >
            {formatMessage({ id: 'cancel' })}
          </ActionButton>
        </VStack>
      }
    />
  );
}
