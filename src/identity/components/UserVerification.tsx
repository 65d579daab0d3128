/*
 * Shows the instructions and a button that requests the verification e-mail, then reports the
 * outcome in a toast. The request and its loading state come from `useUserVerification`, so
 * nothing is kept here.
 */
import { useIntl } from 'react-intl';
import ActionButton from '@/ui/buttons/ActionButton';
import { useToast } from '@/ui/toasts/toastContext';
import { Box, Text } from '@/universal-components';
import { useUserVerification } from '../userVerification';

export const Container = Box.withConfig({ alignItems: 'center', my: '8' });
export const Instructions = Box.withConfig({ mb: '4' });
export const Button = ActionButton.withConfig({ alignSelf: 'center' });

/** Offers the verification e-mail in the place of what a screen holds back. */
export function UserVerification() {
  const { formatMessage } = useIntl();
  const { toast } = useToast();
  const { sendVerificationEmail, loading } = useUserVerification();
  // Both handlers go to one `then`, so the error toast answers only a failed request, not an
  // exception from the success handler. As the rejection is handled here, the button's press
  // handler needn't catch it.
  const send = () =>
    sendVerificationEmail().then(
      () => toast.issueSuccess(formatMessage({ id: 'emailVerificationSent' })),
      () => toast.issueError(formatMessage({ id: 'errorTryAgain' })),
    );
  return (
    <Container testID="user-verification">
      <Instructions>
        <Text textAlign="center">{formatMessage({ id: 'verifyYourEmailInstructions' })}</Text>
      </Instructions>
      <Button isLoading={loading} onPress={send} testID="user-verification-verify-button">
        {formatMessage({ id: 'verifyYourEmail' })}
      </Button>
    </Container>
  );
}
