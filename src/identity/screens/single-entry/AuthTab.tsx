/*
 * Holds the address while the guest types it, checks it on submit, and hands it trimmed to
 * `onSubmit`. A problem with the address itself is shown at the field, whereas a rejected submit
 * opens the error dialog. The return key and the button share one handler, and `isBusy` spans the
 * wait for the caller's promise.
 */
import { type ReactElement, useState } from 'react';
import { useIntl } from 'react-intl';
import { isEmailValid } from '@/core/forms/fieldChecks';
import ActionButton from '@/ui/buttons/ActionButton';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { TextInput } from '@/ui/inputs/TextInput';
import { Box, InlineAlert } from '@/universal-components';

interface AuthTabProps {
  initialEmail?: string;
  /** A message from an earlier step. */
  notice?: string;
  /** If it rejects, the error's message is shown to the guest. */
  onSubmit: (email: string) => Promise<void>;
  authCampaignExtraFields: ReactElement | null;
}

/** Asks for nothing but an e-mail address. */
export function AuthTab({ initialEmail = '', notice, onSubmit, authCampaignExtraFields }: AuthTabProps) {
  const { formatMessage } = useIntl();
  // Reads `initialEmail` on mount alone, so a later value of that prop doesn't reach the field
  // unless the component is mounted anew.
  const [email, setEmail] = useState(initialEmail);
  const [isBusy, setIsBusy] = useState(false);
  const [inlineError, setInlineError] = useState<string>();
  const [ErrorDialog, openError] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Auth Failure',
  });

  const validateEmail = () => {
    if (!email.trim()) return formatMessage({ id: 'emailRequiredError' });
    return isEmailValid(email) ? undefined : formatMessage({ id: 'notValidEmailError' });
  };
  const handleOnSubmit = async () => {
    const error = validateEmail();
    // Set even when there is no error, so that a corrected address clears the message of the
    // attempt before.
    setInlineError(error);
    // The return key can submit again during a pending call; once rendered as busy, the handler
    // stops here.
    if (error || isBusy) return;
    setIsBusy(true);
    try {
      await onSubmit(email.trim());
    } catch (failure) {
      openError({ error: failure, message: failure instanceof Error ? failure.message : undefined });
    }
    // Reached after success and failure alike, because the catch above doesn't rethrow.
    setIsBusy(false);
  };

  return (
    <Box>
      {notice && <InlineAlert status="warning" message={notice} mb="4" accessibilityRole="alert" />}
      <TextInput
        label={formatMessage({ id: 'emailAddress' })}
        required
        value={email}
        onChangeText={setEmail}
        onSubmitEditing={handleOnSubmit}
        errorMessage={inlineError}
        keyboardType="email-address"
        autoComplete="email"
        textContentType="emailAddress"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        testID="single-auth-input"
      />
      {authCampaignExtraFields}
      <ActionButton fullWidth mt="5" isLoading={isBusy} onPress={handleOnSubmit} testID="single-auth-button">
        {formatMessage({ id: 'continue' })}
      </ActionButton>
      <ErrorDialog
        heading={formatMessage({ id: 'somethingWrong' })}
        buttonLabel={formatMessage({ id: 'okay' })}
      />
    </Box>
  );
}
