/*
 * Asks for the texted code in a dialog and carries a successful check through to the account page.
 * The code comes from OtpInputField or from the screen's link parameters, and both ways run
 * through submit. It joins the code with the session id stored when the text was sent, has it
 * verified, reloads the user, shows a toast and leaves. A failure is turned into sentences, which
 * are kept both here and in the auth context.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import { useToast } from '@/ui/toasts/toastContext';
import { VStack } from '@/universal-components';
import { useAuthContext } from '../../../authContext';
import { getStatusCode } from '../../../model/signInFailure';
import { getStoredOtpCredentials } from '../../../otpCredentials';
import { OtpInputField } from './OtpInputField';
import { explainFailedCheck } from './phoneRefusals';
import { useUserPhoneVerification } from './phoneVerification';

interface UserPhoneVerificationModalProps {
  showDialog: boolean;
  onDismiss: () => void;
}

export function UserPhoneVerificationModal({ showDialog, onDismiss }: UserPhoneVerificationModalProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { toast } = useToast();
  const { setOtpAuthError, refreshCurrentUser } = useAuthContext();
  const { loading, verifyPhone } = useUserPhoneVerification();
  // Undefined if the screen was opened without a code; the field then starts empty and nothing is
  // sent automatically.
  const linkedCode = useScreenParams(routes.info).code?.toString();
  const [errorMessage, setErrorMessage] = useState('');

  // Both places are set together because OtpInputField falls back on the context's error when this
  // message is empty. Clearing only one would let an old error show through. An empty message is
  // stored in the context as null.
  const showError = (message: string) => {
    setErrorMessage(message);
    setOtpAuthError(message || null);
  };
  const close = () => {
    showError('');
    onDismiss();
  };
  /** A guest who has closed the dialog meanwhile stays where they are. */
  const leave = useStableCallback(() => {
    if (!showDialog) return;
    onDismiss();
    navigate(routes.account);
  });
  const submit = async (code: string) => {
    // Without stored credentials the request still goes out, and if it fails, explainFailedCheck
    // puts the missing session before any status and speaks of a different device.
    const sessionId = getStoredOtpCredentials()?.sessionId ?? '';
    showError('');
    // The failure is thrown again after the message is set. That skips the reload, the toast and
    // the navigation below, and lets OtpInputField record the attempt as failed.
    await verifyPhone({ sessionId, code }).catch((failure) => {
      const sentences = explainFailedCheck(getStatusCode(failure), sessionId);
      showError(sentences.map((id) => formatMessage({ id })).join(' '));
      throw failure;
    });
    // The number is verified, even if reading the record again fails.
    await refreshCurrentUser().catch(noop);
    // Shown even if the dialog was closed during the check, since the number is verified either
    // way; only leave looks at whether the dialog is still open.
    toast.issueSuccess(formatMessage({ id: 'userPhoneVerified' }));
    leave();
  };

  // If the code is refused, the field shows the error.
  const submitLinkedCode = useEffectEvent(() => linkedCode && submit(linkedCode).catch(noop));
  // Only showDialog triggers this, so a linked code is sent each time the dialog opens, and not
  // again when a render creates a new submit. The effect event still sees the current code and
  // submit without listing them as dependencies.
  useEffect(() => {
    if (showDialog) submitLinkedCode();
  }, [showDialog]);

  return (
    <Dialog
      showDialog={showDialog}
      onDismiss={close}
      heading={formatMessage({ id: 'verifyYourPhoneNumber' })}
      body={formatMessage({ id: 'verifyYourPhoneInstructions' })}
      modalAppearanceEventMessage="User Phone Verification Modal"
      testID="user-phone-verification-modal"
      actions={
        <VStack width="full" space="3">
          <OtpInputField
            errorMessage={errorMessage}
            initialCode={linkedCode}
            loading={loading}
            onSubmit={submit}
          />
          <ActionButton
            fullWidth
            variant={ActionButtonVariants.OUTLINE}
            disabled={loading}
            onPress={close}
            testID="user-phone-verification-modal-cancel-button"
          >
            {formatMessage({ id: 'cancel' })}
          </ActionButton>
        </VStack>
      }
    />
  );
}
